export type FileEncoding = 'base64' | 'utf8';

/** Files that were fetched once, by name: `{id}.{extension}`. The device may clear them at any time. */
export type FileCache = {
  fileExists: (path: string) => Promise<boolean>;
  /** True when the file is there now; one that is there already stays as it is. Never rejects. */
  cacheFile: (name: string, data: string, encoding?: FileEncoding) => Promise<boolean>;
  getCachedFile: (name: string, encoding?: FileEncoding) => Promise<string | false>;
  getCachedPath: (name: string) => string;
  /** Writes what the app has made to where an upload finds it, and tells the address. */
  writeFile: (bytes: Uint8Array<ArrayBuffer>, extension: string) => Promise<string>;
  /** For the sign-out: the next user of the device must not find them. */
  clearCachedFiles: () => Promise<void>;
};
