import { filter } from 'rxjs';
import { isServiceAddress, PendingActionApiClient } from '@/network/clients/pendingActionApiClient';
import type { ApiFacade } from '@/network/http/apiFacade';
import { AppConfig } from '@/platform/config';
import { reportError } from '@/reporting/reportError';
import type { ActionOf } from '@/store/core/actions';
import { simpleApiEpicToAction } from '@/store/core/effects';
import type { AppAction, Epic } from '@/store/core/types';
import { PENDING_ACTION_API_CALL, type pendingActionApiCall, pendingActionApiCallFulfilled } from './actions';

type ApiCall = ActionOf<typeof pendingActionApiCall>;

/** The call carries the user's token, which no other server may learn. */
const staysWithService = (action: AppAction) => {
  if (action.type !== PENDING_ACTION_API_CALL) return false;
  const { url } = action as ApiCall;
  if (isServiceAddress(AppConfig.ApiRoot, url)) return true;
  reportError(new Error('Pending action with a foreign address'), { url });
  return false;
};

export const createPendingActionApiCallEpic = (standardService: ApiFacade): Epic => {
  const client = new PendingActionApiClient(standardService);
  return action$ =>
    simpleApiEpicToAction<unknown, ApiCall>(
      action$.pipe(filter(staysWithService)),
      PENDING_ACTION_API_CALL,
      ({ url }) => client.pendingActionApiCall$(url),
      pendingActionApiCallFulfilled,
    );
};
