import { File } from 'expo-file-system';
import type { DocumentScanner } from './documentScanner.types';
import { documentsFolder } from './fileCache';

/** iOS leaves the pages among the files that are backed up and never cleared: they must go at the sign-out. */
const takeIn = (path: string) => {
  const page = new File(path.includes('://') ? path : `file://${path}`);
  try {
    page.moveSync(documentsFolder(), { overwrite: true });
  } catch {
    // It can be read where it is.
  }
  return page.uri;
};

export const documentScanner: DocumentScanner = {
  isSupported: true,
  scanPages: async () => {
    const { default: scanner } = await import('react-native-document-scanner-plugin');
    const { scannedImages = [] } = await scanner.scanDocument({ croppedImageQuality: 90 });
    return scannedImages.map(takeIn);
  },
};
