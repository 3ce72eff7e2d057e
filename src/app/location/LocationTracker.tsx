import { useEffect } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { Device } from '@/platform/device';
import { locationListener } from '@/platform/locationListener';
import { applicationSettingsShouldRefresh } from '@/store/applicationSettings/actions';

/** Tells the phone's native part when to follow the truck, and how. Only a signed-in user is followed. */
export const LocationTracker = () => {
  const dispatch = useDispatch();
  const { didLoadSettings, mqSettings, hasEnteredInitialLocation, isApplicationActive } = useSelector(
    ({ applicationSettings }) => applicationSettings,
  );
  const email = useSelector(({ user }) => user.profile?.payload && (user.profile.payload.email ?? ''));
  const isAllowed = useSelector(
    ({ authentication, status }) => authentication.isLoggedIn && status.isCurrentVersionSupported,
  );

  useEffect(() => {
    if (isAllowed && isApplicationActive) dispatch(applicationSettingsShouldRefresh());
  }, [dispatch, isAllowed, isApplicationActive]);

  useEffect(() => {
    if (!isAllowed || !didLoadSettings || !mqSettings || !hasEnteredInitialLocation || email === undefined)
      return;
    locationListener?.startTracking(Device.deviceID, mqSettings, email);
  }, [didLoadSettings, email, hasEnteredInitialLocation, isAllowed, mqSettings]);

  // Tracking outlives the app, so what an earlier run left going ends here too.
  const mustStop = useSelector(
    ({ authentication, status }) =>
      !status.isCurrentVersionSupported || (authentication.isLoginChecked && !authentication.isLoggedIn),
  );
  useEffect(() => {
    if (mustStop) locationListener?.stopTracking();
  }, [mustStop]);

  return null;
};
