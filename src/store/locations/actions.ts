import { type ActionResponse, createApiAction } from '@/store/core/actions';
import type { RecentLocationType } from '@/util/domain/region';
import type { LocationMatch } from '@/util/location/suggestions';
import type { RecentLocation } from '@/util/location/types';

export const FETCH_LOCATION_MATCH = 'FETCH_LOCATION_MATCH';
export const FETCH_LOCATION_MATCH_COMPLETE = 'FETCH_LOCATION_MATCH_COMPLETE';

/** Asks for places that begin with the typed text. */
export const fetchLocationMatch = (location: string, includeStates = false) => ({
  type: FETCH_LOCATION_MATCH,
  location,
  includeStates,
});

export const fetchLocationMatchComplete = (
  query: string,
  includeStates: boolean,
  response: ActionResponse<LocationMatch['matches'] | undefined>,
) => ({ type: FETCH_LOCATION_MATCH_COMPLETE, query, includeStates, response });

export const recentLocations = createApiAction<
  { locations?: RecentLocation[] } | undefined,
  readonly RecentLocationType[] | undefined
>('FETCH_RECENT_LOCATIONS');

/** Of every kind when none is named. */
export const fetchRecentLocations = (types?: readonly RecentLocationType[]) =>
  recentLocations.fetchAction(types);
