/*
 * Keeps fetched images by address; a failure or an empty payload changes nothing, so an earlier
 * text survives.
 */
import { createReducer } from '@/store/core/reducer';
import { fetchedImage } from './actions';
import type { ImageCacheState } from './types';

export const imageCacheReducer = createReducer<ImageCacheState>({ cache: {} }, on => {
  on(fetchedImage, (state, { imageURL, response }) => {
    if (response.success && response.payload) state.cache[imageURL] = response.payload;
  });
});
