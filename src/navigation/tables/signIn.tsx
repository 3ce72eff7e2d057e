import { defaultBorderlessWhiteNavigationBarOptions } from '@/component/ui/navigation/headerOptions';
import { Color } from '@/component/ui/theme/colors';
import { ForgotPasswordScreen } from '@/screen/login/ForgotPasswordScreen';
import { LoginScreen } from '@/screen/login/LoginScreen';
import { ResetPasswordEmailInfoScreen } from '@/screen/login/ResetPasswordEmailInfoScreen';
import { SignUpScreen } from '@/screen/login/SignUpScreen';
import { WelcomeScreen } from '@/screen/login/WelcomeScreen';
import { createModalStackNavigator, createStackNavigator } from '../navigators';
import { defaultScreen, loginSignupScreen, screenNoHeader } from '../presets';
import { NavigationRoutes } from '../routes';
import { LegalNavigation } from './legal';
import { WizardStack } from './wizard';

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
