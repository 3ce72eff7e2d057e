import { RegistrationClient } from '@/network/clients/registrationClient';
import type { ApiFacade } from '@/network/http/apiFacade';
import type { Epic, Feature } from '@/store/core/types';
import { deleteAccountAction } from './actions';
import { deleteAccountReducer } from './reducer';

export const createDeleteAccountEpic$ = (standardApiService: ApiFacade): Epic => {
  const client = new RegistrationClient(standardApiService);
  return action$ => deleteAccountAction.createEpic$(action$, () => client.deleteAccount$());
};

export const deleteAccount: Feature = {
  slices: { deleteAccount: deleteAccountReducer },
  effects: ({ standardApiService }) => [createDeleteAccountEpic$(standardApiService)],
};
