/*
 * Decides from the route parameters whether a post is created or changed, and sets up the same
 * form for either case. Each variant builds a start for `usePostForm`, turns the edited values and
 * trip into a request on submit, and passes the form the outcome to watch for. The id given to the
 * form matches the one in the request, which ties the two together.
 */
import { useState } from 'react';
import {
  IS_DYNAMIC_TRUCK_POST,
  MY_POSTS_FILTER,
  PREFILLED_FIELDS,
  TRUCK_AVAILABILITY,
} from '@/component/truckPosts/params';
import {
  initialValues,
  newPostFrom,
  placesOf,
  upcomingDates,
  updateFrom,
  valuesOf,
  withTruck,
} from '@/component/truckPosts/postValues';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useHeaderAction } from '@/component/ui/navigation/useHeaderAction';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import {
  addNewTruckAvailability,
  deleteTruckAvailability,
  updateTruckAvailability,
} from '@/store/truckPosts/actions';
import { PostsFilter, type TruckAvailability } from '@/util/domain/truck';
import { ANYWHERE_LOCATION } from '@/util/location/types';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { askToDeletePost } from './dialogs';
import { PostTruckForm } from './PostTruckForm';
import { type PostStart, usePostForm } from './usePostForm';

const { post: newTexts, update: updateTexts } = T.truckPostingEditScreen;

/** From what another feature knows, or from where the user's next truck stands. */
const useNewStart = (isRealTime: boolean): PostStart => {
  const { [PREFILLED_FIELDS]: known = {} } = useRouteParams<NavigationRoutes.EditTruckPost>();
  // The list may not have been loaded yet; the empty array then leaves `lastPost` undefined.
  const [lastPost] = useSelector(state => state.postTruck.lists[PostsFilter.ScheduledPosts].posts) ?? [];
  // A real-time post takes no origin from an earlier post, since its form shows the current
  // location instead.
  const usualOrigin = isRealTime || !lastPost ? undefined : placesOf(lastPost).origin;
  // A handed-over pickup wins over the usual origin, and without either the origin stays open. A
  // missing destination becomes `ANYWHERE_LOCATION`. Without a known truck, `values` is
  // `undefined` and the choice of defaults is left to `usePostForm`.
  return {
    values: known.truck && withTruck(initialValues, known.truck),
    trip: {
      origin: known.pickup ?? usualOrigin,
      destination: known.dropoff ?? ANYWHERE_LOCATION,
      dates: upcomingDates(known.pickupDates),
    },
  };
};

const NewTruckPost = ({ isRealTime }: { isRealTime: boolean }) => {
  const dispatch = useDispatch();
  const post = usePostForm(useNewStart(isRealTime));
  // A new post has no id from the service yet, so this key goes into the request and to the form
  // to recognise its outcome.
  const { key, values, trip } = post;
  useHeaderAction(undefined, t(newTexts.title));
  return (
    <PostTruckForm
      buttonTitle={t(newTexts.buttonTitle)}
      id={key}
      isRealTime={isRealTime}
      onSubmit={() => dispatch(addNewTruckAvailability(newPostFrom(values, trip, isRealTime), key))}
      outcome={useSelector(state => state.postTruck.createAvailability)}
      post={post}
    />
  );
};

type UpdateProps = { posted: TruckAvailability & { id: string }; isRealTime: boolean };

const UpdateTruckPost = ({ posted, isRealTime }: UpdateProps) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { id } = posted;
  // Computed once when the form is mounted. A later render with a new `posted` object therefore
  // does not produce another start.
  const [start] = useState<PostStart>(() => ({
    values: valuesOf(posted),
    trip: { ...placesOf(posted), dates: upcomingDates(posted.dates) },
  }));
  const post = usePostForm(start);
  const { values, trip } = post;
  // Names the list the post was opened from, for the deletion and for the way back; scheduled
  // posts are assumed if the route does not say.
  const filter =
    useRouteParams<NavigationRoutes.EditTruckPost>()[MY_POSTS_FILTER] ?? PostsFilter.ScheduledPosts;

  // Handed to `askToDeletePost` and not run by the header button itself. The screen closes right
  // after the dispatch, without waiting for the service.
  const remove = () => {
    dispatch(deleteTruckAvailability(id, filter));
    navigatePop(navigation);
  };
  useHeaderAction(
    { title: t(T.general.delete), testID: 'delete_post', onPress: () => dispatch(askToDeletePost(remove)) },
    t(updateTexts.title),
  );
  return (
    <PostTruckForm
      afterTruckDeleted={() =>
        navigatePush(navigation, NavigationRoutes.TruckPostsList, { [MY_POSTS_FILTER]: filter })
      }
      buttonTitle={t(updateTexts.buttonTitle)}
      id={id}
      isRealTime={isRealTime}
      onSubmit={() => dispatch(updateTruckAvailability(updateFrom(values, trip, isRealTime), id))}
      outcome={useSelector(state => state.postTruck.updateAvailability)}
      post={post}
    />
  );
};

/** Posts an empty truck, or changes a post. */
export const TruckPostEditScreen = () => {
  const { [TRUCK_AVAILABILITY]: posted, [IS_DYNAMIC_TRUCK_POST]: isRealTime = false } =
    useRouteParams<NavigationRoutes.EditTruckPost>();
  // A post without an id counts as new. The keys make React mount a fresh form when another post
  // or the other kind is opened, so no entries carry over. Setting `id` again after the spread
  // lets the type know that it is present.
  return posted?.id ? (
    <UpdateTruckPost isRealTime={isRealTime} key={posted.id} posted={{ ...posted, id: posted.id }} />
  ) : (
    <NewTruckPost isRealTime={isRealTime} key={String(isRealTime)} />
  );
};
