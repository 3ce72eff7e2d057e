import { t, T } from '@/i18n/t';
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
import { OptionalUpgradeVersionWizard } from '@/screen/startup/OptionalUpgradeVersionWizard';
import { CompanyWizardScreen } from '@/screen/onboarding/CompanyWizardScreen';
import { EmailVerificationScreen } from '@/screen/onboarding/EmailVerificationScreen';
import { ShareLocationScreen } from '@/screen/onboarding/ShareLocationScreen';
import { TruckDetailsWizardScreen } from '@/screen/onboarding/TruckDetailsWizardScreen';
import { createStackNavigator } from '@/navigation/navigators';
import { screenNoHeaderAndGestures } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { PickupLocationPickerNavigation } from './locationPickers';

const ground = (theme: ThemeName) => getColor(navigationTheme(theme), ColorGroup.BLACK_WHITE);
const tint = (theme: ThemeName) => getColor(navigationTheme(theme), ColorGroup.TEXT_GRAY);

/** The steps between a first sign-in and the dashboard. */
export const WizardStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.EmailVerification]: screenNoHeaderAndGestures(() => EmailVerificationScreen),
      [NavigationRoutes.CompanyWizard]: {
        screen: () => CompanyWizardScreen,
        navigationOptions: theme => ({
          ...headerOptions(tint(theme), ground(theme)),
          headerRight: () => <OverflowMenuSignOut />,
          headerLeft: () => null,
          gestureEnabled: false,
        }),
      },
      [NavigationRoutes.TruckDetailsWizard]: {
        screen: () => TruckDetailsWizardScreen,
        navigationOptions: theme => ({
          ...defaultNavigationOptions(theme),
          ...headerOptions(tint(theme), ground(theme)),
          headerRight: () => <OverflowMenuSignOut />,
          gestureEnabled: false,
        }),
      },
      [NavigationRoutes.Selector]: {
        screen: () => SelectorScreen,
        navigationOptions: theme => ({
          title: t(T.routing.trailerType),
          ...modalInitialScreenOptions(ground(theme), tint(theme)),
        }),
      },
      [NavigationRoutes.ShareLocation]: screenNoHeaderAndGestures(() => ShareLocationScreen),
      ...PickupLocationPickerNavigation(),
      [NavigationRoutes.OptionalUpgradeVersionWizard]: screenNoHeaderAndGestures(
        () => OptionalUpgradeVersionWizard,
      ),
    },
    { initial: NavigationRoutes.EmailVerification, options: defaultBorderlessNavigationBarOptions },
  );
