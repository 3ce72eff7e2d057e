/*
 * Checks the selector behind the post-login loader with a table of states and expected steps. The
 * rows mostly start from a state in which nothing is missing and change one part of it. Some rows
 * break two things at once, and these pin down which check comes first.
 */
import { ApiError } from '@/network/http/types';
import type { RootState } from '@/store/core/types';
import { NavigationRoutes } from '@/wiring/routes';
import { nextPostLoginStep } from './nextPostLoginStep';

type Known = Partial<{
  settings: Partial<RootState['settings']>;
  userTrucks: Partial<RootState['userTrucks']>;
  status: Partial<RootState['status']>;
  hasEnteredInitialLocation: boolean;
}>;

const userSettings = { hasCompany: true, hasTruck: true };
const known: Known = {
  settings: { userSettings, isEmailVerified: true },
  userTrucks: { trucks: [{} as RootState['userTrucks']['trucks'][number]], didTrucksLoadSuccessfully: true },
  hasEnteredInitialLocation: true,
};
/**
 * The flag has three meanings for an empty list: true means the user has no truck, false that
 * loading failed, and undefined that no answer has come yet.
 */
const noTrucks = (didTrucksLoadSuccessfully?: boolean, isLoading = false) => ({
  ...known,
  userTrucks: { trucks: [], didTrucksLoadSuccessfully, isLoading },
});
/**
 * On its own this error leads to failed, but beside settings that are already held it changes
 * nothing and the step stays complete.
 */
const failedSettings = { userSettingsError: new ApiError(500) };

// Order matters in two rows: an unverified e-mail wins over failed settings and trucks, and an
// update offer comes before the question about the location. In the rows for loading and missing
// settings isEmailVerified is undefined, which must not count as unverified.
test.each<[string, Known, string]>([
  ['nothing is missing', known, 'complete'],
  ['the settings are on their way', { ...known, settings: { isLoadingUserSettings: true } }, 'waiting'],
  ['the settings never came', { ...known, settings: failedSettings }, 'failed'],
  [
    'a refresh of the settings failed',
    { ...known, settings: { ...known.settings, ...failedSettings } },
    'complete',
  ],
  [
    'the e-mail is not verified',
    { ...noTrucks(false), settings: { isEmailVerified: false, ...failedSettings } },
    NavigationRoutes.EmailVerification,
  ],
  [
    'there is no company',
    { ...known, settings: { userSettings: { hasCompany: false }, isEmailVerified: true } },
    NavigationRoutes.CompanyWizard,
  ],
  ['there is no truck', noTrucks(true), NavigationRoutes.CompanyWizard],
  ['the trucks are on their way', noTrucks(undefined, true), 'waiting'],
  ['the trucks never came', noTrucks(false), 'failed'],
  [
    'an update is offered',
    { ...known, status: { isNewVersionAvailable: true }, hasEnteredInitialLocation: false },
    NavigationRoutes.OptionalUpgradeVersionWizard,
  ],
  [
    'the user has not said where he is',
    { ...known, hasEnteredInitialLocation: false },
    NavigationRoutes.ShareLocation,
  ],
])('When %s', (_name, { settings, userTrucks, status, hasEnteredInitialLocation }, step) => {
  // The defaults come before the spread so that a row can override them. Only these four slices
  // are filled, and the cast hides that, so a selector that reads another slice needs it added
  // here.
  const state = {
    applicationSettings: { hasEnteredInitialLocation },
    settings: { isLoadingUserSettings: false, ...settings },
    status: { isNewVersionAvailable: false, ...status },
    userTrucks,
  } as RootState;
  expect(nextPostLoginStep(state)).toBe(step);
});
