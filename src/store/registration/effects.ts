/*
 * Sends a sign-up to the service and turns its answer into the next step: success signs the user
 * in with the e-mail and password just registered, failure says whether the e-mail was taken. It
 * also reads the stored credentials for the sign-in screen.
 */
import { catchError, exhaustMap, map, of, switchMap } from 'rxjs';
import type { Services } from '@/network/services';
import { reportError } from '@/reporting/reportError';
import { loginUser } from '@/store/authentication/actions';
import { answer, follow } from '@/store/core/effects';
import {
  ErrorSignUpResponse,
  isEmailAlreadyExistsError,
  receiveRegistrationResponse,
  retrieveUserLogin,
  sendRegistrationRequest,
  userEmailRetrieved,
} from './actions';

export const registrationEffects = ({ openClients, authenticationStorage: storage }: Services) => [
  answer(
    sendRegistrationRequest,
    ({ registrationRequest }) => openClients.registration.register$(registrationRequest),
    receiveRegistrationResponse,
    exhaustMap,
  ),
  follow(receiveRegistrationResponse, ({ registrationRequest: { email, password }, registrationResponse }) =>
    registrationResponse.success
      ? loginUser(email, password)
      : ErrorSignUpResponse(isEmailAlreadyExistsError(registrationResponse)),
  ),
  follow(
    retrieveUserLogin,
    () =>
      storage.retrieveCredentials$().pipe(
        map(stored => userEmailRetrieved(stored.success ? stored.username : '')),
        catchError((error: unknown) => {
          // A failed read is reported but still answered with an empty name, which the reducer
          // ignores, so the stream does not end with the error.
          reportError(error);
          return of(userEmailRetrieved(''));
        }),
      ),
    switchMap,
  ),
];
