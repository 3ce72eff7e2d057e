import { t, T } from '@/i18n/t';
import { OverflowMenuSignOut } from '@/component/login/OverflowMenuSignOut';
import {
  defaultBorderlessNavigationBarOptions,
  defaultBorderlessWhiteNavigationBarOptions,
  defaultNavigationOptions,
  headerOptions,
  modalInitialScreenOptions,
} from '@/component/ui/navigation/headerOptions';
import { Color, ColorGroup, getColor, navigationTheme } from '@/component/ui/theme/colors';
import { createModalStackNavigator, createStackNavigator, type RouteTable } from '../navigators';
import { notThereYet } from '../NotThereYet';
import {
  defaultScreen,
  loginSignupScreen,
  screenNoHeader,
  screenNoHeaderAndGestures,
  themedScreen,
  themedScreen2,
} from '../presets';
import { NavigationRoutes } from '../routes';

const termsAndPrivacy = (): RouteTable => ({
  [NavigationRoutes.TermsOfService]: themedScreen(notThereYet, t(T.termsAndConditions.termsOfServiceTitle)),
  [NavigationRoutes.PrivacyPolicy]: themedScreen(notThereYet, t(T.termsAndConditions.privacyPolicyTitle)),
});

const cardStyle = { backgroundColor: Color.GRAY_LIGHT };

const LoginStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.Login]: loginSignupScreen(notThereYet),
      [NavigationRoutes.ForgotPassword]: defaultScreen(notThereYet),
      [NavigationRoutes.ResetPasswordEmailInfo]: defaultScreen(notThereYet),
      ...termsAndPrivacy(),
    },
    { initial: NavigationRoutes.Login, options: defaultBorderlessWhiteNavigationBarOptions, cardStyle },
  );

const SignUpStack = () =>
  createStackNavigator(
    { [NavigationRoutes.SignUp]: loginSignupScreen(notThereYet), ...termsAndPrivacy() },
    { initial: NavigationRoutes.SignUp, options: defaultBorderlessWhiteNavigationBarOptions, cardStyle },
  );

const WizardStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.EmailVerification]: screenNoHeaderAndGestures(notThereYet),
      [NavigationRoutes.CompanyWizard]: {
        screen: notThereYet,
        navigationOptions: theme => ({
          ...headerOptions(Color.GRAY_DARK, getColor(navigationTheme(theme), ColorGroup.BLACK_WHITE)),
          headerRight: () => <OverflowMenuSignOut />,
          headerLeft: () => null,
          gestureEnabled: false,
        }),
      },
      [NavigationRoutes.TruckDetailsWizard]: {
        screen: notThereYet,
        navigationOptions: theme => ({
          ...defaultNavigationOptions(theme),
          ...headerOptions(Color.GRAY_DARK, getColor(navigationTheme(theme), ColorGroup.BLACK_WHITE)),
          headerRight: () => <OverflowMenuSignOut />,
          gestureEnabled: false,
        }),
      },
      [NavigationRoutes.Selector]: {
        screen: notThereYet,
        navigationOptions: theme => ({
          title: t(T.routing.trailerType),
          ...modalInitialScreenOptions(getColor(navigationTheme(theme), ColorGroup.BLACK_WHITE)),
        }),
      },
      [NavigationRoutes.ShareLocation]: screenNoHeaderAndGestures(notThereYet),
      [NavigationRoutes.PickupLocationPicker]: themedScreen(notThereYet, t(T.routing.pickupLocationPicker)),
      [NavigationRoutes.HomeLocationPicker]: themedScreen2(notThereYet, t(T.locationPicker.header.home)),
      [NavigationRoutes.OptionalUpgradeVersionWizard]: screenNoHeaderAndGestures(notThereYet),
    },
    { initial: NavigationRoutes.EmailVerification, options: defaultBorderlessNavigationBarOptions },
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
      [NavigationRoutes.Welcome]: screenNoHeader(notThereYet),
      loginModalStack: { navigator: UnauthenticatedModalStack() },
    },
    { initial: NavigationRoutes.Welcome, mode: 'modal', headerMode: 'none' },
  );
