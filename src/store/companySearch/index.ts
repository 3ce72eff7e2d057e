import { LoadsClient } from '@/network/clients/loadsClient';
import type { Feature } from '@/store/core/types';
import { companySearchInstance } from './actions';
import { companySearchReducer } from './reducer';

export const companySearch: Feature = {
  slices: { companySearch: companySearchReducer },
  effects: ({ standardApiService, isLiveOrBeta }) => {
    const client = new LoadsClient(standardApiService, isLiveOrBeta);
    return [(action$, state$) => companySearchInstance.createMergedEpic$(client, action$, state$)];
  },
};
