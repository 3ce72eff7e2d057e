import { blobAt } from './browserFiles';
import type { LocalFile } from './localFile';

/** Nothing when the page was left since the file was picked. */
export const formWithFile = ({ uri, type }: LocalFile, fileName: string): FormData | undefined => {
  const blob = blobAt(uri);
  if (!blob) return undefined;
  const form = new FormData();
  form.append('file', blob.type === type ? blob : blob.slice(0, blob.size, type), fileName);
  return form;
};
