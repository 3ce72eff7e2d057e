import { map, merge, type Observable, switchMap } from 'rxjs';
import { LoadsClient } from '@/network/clients/loadsClient';
import type { ApiResult, ApiResult$ } from '@/network/http/types';
import type { Services } from '@/network/services';
import type { DataAction } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic } from '@/store/core/types';
import { loadSearchInstance, nearbyLoads, nearbyLoadsCount } from './actions';

type Pair<T> = { fetchType: string; responseAction: (result: ApiResult<T>, data: never) => AppAction };

export const createLoadSearchEpic = ({
  standardApiService,
  isLiveOrBeta,
}: Pick<Services, 'standardApiService' | 'isLiveOrBeta'>): Epic => {
  const client = new LoadsClient(standardApiService, isLiveOrBeta);
  return (action$, state$) => {
    /** The truck moves and the sliders slide: only the newest question counts. */
    const answerNewest = <T, Data>(
      { fetchType, responseAction }: Pair<T>,
      call: (data: Data) => ApiResult$<T>,
    ): Observable<AppAction> =>
      action$.pipe(
        ofType<DataAction<Data>>(fetchType),
        switchMap(({ data }) => call(data).pipe(map(result => responseAction(result, data as never)))),
      );
    return merge(
      loadSearchInstance.createMergedEpic$(client, action$, state$),
      answerNewest(nearbyLoads, (request: object) => client.searchNearbyLoads$(request)),
      answerNewest(nearbyLoadsCount, client.fetchLoadCount$.bind(client)),
    );
  };
};
