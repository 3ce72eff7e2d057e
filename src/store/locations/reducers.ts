/*
 * Caches the suggestions for each typed text and remembers the recent places. A cached text is
 * loading, answered or failed, which `isLoading` and the identity of `EMPTY_MATCHES` tell apart.
 * `startMatch` marks a text as loading, the effect asks only for texts with that mark, and
 * `takeMatch` removes it.
 */
import type { ActionOf } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import type { AppAction } from '@/store/core/types';
import { locationCacheKey, type LocationMatch } from '@/util/location/suggestions';
import { ImmutableLRUMap } from '@/util/misc/lruMap';
import { fetchLocationMatch, fetchLocationMatchComplete, fetchRecentLocations } from './actions';
import type { LocationMatchesState, RecentSearchLocationsState } from './types';

const MAX_TEXTS = 100;

/** Marks a text that has no answer yet; an answer without suggestions is another record. */
export const EMPTY_MATCHES: LocationMatch['matches'] = { suggestions: [] };

/** The service was asked for the text and did not answer. */
export const didMatchFail = (cache: LocationMatchesState, location: string, includeStates: boolean) => {
  const entry = cache.get(locationCacheKey(location, includeStates));
  // Compared by identity: an empty list sent by the service is another object and counts as an
  // answer.
  return entry?.isLoading === false && entry.matches === EMPTY_MATCHES;
};

const startMatch = (
  cache: LocationMatchesState,
  { location, includeStates }: ActionOf<typeof fetchLocationMatch>,
): LocationMatchesState => {
  const key = locationCacheKey(location, includeStates);
  const entry = cache.get(key);
  // The mark is already there, so the state stays the very same object.
  if (entry?.isLoading) return cache;
  // An answered text only becomes the most recently used. A new or failed one is marked as
  // loading, which lets the effect ask for it again.
  return entry && entry.matches !== EMPTY_MATCHES
    ? cache.moveToLastUsed(key)
    : cache.set(key, { matches: EMPTY_MATCHES, isLoading: true });
};

/**
 * A success without a payload is stored like a failure, so the text is asked for again when it is
 * next typed.
 */
const takeMatch = (
  cache: LocationMatchesState,
  { query, includeStates, response }: ActionOf<typeof fetchLocationMatchComplete>,
): LocationMatchesState =>
  cache.set(locationCacheKey(query, includeStates), {
    matches: (response.success && response.payload) || EMPTY_MATCHES,
    isLoading: false,
  });

export const locationMatchReducer = (
  cache: LocationMatchesState = new ImmutableLRUMap(MAX_TEXTS),
  action: AppAction,
): LocationMatchesState => {
  switch (action.type) {
    case fetchLocationMatch.type:
      return startMatch(cache, action as ActionOf<typeof fetchLocationMatch>);
    case fetchLocationMatchComplete.type:
      return takeMatch(cache, action as ActionOf<typeof fetchLocationMatchComplete>);
    default:
      return cache;
  }
};

export const recentSearchLocationsReducer = createReducer<RecentSearchLocationsState>(
  { recentLocations: [] },
  on =>
    on(fetchRecentLocations.done, (state, { response }) => {
      // Only a list replaces the old one, and an empty list does too. A failure or an answer
      // without `locations` changes nothing.
      const locations = response.success ? response.payload?.locations : undefined;
      if (locations) state.recentLocations = locations;
    }),
);
