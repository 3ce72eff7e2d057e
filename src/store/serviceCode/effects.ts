/*
 * Fetches a service code when asked, with the signed-in clients or the open ones as the action
 * says, and reports the result.
 */
import type { Services } from '@/network/services';
import { answer } from '@/store/core/effects';
import { serviceCodeRequestCompleted, shouldRequestServiceCode } from './actions';

export const serviceCodeEffects = ({ clients, openClients }: Services) => [
  answer(
    shouldRequestServiceCode,
    ({ isUserSignedIn }) => (isUserSignedIn ? clients : openClients).support.requestServiceCode$(),
    serviceCodeRequestCompleted,
  ),
];
