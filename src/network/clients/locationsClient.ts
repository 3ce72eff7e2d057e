/*
 * Fetches the user's recent places. Without a list of types it asks for `RecentLocationType.All`,
 * while an empty list is sent as it is.
 */
import { BaseClient } from '@/network/http/apiFacade';
import { RecentLocationType } from '@/util/domain/region';
import type { RecentLocation } from '@/util/location/types';

export class LocationsClient extends BaseClient {
  fetchRecentLocations$(locationTypes?: readonly RecentLocationType[]) {
    return this.api.get$<{ locations?: RecentLocation[] }>('/locations/recent', {
      locationTypes: locationTypes ?? RecentLocationType.All,
    });
  }
}
