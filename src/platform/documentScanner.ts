import type { DocumentScanner } from './documentScanner.types';

export const documentScanner: DocumentScanner = {
  isSupported: true,
  scanPages: async () => {
    const { default: scanner } = await import('react-native-document-scanner-plugin');
    const { scannedImages = [] } = await scanner.scanDocument({ croppedImageQuality: 90 });
    return scannedImages.map(path => (path.includes('://') ? path : `file://${path}`));
  },
};
