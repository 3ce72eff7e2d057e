/*
 * Reacts to the start step with navigation, first requests and clean-up. Being signed in loads
 * theme and settings and pushes the loader; a needed update pushes the upgrade screen. Other
 * effects wait for data that may come later: a startup notification, the profile, or the email of
 * a verified login.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { askToSwitchAccount, isSameEmail } from '@/app/deepLinks/verifiedLogin';
import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { logUserInfo } from '@/reporting/analytics';
import { getTheme } from '@/store/applicationSettings/actions';
import type { AppAction, RootState } from '@/store/core/types';
import { fetchSettings } from '@/store/loadSearchSettings/actions';
import { clearStartupNotification, clearVerifiedLoginEmail } from '@/store/status/actions';
import { fetchMaintenancePopupSettings } from '@/store/user/actions';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { showAppleMessage } from './appleMessage';
import type { StartStep } from './startStep';

/** Leads the user to where the start, or a later sign-in, has to end. */
export const useEntrance = (step: StartStep) => {
  const { dispatch, getState } = useStore<RootState, AppAction>();

  useNeeds(
    () => (step === 'signedIn' ? [getTheme(), fetchSettings(), fetchMaintenancePopupSettings()] : []),
    [step],
  );

  // Runs again whenever the step changes, so a sign-in after a sign-out pushes the loader again.
  // The Apple message is read from the store at that moment and is no dependency; a later change
  // of it shows nothing.
  useEffect(() => {
    if (step === 'updateNeeded') NavigateUtil.navigator.push(NavigationRoutes.UpgradeVersionScreen);
    if (step !== 'signedIn') return;
    NavigateUtil.navigator.push(NavigationRoutes.PostLoginLoader);
    const message = getState().authentication.appleSignIn?.promptMessage;
    if (message) dispatch(showAppleMessage(message));
  }, [dispatch, getState, step]);

  // Its target is for the user it was sent to, not for whoever signs in next.
  const hasNotification = useSelector(({ status }) => status.startupNotification !== undefined);
  useEffect(() => {
    if (step === 'signedOut' && hasNotification) dispatch(clearStartupNotification());
  }, [dispatch, hasNotification, step]);

  const profile = useSelector(({ user }) => user.profile);
  const userId = profile?.payload?.id;
  // Depends on the id and not on the profile object: a profile loaded anew for the same user is
  // not logged again, another user is.
  useEffect(() => {
    const user = getState().user.profile?.payload;
    if (user) logUserInfo(user);
  }, [getState, userId]);

  const linkedEmail = useSelector(({ status }) => status.verifiedLoginEmail);
  const isProfileKnown = profile !== undefined;
  // Waits until the profile is there, because comparing earlier would set the linked email against
  // nothing.
  useEffect(() => {
    if (step !== 'signedIn' || !isProfileKnown || linkedEmail === undefined) return;
    // Cleared before the question, whatever the comparison gives, so that one link is dealt with
    // once. The run that the clearing causes stops at the undefined email.
    dispatch(clearVerifiedLoginEmail());
    if (!isSameEmail(linkedEmail, getState().user.profile?.payload?.email)) askToSwitchAccount(linkedEmail);
  }, [dispatch, getState, isProfileKnown, linkedEmail, step]);
};
