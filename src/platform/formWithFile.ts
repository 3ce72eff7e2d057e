import type { LocalFile } from './localFile';

/** The phone reads the file while it sends the form. */
export const formWithFile = ({ uri, type }: LocalFile, fileName: string): FormData | undefined => {
  const form = new FormData();
  form.append('file', { uri, type, name: fileName } as unknown as Blob);
  return form;
};
