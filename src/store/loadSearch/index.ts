/*
 * Bundles the reducer, effects, queue group and persistence of load search into one feature for
 * the store. Three fields of the slice are written to storage, and stored nearby loads come back
 * marked as not loading.
 */
import type { Feature } from '@/store/core/feature';
import { loadSearchInstance } from './actions';
import { loadSearchEffects } from './effects';
import { defaultSearchStateWithLastRequest, loadSearchReducer } from './reducer';

/**
 * The added entry pairs its start, a bare string that has to match the dispatched type exactly,
 * with loadsSearchResponse as its end.
 */
export const ACTIONS_BLOCKING_GROUP = [
  ...loadSearchInstance.actionsQueue,
  { initial: 'FETCH_INITIAL_LOADS', complete: loadSearchInstance.actions.loadsSearchResponse.type },
];

export const loadSearch: Feature = {
  slices: { loadSearch: loadSearchReducer },
  effects: loadSearchEffects,
  queueGroups: [ACTIONS_BLOCKING_GROUP],
  persist: [
    {
      slice: 'loadSearch',
      fields: ['lastSearchRequest', 'nearbyLoads', 'searchedBy'],
      // The request that was under way ended with the app.
      reconcile: ({ nearbyLoads, ...stored }) => ({
        ...stored,
        ...(nearbyLoads && { nearbyLoads: { ...nearbyLoads, isLoading: false } }),
      }),
    },
  ],
  afterSignOut: { loadSearch: defaultSearchStateWithLastRequest },
};
