import { t, T } from '@/i18n/t';
import { defaultModalNavigationOptions } from '@/component/ui/navigation/headerOptions';
import { ShareMyLocationScreen } from '@/screen/location/ShareMyLocationScreen';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { notThereYet } from '@/navigation/NotThereYet';
import { defaultScreen, themedScreen, themedScreenModal } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

export const PhoneVerificationNavigation = (): RouteTable => ({
  [NavigationRoutes.PhoneVerificationCreation]: themedScreen(notThereYet, t(T.routing.phoneVerification)),
  [NavigationRoutes.PhoneVerificationCodeInput]: themedScreen(notThereYet, t(T.routing.phoneVerification)),
});

export const PhoneVerificationWithSuccessNavigation = (): RouteTable => ({
  ...PhoneVerificationNavigation(),
  [NavigationRoutes.PhoneVerificationSuccess]: themedScreen(notThereYet, t(T.routing.phoneVerification)),
});

export const ProfileStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.Profile]: themedScreenModal(notThereYet, t(T.routing.profile)),
      [NavigationRoutes.EditName]: themedScreen(notThereYet, t(T.common.fullName)),
      [NavigationRoutes.EditPhone]: defaultScreen(notThereYet),
      ...PhoneVerificationWithSuccessNavigation(),
    },
    { initial: NavigationRoutes.Profile, options: defaultModalNavigationOptions },
  );

export const EditCompanyStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.EditCompany]: themedScreenModal(notThereYet, t(T.moreScreen.editCompany.title)),
      [NavigationRoutes.StatePicker]: themedScreen(notThereYet, t(T.moreScreen.editCompany.fields.state)),
    },
    { initial: NavigationRoutes.EditCompany, options: defaultModalNavigationOptions },
  );

export const ShareYourLocationStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.ShareYourLocation]: themedScreenModal(
        () => ShareMyLocationScreen,
        t(T.shareYourLocation.title),
      ),
    },
    { initial: NavigationRoutes.ShareYourLocation, options: defaultModalNavigationOptions },
  );

export const LocationSharedStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.LocationShared]: themedScreenModal(
        () => ShareMyLocationScreen,
        t(T.locationShared.title),
      ),
    },
    { initial: NavigationRoutes.LocationShared, options: defaultModalNavigationOptions },
  );

export const AppReviewStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.AppReview]: defaultScreen(notThereYet),
      [NavigationRoutes.AppReviewFeedback]: defaultScreen(notThereYet),
      [NavigationRoutes.AppReviewDone]: { screen: notThereYet, navigationOptions: { gestureEnabled: false } },
    },
    { initial: NavigationRoutes.AppReview, options: defaultModalNavigationOptions },
  );
