import { useState } from 'react';
import { useStore } from 'react-redux';
import { T, t } from '@/i18n/t';
import { primaryButton } from '@/component/signIn/dialogs';
import { ErrorBanner } from '@/component/signIn/ErrorBanner';
import { Title } from '@/component/signIn/headings';
import { EmailInput } from '@/component/signIn/inputs';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useSelector } from '@/component/ui/hooks/store';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ThemedStatusBar } from '@/component/ui/theme/ThemedStatusBar';
import { NavigationRoutes } from '@/wiring/routes';
import { resetPasswordWithEmail } from '@/store/authentication/actions';
import type { AppAction, RootState } from '@/store/core/types';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { validateEmailBlockingEmpty } from '@/util/validation/fields';
import { navigatePush, navigateReplace } from '@/wiring/navigateUtil';
import { FormColumn } from './FormColumn';
import { EMAIL_PARAM, EMAIL_SIGNUP } from './params';

const { button, inputLabel, subtitle, title } = T.forgotPassword;

type UnknownEmailActions = { onTryAgain: () => void; onCreateAccount: () => void };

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
  const { dispatch, getState } = useStore<RootState, AppAction>();
  const navigation = useNavigation();
  const params = useRouteParams<NavigationRoutes.ForgotPassword>();
  const [email, setEmail] = useState(params[EMAIL_PARAM] || params[EMAIL_SIGNUP] || '');
  const [isResetResultReceived, setResetResultReceived] = useState(false);
  const { isLoading, updatedSuccessfully, updateTime } = useSelector(
    ({ authentication }) => authentication.resetUpdate,
  );
  const isValid = validateEmailBlockingEmpty(email).isValid;

  useDidUpdate(() => {
    if (!updateTime) return;
    const { resetUpdate, email: askedFor } = getState().authentication;
    const close = () => dispatch(dismissDialog());
    if (resetUpdate.updatedSuccessfully) {
      navigateReplace(navigation, NavigationRoutes.ResetPasswordEmailInfo, { [EMAIL_PARAM]: askedFor });
    } else if (resetUpdate.isEmailFound) {
      setResetResultReceived(true);
    } else {
      const createAccount = () => {
        close();
        navigatePush(navigation, NavigationRoutes.SignUp);
      };
      dispatch(showUnknownEmailDialog({ onTryAgain: close, onCreateAccount: createAccount }));
    }
  }, [updateTime]);

  return (
    <ScrollableModalScreenView
      buttonProps={{
        accessibilityLabel: t(button),
        disabled: !isValid || isLoading,
        isLoading,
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
            if (value !== email) setResetResultReceived(false);
          }}
          label={t(inputLabel)}
          validate={validateEmailBlockingEmpty}
          value={email}
        />
      </FormColumn>
      <ErrorBanner
        isVisible={isResetResultReceived && updatedSuccessfully === false}
        message={t(T.common.resetPassword.toast.error)}
      />
    </ScrollableModalScreenView>
  );
};
