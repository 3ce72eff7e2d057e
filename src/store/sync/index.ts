import { afterSignIn } from '@/store/authentication/afterSignIn';
import type { Feature } from '@/store/core/feature';
import { fetchSavedSearches } from '@/store/loadSearch/stored/actions';
import { fetchAlertSettings, fetchUserSettings } from '@/store/settings/actions';
import { fetchTrucks } from '@/store/trucks/actions';
import { fetchUser, fetchUserAlerts } from '@/store/user/actions';
import { loadUpdateEpics } from './loadUpdates';
import { mapResultEffects } from './mapResults';
import { nameNearbyRequest } from './nearbyRequest';

const fetchUserData = afterSignIn(() => [
  fetchUserSettings(),
  fetchTrucks(),
  fetchUser(true),
  fetchUserAlerts(),
  fetchAlertSettings(),
  fetchSavedSearches(),
]);

/** What follows in one slice from an action of another. A feature with its own wishes brings its own effects. */
export const sync: Feature = {
  effects: services => [
    fetchUserData,
    ...loadUpdateEpics,
    ...mapResultEffects(services),
    nameNearbyRequest(services),
  ],
};
