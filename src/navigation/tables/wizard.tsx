/*
 * Builds the stack navigator for the onboarding steps from a table of routes, starting at email
 * verification. Steps without a header come from a preset, while the company and truck steps show
 * a header with a sign-out menu and turn the gesture off. Options that depend on colours are
 * functions of the theme, so they are worked out from the theme they receive. The table is built
 * anew on each call of `WizardStack`, and the titles of the two location pickers are translated at
 * that moment.
 */
import { t, T } from '@/i18n/t';
import { OverflowMenuSignOut } from '@/component/login/OverflowMenuSignOut';
import { SelectorScreen } from '@/component/truckform/SelectorScreen';
import {
  defaultBorderlessNavigationBarOptions,
  defaultNavigationOptions,
  headerOptions,
  modalInitialScreenOptions,
} from '@/component/ui/navigation/headerOptions';
import { Color, ColorGroup, getColor, navigationTheme } from '@/component/ui/theme/colors';
import { OptionalUpgradeVersionWizard } from '@/screen/startup/OptionalUpgradeVersionWizard';
import { CompanyWizardScreen } from '@/screen/wizard/CompanyWizardScreen';
import { EmailVerificationScreen } from '@/screen/wizard/EmailVerificationScreen';
import { ShareLocationScreen } from '@/screen/wizard/ShareLocationScreen';
import { TruckDetailsWizardScreen } from '@/screen/wizard/TruckDetailsWizardScreen';
import { createStackNavigator } from '../navigators';
import { notThereYet } from '../NotThereYet';
import { screenNoHeaderAndGestures, themedScreen, themedScreen2 } from '../presets';
import { NavigationRoutes } from '../routes';

/** The steps between a first sign-in and the dashboard. */
export const WizardStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.EmailVerification]: screenNoHeaderAndGestures(() => EmailVerificationScreen),
      [NavigationRoutes.CompanyWizard]: {
        screen: () => CompanyWizardScreen,
        navigationOptions: theme => ({
          ...headerOptions(Color.GRAY_DARK, getColor(navigationTheme(theme), ColorGroup.BLACK_WHITE)),
          headerRight: () => <OverflowMenuSignOut />,
          // Returning null leaves the header without a back button. With the gesture disabled as
          // well, neither of them leads back to the previous step.
          headerLeft: () => null,
          gestureEnabled: false,
        }),
      },
      [NavigationRoutes.TruckDetailsWizard]: {
        screen: () => TruckDetailsWizardScreen,
        navigationOptions: theme => ({
          ...defaultNavigationOptions(theme),
          ...headerOptions(Color.GRAY_DARK, getColor(navigationTheme(theme), ColorGroup.BLACK_WHITE)),
          // Stands after both spreads because later keys win. Only the right side is set here; the
          // left side stays as the spread options leave it.
          headerRight: () => <OverflowMenuSignOut />,
          gestureEnabled: false,
        }),
      },
      [NavigationRoutes.Selector]: {
        screen: () => SelectorScreen,
        // The title comes before the spread, so a title among the modal options would replace it.
        navigationOptions: theme => ({
          title: t(T.routing.trailerType),
          ...modalInitialScreenOptions(getColor(navigationTheme(theme), ColorGroup.BLACK_WHITE)),
        }),
      },
      [NavigationRoutes.ShareLocation]: screenNoHeaderAndGestures(() => ShareLocationScreen),
      [NavigationRoutes.PickupLocationPicker]: themedScreen(notThereYet, t(T.routing.pickupLocationPicker)),
      [NavigationRoutes.HomeLocationPicker]: themedScreen2(notThereYet, t(T.locationPicker.header.home)),
      [NavigationRoutes.OptionalUpgradeVersionWizard]: screenNoHeaderAndGestures(
        () => OptionalUpgradeVersionWizard,
      ),
    },
    { initial: NavigationRoutes.EmailVerification, options: defaultBorderlessNavigationBarOptions },
  );
