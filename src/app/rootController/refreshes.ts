import { getBiddingSummary } from '@/store/bids/actions';
import type { AppAction } from '@/store/core/types';
import { getCommunicationStatus } from '@/store/messages/actions';
import { fetchQuoteCount } from '@/store/partners/knownRequests';
import { fetchVavoravFundingStatus } from '@/store/partners/registration';
import { fetchAlertSettings, getSystemStatus } from '@/store/settings/actions';
import { getLocationsStatus, sendLocationStatusToServer } from '@/store/status/actions';
import { fetchUnreadMessagesCount } from '@/store/truckAlerts/actions';
import { getTruckAvailabilityCount } from '@/store/truckPosts/actions';
import { fetchMaintenancePopupSettings } from '@/store/user/actions';
import { fetchVerificationPointsTasksStatuses } from '@/store/verificationPoints/actions';
import { ToggleableSystem } from '@/util/domain/application';

/**
 * - `signIn`: somebody has signed in, the silent sign-in at start included.
 * - `located`: somebody is signed in and has said where he is.
 * - `foreground`: the signed-in user comes back to the app.
 */
type Occasion = 'signIn' | 'located' | 'foreground';

type Refresh = { on: readonly Occasion[]; action: () => AppAction };

/** What is read anew by itself, in this order. Each feature adds its own line. */
const refreshes: readonly Refresh[] = [
  { on: ['signIn', 'foreground'], action: () => getSystemStatus(ToggleableSystem.BiddingDisabled) },
  { on: ['signIn', 'foreground'], action: () => getSystemStatus(ToggleableSystem.ParadeBiddingDisabled) },
  { on: ['signIn', 'located'], action: () => getTruckAvailabilityCount() },
  { on: ['signIn', 'foreground'], action: () => fetchUnreadMessagesCount() },
  { on: ['signIn', 'foreground'], action: () => getCommunicationStatus() },
  { on: ['foreground'], action: () => getBiddingSummary() },
  { on: ['signIn'], action: () => fetchVerificationPointsTasksStatuses() },
  { on: ['signIn'], action: () => sendLocationStatusToServer() },
  { on: ['located'], action: () => getLocationsStatus() },
  { on: ['located'], action: () => fetchVavoravFundingStatus() },
  { on: ['located'], action: () => fetchQuoteCount() },
  { on: ['foreground'], action: () => fetchMaintenancePopupSettings() },
  { on: ['foreground'], action: () => fetchAlertSettings() },
];

export const refreshesOn = (occasion: Occasion): readonly AppAction[] =>
  refreshes.filter(({ on }) => on.includes(occasion)).map(({ action }) => action());
