import { LoadsClient } from '@/network/clients/loadsClient';
import type { Feature } from '@/store/core/types';
import { loadSearchInstance } from './actions';
import { createLoadSearchEpic } from './effects';
import { defaultSearchStateWithLastRequest, loadSearchReducer } from './reducer';
import { createStoredSearchesEpic } from './stored/effects';
import { createAlertPollingEpic } from './stored/polling';

const { actionsQueue, actionTypes } = loadSearchInstance;

export const ACTIONS_BLOCKING_GROUP = [
  ...actionsQueue,
  { initial: 'FETCH_INITIAL_LOADS', complete: actionTypes.LOADS_FETCHED },
];

export const loadSearch: Feature = {
  slices: { loadSearch: loadSearchReducer },
  effects: services => {
    const client = new LoadsClient(services.standardApiService, services.isLiveOrBeta);
    return [createLoadSearchEpic(services), createStoredSearchesEpic(client), createAlertPollingEpic(client)];
  },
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
