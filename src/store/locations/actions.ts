/*
 * Defines the requests for place suggestions and for recent places, with the answers to them.
 */
import { action, type ActionResponse, apiAction } from '@/store/core/actions';
import type { RecentLocationType } from '@/util/domain/region';
import type { LocationMatch } from '@/util/location/suggestions';
import type { RecentLocation } from '@/util/location/types';

/** Asks for places that begin with the typed text. */
export const fetchLocationMatch = action(
  'FETCH_LOCATION_MATCH',
  (location: string, includeStates: boolean = false) => ({ location, includeStates }),
);

/**
 * The question travels with its answer: `location` comes back as `query` and, with
 * `includeStates`, gives the cache key. So a late answer is filed under its own text, whatever has
 * been typed since.
 */
export const fetchLocationMatchComplete = action(
  'FETCH_LOCATION_MATCH_COMPLETE',
  (
    response: ActionResponse<LocationMatch['matches'] | undefined>,
    { location, includeStates }: { location: string; includeStates: boolean },
  ) => ({ query: location, includeStates, response }),
);

/** Of every kind when none is named. */
export const fetchRecentLocations = apiAction<
  { locations?: RecentLocation[] } | undefined,
  readonly RecentLocationType[] | void
>('FETCH_RECENT_LOCATIONS');
