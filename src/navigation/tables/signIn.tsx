import { defaultBorderlessWhiteNavigationBarOptions } from '@/component/ui/navigation/headerOptions';
import { Color } from '@/component/ui/theme/colors';
import { ForgotPasswordScreen } from '@/screen/signIn/ForgotPasswordScreen';
import { LoginScreen } from '@/screen/signIn/LoginScreen';
import { ResetPasswordEmailInfoScreen } from '@/screen/signIn/ResetPasswordEmailInfoScreen';
import { SignUpScreen } from '@/screen/signIn/SignUpScreen';
import { WelcomeScreen } from '@/screen/signIn/WelcomeScreen';
import { createModalStackNavigator, createStackNavigator } from '@/navigation/navigators';
import { defaultScreen, loginSignupScreen, screenNoHeader } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { LegalNavigation } from './help';
import { WizardStack } from './onboarding';

const cardStyle = { backgroundColor: Color.GRAY_LIGHT };

const LoginStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.Login]: loginSignupScreen(() => LoginScreen),
      [NavigationRoutes.ForgotPassword]: defaultScreen(() => ForgotPasswordScreen),
      [NavigationRoutes.ResetPasswordEmailInfo]: defaultScreen(() => ResetPasswordEmailInfoScreen),
      ...LegalNavigation(),
    },
    { initial: NavigationRoutes.Login, options: defaultBorderlessWhiteNavigationBarOptions, cardStyle },
  );

const SignUpStack = () =>
  createStackNavigator(
    { [NavigationRoutes.SignUp]: loginSignupScreen(() => SignUpScreen), ...LegalNavigation() },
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
