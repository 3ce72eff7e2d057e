import { SupportClient } from '@/network/clients/supportClient';
import type { ApiFacade } from '@/network/http/apiFacade';
import type { ActionOf } from '@/store/core/actions';
import { standardApiEpic } from '@/store/core/effects';
import type { Epic } from '@/store/core/types';
import {
  ServiceCodeAction as Action,
  serviceCodeRequestCompleted,
  type shouldRequestServiceCode,
} from './actions';

type Request = ActionOf<typeof shouldRequestServiceCode>;

export const createServiceCodeEpic = (rawApiService: ApiFacade, standardApiService: ApiFacade): Epic => {
  const openClient = new SupportClient(rawApiService);
  const client = new SupportClient(standardApiService);
  return action$ =>
    standardApiEpic(
      action$,
      Action.Request,
      ({ isUserSignedIn }: Request) => (isUserSignedIn ? client : openClient).requestServiceCode$(),
      ({ data }) => serviceCodeRequestCompleted(true, data.serviceCode),
      () => serviceCodeRequestCompleted(false),
    );
};
