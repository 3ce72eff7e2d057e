/*
 * Fetches an image unless its text is already in the cache. A known address is answered at once
 * with a success without payload, which the reducer ignores, so the kept text stays. Other
 * addresses are requested without authentication.
 */
import { of } from 'rxjs';
import type { ApiFacade } from '@/network/http/apiFacade';
import { ApiResponseSuccess, authenticationToApiOptions } from '@/network/http/types';
import { answer } from '@/store/core/effects';
import { fetchedImage, fetchImage } from './actions';

export const createCachedImageEpic = (api: Pick<ApiFacade, 'get$'>) =>
  answer(
    fetchImage,
    ({ imageURL }, { imageCache }) =>
      imageCache.cache[imageURL]
        ? of(new ApiResponseSuccess<string | undefined>(200))
        : api.get$<string | undefined>(
            imageURL,
            undefined,
            { responseType: 'arraybuffer' },
            authenticationToApiOptions(false),
          ),
    (response, { imageURL }) => fetchedImage(imageURL, response),
  );
