import { LoadsClient } from '@/network/clients/loadsClient';
import type { Feature } from '@/store/core/types';
import { backhaulsInstance } from './actions';
import { backhaulsReducer } from './reducer';

export const backhauls: Feature = {
  slices: { backhauls: backhaulsReducer },
  effects: ({ standardApiService, isLiveOrBeta }) => {
    const client = new LoadsClient(standardApiService, isLiveOrBeta);
    return [(action$, state$) => backhaulsInstance.createMergedEpic$(client, action$, state$)];
  },
  queueGroups: [backhaulsInstance.actionsQueue],
};
