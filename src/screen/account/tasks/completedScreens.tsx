/*
 * The screens that follow a finished task, all drawn by one shared layout. The simple ones hand it
 * a single text. The others put a sentence together from translated parts with links in between,
 * and each link leads to the place where the user can go on with what he has just set up.
 */
import { useRunSearch } from '@/component/loadSearch/useRunSearch';
import { IS_DYNAMIC_TRUCK_POST } from '@/component/truckPosts/params';
import { useSelector } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { navigatePush, NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { TaskLink, VerificationPointsTaskCompletedLayout as CompletedLayout } from './layouts';

const { email, describeYourSelf, profile, postTruck, satisfaction, mpg, deviceLocation } =
  T.verificationPoints;

export const VerifyPhoneCompletedScreen = () => (
  <CompletedLayout content={t(T.common.phoneVerification.creation.success)} testID="phone_completed" />
);

export const VerifyEmailCompletedScreen = () => (
  <CompletedLayout content={t(email.success)} testID="email_completed" />
);

export const BusinessTypeCompletedScreen = () => (
  <CompletedLayout content={t(describeYourSelf.success)} testID="business_type_completed" />
);

/**
 * The spaces on both sides of the link are added here, so the translated parts need none at those
 * edges.
 */
export const VerifyProfileCompletedScreen = () => {
  const navigation = useNavigation();
  const { part1, part2, part3 } = profile.success;
  return (
    <CompletedLayout testID="profile_completed">
      {`${t(part1)} `}
      <TaskLink onPress={() => navigatePush(navigation, NavigationRoutes.Settings)} text={t(part2)} />
      {` ${t(part3)}`}
    </CompletedLayout>
  );
};

/**
 * The parts are joined as they are, so any space around the link comes from the translations. The
 * satisfaction and MPG sentences below work the same way.
 */
export const PostTruckSuccessScreen = () => {
  const navigation = useNavigation();
  const { part1, part2, part3 } = postTruck.success;
  return (
    <CompletedLayout testID="post_truck_completed">
      {t(part1)}
      <TaskLink onPress={() => navigatePush(navigation, NavigationRoutes.TruckPosts)} text={t(part2)} />
      {t(part3)}
    </CompletedLayout>
  );
};

export const ToolSatisfactionSuccessScreen = () => {
  const { part1, part2, part3 } = satisfaction.success;
  // Goes through the shared navigator, with More as the base and the folder list as the route to
  // open on it. The other links push onto the screen's own navigation, which is why this component
  // does without useNavigation.
  const openFolders = () =>
    NavigateUtil.navigator.resetAndNavigate(NavigationRoutes.More, [
      { route: NavigationRoutes.MyDocumentsFolders },
    ]);
  return (
    <CompletedLayout testID="tool_satisfaction_completed">
      {t(part1)}
      <TaskLink onPress={openFolders} text={t(part2)} />
      {t(part3)}
    </CompletedLayout>
  );
};

export const ManageMpgSuccessScreen = () => {
  const navigation = useNavigation();
  const { part1, part2, part3 } = mpg.success;
  return (
    <CompletedLayout testID="mpg_completed">
      {t(part1)}
      <TaskLink onPress={() => navigatePush(navigation, NavigationRoutes.ManageMPG)} text={t(part2)} />
      {t(part3)}
    </CompletedLayout>
  );
};

/**
 * The sentence holds three links, each with a test ID of its own, since the layout's default would
 * make them indistinguishable.
 */
export const TurnOnLocationSuccessScreen = () => {
  const navigation = useNavigation();
  const { runSearch } = useRunSearch();
  // May be empty, for instance when no search for nearby loads has been prepared yet. The link has
  // to work in both cases.
  const nearby = useSelector(({ loadSearch }) => loadSearch.nearbyLoads.searchRequest);
  const { part1, part2, part3, part4, part5, part6 } = deviceLocation.success;

  // With a request at hand the search runs directly, under a name made of the dashboard's route
  // and the suffix _nearby. Without one the user is taken to the dashboard.
  const showNearby = () => {
    if (nearby) runSearch(nearby, undefined, `${NavigationRoutes.AppDashboard}_nearby`);
    // The dashboard looks for them.
    else navigatePush(navigation, NavigationRoutes.AppDashboard);
  };
  // The parameter's name is the imported constant, hence the computed key. It must stay the same
  // constant that the truck post code uses.
  const postTruck = () =>
    navigatePush(navigation, NavigationRoutes.EditTruckPost, { [IS_DYNAMIC_TRUCK_POST]: true });

  return (
    <CompletedLayout testID="location_completed">
      {t(part1)}
      <TaskLink onPress={showNearby} testID="nearby_link" text={t(part2)} />
      {', '}
      <TaskLink onPress={postTruck} testID="post_link" text={t(part3)} />
      {`, ${t(part4)} `}
      <TaskLink
        onPress={() => navigatePush(navigation, NavigationRoutes.LoadSearch)}
        testID="search_link"
        text={t(part5)}
      />
      {` ${t(part6)}`}
    </CompletedLayout>
  );
};
