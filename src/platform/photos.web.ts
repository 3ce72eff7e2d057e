/*
 * Turns a file picked in the browser into a photo with an address. It is decoded first for its
 * size, so a file that is no readable image rejects before it is kept.
 */
import { chooseBrowserFile, keepBlob } from './browserFiles';
import type { Photo, Photos } from './photos.types';

const photoOf = async (file: File | undefined): Promise<Photo | undefined> => {
  if (!file) return undefined;
  const { width, height } = await createImageBitmap(file);
  return { uri: keepBlob(file), type: file.type, width, height };
};

export const photos: Photos = {
  choose: async () => photoOf(await chooseBrowserFile({ accept: 'image/*' })),
  take: async () => photoOf(await chooseBrowserFile({ accept: 'image/*', capture: 'environment' })),
};
