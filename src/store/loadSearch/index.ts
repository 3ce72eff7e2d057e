import type { Feature } from '@/store/core/types';
import { loadSearchInstance } from './actions';
import { createLoadSearchEpic } from './effects';
import { defaultSearchStateWithLastRequest, loadSearchReducer } from './reducer';

const { actionsQueue, actionTypes } = loadSearchInstance;

export const ACTIONS_BLOCKING_GROUP = [
  ...actionsQueue,
  { initial: 'FETCH_INITIAL_LOADS', complete: actionTypes.LOADS_FETCHED },
];

export const loadSearch: Feature = {
  slices: { loadSearch: loadSearchReducer },
  effects: services => [createLoadSearchEpic(services)],
  queueGroups: [ACTIONS_BLOCKING_GROUP],
  persist: [
    {
      slice: 'loadSearch',
      fields: ['lastSearchRequest', 'nearbyLoads'],
      // The request that was under way ended with the app.
      reconcile: ({ nearbyLoads, ...stored }) => ({
        ...stored,
        ...(nearbyLoads && { nearbyLoads: { ...nearbyLoads, isLoading: false } }),
      }),
    },
  ],
  afterSignOut: { loadSearch: defaultSearchStateWithLastRequest },
};
