import { File } from 'expo-file-system';
import { type DocumentPickerResult, nothingPicked } from './documentPicker.types';

export const DocumentPicker = {
  /** One file of any type. Never rejects. */
  pickDocument: async (): Promise<DocumentPickerResult> => {
    try {
      const { getDocumentAsync } = await import('expo-document-picker');
      const { assets } = await getDocumentAsync({ copyToCacheDirectory: true });
      const picked = assets?.[0];
      if (!picked) return nothingPicked(true);
      return {
        isSuccess: true,
        path: picked.uri,
        fileName: picked.name,
        fileType: picked.mimeType ?? '',
        // Some providers do not know the size of what they hand out.
        fileSize: picked.size ?? new File(picked.uri).size,
      };
    } catch {
      return nothingPicked(false);
    }
  },
};
