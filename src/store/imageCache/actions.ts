import type { ActionResponse } from '@/store/core/actions';

export const FETCH_IMAGE = 'FETCH_IMAGE';
export const FETCHED_IMAGE = 'FETCHED_IMAGE';

export const fetchImage = (imageURL: string) => ({ type: FETCH_IMAGE, imageURL });

export const fetchedImage = (imageURL: string, response: ActionResponse<string | undefined>) => ({
  type: FETCHED_IMAGE,
  imageURL,
  response,
});

export type FetchImageAction = ReturnType<typeof fetchImage>;
export type FetchedImageAction = ReturnType<typeof fetchedImage>;
