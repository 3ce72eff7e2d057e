import { caseOf, createReducer } from '@/store/core/reducer';
import { FETCHED_IMAGE, type FetchedImageAction } from './actions';
import type { ImageCacheState } from './types';

export const ImageCacheReducer = createReducer<ImageCacheState>(
  { cache: {} },
  caseOf<ImageCacheState, FetchedImageAction>(FETCHED_IMAGE, (state, { imageURL, response }) => {
    if (response.success && response.payload) state.cache[imageURL] = response.payload;
  }),
);
