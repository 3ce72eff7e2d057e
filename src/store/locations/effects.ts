import { debounceTime, EMPTY, mergeMap, switchMap } from 'rxjs';
import type { Services } from '@/network/services';
import { answer, type Order } from '@/store/core/effects';
import type { Epic } from '@/store/core/types';
import { locationCacheKey } from '@/util/location/suggestions';
import { fetchLocationMatch, fetchLocationMatchComplete, fetchRecentLocations } from './actions';

/** Between two keys of a quick typist less time passes. */
const TYPING_PAUSE = 150;

/** Each text is kept: an answer that comes late is still worth having. */
const onPause: Order = project => text$ => text$.pipe(debounceTime(TYPING_PAUSE), mergeMap(project));

export const locationEffects = ({ clients }: Services): readonly Epic[] => [
  answer(
    fetchLocationMatch,
    ({ location, includeStates }, { locationMatches }) =>
      locationMatches.get(locationCacheKey(location, includeStates))?.isLoading
        ? clients.locationMatch.fetchLocationMatch$(location, includeStates)
        : EMPTY,
    fetchLocationMatchComplete,
    onPause,
  ),
  answer(
    fetchRecentLocations,
    ({ data }) => clients.locations.fetchRecentLocations$(data || undefined),
    fetchRecentLocations.done,
    switchMap,
  ),
];
