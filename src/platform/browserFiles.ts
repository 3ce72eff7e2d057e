/** What the browser holds of the user's files, by address: an upload must not wait to read them. */
const blobs = new Map<string, Blob>();

export const keepBlob = (blob: Blob): string => {
  const uri = URL.createObjectURL(blob);
  blobs.set(uri, blob);
  return uri;
};

export const blobAt = (uri: string) => blobs.get(uri);

export const dropAllBlobs = () => {
  for (const uri of blobs.keys()) URL.revokeObjectURL(uri);
  blobs.clear();
};

/** Only a browser that the user has just tapped or clicked opens its chooser. */
export const chooseBrowserFile = (options: { accept?: string; capture?: string } = {}) =>
  new Promise<File | undefined>(resolve => {
    const input = Object.assign(document.createElement('input'), { ...options, type: 'file' });
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });
