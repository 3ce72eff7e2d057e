/*
 * Registers the phone verification slice and its two requests: one has a code sent, the other
 * checks the code that was entered. Each answer comes back as the `done` action of its request.
 */
import { answer } from '@/store/core/effects';
import type { Feature } from '@/store/core/feature';
import { createCodeVerification, createPhoneVerification } from './actions';
import { verifyPhoneReducer } from './reducer';

export const verifyPhone: Feature = {
  slices: { verifyPhone: verifyPhoneReducer },
  effects: ({ clients: { user } }) => [
    answer(
      createPhoneVerification,
      ({ data }) => user.createPhoneVerification$(data.guid, data.verificationMethod, data.category),
      createPhoneVerification.done,
    ),
    answer(
      createCodeVerification,
      ({ data }) => user.verifyPhoneCode$(data.code, data.guid, data.category),
      createCodeVerification.done,
    ),
  ],
};
