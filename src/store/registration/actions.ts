/*
 * Declares the actions of signing up. A request goes out, and its answer comes back together with
 * that request, so that whoever handles the answer still has the e-mail and password at hand.
 * Another pair fetches the stored sign-in name.
 */
import type { RegistrationRequest } from '@/network/clients/registrationClient';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { action, type ActionResponse } from '@/store/core/actions';

export const sendRegistrationRequest = action(
  'SEND_REGISTRATION',
  (registrationRequest: RegistrationRequest) => ({ registrationRequest }),
);
export const receiveRegistrationResponse = action(
  'RECEIVE_REGISTRATION_RESPONSE',
  (
    registrationResponse: ActionResponse,
    { registrationRequest }: { registrationRequest: RegistrationRequest },
  ) => ({ registrationRequest, registrationResponse }),
);
export const clearRegistrationResponse = action('CLEAR_REGISTRATION_RESPONSE');

/** Looks up the e-mail that the sign-in screen can offer. */
export const retrieveUserLogin = action('RETRIEVE_USER_EMAIL');
export const userEmailRetrieved = action('USER_EMAIL_RETRIEVED', (username: string) => ({ username }));

export const ErrorSignUpResponse = action('ERROR_SIGNUP', (isEmailAlreadyExistError: boolean) => ({
  isEmailAlreadyExistError,
}));

/**
 * True only when the answer failed with both HTTP status 400 and this code; no answer at all, or
 * the same code under another status, gives false.
 */
export const isEmailAlreadyExistsError = (response: ActionResponse | undefined): boolean =>
  response?.success === false &&
  response.error.httpStatus === 400 &&
  response.error.code === ApiErrorCode.EMAIL_ALREADY_EXISTS;
