/*
 * Opens a dialog when a sign-in fails, with the text that `signInFailureMessage` picks. Its OK
 * button dismisses it.
 */
import { useStore } from 'react-redux';
import { useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import type { AppAction, RootState } from '@/store/core/types';
import { dismissDialog } from '@/store/dialog/actions';
import { showSignInFailedDialog } from './dialogs';
import { signInFailureMessage } from './signInFailure';

/** Tells of each sign-in that fails while the screen is there, the same failure twice included. */
export const useDisplayAuthenticationError = (passwordFailure: string, externalFailure?: string) => {
  const { dispatch, getState } = useStore<RootState, AppAction>();
  const signedIn = useSelector(({ authentication }) => authentication.signedIn);
  useOutcome(signedIn, undefined, () => {
    // Reads the state at the moment of failure, so the component need not render again for each
    // change of error or provider.
    const message = signInFailureMessage(getState().authentication, {
      password: passwordFailure,
      external: externalFailure,
    });
    // A cancelled sign-in yields no message and so no dialog.
    if (message) dispatch(showSignInFailedDialog({ message, onOk: () => dispatch(dismissDialog()) }));
  });
};
