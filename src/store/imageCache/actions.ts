/*
 * Defines the request for an image and its answer, both carrying the image's address.
 */
import { action, type ActionResponse } from '@/store/core/actions';

export const fetchImage = action('FETCH_IMAGE', (imageURL: string) => ({ imageURL }));

export const fetchedImage = action(
  'FETCHED_IMAGE',
  (imageURL: string, response: ActionResponse<string | undefined>) => ({ imageURL, response }),
);
