/*
 * Turns a failed registration answer from the store into something the user sees: a dialog if the
 * e-mail already has an account, otherwise a toast. The answer is cleared as soon as it is read,
 * so the same failure is not told twice. From the dialog, the typed e-mail travels to the next
 * screen as a route parameter.
 */
import { useStore } from 'react-redux';
import { primaryButton } from '@/component/signIn/dialogs';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useSelector } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { AppErrorCode } from '@/network/http/errorCodes';
import type { ApiError } from '@/network/http/types';
import type { AppAction, RootState } from '@/store/core/types';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { clearRegistrationResponse, isEmailAlreadyExistsError } from '@/store/registration/actions';
import { displayToast } from '@/store/toast/actions';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { EMAIL_PARAM, EMAIL_SIGNUP } from './params';

const { emailAlreadyUsed, generic, timeout } = T.signUp.error;

export const showEmailAlreadyUsedDialog = (onResetPassword: () => void, onSignIn: () => void) =>
  showDialog({
    title: t(emailAlreadyUsed.title),
    content: t(emailAlreadyUsed.text),
    buttons: [
      primaryButton('reset_password_button', emailAlreadyUsed.resetPassword, onResetPassword),
      primaryButton('sign_in_button', emailAlreadyUsed.signIn, onSignIn),
    ],
    dismissable: true,
  });

/**
 * The element type includes undefined so that includes accepts an error without a code.
 */
const codesOfTimeout: readonly (number | undefined)[] = [
  AppErrorCode.CANCEL_ERROR,
  AppErrorCode.TIMEOUT_ERROR,
];

/**
 * The first non-empty text wins. Status 400 with a message shows that message; status 0 with
 * "Network Error" and no timeout code falls through to the generic text.
 */
const failureText = ({ actions, code, httpStatus, message }: ApiError) =>
  actions?.[0]?.message ||
  (codesOfTimeout.includes(code) && t(timeout)) ||
  // Without an answer the message is a word of the network library.
  (httpStatus > 0 && message) ||
  t(generic);

/** Tells what became of the registration, unless it succeeded: then the sign-in follows by itself. */
export const useRegistrationAnswer = (email: string) => {
  const { dispatch } = useStore<RootState, AppAction>();
  const navigation = useNavigation();
  const response = useSelector(({ registration }) => registration.registrationResponse);
  useDidUpdate(() => {
    if (!response || response.success) return;
    // Clearing changes the response and runs this effect again, which then ends at the guard
    // above.
    dispatch(clearRegistrationResponse());
    if (!isEmailAlreadyExistsError(response)) {
      dispatch(displayToast(failureText(response.error), Date.now()));
      return;
    }
    const close = () => dispatch(dismissDialog());
    // The dialog is closed first so that it does not stay over the next screen. The e-mail goes
    // under EMAIL_SIGNUP here, but under EMAIL_PARAM for the sign-in.
    const resetPassword = () => {
      close();
      navigatePush(navigation, NavigationRoutes.ForgotPassword, { [EMAIL_SIGNUP]: email });
    };
    const signIn = () => {
      close();
      navigatePush(navigation, NavigationRoutes.Login, { [EMAIL_PARAM]: email });
    };
    dispatch(showEmailAlreadyUsedDialog(resetPassword, signIn));
  }, [response]);
};
