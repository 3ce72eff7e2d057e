/*
 * Reports scanning as unsupported and answers with no pages.
 */
import type { DocumentScanner } from './documentScanner.types';

export const documentScanner: DocumentScanner = { isSupported: false, scanPages: async () => [] };
