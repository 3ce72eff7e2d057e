import { MimeType } from '@/util/misc/mimeType';
import { fileCache } from './fileCache';
import type { LocalFile } from './localFile';
import { preparePicture } from './preparedPicture';

/** Pixels: the small print of a bill of lading can still be read, and ten pages stay below the limit of an upload. */
const LONGEST_SIDE = 1700;
/** Points, as wide as a sheet of paper. */
const PAGE_WIDTH = 612;

/** Pictures of pages become one PDF file. Rejects when one cannot be read. */
export const joinPages = async (pictures: readonly string[]): Promise<LocalFile & { size: number }> => {
  const { PDFDocument } = await import('@cantoo/pdf-lib');
  const pdf = await PDFDocument.create();
  for (const uri of pictures) {
    const { file, mimeType, width, height } = await preparePicture(uri, { longestSide: LONGEST_SIDE });
    const picture = await (mimeType === MimeType.png ? pdf.embedPng(file) : pdf.embedJpg(file));
    const size = { width: PAGE_WIDTH, height: (PAGE_WIDTH * height) / width };
    pdf.addPage([size.width, size.height]).drawImage(picture, { x: 0, y: 0, ...size });
  }
  const bytes = new Uint8Array(await pdf.save());
  return { uri: await fileCache.writeFile(bytes, 'pdf'), type: MimeType.pdf, size: bytes.length };
};
