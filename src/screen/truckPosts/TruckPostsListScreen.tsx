/*
 * Shows the user's truck posts of the kind named by the route and leads to creating, editing and
 * clearing them. The screen requests list and count, and the list component reads its part of the
 * store by the same `filter`. A press on a card opens the edit screen with the post, while the
 * button below opens it without one and so starts a new post. Expired posts can be cleared
 * together from the header.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentReverseLocation } from '@/component/location/useCurrentLocation';
import { IS_DYNAMIC_TRUCK_POST, MY_POSTS_FILTER, TRUCK_AVAILABILITY } from '@/component/truckPosts/params';
import { FullWidthButton } from '@/component/ui/button/FullWidthButton';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import {
  EmptyExpiredTruckPosts,
  EmptyScheduledTruckPosts,
  EmptyTruckPosts,
} from '@/component/ui/icon/illustration/emptyStates';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FlatList } from '@/component/ui/list/FlatList';
import { IndeterminateProgressBar } from '@/component/ui/list/IndeterminateProgressBar';
import { FullScreenMaintenanceMessage, FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { useHeaderAction } from '@/component/ui/navigation/useHeaderAction';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import {
  deleteAllExpiredTrucks,
  getMoreTruckAvailabilities,
  getTruckAvailabilities,
  getTruckAvailabilityCount,
} from '@/store/truckPosts/actions';
import { PostsFilter, type TruckAvailability } from '@/util/domain/truck';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { askToClearExpired } from './dialogs';
import { TruckPostCard } from './TruckPostCard';

const { noPostedTrucksScreen, truckPost } = T.common.postTruck;

/**
 * Each kind of post needs an entry here, as list and header both look up their texts by filter.
 */
const looks = {
  [PostsFilter.RealTimePosts]: { texts: noPostedTrucksScreen.realTime, Picture: EmptyTruckPosts },
  [PostsFilter.ScheduledPosts]: { texts: noPostedTrucksScreen.scheduled, Picture: EmptyScheduledTruckPosts },
  [PostsFilter.ExpiredPosts]: { texts: noPostedTrucksScreen.expired, Picture: EmptyExpiredTruckPosts },
};

/**
 * Needs both a city and a first state and otherwise gives an empty string, never half a name:
 * Dallas with `['TX', 'OK']` becomes "Dallas, TX", and Dallas without states becomes "".
 */
const useCurrentPlace = () => {
  const [place] = useCurrentReverseLocation();
  const state = place?.states?.[0];
  return place?.city && state ? `${place.city}, ${state}` : '';
};

type ListProps = { filter: PostsFilter; currentPlace?: string };

const PostsList = ({ filter, currentPlace = '' }: ListProps) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { posts, isLoading, isLoadingMore, didLoadingFail, hasMore } = useSelector(
    state => state.postTruck.lists[filter],
  );
  const { texts, Picture } = looks[filter];
  const load = () => dispatch(getTruckAvailabilities(filter));

  // Kept stable so that the memoised cards are not all redrawn with the list. The filter travels
  // along because the edit screen deletes from that list and returns to it.
  const open = useCallback(
    (post: TruckAvailability) =>
      navigatePush(navigation, NavigationRoutes.EditTruckPost, {
        [TRUCK_AVAILABILITY]: post,
        [IS_DYNAMIC_TRUCK_POST]: filter === PostsFilter.RealTimePosts,
        [MY_POSTS_FILTER]: filter,
      }),
    [filter, navigation],
  );

  // Missing posts mean that no list is there yet, which is different from an empty one. A failed
  // load takes over the screen just in this case; posts already present stay visible.
  if (!posts) {
    return didLoadingFail ? <FullScreenMaintenanceMessage onButtonPress={load} /> : <LoadingPage />;
  }
  if (posts.length === 0) {
    return <FullScreenMessage image={<Picture />} subtitle={t(texts.subtitle)} title={t(texts.title)} />;
  }
  return (
    <>
      <FlatList
        data={posts}
        keyExtractor={({ id }) => id ?? ''}
        ListHeaderComponent={
          <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.subtitle}>
            {t(texts.subtitle)}
          </TextContentDetail>
        }
        onEndReached={() => {
          // The list can report its end repeatedly while the user scrolls, so a further page is
          // requested only if there is one and no load is running. The threshold of 0.75 starts
          // this three quarters of a visible length before the end.
          if (hasMore && !isLoading && !isLoadingMore) dispatch(getMoreTruckAvailabilities(filter));
        }}
        onEndReachedThreshold={0.75}
        renderItem={({ item }) => (
          <TruckPostCard currentPlace={currentPlace} filter={filter} onPress={open} post={item} />
        )}
        style={styles.list}
        testID="truck_posts_list"
        windowSize={50}
      />
      <IndeterminateProgressBar isVisible={isLoadingMore} />
    </>
  );
};

/** Only posts that follow the phone need to know where it is. */
const RealTimePosts = () => <PostsList currentPlace={useCurrentPlace()} filter={PostsFilter.RealTimePosts} />;

/** The user's truck posts of one kind. */
export const TruckPostsListScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const filter =
    useRouteParams<NavigationRoutes.TruckPostsList>()[MY_POSTS_FILTER] ?? PostsFilter.ScheduledPosts;
  const isRealTime = filter === PostsFilter.RealTimePosts;
  const count = useSelector(state => state.postTruck.count);
  const isClearing = useSelector(state => state.postTruck.bulkDelete?.isRunning);
  // Settled at the first render from the count known then, and kept while the screen is mounted.
  // The header action thus does not vanish when clearing brings the count down.
  const [canClear] = useState(filter === PostsFilter.ExpiredPosts && Boolean(count?.expiredCount));
  const listed = useSelector(state => state.postTruck.lists[filter].posts);
  // Scheduled posts can always be added, expired ones never. A real-time post can be added when
  // there is none: the count decides, or the length of the loaded list if the count is missing.
  // With neither known, `undefined === 0` is false and the button stays away until the answer is
  // in.
  const canCreate =
    filter === PostsFilter.ScheduledPosts || (isRealTime && (count?.realTimeCount ?? listed?.length) === 0);

  // List and count are separate requests, and both depend on the filter being current, so a change
  // of filter asks for them again.
  useNeeds(() => [getTruckAvailabilities(filter), getTruckAvailabilityCount()], [filter]);

  const clear = {
    title: t(T.common.clear),
    testID: 'clear_expired',
    onPress: () => {
      // Ignores the press while an earlier clearing is still running, so no second dialog is
      // opened for it.
      if (!isClearing) dispatch(askToClearExpired(() => dispatch(deleteAllExpiredTrucks())));
    },
  };
  // Called in every case, because it is a hook and also sets the title; without `clear` the header
  // just has no action.
  useHeaderAction(canClear ? clear : undefined, t(looks[filter].texts.title));

  const create = t(truckPost.createNewPost);
  // The flexible view takes the height that is left, which keeps the button below the list and in
  // view. `RealTimePosts` is a component of its own so that the location hook runs for that kind
  // alone.
  return (
    <ScreenView testID={`truck_posts_${filter}`}>
      <View style={styles.list}>{isRealTime ? <RealTimePosts /> : <PostsList filter={filter} />}</View>
      {canCreate && (
        <FullWidthButton
          accessibilityLabel={create}
          onPress={() =>
            navigatePush(navigation, NavigationRoutes.EditTruckPost, { [IS_DYNAMIC_TRUCK_POST]: isRealTime })
          }
          testID="create_new_post"
          title={create}
        />
      )}
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, width: '100%' },
  subtitle: { padding: Spacing.ScreenSide },
});
