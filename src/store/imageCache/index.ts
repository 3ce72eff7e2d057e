import type { Feature } from '@/store/core/types';
import { createCachedImageEpic } from './effects';
import { ImageCacheReducer } from './reducer';

export const imageCache: Feature = {
  slices: { imageCache: ImageCacheReducer },
  effects: ({ rawApiService }) => [createCachedImageEpic(rawApiService)],
};
