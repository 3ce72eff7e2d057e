import { t, T } from '@/i18n/t';
import { defaultNavigationOptions } from '@/component/ui/navigation/headerOptions';
import { DashboardScreen } from '@/screen/dashboard/DashboardScreen';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { notThereYet } from '@/navigation/NotThereYet';
import { defaultScreen, screenNoHeader, themedScreen } from '@/navigation/presets';
import { standaloneLoadDetailsScreen } from '@/navigation/loadDetailsScreens';
import { NavigationRoutes } from '@/wiring/routes';
import { PhoneVerificationWithSuccessNavigation } from './account';
import { LoadDetailsNavigation } from './loadDetails';
import { NearbyLoadsNavigation } from './loadSearch';

const DashboardNavigation = (): RouteTable => ({
  [NavigationRoutes.AppDashboard]: screenNoHeader(() => DashboardScreen),
  [NavigationRoutes.VerificationPointsTasks]: themedScreen(notThereYet, t(T.verificationPoints.title)),
  [NavigationRoutes.StandaloneLoadDetails]: defaultScreen(standaloneLoadDetailsScreen),
  ...LoadDetailsNavigation(),
  [NavigationRoutes.VerifyProfileTask]: themedScreen(
    notThereYet,
    t(T.verificationPoints.profile.headerTitle),
  ),
  ...PhoneVerificationWithSuccessNavigation(),
  [NavigationRoutes.VerifyEmailTaskCompleted]: themedScreen(
    notThereYet,
    t(T.verificationPoints.email.headerTitle),
  ),
  [NavigationRoutes.VerifyProfileTaskCompleted]: themedScreen(
    notThereYet,
    t(T.verificationPoints.profile.headerTitle),
  ),
  [NavigationRoutes.TurnOnLocationScreen]: themedScreen(
    notThereYet,
    t(T.verificationPoints.deviceLocation.title),
  ),
  [NavigationRoutes.TurnOnLocationSuccessScreen]: themedScreen(
    notThereYet,
    t(T.verificationPoints.deviceLocation.title),
  ),
  [NavigationRoutes.PostTruckTaskScreen]: themedScreen(
    notThereYet,
    t(T.verificationPoints.postTruck.headerTitle),
  ),
  [NavigationRoutes.PostTruckSuccessScreen]: themedScreen(
    notThereYet,
    t(T.verificationPoints.postTruck.headerTitle),
  ),
  [NavigationRoutes.VerifyProfileAvatarTask]: themedScreen(
    notThereYet,
    t(T.verificationPoints.profileAvatar.headerTitle),
  ),
  [NavigationRoutes.BusinessTypeScreen]: themedScreen(
    notThereYet,
    t(T.verificationPoints.describeYourSelf.headerTitle),
  ),
  [NavigationRoutes.BusinessTypeCompletedScreen]: themedScreen(
    notThereYet,
    t(T.verificationPoints.describeYourSelf.headerTitle),
  ),
  [NavigationRoutes.ToolSatisfactionScreen]: themedScreen(
    notThereYet,
    t(T.verificationPoints.satisfaction.headerTitle),
  ),
  [NavigationRoutes.ToolSatisfactionSuccessScreen]: themedScreen(
    notThereYet,
    t(T.verificationPoints.satisfaction.headerTitle),
  ),
  [NavigationRoutes.ManageMpgScreen]: themedScreen(notThereYet, t(T.verificationPoints.mpg.headerTitle)),
  [NavigationRoutes.ManageMpgSuccessScreen]: themedScreen(
    notThereYet,
    t(T.verificationPoints.mpg.headerTitle),
  ),
  ...NearbyLoadsNavigation(),
});

export const DashboardStack = () =>
  createStackNavigator(DashboardNavigation(), {
    initial: NavigationRoutes.AppDashboard,
    options: defaultNavigationOptions,
  });
