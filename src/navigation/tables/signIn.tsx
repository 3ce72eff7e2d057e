/*
 * Assembles the signed-out navigation as nested navigators: Welcome at the root and, beside it, a
 * modal navigator holding login, sign-up and the onboarding wizard as separate stacks. Calling
 * LoginNavigation builds the whole tree at once, innermost stacks first. WelcomeScreen, where the
 * tree starts, is imported statically, while the login and sign-up screens wait until they are
 * wanted.
 */
import { defaultBorderlessWhiteNavigationBarOptions } from '@/component/ui/navigation/headerOptions';
import { Color } from '@/component/ui/theme/colors';
import { later } from '@/navigation/later';
import { createModalStackNavigator, createStackNavigator } from '@/navigation/navigators';
import { defaultScreen, loginSignupScreen, screenNoHeader } from '@/navigation/presets';
import { WelcomeScreen } from '@/screen/signIn/WelcomeScreen';
import { NavigationRoutes } from '@/wiring/routes';
import { LegalNavigation } from './help';
import { WizardStack } from './onboarding';

const forgotPasswordScreen = later(
  () => import('@/screen/signIn/ForgotPasswordScreen'),
  'ForgotPasswordScreen',
);
const loginScreen = later(() => import('@/screen/signIn/LoginScreen'), 'LoginScreen');
const resetPasswordEmailInfoScreen = later(
  () => import('@/screen/signIn/ResetPasswordEmailInfoScreen'),
  'ResetPasswordEmailInfoScreen',
);
const signUpScreen = later(() => import('@/screen/signIn/SignUpScreen'), 'SignUpScreen');

const cardStyle = { backgroundColor: Color.GRAY_LIGHT };

/**
 * The legal routes are spread in here and in SignUpStack, so a legal page opens on top of the form
 * the user is in, and going back returns to that form.
 */
const LoginStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.Login]: loginSignupScreen(loginScreen),
      [NavigationRoutes.ForgotPassword]: defaultScreen(forgotPasswordScreen),
      [NavigationRoutes.ResetPasswordEmailInfo]: defaultScreen(resetPasswordEmailInfoScreen),
      ...LegalNavigation(),
    },
    { initial: NavigationRoutes.Login, options: defaultBorderlessWhiteNavigationBarOptions, cardStyle },
  );

const SignUpStack = () =>
  createStackNavigator(
    { [NavigationRoutes.SignUp]: loginSignupScreen(signUpScreen), ...LegalNavigation() },
    { initial: NavigationRoutes.SignUp, options: defaultBorderlessWhiteNavigationBarOptions, cardStyle },
  );

/**
 * Login and SignUp are each used at two levels: here the key selects a nested stack, and inside
 * that stack the same name is its first screen.
 */
const UnauthenticatedModalStack = () =>
  createModalStackNavigator({
    [NavigationRoutes.Login]: LoginStack(),
    [NavigationRoutes.SignUp]: SignUpStack(),
    [NavigationRoutes.WizardFlow]: WizardStack(),
  });

/**
 * The outer header is switched off so that it does not appear above the headers of the nested
 * stacks. loginModalStack is a plain key, not one of NavigationRoutes.
 */
export const LoginNavigation = () =>
  createStackNavigator(
    {
      [NavigationRoutes.Welcome]: screenNoHeader(() => WelcomeScreen),
      loginModalStack: { navigator: UnauthenticatedModalStack() },
    },
    { initial: NavigationRoutes.Welcome, mode: 'modal', headerMode: 'none' },
  );
