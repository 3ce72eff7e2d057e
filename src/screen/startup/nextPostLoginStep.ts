import type { RootState } from '@/store/core/types';
import { NavigationRoutes } from '@/wiring/routes';

type Known = Pick<RootState, 'applicationSettings' | 'settings' | 'status' | 'userTrucks'>;

type PostLoginStep =
  | NavigationRoutes.EmailVerification
  | NavigationRoutes.CompanyWizard
  | NavigationRoutes.OptionalUpgradeVersionWizard
  | NavigationRoutes.ShareLocation
  /** The service has not said enough yet, or could not. */
  | 'waiting'
  | 'failed'
  | 'complete';

/** What a user still has to do before the app is his. Only what the service has said counts, never its silence. */
export const nextPostLoginStep = ({
  applicationSettings,
  settings,
  status,
  userTrucks,
}: Known): PostLoginStep => {
  if (settings.isLoadingUserSettings) return 'waiting';
  if (settings.isEmailVerified === false) return NavigationRoutes.EmailVerification;
  if (!settings.userSettings) return settings.userSettingsError ? 'failed' : 'waiting';
  if (!settings.userSettings.hasCompany) return NavigationRoutes.CompanyWizard;
  if (!userTrucks.trucks.length) {
    if (userTrucks.isLoading || userTrucks.didTrucksLoadSuccessfully === undefined) return 'waiting';
    return userTrucks.didTrucksLoadSuccessfully ? NavigationRoutes.CompanyWizard : 'failed';
  }
  if (status.isNewVersionAvailable) return NavigationRoutes.OptionalUpgradeVersionWizard;
  return applicationSettings.hasEnteredInitialLocation ? 'complete' : NavigationRoutes.ShareLocation;
};
