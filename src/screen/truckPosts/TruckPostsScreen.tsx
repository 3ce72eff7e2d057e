/*
 * Shows a driver's posts as three counted rows, under banners about phone verification and
 * location permission. The counts are requested through useNeeds and read back from the store, so
 * the rows first render with whatever the store holds. Location enters twice: the permission
 * status picks a banner, while accessibility decides where a tap on the real-time row leads. Both
 * banners judge the same permission status, so they agree on whether the second one appears.
 */
import { StyleSheet } from 'react-native';
import { showShareLocationScreen } from '@/component/location/showShareLocationScreen';
import { useIsLocationAccessible } from '@/component/location/useCurrentLocation';
import { LocationAppOnlyWarningBanner, LocationDeniedWarningBanner } from '@/component/notifications/banners';
import { MY_POSTS_FILTER } from '@/component/truckPosts/params';
import { WarningBanner } from '@/component/ui/badge/banners';
import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { CountedRow } from '@/component/ui/list/CountedRow';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContent } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { isLocationPermissionDenied, isLocationPermissionInAppOnly } from '@/store/location/permission';
import { getTruckAvailabilityCount } from '@/store/truckPosts/actions';
import { selectIsPhoneVerified } from '@/store/verificationPoints/selectors';
import { PostsFilter } from '@/util/domain/truck';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/** A post that follows the phone needs its location, best of all at any time. */
const TruckPostingBanner = ({ isAccessible }: { isAccessible: boolean }) => {
  const status = useSelector(({ location }) => location.permissionStatus);
  const activate = () => showShareLocationScreen(isAccessible);
  // Denied is tested first, then in-app only; with any other status there is nothing to warn about
  // and the banner renders null.
  if (isLocationPermissionDenied(status)) return <LocationDeniedWarningBanner onPress={activate} />;
  return isLocationPermissionInAppOnly(status) ? <LocationAppOnlyWarningBanner onPress={activate} /> : null;
};

/** Brokers prefer those whose phone is known to be theirs. */
const PhoneVerificationBanner = () => {
  const navigation = useNavigation();
  const isVerified = useSelector(selectIsPhoneVerified);
  // These are the same two tests TruckPostingBanner makes, so the border is dropped exactly when
  // that banner renders below this one. A change to the conditions there has to be repeated here.
  const isFollowedByAnother = useSelector(
    ({ location: { permissionStatus } }) =>
      isLocationPermissionDenied(permissionStatus) || isLocationPermissionInAppOnly(permissionStatus),
  );
  const { content, verifyPhone } = T.truckPostingScreen.phoneVerificationBanner;
  // Only an explicit false shows the banner. With undefined, `isVerified !== false` is true and it
  // stays hidden, so it does not appear before the answer is known.
  return (
    <WarningBanner
      button={{
        text: t(verifyPhone),
        onPress: () => navigatePush(navigation, NavigationRoutes.PhoneVerificationCreation),
      }}
      contentText={t(content)}
      isCompact
      isHidden={isVerified !== false}
      shouldHideBorder={isFollowedByAnother}
    />
  );
};

const { truckPost, postTruckText } = T.common.postTruck;
/**
 * The order here is the order on screen. `as const` keeps each count name a literal type, which
 * lets `counts?.[count]` be checked against the store's shape. Titles are still keys here and are
 * translated at render.
 */
const sections = [
  { filter: PostsFilter.RealTimePosts, title: truckPost.realTimePosts, count: 'realTimeCount' },
  { filter: PostsFilter.ScheduledPosts, title: truckPost.scheduledPosts, count: 'scheduledCount' },
  { filter: PostsFilter.ExpiredPosts, title: truckPost.expiredPosts, count: 'expiredCount' },
] as const;

/** What the user has told brokers about his empty trucks. */
export const TruckPostsScreen = () => {
  const navigation = useNavigation();
  const isAccessible = useIsLocationAccessible();
  const counts = useSelector(state => state.postTruck.count);

  useNeeds(() => [getTruckAvailabilityCount()], []);

  // Real-time posts need an accessible location, so without one the tap opens the location screen
  // and the list is not pushed. Expired posts tapped in the same state still open the list, with
  // their filter as the route parameter.
  const open = (filter: PostsFilter) => {
    if (filter === PostsFilter.RealTimePosts && !isAccessible) showShareLocationScreen();
    else navigatePush(navigation, NavigationRoutes.TruckPostsList, { [MY_POSTS_FILTER]: filter });
  };

  return (
    <ScrollableScreenView testID="truck_posts_overview">
      <PhoneVerificationBanner />
      <TruckPostingBanner isAccessible={isAccessible} />
      <TextContent style={styles.text}>{t(postTruckText)}</TextContent>
      {sections.map(({ filter, title, count }) => (
        <CountedRow
          count={counts?.[count]}
          key={filter}
          onPress={() => open(filter)}
          testID={`posts_${filter}`}
          title={t(title)}
        />
      ))}
    </ScrollableScreenView>
  );
};

const styles = StyleSheet.create({ text: { padding: Spacing.ScreenSide } });
