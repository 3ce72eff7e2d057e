import { filter, mergeMap } from 'rxjs';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic } from '@/store/core/types';
import { LOGIN_FULFILLED, STARTUP_LOGIN_FULFILLED } from './actions';

/** What a feature does as soon as a user is signed in, by hand or at start: one of its effects. */
export const afterSignIn =
  (makeActions: () => readonly AppAction[]): Epic =>
  (action$, state$) =>
    action$.pipe(
      ofType(LOGIN_FULFILLED, STARTUP_LOGIN_FULFILLED),
      filter(() => state$.value.authentication.isLoggedIn),
      mergeMap(makeActions),
    );
