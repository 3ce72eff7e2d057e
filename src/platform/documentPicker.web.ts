/*
 * Lets the user pick through the browser's chooser and keeps the file in memory; its address
 * serves as the path until all blobs are dropped.
 */
import { chooseBrowserFile, keepBlob } from './browserFiles';
import { type DocumentPickerResult, nothingPicked } from './documentPicker.types';

export const DocumentPicker = {
  pickDocument: async (): Promise<DocumentPickerResult> => {
    const file = await chooseBrowserFile();
    if (!file) return nothingPicked(true);
    return {
      isSuccess: true,
      path: keepBlob(file),
      fileName: file.name,
      fileType: file.type,
      fileSize: file.size,
    };
  },
};
