/*
 * Shows a loading page while the store tells what is still missing after the sign-in, and
 * navigates as soon as that is clear. The selector boils the state down to a route to visit, or to
 * waiting, failed or complete; a failure shows a message with a retry instead.
 */
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { fetchUserSettings } from '@/store/settings/actions';
import { setPostLoginTasksAsComplete } from '@/store/status/actions';
import { fetchTrucks } from '@/store/trucks/actions';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { nextPostLoginStep } from './nextPostLoginStep';
import { useStartupNavigationActions } from './useStartupNavigationActions';

/** The hub after every sign-in: each step of the onboarding comes back here for the next one. */
export const PostLoginLoader = () => {
  const dispatch = useDispatch();
  const takeNavigationActions = useStartupNavigationActions();
  const step = useSelector(nextPostLoginStep);

  useEffect(() => {
    if (step === 'waiting' || step === 'failed') return;
    if (step !== 'complete') {
      NavigateUtil.navigator.push(step);
      return;
    }
    dispatch(setPostLoginTasksAsComplete());
    // Taken only once the onboarding is complete, so that a notification's target is not used up
    // while steps remain. An empty list leads to the dashboard.
    const actions = takeNavigationActions();
    if (actions.length) NavigateUtil.navigator.performActions(actions);
    else NavigateUtil.navigator.push(NavigationRoutes.AppDashboard);
  }, [dispatch, step, takeNavigationActions]);

  // Missing settings and missing trucks both end in the same failed step, so both are fetched
  // again.
  const tryAgain = useCallback(() => {
    dispatch(fetchUserSettings());
    dispatch(fetchTrucks());
  }, [dispatch]);

  return step === 'failed' ? <FullScreenMaintenanceMessage onButtonPress={tryAgain} /> : <LoadingPage />;
};
