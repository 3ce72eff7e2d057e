/*
 * Defines the screens for profile, company, phone verification, location sharing, verification
 * tasks and app review. Some are grouped as route tables to be spread into other navigators,
 * others as complete modal stacks with their own initial route. Screens are named through later
 * with a dynamic import, so building the tables needs no static import of the screen modules.
 * Titles are looked up inside functions, which must not be called before the language is known.
 */
import { defaultModalNavigationOptions } from '@/component/ui/navigation/headerOptions';
import { T, t, type TextKey } from '@/i18n/t';
import { later } from '@/navigation/later';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { defaultScreen, themedScreen, themedScreenModal } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

/**
 * Used by both ShareYourLocationStack and LocationSharedStack, under different route names and
 * titles, so a change to this screen reaches both flows.
 */
const shareMyLocationScreen = later(
  () => import('@/screen/location/ShareMyLocationScreen'),
  'ShareMyLocationScreen',
);

/**
 * This import exists only as a type and loads nothing at run time. It lets the compiler check each
 * name passed to completedScreen against the exports of the module.
 */
type CompletedScreens = typeof import('@/screen/account/tasks/completedScreens');
/**
 * Takes the key of a title and translates it here, while themedScreen expects finished text. For
 * example, 'VerifyEmailCompletedScreen' with tasks.email.headerTitle gives that export under the
 * translated title of the email task. Unlike the screens held in constants, these call later again
 * whenever a table is built.
 */
const completedScreen = (name: keyof CompletedScreens, title: TextKey) =>
  themedScreen(
    later(() => import('@/screen/account/tasks/completedScreens'), name),
    t(title),
  );

/**
 * Kept in a constant because phone verification goes into both the task table and the profile
 * stack. Both then use the same wrapper instead of making one each.
 */
const phoneVerificationCreationScreen = later(
  () => import('@/screen/account/phoneVerification/PhoneVerificationCreationScreen'),
  'PhoneVerificationCreationScreen',
);
const phoneVerificationCodeInputScreen = later(
  () => import('@/screen/account/phoneVerification/PhoneVerificationCodeInputScreen'),
  'PhoneVerificationCodeInputScreen',
);

/**
 * Holds the two input steps without the closing screen, which
 * PhoneVerificationWithSuccessNavigation adds. All three share one title, so the header text stays
 * the same through the flow.
 */
const PhoneVerificationNavigation = (): RouteTable => ({
  [NavigationRoutes.PhoneVerificationCreation]: themedScreen(
    phoneVerificationCreationScreen,
    t(T.routing.phoneVerification),
  ),
  [NavigationRoutes.PhoneVerificationCodeInput]: themedScreen(
    phoneVerificationCodeInputScreen,
    t(T.routing.phoneVerification),
  ),
});

/**
 * Spread into both TasksNavigation and ProfileStack, so a route added or renamed here changes in
 * both.
 */
export const PhoneVerificationWithSuccessNavigation = (): RouteTable => ({
  ...PhoneVerificationNavigation(),
  [NavigationRoutes.PhoneVerificationSuccess]: completedScreen(
    'VerifyPhoneCompletedScreen',
    T.routing.phoneVerification,
  ),
});

/**
 * These are text keys, not texts, so they can be read while the module loads. The lookup with t
 * waits until a table is built.
 */
const tasks = T.verificationPoints;

/**
 * The string has to be the name under which the imported module exports the screen. Renaming a
 * screen therefore means changing it here as well.
 */
const verificationPointsTasksScreen = later(
  () => import('@/screen/account/tasks/VerificationPointsTasksScreen'),
  'VerificationPointsTasksScreen',
);
const verifyProfileTaskScreen = later(
  () => import('@/screen/account/tasks/VerifyProfileTaskScreen'),
  'VerifyProfileTaskScreen',
);
const turnOnLocationScreen = later(
  () => import('@/screen/account/tasks/TurnOnLocationScreen'),
  'TurnOnLocationScreen',
);
const postTruckTaskScreen = later(
  () => import('@/screen/account/tasks/PostTruckTaskScreen'),
  'PostTruckTaskScreen',
);
const profileAvatarTaskScreen = later(
  () => import('@/screen/account/tasks/ProfileAvatarTaskScreen'),
  'ProfileAvatarTaskScreen',
);
const businessTypeScreen = later(
  () => import('@/screen/account/tasks/BusinessTypeScreen'),
  'BusinessTypeScreen',
);
const toolSatisfactionScreen = later(
  () => import('@/screen/account/tasks/ToolSatisfactionScreen'),
  'ToolSatisfactionScreen',
);
const manageMpgScreen = later(() => import('@/screen/account/tasks/ManageMpgScreen'), 'ManageMpgScreen');

