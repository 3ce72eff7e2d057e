/*
 * Follows the verification of a phone by code: the request for a code, the check of it, and when
 * the code runs out. Both outcomes carry the guid of their phone, so an answer about another phone
 * than the last one leaves them alone.
 */
import { ApiErrorCode } from '@/network/http/errorCodes';
import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import { createCodeVerification, createPhoneVerification } from './actions';
import { CreateVerificationError, type VerifyPhoneState } from './types';

/**
 * Too many attempts get a code of their own if the phone holds no sent code. Other codes pass
 * unchanged, and a missing one becomes `OTHER`.
 */
const problemOf = (code: number | undefined, hasCode: boolean): number => {
  if (code === ApiErrorCode.PHONEVERIFICATION_TOO_MANY_ATTEMPTS && !hasCode)
    return CreateVerificationError.TOO_MANY_ATTEMPTS_DIFFERENT_PHONE;
  return code ?? CreateVerificationError.OTHER;
};

export const verifyPhoneReducer = createReducer<VerifyPhoneState>({}, on => {
  on(createPhoneVerification, (state, { data }) => {
    state.createPhoneVerification = running(data.guid);
  });
  on(createPhoneVerification.done, (state, { response, outcome, fetchData: { guid } }) => {
    const { error } = outcome;
    const ended = {
      ...outcome,
      id: guid,
      ...(error && { error: { ...error, code: problemOf(error.code, state.currentGuid === guid) } }),
    };
    if (state.createPhoneVerification?.id === guid) state.createPhoneVerification = ended;
    if (!response.success) return;
    state.currentGuid = response.payload.phoneGUID;
    // `expiresIn` counts seconds: 600 adds 600,000 milliseconds.
    state.phoneVerificationExpire = outcome.time + response.payload.expiresIn * 1000;
  });
  on(createCodeVerification, (state, { data }) => {
    state.createCodeVerification = running(data.guid);
  });
  on(createCodeVerification.done, (state, { response, outcome, fetchData: { guid } }) => {
    if (state.createCodeVerification?.id === guid) state.createCodeVerification = { ...outcome, id: guid };
    // An accepted code is used up; after a refused one the time stays, so another try is possible.
    if (response.success) state.phoneVerificationExpire = undefined;
  });
});
