export type DocumentScanner = {
  isSupported: boolean;
  /** Pictures of the pages, cropped to the paper; none when the user has left. Rejects when the camera fails. */
  scanPages: () => Promise<string[]>;
};
