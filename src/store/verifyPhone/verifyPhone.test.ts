/*
 * Runs the phone verification slice with requests that the test answers by hand. `reply` and
 * `fail` name a request by its number, counted from 0 in the order of dispatch, so codes asked for
 * and codes checked share one count.
 */
import { ApiErrorCode } from '@/network/http/errorCodes';
import { createScriptedStore } from '@/store/scriptedStore';
import { NumberCategory, PhoneVerificationMethod } from '@/util/domain/verification';
import { verifyPhone } from '.';
import { createCodeVerification, createPhoneVerification } from './actions';
import { CreateVerificationError } from './types';

const askFor = (guid: string) =>
  createPhoneVerification({
    guid,
    category: NumberCategory.Primary,
    verificationMethod: PhoneVerificationMethod.TextMessage,
  });
const check = (code: string) => createCodeVerification({ guid: 'a', code, category: NumberCategory.Primary });

test('too many attempts mean another thing for a phone that has a code than for one that has none', () => {
  const { store, reply, fail } = createScriptedStore([verifyPhone]);
  const state = () => store.getState().verifyPhone;
  const tooMany = ApiErrorCode.PHONEVERIFICATION_TOO_MANY_ATTEMPTS;
  // Asks for a code, lets that request fail and returns the error code left in the state. `index`
  // has to match the number of requests made before.
  const codeAfter = (index: number, guid: string, code?: number) => {
    store.dispatch(askFor(guid));
    fail(index, code);
    return state().createPhoneVerification?.error?.code;
  };
  expect(codeAfter(0, 'a', tooMany)).toBe(CreateVerificationError.TOO_MANY_ATTEMPTS_DIFFERENT_PHONE);
  store.dispatch(askFor('a'));
  reply(1, { expiresIn: 600, phoneGUID: 'a' });
  // Phone a has got a code by now, so the service's own error code is kept.
  expect(codeAfter(2, 'a', tooMany)).toBe(tooMany);
  // The last code went to a, so b counts as a phone without one.
  expect(codeAfter(3, 'b', tooMany)).toBe(CreateVerificationError.TOO_MANY_ATTEMPTS_DIFFERENT_PHONE);
  expect(codeAfter(4, 'a')).toBe(CreateVerificationError.OTHER);
});

test('a wrong code leaves the sent one valid, the right one uses it up', () => {
  const { store, reply, fail } = createScriptedStore([verifyPhone]);
  const state = () => store.getState().verifyPhone;
  store.dispatch(askFor('a'));
  reply(0, { expiresIn: 600, phoneGUID: 'a' });
  store.dispatch(check('111111'));
  fail(1, ApiErrorCode.INVALID_VALIDATION_CODE);
  // The code lasts 600 seconds; the ten seconds less leave room for the test's own running time.
  expect(state().phoneVerificationExpire).toBeGreaterThan(Date.now() + 590_000);
  store.dispatch(check('246810'));
  reply(2, {});
  expect(state()).toMatchObject({ createCodeVerification: { isSuccess: true, id: 'a' } });
  expect(state().phoneVerificationExpire).toBeUndefined();
});
