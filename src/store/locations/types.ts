/*
 * Describes the state behind the location fields and adds it to the store's `RootState`.
 */
import type { LocationMatch } from '@/util/location/suggestions';
import type { RecentLocation } from '@/util/location/types';
import type { ImmutableLRUMap } from '@/util/misc/lruMap';

/** Suggestions by what was typed. */
export type LocationMatchesState = ImmutableLRUMap<string, LocationMatch>;

export type RecentSearchLocationsState = { recentLocations: readonly RecentLocation[] };

declare module '@/store/core/types' {
  // Merged with what other features declare; the names must be those of the feature's `slices`.
  interface RootState {
    locationMatches: LocationMatchesState;
    recentSearchLocationsState: RecentSearchLocationsState;
  }
}
