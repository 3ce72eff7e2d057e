/*
 * Calls the URL that a pending action names, if it belongs to the service, and passes the response
 * on as `pendingActionApiCallFulfilled`.
 */
import { EMPTY } from 'rxjs';
import { isServiceAddress } from '@/network/clients/pendingActionApiClient';
import type { Services } from '@/network/services';
import { AppConfig } from '@/platform/config';
import { reportError } from '@/reporting/reportError';
import { answer } from '@/store/core/effects';
import { pendingActionApiCall, pendingActionApiCallFulfilled } from './actions';

export const pendingActionEffects = ({ clients }: Services) => [
  answer(
    pendingActionApiCall,
    ({ url }) => {
      // The call carries the user's token, which no other server may learn.
      if (isServiceAddress(AppConfig.ApiRoot, url))
        return clients.pendingActionApi.pendingActionApiCall$(url);
      reportError(new Error('Pending action with a foreign address'), { url });
      // Completes without a value, so there is no response to pass on for a foreign address.
      return EMPTY;
    },
    pendingActionApiCallFulfilled,
  ),
];
