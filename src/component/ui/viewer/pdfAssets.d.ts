/**
 * Declares imports that TypeScript has no types for.
 */
declare module 'pdfjs-dist/legacy/build/pdf.worker.mjs';

/**
 * The import gives an asset number, not the bytes.
 */
declare module '*.wasm' {
  const asset: number;
  export default asset;
}
