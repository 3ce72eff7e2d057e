/*
 * Suggests places while the user types, lists the user's recent locations and names the place
 * nearest to a position. Places come from the lookups in the places data, while states are matched
 * here against STATES_HASH. Nothing is changed by these routes.
 */
import { LOCATION_ALL, SuggestionTypes } from '../../src/util/domain/region';
import { STATES_HASH } from '../../src/util/location/states';
import { isCanadian, nearestPlace, type Place, placesStartingWith, zipsStartingWith } from '../data/places';
import { ServiceError } from '../http/errors';
import { flag, number, record, text, texts } from '../http/fields';
import { get, post, type Route } from '../http/router';
import { recentLocationsOf } from '../search/storedSearches';

const NO_PLACE = 999;
const SUGGESTIONS = 10;

const suggestionOf = (type: SuggestionTypes, label: string, place: Place) => {
  const { city, state, zipCode, latitude, longitude } = place;
  return { type, label, city, state, zipCode, latitude, longitude, stateUrlId: state.toLowerCase() };
};

const stateSuggestions = (typed: string) => {
  // An abbreviation must match in full, a name only at its start: "tx" and "tex" both find Texas,
  // "te" finds it by name alone. Case and outer spaces do not matter.
  const start = typed.trim().toLowerCase();
  const isNamed = ({ name, abbreviation }: (typeof STATES_HASH)[number]) =>
    abbreviation.toLowerCase() === start || name.toLowerCase().startsWith(start);
  // A state has no single position, so latitude and longitude are 0 and there is no zipCode.
  return STATES_HASH.filter(isNamed).map(({ name, abbreviation }) => ({
    type: SuggestionTypes.State,
    label: name,
    city: '',
    state: abbreviation,
    latitude: 0,
    longitude: 0,
    stateUrlId: abbreviation.toLowerCase(),
  }));
};

export const locations: Route[] = [
  get('/suggestions/loc', ({ query }) => {
    const typed = text(query, 'q');
    // One digit anywhere is enough to search by zip code.
    const isZip = /\d/.test(typed);
    // The limit holds for places only; matching states are added in front of them, so the answer
    // can be longer than SUGGESTIONS.
    const places = isZip ? zipsStartingWith(typed, SUGGESTIONS) : placesStartingWith(typed, SUGGESTIONS);
    const suggestions = places.map(place =>
      isZip
        ? suggestionOf(SuggestionTypes.ZipCode, `${place.zipCode} ${place.city}`, place)
        : suggestionOf(SuggestionTypes.CityState, `${place.city}, ${place.state}`, place),
    );
    return {
      suggestions: [...(flag(query, 'includeStates') ? stateSuggestions(typed) : []), ...suggestions],
    };
  }),
  get('/locations/recent', ({ user, query }) => {
    // When LOCATION_ALL is the only kind asked for, an empty list is passed on.
    const kinds = texts(query, 'locationTypes').filter(kind => kind !== LOCATION_ALL);
    return { locations: recentLocationsOf(user, kinds) };
  }),
  post('/locations/geocode/reverse', ({ body }) => {
    const location = record(body, 'location');
    const point = { latitude: number(location, 'latitude'), longitude: number(location, 'longitude') };
    // The fallback allows a reach ten times as wide; if even that finds no place, the call fails
    // with 400 and NO_PLACE.
    const place = nearestPlace(point, flag(body, 'allowFallback') ? 300 : 30);
    if (!place) throw new ServiceError(400, NO_PLACE, 'There is no place near this position.');
    const { city, state, zipCode } = place;
    return { city, stateShortName: state, zipCode, countryShortName: isCanadian(state) ? 'CA' : 'US' };
  }),
];
