import { map, mergeMap, of } from 'rxjs';
import type { ApiFacade } from '@/network/http/apiFacade';
import { authenticationToApiOptions } from '@/network/http/types';
import { toActionResponse } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { Epic } from '@/store/core/types';
import { FETCH_IMAGE, fetchedImage, type FetchImageAction } from './actions';

export const createCachedImageEpic =
  (api: Pick<ApiFacade, 'get$'>): Epic =>
  (action$, state$) =>
    action$.pipe(
      ofType<FetchImageAction>(FETCH_IMAGE),
      mergeMap(({ imageURL }) => {
        if (state$.value.imageCache.cache[imageURL]) {
          return of(fetchedImage(imageURL, { success: true, payload: undefined }));
        }
        return api
          .get$<string>(
            imageURL,
            undefined,
            { responseType: 'arraybuffer' },
            authenticationToApiOptions(false),
          )
          .pipe(map(result => fetchedImage(imageURL, toActionResponse(result))));
      }),
    );
