import type { RouteName } from '@/navigation/navigators';
import { countUnreadBids as countCarrierBids } from '@/store/bids/selectors';
import type { RootState } from '@/store/core/types';
import { isLocationPermissionDenied, isLocationPermissionInAppOnly } from '@/store/location/permission';
import { countUnreadConversations } from '@/store/messages/selectors';
import { selectIsPhoneVerified } from '@/store/verificationPoints/selectors';
import { NavigationRoutes } from '@/wiring/routes';

type Count = (state: RootState) => number;
type Condition = (state: RootState) => boolean;

/** What waits for the user behind the tabs. Each feature adds its own line. */
const unreadMessages: readonly Count[] = [
  countUnreadConversations,
  ({ truckAlerts }) => truckAlerts.unreadMessagesCount,
];
const unreadBids: readonly Count[] = [countCarrierBids];
const truckWarnings: readonly Condition[] = [
  // Brokers cannot see where the truck is while the app is closed.
  ({ postTruck: { count }, location: { permissionStatus } }) =>
    Boolean(count?.realTimeCount) &&
    (isLocationPermissionInAppOnly(permissionStatus) || isLocationPermissionDenied(permissionStatus)),
  // Brokers call those first whose phone is verified.
  state => Boolean(state.postTruck.count?.total) && selectIsPhoneVerified(state) === false,
];

const sum = (counts: readonly Count[]) => (state: RootState) =>
  counts.reduce((total, count) => total + count(state), 0);

export const countSearchAlerts: Count = ({ loadSearch }) => loadSearch.loadSearchAlerts.totalCount;
export const countUnreadMessages = sum(unreadMessages);
export const countUnreadBids = sum(unreadBids);

/** The numbers on the tabs. */
export const countsOfTabs: { readonly [Name in RouteName]?: Count } = {
  [NavigationRoutes.LoadSearch]: countSearchAlerts,
  [NavigationRoutes.Messages]: countUnreadMessages,
  [NavigationRoutes.More]: countUnreadBids,
};

export const hasTruckWarning: Condition = state => truckWarnings.some(applies => applies(state));
