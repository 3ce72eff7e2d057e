/*
 * Turns the actions attached to a 403 refusal into a sign-out or a message in the store.
 */
import { type ApiErrorCode, PendingActionType } from '@/network/http/errorCodes';
import type { ResponseHandler } from '@/network/http/requestShell';
import { logout } from '@/store/appActions/signOut';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { pendingActionDisplay } from './actions';

/** Does what the service asks for with a refusal, except for refusals that somebody else answers. */
export const createPendingActionHandler =
  (codesToIgnore: readonly ApiErrorCode[]): ResponseHandler =>
  result => {
    if (result.success || result.httpStatus !== 403) return;
    const { code, actions = [] } = result;
    // An ignored code drops everything the refusal asks for, its sign-out included.
    if (codesToIgnore.some(ignored => ignored === code)) return;
    // Taken in the order sent, so one refusal can sign the user out and then show a message.
    for (const action of actions) {
      if (action.name === PendingActionType.logout) logout();
      if (action.name === PendingActionType.display)
        ReduxRegistry.dispatch(pendingActionDisplay({ ...action, code }));
    }
  };
