import type { QueueEntry } from '@/store/core/types';
import type { NavigationRoutes } from '@/wiring/routes';
import { createLoadSearchActions, type LoadSearchActions } from './actions';
import { createLoadSearchEffects } from './effects';
import { createLoadSearchReducer } from './reducer';
import type { ListKey } from './types';

export type DetailsRoute =
  | NavigationRoutes.LoadSearchDetails
  | NavigationRoutes.BackhaulsLoadSearchDetails
  | NavigationRoutes.MapSearchDetails
  | NavigationRoutes.CompanySearchLoadDetails
  | NavigationRoutes.CompanyMapSearchDetails
  | NavigationRoutes.AvailabilityLoadDetails;

const createActionsQueue = (actions: LoadSearchActions): readonly QueueEntry[] => {
  const pair = (ask: { type: string }, done: { type: string }) => ({
    initial: ask.type,
    complete: done.type,
  });
  const nextPage = { initial: actions.getNextSearchLoads.type, overrideExisting: true };
  // Behind a count that hangs, the loads of the old search would stand under the new one's name.
  const waitsOnlyFor = [actions.searchLoads.type, actions.searchLoadsById.type];
  return [
    { ...pair(actions.searchLoads, actions.loadsSearchResponse), waitsOnlyFor },
    { ...nextPage, complete: actions.loadsSearchResponse.type },
    { ...nextPage, complete: actions.similarLoadsResponse.type },
    { ...nextPage, complete: actions.lastResult.type },
    pair(actions.fetchLoadCount, actions.loadCountFetched),
    pair(actions.performAutoRefresh, actions.autoRefreshed),
    { ...pair(actions.searchLoadsById, actions.loadsSearchResponse), waitsOnlyFor },
  ];
};

/**
 * One list of found loads: where it lies in the store, its actions, and the route that shows one of its loads. The
 * slice that owns it puts `reducer` behind its own cases, starts `effects`, and may have `actionsQueue` keep its
 * requests apart.
 */
export const createLoadSearch = <Key extends ListKey>(key: Key, detailsRoute: DetailsRoute) => {
  const actions = createLoadSearchActions(key);
  return {
    key,
    actions,
    detailsRoute,
    reducer: createLoadSearchReducer(actions),
    effects: createLoadSearchEffects(key, actions),
    actionsQueue: createActionsQueue(actions),
  };
};

/** What a screen needs of a list of found loads. */
export type LoadList = Pick<ReturnType<typeof createLoadSearch>, 'key' | 'actions' | 'detailsRoute'>;
