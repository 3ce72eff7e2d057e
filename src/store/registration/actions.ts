import type { RegistrationRequest } from '@/network/clients/registrationClient';
import { ApiErrorCode } from '@/network/http/errorCodes';
import type { ActionResponse } from '@/store/core/actions';

export const RECEIVE_REGISTRATION_RESPONSE = 'RECEIVE_REGISTRATION_RESPONSE';

export enum RegistrationAction {
  Send = 'SEND_REGISTRATION',
  ClearResponse = 'CLEAR_REGISTRATION_RESPONSE',
  RetrieveEmail = 'RETRIEVE_USER_EMAIL',
  EmailRetrieved = 'USER_EMAIL_RETRIEVED',
  SignUpError = 'ERROR_SIGNUP',
}

export const sendRegistrationRequest = (registrationRequest: RegistrationRequest) => ({
  type: RegistrationAction.Send,
  registrationRequest,
});

export const receiveRegistrationResponse = (
  registrationResponse: ActionResponse,
  { registrationRequest }: { registrationRequest: RegistrationRequest },
) => ({ type: RECEIVE_REGISTRATION_RESPONSE, registrationRequest, registrationResponse });

export const clearRegistrationResponse = () => ({ type: RegistrationAction.ClearResponse });

/** Looks up the e-mail that the sign-in screen can offer. */
export const retrieveUserLogin = () => ({ type: RegistrationAction.RetrieveEmail });

export const userEmailRetrieved = (username: string) => ({
  type: RegistrationAction.EmailRetrieved,
  username,
});

export const ErrorSignUpResponse = (isEmailAlreadyExistError: boolean) => ({
  type: RegistrationAction.SignUpError,
  isEmailAlreadyExistError,
});

export const isEmailAlreadyExistsError = (response: ActionResponse | undefined): boolean =>
  response?.success === false &&
  response.error.httpStatus === 400 &&
  response.error.code === ApiErrorCode.EMAIL_ALREADY_EXISTS;
