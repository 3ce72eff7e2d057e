/*
 * Converts between the places a user picks and the locations a search works with. Suggestions and
 * country choices become a LoadLocation, whose type decides which other fields are set. The
 * display functions read that same type to turn a location back into text.
 */
import { T, t } from '@/i18n/t';
import { LocationType, SuggestionTypes } from '@/util/domain/region';
import { clipLatLongValue } from '@/util/location/suggestions';
import type { LoadLocation, LocationSuggestion } from '@/util/location/types';

export enum Countries {
  CA = 'CANADA',
  USA = 'USA',
}

/**
 * CA and US hold the same texts as CA and USA in Countries, but TypeScript treats the two enums as
 * different types.
 */
export enum CountriesWithAnywhere {
  CA = 'CANADA',
  US = 'USA',
  ANYWHERE = 'ANYWHERE',
}

/**
 * Uses the first state only. Without a state the city stands alone, and without a city the state
 * is not shown either.
 */
const cityState = ({ city, states }: LoadLocation): string => {
  const [state] = states ?? [];
  return city && state ? `${city}, ${state}` : (city ?? '');
};

/**
 * Zip code 75201 in Dallas reads "75201 Dallas", or "75201" while it is edited. A location without
 * a zip code falls back to city and state.
 */
const zipText = (location: LoadLocation, isEditing: boolean): string => {
  const { zipCode, city } = location;
  if (!zipCode) return cityState(location);
  return isEditing || !city ? zipCode : `${zipCode} ${city}`;
};

/** What a location field shows, one text for each state. While the user edits a zip code, it stands alone. */
export const displayValueFor = (location?: LoadLocation | string, isEditing = false): string[] => {
  if (location === undefined) return [];
  if (typeof location === 'string') return [location];
  switch (location.type) {
    case LocationType.ZIP:
      return [zipText(location, isEditing)];
    case LocationType.CITY:
      return [cityState(location)];
    case LocationType.GEOLOCATION:
      // The fallback also covers an empty address. Places made by locationMatchToLoadLocation have
      // no formattedAddress, so they show city and state.
      return [location.formattedAddress || cityState(location)];
    case LocationType.STATE:
      // One entry for each state; displaySingleStringValueFor joins them, so TX and OK become "TX,
      // OK".
      return location.states ?? [];
    case LocationType.ANY:
      return [t(T.loadGeneric.anywhere)];
    case LocationType.ANY_US:
      return [t(T.loadGeneric.anywhereUsa)];
    case LocationType.ANY_CA:
      return [t(T.loadGeneric.anywhereCanada)];
    default:
      return [];
  }
};

export const displaySingleStringValueFor = (location?: LoadLocation | string, isEditing = false): string =>
  displayValueFor(location, isEditing).join(', ');

export const locationMatchToLoadLocation = ({
  type,
  city,
  state,
  zipCode,
  latitude,
  longitude,
}: LocationSuggestion): LoadLocation => {
  switch (type) {
    case SuggestionTypes.State:
      return { type: LocationType.STATE, states: [state] };
    case SuggestionTypes.ZipCode:
      return { type: LocationType.ZIP, zipCode, city, states: [state] };
    case SuggestionTypes.Geolocation:
      // The coordinates are shortened on the way in: latitude 32.78012345 becomes 32.780123. A
      // missing state gives an empty list and not a list with an empty entry.
      return {
        type: LocationType.GEOLOCATION,
        longitude: clipLatLongValue(longitude),
        latitude: clipLatLongValue(latitude),
        city,
        states: state ? [state] : [],
      };
    default:
      // Any other kind of suggestion is taken as a city.
      return { type: LocationType.CITY, states: [state], city };
  }
};

const placeKinds: readonly LocationType[] = [
  LocationType.STATE,
  LocationType.CITY,
  LocationType.GEOLOCATION,
  LocationType.ZIP,
];

/** An origin is a place; anywhere leaves its field empty. */
export const pickupValueFrom = (location?: LoadLocation): LoadLocation | '' =>
  location && placeKinds.includes(location.type) ? location : '';

export const loadLocationFromCountrySelection = (country: CountriesWithAnywhere): LoadLocation => {
  if (country === CountriesWithAnywhere.US) return { type: LocationType.ANY_US };
  // Whatever is neither the USA nor Canada means anywhere.
  return { type: country === CountriesWithAnywhere.CA ? LocationType.ANY_CA : LocationType.ANY };
};
