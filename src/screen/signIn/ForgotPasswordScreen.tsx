/*
 * Asks for a password reset by email and reacts to how the request ends. The button dispatches the
 * request, and its progress and result come back through passwordReset in the authentication
 * state. Success leads on to the information screen, an unknown address opens a dialog, and any
 * other failure shows the banner at the bottom.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { primaryButton } from '@/component/signIn/dialogs';
import { ErrorBanner } from '@/component/signIn/ErrorBanner';
import { Title } from '@/component/signIn/headings';
import { EmailInput } from '@/component/signIn/inputs';
import { useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ThemedStatusBar } from '@/component/ui/theme/ThemedStatusBar';
import { T, t } from '@/i18n/t';
import { resetPasswordWithEmail } from '@/store/authentication/actions';
import { isEmailUnknown } from '@/store/authentication/reducer';
import type { AppAction, RootState } from '@/store/core/types';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { validateEmailBlockingEmpty } from '@/util/validation/fields';
import { navigatePush, navigateReplace } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { FormColumn } from './FormColumn';
import { EMAIL_PARAM, EMAIL_SIGNUP } from './params';

const { button, inputLabel, subtitle, title } = T.forgotPassword;

type UnknownEmailActions = { onTryAgain: () => void; onCreateAccount: () => void };

/**
 * Builds the action without dispatching it. The caller supplies callbacks that also dismiss the
 * dialog.
 */
const showUnknownEmailDialog = ({ onTryAgain, onCreateAccount }: UnknownEmailActions) =>
  showDialog({
    title: t(T.login.emailNotFound),
    content: t(T.login.emailNotInDatabase),
    buttons: [
      primaryButton('try_again_button', T.login.tryAgain, onTryAgain),
      primaryButton('create_account_button', T.login.register, onCreateAccount),
    ],
    dismissable: true,
  });

export const ForgotPasswordScreen = () => {
  // The whole store is taken, not just dispatch, because the outcome handler needs the state as it
  // is when the answer arrives.
  const { dispatch, getState } = useStore<RootState, AppAction>();
  const navigation = useNavigation();
  const params = useRouteParams<NavigationRoutes.ForgotPassword>();
  // The first address that is not empty wins. The login screen passes an empty string when nothing
  // was typed, and || moves on from that, where ?? would keep it.
  const [email, setEmail] = useState(params[EMAIL_PARAM] || params[EMAIL_SIGNUP] || '');
  // The store can still hold a failed result from earlier. The banner therefore needs this local
  // flag as well, which is set only when a failure is handled here.
  const [isResetResultReceived, setResetResultReceived] = useState(false);
  const passwordReset = useSelector(({ authentication }) => authentication.passwordReset);
  const isLoading = passwordReset?.isRunning ?? false;
  const isValid = validateEmailBlockingEmpty(email).isValid;

  useOutcome(passwordReset, undefined, outcome => {
    const close = () => dispatch(dismissDialog());
    if (outcome.isSuccess) {
      // Replacing takes this form out of the history, so going back from the information screen
      // does not land here. The address is read from the store, since the field stays editable
      // while the request runs.
      navigateReplace(navigation, NavigationRoutes.ResetPasswordEmailInfo, {
        [EMAIL_PARAM]: getState().authentication.email,
      });
    } else if (!isEmailUnknown(outcome)) {
      setResetResultReceived(true);
    } else {
      // The dialog is closed before the sign-up screen is pushed, or it would still be open on top
      // of it.
      const createAccount = () => {
        close();
        navigatePush(navigation, NavigationRoutes.SignUp);
      };
      dispatch(showUnknownEmailDialog({ onTryAgain: close, onCreateAccount: createAccount }));
    }
  });

  return (
    <ScrollableModalScreenView
      buttonProps={{
        accessibilityLabel: t(button),
        disabled: !isValid || isLoading,
        isLoading,
        // Spaces around the address are cut off for the request, while the field keeps the text as
        // typed.
        onPress: () => dispatch(resetPasswordWithEmail(email.trim())),
        testID: 'reset_password_button',
        title: t(button),
      }}
      testID="forgot_password_screen"
    >
      <ThemedStatusBar />
      <FormColumn>
        <Title>{t(title)}</Title>
        <TextContent color={ColorGroup.SUBTEXT_GRAY}>{t(subtitle)}</TextContent>
        <EmailInput
          changeParameterState={({ value }) => {
            setEmail(value);
            // A report with the same value leaves the banner alone. Just a real edit hides it, as
            // the failure belonged to the former text.
            if (value !== email) setResetResultReceived(false);
          }}
          label={t(inputLabel)}
          validate={validateEmailBlockingEmpty}
          value={email}
        />
      </FormColumn>
      <ErrorBanner
        isVisible={isResetResultReceived && passwordReset?.isSuccess === false}
        message={t(T.common.resetPassword.toast.error)}
      />
    </ScrollableModalScreenView>
  );
};
