import type { Observable } from 'rxjs';
import type { LoadsClient } from '@/network/clients/loadsClient';
import type { AppAction, QueueEntry, RootState, StateStream } from '@/store/core/types';
import type { LoadSearchActionTypes } from './actions';
import { createLoadSearchEffects } from './effects';
import { createLoadSearchReducer } from './reducer';
import type { LoadSearchState } from './types';

type ListKey = { [K in keyof RootState]: RootState[K] extends LoadSearchState ? K : never }[keyof RootState];

const createActionsQueue = (types: LoadSearchActionTypes): readonly QueueEntry[] => [
  { initial: types.FETCH_LOADS, complete: types.LOADS_FETCHED },
  { initial: types.GET_NEXT_SEARCH_LOADS, complete: types.LOADS_FETCHED, overrideExisting: true },
  { initial: types.GET_NEXT_SEARCH_LOADS, complete: types.SIMILAR_LOADS_FETCHED, overrideExisting: true },
  { initial: types.GET_NEXT_SEARCH_LOADS, complete: types.LAST_RESULT, overrideExisting: true },
  { initial: types.FETCH_LOAD_COUNT, complete: types.LOAD_COUNT_FETCHED },
  { initial: types.AUTO_REFRESH_LOADS, complete: types.AUTO_REFRESH_LOADS_COMPLETE },
  { initial: types.FETCH_LOADS_BY_ID, complete: types.LOADS_FETCHED },
];

/**
 * A list of found loads under a key of the store. The slice that owns it puts `reducer` behind its own cases,
 * starts the effects, and may have `actionsQueue` keep its requests apart.
 */
export const createLoadSearch = (key: ListKey) => {
  const { actions, actionTypes, reducer } = createLoadSearchReducer(key);
  const getState = (state$: StateStream): LoadSearchState => state$.value[key];
  return {
    actions,
    actionTypes,
    reducer,
    actionsQueue: createActionsQueue(actionTypes),
    getState,
    createMergedEpic$: (loadsClient: LoadsClient, action$: Observable<AppAction>, state$: StateStream) =>
      createLoadSearchEffects(actionTypes, loadsClient, action$, () => getState(state$)),
  };
};