/** The list of tasks with all that it leads to. */
export const TasksNavigation = (): RouteTable => ({
  ...PhoneVerificationWithSuccessNavigation(),
  [NavigationRoutes.VerificationPointsTasks]: themedScreen(verificationPointsTasksScreen, t(tasks.title)),
  [NavigationRoutes.VerifyProfileTask]: themedScreen(verifyProfileTaskScreen, t(tasks.profile.headerTitle)),
  [NavigationRoutes.VerifyProfileTaskCompleted]: completedScreen(
    'VerifyProfileCompletedScreen',
    tasks.profile.headerTitle,
  ),
  [NavigationRoutes.VerifyEmailTaskCompleted]: completedScreen(
    'VerifyEmailCompletedScreen',
    tasks.email.headerTitle,
  ),
  [NavigationRoutes.TurnOnLocationScreen]: themedScreen(turnOnLocationScreen, t(tasks.deviceLocation.title)),
  [NavigationRoutes.TurnOnLocationSuccessScreen]: completedScreen(
    'TurnOnLocationSuccessScreen',
    tasks.deviceLocation.title,
  ),
  [NavigationRoutes.PostTruckTaskScreen]: themedScreen(postTruckTaskScreen, t(tasks.postTruck.headerTitle)),
  [NavigationRoutes.PostTruckSuccessScreen]: completedScreen(
    'PostTruckSuccessScreen',
    tasks.postTruck.headerTitle,
  ),
  [NavigationRoutes.VerifyProfileAvatarTask]: themedScreen(
    profileAvatarTaskScreen,
    t(tasks.profileAvatar.headerTitle),
  ),
  [NavigationRoutes.BusinessTypeScreen]: themedScreen(
    businessTypeScreen,
    t(tasks.describeYourSelf.headerTitle),
  ),
  [NavigationRoutes.BusinessTypeCompletedScreen]: completedScreen(
    'BusinessTypeCompletedScreen',
    tasks.describeYourSelf.headerTitle,
  ),
  [NavigationRoutes.ToolSatisfactionScreen]: themedScreen(
    toolSatisfactionScreen,
    t(tasks.satisfaction.headerTitle),
  ),
  [NavigationRoutes.ToolSatisfactionSuccessScreen]: completedScreen(
    'ToolSatisfactionSuccessScreen',
    tasks.satisfaction.headerTitle,
  ),
  [NavigationRoutes.ManageMpgScreen]: themedScreen(manageMpgScreen, t(tasks.mpg.headerTitle)),
  [NavigationRoutes.ManageMpgSuccessScreen]: completedScreen('ManageMpgSuccessScreen', tasks.mpg.headerTitle),
});

const profileScreen = later(() => import('@/screen/account/profile/ProfileScreen'), 'ProfileScreen');
const fullNameScreen = later(() => import('@/screen/account/profile/FullNameScreen'), 'FullNameScreen');
const editPhoneScreen = later(() => import('@/screen/account/profile/EditPhoneScreen'), 'EditPhoneScreen');

/**
 * Profile uses the modal preset because it opens the flow, while the screens reached from it use
 * the plain themed one. The phone verification routes are part of this stack, so a number can be
 * verified without leaving the flow.
 */
export const ProfileStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.Profile]: themedScreenModal(profileScreen, t(T.routing.profile)),
      [NavigationRoutes.EditName]: themedScreen(fullNameScreen, t(T.common.fullName)),
      [NavigationRoutes.EditPhone]: themedScreen(editPhoneScreen, t(T.routing.editPhone)),
      ...PhoneVerificationWithSuccessNavigation(),
    },
    { initial: NavigationRoutes.Profile, options: defaultModalNavigationOptions },
  );

const editCompanyScreen = later(
  () => import('@/screen/account/company/EditCompanyScreen'),
  'EditCompanyScreen',
);
const statePickerScreen = later(
  () => import('@/screen/account/company/StatePickerScreen'),
  'StatePickerScreen',
);

/**
 * Follows the same pattern as ProfileStack: the initial screen has the modal preset and the picker
 * the plain one. The picker's title is the label of the form field it belongs to, so rewording
 * that label changes this header too.
 */
export const EditCompanyStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.EditCompany]: themedScreenModal(editCompanyScreen, t(T.moreScreen.editCompany.title)),
      [NavigationRoutes.StatePicker]: themedScreen(
        statePickerScreen,
        t(T.moreScreen.editCompany.fields.state),
      ),
    },
    { initial: NavigationRoutes.EditCompany, options: defaultModalNavigationOptions },
  );

/**
 * The route name occurs twice in the tree: once in ModalStack for this stack and once here for the
 * screen inside it. The same holds for LocationShared and AppReview, so a lookup by name can meet
 * both levels.
 */
export const ShareYourLocationStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.ShareYourLocation]: themedScreenModal(
        shareMyLocationScreen,
        t(T.shareYourLocation.title),
      ),
    },
    { initial: NavigationRoutes.ShareYourLocation, options: defaultModalNavigationOptions },
  );

/**
 * A stack of its own despite the shared screen, which lets ModalStack open it directly under its
 * own route name.
 */
export const LocationSharedStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.LocationShared]: themedScreenModal(shareMyLocationScreen, t(T.locationShared.title)),
    },
    { initial: NavigationRoutes.LocationShared, options: defaultModalNavigationOptions },
  );

const appReviewScreen = later(() => import('@/screen/account/appReview/AppReviewScreen'), 'AppReviewScreen');
const appReviewFeedbackScreen = later(
  () => import('@/screen/account/appReview/AppReviewFeedbackScreen'),
  'AppReviewFeedbackScreen',
);
const appReviewDoneScreen = later(
  () => import('@/screen/account/appReview/AppReviewDoneScreen'),
  'AppReviewDoneScreen',
);

/**
 * The first two screens use the default preset, which is given no title. The last one is written
 * out because it needs gestureEnabled set to false, which stops the user from swiping back to the
 * feedback form after finishing. That option covers the gesture only, not other ways of going
 * back.
 */
export const AppReviewStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.AppReview]: defaultScreen(appReviewScreen),
      [NavigationRoutes.AppReviewFeedback]: defaultScreen(appReviewFeedbackScreen),
      [NavigationRoutes.AppReviewDone]: {
        screen: appReviewDoneScreen,
        navigationOptions: { gestureEnabled: false },
      },
    },
    { initial: NavigationRoutes.AppReview, options: defaultModalNavigationOptions },
  );
