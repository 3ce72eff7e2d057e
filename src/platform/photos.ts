/*
 * Lets the user choose or take one picture and reduces the picker's answer to address, size and
 * type. The picker is loaded when first needed, not with the app.
 */
import type { ImagePickerOptions, ImagePickerResult } from 'expo-image-picker';
import { MimeType } from '@/util/misc/mimeType';
import type { Photos } from './photos.types';

const library = () => import('expo-image-picker');

const options: ImagePickerOptions = { mediaTypes: 'images', quality: 0.9 };

const photoOf = ({ assets }: ImagePickerResult) => {
  // After cancelling there are no assets, so the result is undefined rather than an error.
  const photo = assets?.[0];
  if (!photo) return undefined;
  const { uri, width, height, mimeType } = photo;
  // The picker does not always know the type; JPEG is assumed then.
  return { uri, width, height, type: mimeType ?? MimeType.jpeg };
};

export const photos: Photos = {
  choose: async () => {
    const { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } = await library();
    // The service takes no HEIC.
    const preferredAssetRepresentationMode = UIImagePickerPreferredAssetRepresentationMode.Compatible;
    return photoOf(await launchImageLibraryAsync({ ...options, preferredAssetRepresentationMode }));
  },
  take: async () => photoOf(await (await library()).launchCameraAsync(options)),
};
