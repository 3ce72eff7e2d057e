import { SuggestionTypes } from '@/util/domain/region';
import type { LocationAddress, LocationSuggestion } from './types';

export type LocationMatch = { matches: { suggestions?: LocationSuggestion[] }; isLoading: boolean };

type LocationMatchCache = { get(key: string): LocationMatch | undefined };

const NO_SUGGESTIONS: LocationSuggestion[] = [];

/** The same letters give other suggestions when states count too. */
export const locationCacheKey = (query: string, includeStates: boolean): string =>
  `${includeStates ? 'S' : '-'}|${query}`;

/** Always the same empty list, so that lists which show it do not redraw. */
export const suggestionsForLocation = (
  cache: LocationMatchCache,
  query: string,
  includeStates: boolean,
): LocationSuggestion[] =>
  cache.get(locationCacheKey(query, includeStates))?.matches?.suggestions ?? NO_SUGGESTIONS;

export const addressToLocationSuggestion = (
  { city, state, zipCode }: LocationAddress,
  latitude = 0,
  longitude = 0,
): LocationSuggestion => ({
  type: zipCode ? SuggestionTypes.ZipCode : SuggestionTypes.CityState,
  label: zipCode ? `${zipCode} ${city}` : `${city}, ${state}`,
  latitude,
  longitude,
  state,
  city,
  ...(zipCode && { zipCode }),
  stateUrlId: '',
});

/** Coordinates as the service knows them: six decimals are a hand's breadth. */
export const clipLatLongValue = (value: number, digits = 6): number => Number(value.toFixed(digits));
