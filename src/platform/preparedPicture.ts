import { File } from 'expo-file-system';
import { MimeType } from '@/util/misc/mimeType';
import { pictureGeometry, type PictureOptions, type PreparedPicture } from './preparedPicture.types';

/** Cuts, turns upright and scales a picture. Rejects when it cannot be read. */
export const preparePicture = async (uri: string, options: PictureOptions): Promise<PreparedPicture> => {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const original = await ImageManipulator.manipulate(uri).renderAsync();
  const { crop, size } = pictureGeometry(original, options);
  const picture = await ImageManipulator.manipulate(original).crop(crop).resize(size).renderAsync();
  // A logo may be transparent.
  const isPng = uri.toLowerCase().endsWith('.png');
  const saved = await picture.saveAsync({
    format: isPng ? SaveFormat.PNG : SaveFormat.JPEG,
    compress: isPng ? 1 : 0.85,
  });
  const written = new File(saved.uri);
  const file = await written.bytes();
  written.delete();
  // A scan of many pages would wait too long for the collector.
  original.release();
  picture.release();
  return { file, mimeType: isPng ? MimeType.png : MimeType.jpeg, ...size };
};
