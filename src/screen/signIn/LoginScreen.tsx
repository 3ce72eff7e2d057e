/*
 * Offers login through social accounts or with email and password, and leads on to password reset,
 * sign-up and the legal texts. The screen owns both values and lends them to LoginForm. The button
 * and the keyboard both end in logIn, which dispatches the request. While a login runs, the busy
 * flag from useLogin disables the fields, the social buttons and the two links below the form.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AgreementSection } from '@/component/signIn/AgreementSection';
import { EmailTitle, Title } from '@/component/signIn/headings';
import { LinkLine } from '@/component/signIn/LinkLine';
import { hasSocialSignIn, SocialMediaSignInButtons } from '@/component/signIn/socialButtons';
import { useDisplayAuthenticationError } from '@/component/signIn/useDisplayAuthenticationError';
import { useDispatch } from '@/component/ui/hooks/store';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ThemedStatusBar } from '@/component/ui/theme/ThemedStatusBar';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { loginUser } from '@/store/authentication/actions';
import { useLogin } from '@/store/authentication/useLogin';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { FormColumn } from './FormColumn';
import { LoginForm } from './LoginForm';
import { EMAIL_PARAM } from './params';
import { useLoginEmail } from './useLoginEmail';

const { accessibility, agreement, externalLoginFailed, forgotPassword, loginFailed, logInWith } = T.login;
const { newToTvx, register, signIn } = T.login;

export const LoginScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // Only the busy flag is used here, so the first element is skipped.
  const [, isBusy] = useLogin();
  const [email, setEmail] = useLoginEmail();
  // The password lives in this screen's state alone and starts empty each time the screen is
  // mounted, whereas the email comes through a hook of its own.
  const [password, setPassword] = useState('');
  // Takes one message for a failed login with a password and one for a failed external login.
  useDisplayAuthenticationError(t(loginFailed), t(externalLoginFailed));

  // Emptiness is the only thing tested on the text, so any pair of filled fields enables the
  // button. The busy flag keeps a second request from starting while one is running.
  const canLogIn = email !== '' && password !== '' && !isBusy;
  const logIn = () => {
    // The disabled button covers only presses on it. The go key of the keyboard calls logIn
    // directly, so the condition is tested here again.
    if (canLogIn) dispatch(loginUser(email, password));
  };

  // Without social login the title changes from logInWith to signIn, and the heading above the
  // email form is dropped. The email typed so far goes along to the password reset screen, which
  // starts its own field with it.
  return (
    <ScrollableModalScreenView
      buttonProps={{
        accessibilityLabel: t(signIn),
        disabled: !canLogIn,
        isLoading: isBusy,
        onPress: logIn,
        testID: 'login_button',
        title: t(signIn),
      }}
      testID="login_screen"
    >
      <ThemedStatusBar />
      <FormColumn>
        <Title>{t(hasSocialSignIn ? logInWith : signIn)}</Title>
        <SocialMediaSignInButtons disabled={isBusy} />
        {hasSocialSignIn && <EmailTitle />}
        <LoginForm
          disabled={isBusy}
          email={email}
          onEmailChange={setEmail}
          onPasswordChange={setPassword}
          onSubmit={() => {
            // The keyboard goes away even when logIn then sends nothing because a field is empty.
            Keyboard.dismiss();
            logIn();
          }}
          password={password}
        />
        <View style={styles.links}>
          <LinkLine
            accessibilityLabel={t(accessibility.forgotPassword)}
            disabled={isBusy}
            link={t(forgotPassword)}
            onPress={() =>
              navigatePush(navigation, NavigationRoutes.ForgotPassword, { [EMAIL_PARAM]: email })
            }
            testID="forgot_password_link"
          />
          <LinkLine
            accessibilityLabel={t(accessibility.register)}
            disabled={isBusy}
            link={t(register)}
            onPress={() => navigatePush(navigation, NavigationRoutes.SignUp)}
            testID="create_account_link"
            text={t(newToTvx)}
          />
        </View>
        <AgreementSection
          onPrivacyPolicyPress={() => navigatePush(navigation, NavigationRoutes.PrivacyPolicy)}
          onTermsOfServicePress={() => navigatePush(navigation, NavigationRoutes.TermsOfService)}
          prefix={t(agreement)}
        />
      </FormColumn>
    </ScrollableModalScreenView>
  );
};

/**
 * The gap applies between the two links, the margin above and below them as a group.
 */
const styles = StyleSheet.create({
  links: { gap: Spacing.InterSection, marginVertical: Spacing.InterElementVertical },
});
