import { catchError, exhaustMap, map, merge, of, switchMap } from 'rxjs';
import { RegistrationClient } from '@/network/clients/registrationClient';
import type { ApiFacade } from '@/network/http/apiFacade';
import type { AuthenticationStorage } from '@/network/http/authenticationStorage';
import { reportError } from '@/reporting/reportError';
import { type ActionOf, toActionResponse } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { Epic } from '@/store/core/types';
import {
  receiveRegistrationResponse,
  RegistrationAction as Action,
  type sendRegistrationRequest,
  userEmailRetrieved,
} from './actions';

export const createRegistrationEpic = (rawApiService: ApiFacade, storage: AuthenticationStorage): Epic => {
  const client = new RegistrationClient(rawApiService);

  return action$ =>
    merge(
      action$.pipe(
        ofType<ActionOf<typeof sendRegistrationRequest>>(Action.Send),
        exhaustMap(action =>
          client
            .register$(action.registrationRequest)
            .pipe(map(result => receiveRegistrationResponse(toActionResponse(result), action))),
        ),
      ),
      action$.pipe(
        ofType(Action.RetrieveEmail),
        switchMap(() =>
          storage.retrieveCredentials$().pipe(
            map(stored => userEmailRetrieved(stored.success ? stored.username : '')),
            catchError((error: unknown) => {
              reportError(error);
              return of(userEmailRetrieved(''));
            }),
          ),
        ),
      ),
    );
};
