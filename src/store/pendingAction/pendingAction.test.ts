/*
 * Checks which refusals lead to a sign-out or a message, and which addresses count as the
 * service's own. The handler is run against a test store and judged by the actions and state that
 * result, while `isServiceAddress` is called directly.
 */
import { isServiceAddress } from '@/network/clients/pendingActionApiClient';
import { ApiErrorCode, LinkType, type PendingAction, PendingActionType } from '@/network/http/errorCodes';
import { ApiError, defaultApiOptions } from '@/network/http/types';
import { startupLoginFulfilled } from '@/store/authentication/actions';
import { resetAppState } from '@/store/core/reset';
import { features } from '@/store/root';
import { createTestStore } from '@/store/testStore';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { createPendingActionHandler } from './handler';

const action = (name: PendingActionType, title = ''): PendingAction => ({
  name,
  title,
  message: '',
  links: [{ title: 'OK', type: LinkType.None }],
});

/**
 * The store has to be connected to `ReduxRegistry`, since the handler dispatches through the
 * registry and is given no store.
 */
const setUp = () => {
  const { store, actions } = createTestStore(features);
  ReduxRegistry.connect(store);
  store.dispatch(startupLoginFulfilled(true));
  const handle = createPendingActionHandler([ApiErrorCode.EMAIL_NOT_VERIFIED]);
  const answer = (status: number, code: ApiErrorCode, ...asked: PendingAction[]) => {
    const refusal = Object.assign(new ApiError(status, code), { actions: asked });
    return handle(refusal, defaultApiOptions);
  };
  return {
    answer,
    // A sign-out is recognised by the reset of the app's state that it dispatches.
    signOuts: () => actions.filter(({ type }) => type === resetAppState.type).length,
    shown: () => store.getState().pendingAction.displayPendingAction,
  };
};

test('five refusals at once sign the user out once, and what else they say is still shown', () => {
  const { answer, signOuts, shown } = setUp();
  const leave = action(PendingActionType.logout);
  const read = action(PendingActionType.display, 'Signed in elsewhere');
  // The sign-out comes before the message in each refusal, so the message must also outlast the
  // reset.
  for (let count = 0; count < 5; count += 1) answer(403, ApiErrorCode.PERMISSION_DENIED, leave, read);
  expect(signOuts()).toBe(1);
  expect(shown()).toMatchObject({ title: 'Signed in elsewhere', code: ApiErrorCode.PERMISSION_DENIED });
});

// Each row fails a different check: the first has the right status but an ignored code, the second
// a code that is not ignored but a status other than 403.
test.each([
  [403, ApiErrorCode.EMAIL_NOT_VERIFIED],
  [404, ApiErrorCode.LOAD_NOT_FOUND],
])('an answer %i with code %i directs nothing', (status, code) => {
  const { answer, signOuts, shown } = setUp();
  answer(status, code, action(PendingActionType.display), action(PendingActionType.logout));
  expect([signOuts(), shown()]).toEqual([0, undefined]);
});

// Relative paths count as the service's, with or without a leading slash, unless `..` climbs out
// of the root path. Absolute ones must agree in scheme, host and path: a host that merely starts
// like the root's does not, nor does one where the familiar name stands before `@` and is only
// user information.
test.each([
  ['/consent/accept', true],
  ['consent/accept?now=true', true],
  ['https://api.example.com/mobile/consent', true],
  ['https://api.example.com/other', false],
  ['https://api.example.com.evil.net/mobile/consent', false],
  ['https://api.example.com@evil.net/mobile/', false],
  ['/../../other', false],
  ['http://api.example.com/mobile/consent', false],
])('%s belongs to the service: %s', (url, isOwn) => {
  expect(isServiceAddress('https://api.example.com/mobile', url)).toBe(isOwn);
});
