import { follow } from '@/store/core/effects';
import type { AppAction } from '@/store/core/types';
import { loginFulfilled, startupLoginFulfilled } from './actions';

/** What a feature does as soon as a user is signed in, by hand or at start: one of its effects. */
export const afterSignIn = (makeActions: () => readonly AppAction[]) =>
  follow(
    [loginFulfilled, startupLoginFulfilled],
    (_, { authentication }) => authentication.isLoggedIn && makeActions(),
  );
