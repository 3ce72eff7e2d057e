/*
 * Builds the stack that takes a new user from email verification through the company, truck and
 * location steps. The table fixes only the entry, EmailVerification; nothing here sets the order
 * of the later steps. The two wizard steps with hand-written options turn gestures off and put
 * sign-out in the header. Their colours come from two helpers that take the theme, so they are
 * worked out whenever the options are evaluated.
 */
import { OverflowMenuSignOut } from '@/component/signIn/OverflowMenuSignOut';
import { SelectorScreen } from '@/component/trucks/SelectorScreen';
import {
  defaultBorderlessNavigationBarOptions,
  defaultNavigationOptions,
  headerOptions,
  modalInitialScreenOptions,
  type ThemeName,
} from '@/component/ui/navigation/headerOptions';
import { ColorGroup, getColor, navigationTheme } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import { createStackNavigator } from '@/navigation/navigators';
import { screenNoHeaderAndGestures } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { PickupLocationPickerNavigation } from './locationPickers';

const optionalUpgradeVersionWizard = later(
  () => import('@/screen/startup/OptionalUpgradeVersionWizard'),
  'OptionalUpgradeVersionWizard',
);
const companyWizardScreen = later(
  () => import('@/screen/onboarding/CompanyWizardScreen'),
  'CompanyWizardScreen',
);
const emailVerificationScreen = later(
  () => import('@/screen/onboarding/EmailVerificationScreen'),
  'EmailVerificationScreen',
);
const shareLocationScreen = later(
  () => import('@/screen/onboarding/ShareLocationScreen'),
  'ShareLocationScreen',
);
const truckDetailsWizardScreen = later(
  () => import('@/screen/onboarding/TruckDetailsWizardScreen'),
  'TruckDetailsWizardScreen',
);

/**
 * Header background for the hand-written options below. A constant would stay fixed at load,
 * whereas a function of the theme can follow a change of theme.
 */
const ground = (theme: ThemeName) => getColor(navigationTheme(theme), ColorGroup.BLACK_WHITE);
const tint = (theme: ThemeName) => getColor(navigationTheme(theme), ColorGroup.TEXT_GRAY);

/** The steps between a first sign-in and the dashboard. */
export const WizardStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.EmailVerification]: screenNoHeaderAndGestures(emailVerificationScreen),
      [NavigationRoutes.CompanyWizard]: {
        screen: companyWizardScreen,
        navigationOptions: theme => ({
          ...headerOptions(tint(theme), ground(theme)),
          headerRight: () => <OverflowMenuSignOut />,
          // Returning null leaves the left slot empty, so no back button is drawn; with the
          // gesture off as well, the header offers sign-out but no way back.
          headerLeft: () => null,
          gestureEnabled: false,
        }),
      },
      [NavigationRoutes.TruckDetailsWizard]: {
        screen: truckDetailsWizardScreen,
        // The order of the spreads matters: the colours from headerOptions replace whatever the
        // defaults set under the same keys.
        navigationOptions: theme => ({
          ...defaultNavigationOptions(theme),
          ...headerOptions(tint(theme), ground(theme)),
          headerRight: () => <OverflowMenuSignOut />,
          gestureEnabled: false,
        }),
      },
      [NavigationRoutes.Selector]: {
        // SelectorScreen is imported statically, so it is wrapped in a function to fit a slot that
        // expects a getter for the component.
        screen: () => SelectorScreen,
        // The colours go in the reverse order here: ground first and tint second, where
        // headerOptions takes tint first.
        navigationOptions: theme => ({
          title: t(T.routing.trailerType),
          ...modalInitialScreenOptions(ground(theme), tint(theme)),
        }),
      },
      [NavigationRoutes.ShareLocation]: screenNoHeaderAndGestures(shareLocationScreen),
      ...PickupLocationPickerNavigation(),
      [NavigationRoutes.OptionalUpgradeVersionWizard]: screenNoHeaderAndGestures(
        optionalUpgradeVersionWizard,
      ),
    },
    { initial: NavigationRoutes.EmailVerification, options: defaultBorderlessNavigationBarOptions },
  );
