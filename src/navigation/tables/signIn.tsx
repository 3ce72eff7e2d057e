import { t, T } from '@/i18n/t';
import { defaultBorderlessWhiteNavigationBarOptions } from '@/component/ui/navigation/headerOptions';
import { Color } from '@/component/ui/theme/colors';
import { PrivacyPolicyScreen } from '@/screen/legal/PrivacyPolicyScreen';
import { TermsOfServiceScreen } from '@/screen/legal/TermsOfServiceScreen';
import { ForgotPasswordScreen } from '@/screen/login/ForgotPasswordScreen';
import { LoginScreen } from '@/screen/login/LoginScreen';
import { ResetPasswordEmailInfoScreen } from '@/screen/login/ResetPasswordEmailInfoScreen';
import { SignUpScreen } from '@/screen/login/SignUpScreen';
import { WelcomeScreen } from '@/screen/login/WelcomeScreen';
import { createModalStackNavigator, createStackNavigator, type RouteTable } from '../navigators';
import { defaultScreen, loginSignupScreen, screenNoHeader, themedScreen } from '../presets';
import { NavigationRoutes } from '../routes';
import { WizardStack } from './wizard';

const termsAndPrivacy = (): RouteTable => ({
  [NavigationRoutes.TermsOfService]: themedScreen(
    () => TermsOfServiceScreen,
    t(T.termsAndConditions.termsOfServiceTitle),
  ),
  [NavigationRoutes.PrivacyPolicy]: themedScreen(
    () => PrivacyPolicyScreen,
    t(T.termsAndConditions.privacyPolicyTitle),
  ),
});

const cardStyle = { backgroundColor: Color.GRAY_LIGHT };

const LoginStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.Login]: loginSignupScreen(() => LoginScreen),
      [NavigationRoutes.ForgotPassword]: defaultScreen(() => ForgotPasswordScreen),
      [NavigationRoutes.ResetPasswordEmailInfo]: defaultScreen(() => ResetPasswordEmailInfoScreen),
      ...termsAndPrivacy(),
    },
    { initial: NavigationRoutes.Login, options: defaultBorderlessWhiteNavigationBarOptions, cardStyle },
  );

const SignUpStack = () =>
  createStackNavigator(
    { [NavigationRoutes.SignUp]: loginSignupScreen(() => SignUpScreen), ...termsAndPrivacy() },
    { initial: NavigationRoutes.SignUp, options: defaultBorderlessWhiteNavigationBarOptions, cardStyle },
  );

const UnauthenticatedModalStack = () =>
  createModalStackNavigator({
    [NavigationRoutes.Login]: LoginStack(),
    [NavigationRoutes.SignUp]: SignUpStack(),
    [NavigationRoutes.WizardFlow]: WizardStack(),
  });

export const LoginNavigation = () =>
  createStackNavigator(
    {
      [NavigationRoutes.Welcome]: screenNoHeader(() => WelcomeScreen),
      loginModalStack: { navigator: UnauthenticatedModalStack() },
    },
    { initial: NavigationRoutes.Welcome, mode: 'modal', headerMode: 'none' },
  );
