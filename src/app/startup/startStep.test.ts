/*
 * Checks startStep against a table of states, each row naming only what differs from a fresh
 * start. The rows also fix which condition wins when several hold at once.
 */
import type { RootState } from '@/store/core/types';
import { startStep } from './startStep';

/**
 * What a row may set; whatever it leaves out gets the defaults in the test body.
 */
type Known = {
  authentication?: Partial<RootState['authentication']>;
  status?: Partial<RootState['status']>;
  isVersionAwaited?: boolean;
};

const checking = { isCheckingVersion: true };

// The last two rows are about order: a refused version outranks a signed-in user, and a running
// check no longer matters once the sign-in is checked.
test.each<[string, Known, string]>([
  ['the version check runs', { status: checking }, 'waiting'],
  ['the version check takes too long', { status: checking, isVersionAwaited: false }, 'checkLogin'],
  ['the version check is over', {}, 'checkLogin'],
  ['the sign-in is being checked', { authentication: { isLoading: true } }, 'waiting'],
  ['nobody could check the sign-in', { authentication: { didLoginCheckFail: true } }, 'failed'],
  ['nobody is signed in', { authentication: { isLoginChecked: true } }, 'signedOut'],
  ['a user is signed in', { authentication: { isLoginChecked: true, isLoggedIn: true } }, 'signedIn'],
  [
    'the version is refused while a user is signed in',
    {
      authentication: { isLoginChecked: true, isLoggedIn: true },
      status: { isCurrentVersionSupported: false },
    },
    'updateNeeded',
  ],
  [
    'a later version check runs',
    { authentication: { isLoginChecked: true, isLoggedIn: true }, status: checking },
    'signedIn',
  ],
])('When %s', (_name, { authentication, status, isVersionAwaited = true }, expected) => {
  // The row is spread last so that it overrides the defaults. The cast is needed because only the
  // fields startStep reads are filled in.
  const state = {
    authentication: { isLoggedIn: false, isLoading: false, isLoginChecked: false, ...authentication },
    status: { isCurrentVersionSupported: true, isCheckingVersion: false, ...status },
  } as RootState;
  expect(startStep(state, isVersionAwaited)).toBe(expected);
});
