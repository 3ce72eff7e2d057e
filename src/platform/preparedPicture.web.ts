/*
 * Cuts and scales a picture in the browser and encodes it anew. The decoded bitmap gives the size,
 * pictureGeometry derives the cut and the target from it, and a single drawImage does both steps.
 */
import { MimeType } from '@/util/misc/mimeType';
import { blobAt } from './browserFiles';
import { pictureGeometry, type PictureOptions, type PreparedPicture } from './preparedPicture.types';

export const preparePicture = async (uri: string, options: PictureOptions): Promise<PreparedPicture> => {
  const source = blobAt(uri) ?? (await (await fetch(uri)).blob());
  const original = await createImageBitmap(source);
  const { crop, size } = pictureGeometry(original, options);
  // The canvas gets its size before anything is drawn, since setting width or height wipes it.
  const canvas = Object.assign(document.createElement('canvas'), size);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('No canvas to draw on');
  context.imageSmoothingQuality = 'high';
  context.drawImage(
    original,
    crop.originX,
    crop.originY,
    crop.width,
    crop.height,
    0,
    0,
    size.width,
    size.height,
  );
  // A logo may be transparent.
  const mimeType = source.type === MimeType.png ? MimeType.png : MimeType.jpeg;
  // toBlob gives null when it cannot encode. The quality of 0.85 counts for JPEG; PNG ignores it.
  const drawn = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, mimeType, 0.85));
  if (!drawn) throw new Error('The picture cannot be written');
  return { file: new Uint8Array(await drawn.arrayBuffer()), mimeType, ...size };
};
