/*
 * Makes the update offer a step on the way into the app, with Android's back button blocked, and
 * returns to the post-login loader afterwards.
 */
import { useCallback } from 'react';
import { useDispatch } from '@/component/ui/hooks/store';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { AndroidBackButtonBlocker } from '@/component/ui/navigation/AndroidBackButtonBlocker';
import { clearIsNewVersionAvailable } from '@/store/status/actions';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { SoftUpdate } from './SoftUpdate';

export const OptionalUpgradeVersionWizard = () => {
  const dispatch = useDispatch();
  const goOn = useCallback(() => {
    // Cleared before the push: with the flag still set, the loader would choose this wizard again.
    dispatch(clearIsNewVersionAvailable());
    NavigateUtil.navigator.push(NavigationRoutes.PostLoginLoader);
  }, [dispatch]);
  return (
    <AndroidBackButtonBlocker>
      <ScreenView>
        <SoftUpdate onLeave={goOn} />
      </ScreenView>
    </AndroidBackButtonBlocker>
  );
};
