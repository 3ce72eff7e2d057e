/*
 * Runs three independent jobs for the dashboard and returns nothing. Counts and verification tasks
 * are requested through useNeeds with an empty dependency list, the marks for updated features are
 * renewed on mount when the last check is missing or expired, and the review screen is opened when
 * profile and focus allow it.
 */
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import {
  fetchBlockedBrokersCount,
  fetchFavoriteBrokersCount,
  fetchOnboardedBrokersCount,
} from '@/store/companies/actions';
import type { AppAction, RootState } from '@/store/core/types';
import { fetchSavedLoadsCount } from '@/store/myLoads/actions';
import { getTruckAvailabilityCount } from '@/store/truckPosts/actions';
import { addUpdatedFeatureMark, removeExpiredUpdatedFeatureMark } from '@/store/updatedFeatures/actions';
import { fetchVerificationPointsTasksStatuses } from '@/store/verificationPoints/actions';
import { isDateExpired } from '@/util/date/fromNow';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/** Reads anew what the dashboard counts, marks what has become new, and asks for a review when the service wants one. */
export const useDashboardUpkeep = () => {
  const { dispatch, getState } = useStore<RootState, AppAction>();

  useNeeds(
    () => [
      fetchFavoriteBrokersCount(),
      fetchBlockedBrokersCount(),
      fetchOnboardedBrokersCount(),
      fetchSavedLoadsCount(),
      getTruckAvailabilityCount(),
      fetchVerificationPointsTasksStatuses(),
    ],
    [],
  );
  useEffect(() => {
    // Read through getState and not a selector, so that the marks changed below neither render the
    // caller again nor repeat the check.
    const { lastCheckedOn } = getState().updatedFeatures;
    if (!lastCheckedOn || isDateExpired(lastCheckedOn)) {
      dispatch(removeExpiredUpdatedFeatureMark());
      dispatch(addUpdatedFeatureMark());
    }
  }, [dispatch, getState]);

  const isReviewWanted = useSelector(({ user }) => user.profile?.payload?.appReviewPromptRequired === true);
  const isFocused = useIsFocused();
  const hasAsked = useRef(false);
  useEffect(() => {
    // Once for each wish: closing the question is an answer too.
    if (isReviewWanted && isFocused && !hasAsked.current) {
      // Opening the review screen takes the focus away and closing it gives it back, which runs
      // this effect again; the ref stops a second push.
      hasAsked.current = true;
      NavigateUtil.navigator.push(NavigationRoutes.AppReview);
    }
    // Once the wish is withdrawn, a later one may open the screen again.
    if (!isReviewWanted) hasAsked.current = false;
  }, [isFocused, isReviewWanted]);
};
