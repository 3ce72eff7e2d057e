import type { Feature } from '@/store/core/feature';
import { locationEffects } from './effects';
import { locationMatchReducer, recentSearchLocationsReducer } from './reducers';

/** What the location fields offer: suggestions for the typed text, and places searched lately. */
export const locations: Feature = {
  slices: {
    locationMatches: locationMatchReducer,
    recentSearchLocationsState: recentSearchLocationsReducer,
  },
  effects: locationEffects,
};
