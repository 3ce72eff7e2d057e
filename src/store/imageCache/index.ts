/*
 * Joins the image cache's reducer and epic into one feature, on the raw API service.
 */
import type { Feature } from '@/store/core/feature';
import { createCachedImageEpic } from './effects';
import { imageCacheReducer } from './reducer';

export const imageCache: Feature = {
  slices: { imageCache: imageCacheReducer },
  effects: ({ rawApiService }) => [createCachedImageEpic(rawApiService)],
};
