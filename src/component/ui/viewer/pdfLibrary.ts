import { Asset } from 'expo-asset';
import jbig2 from 'pdfjs-dist/wasm/jbig2.wasm';
import openjpeg from 'pdfjs-dist/wasm/openjpeg.wasm';
import qcms from 'pdfjs-dist/wasm/qcms_bg.wasm';

/** Scanners and fax machines pack their pages in ways that only these unpack. */
const decoders: Record<string, number> = {
  'jbig2.wasm': jbig2,
  'openjpeg.wasm': openjpeg,
  'qcms_bg.wasm': qcms,
};

class Decoders {
  async fetch({ filename }: { filename: string }) {
    const decoder = decoders[filename];
    if (decoder === undefined) throw new Error(`There is no ${filename}`);
    const answer = await fetch(Asset.fromModule(decoder).uri);
    return new Uint8Array(await answer.arrayBuffer());
  }
}

/** It is large, and the line may be down. */
export class PdfLibraryMissing extends Error {}

const fetchLibrary = () =>
  Promise.all([
    import('pdfjs-dist/legacy/build/pdf.mjs'),
    // Here it need not be fetched as a script of its own.
    import('pdfjs-dist/legacy/build/pdf.worker.mjs'),
  ]).catch(() => {
    throw new PdfLibraryMissing();
  });

/** Opens a PDF file. */
export const openPdf = async (data: ArrayBuffer) => {
  const [{ getDocument }] = await fetchLibrary();
  return getDocument({
    data,
    BinaryDataFactory: Decoders,
    useWorkerFetch: false,
    isEvalSupported: false,
    verbosity: 0,
  });
};
