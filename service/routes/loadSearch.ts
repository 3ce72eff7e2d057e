/*
 * Answers load searches, from a body sent with the call or from a search stored for the user, and
 * lists and changes those stored searches. Bodies become criteria through readSearch or
 * readCriteria, and findPage, findSimilarPage and matchesOf then pick or count loads. The nearby
 * and availability routes build their query here, yet send it through the same reading as one from
 * the app. Stored searches are the state shared between calls: the listing routes read them, the
 * merge patches change their flags.
 */
import { EquipmentType } from '../../src/util/domain/equipment';
import { LoadAvailabilityType, LocationType } from '../../src/util/domain/region';
import { createDefaultLoadSearchMetadata } from '../../src/util/domain/searchRequest';
import { DEFAULT_LOAD_SEARCH_RADIUS } from '../../src/util/location/types';
import type { User } from '../data/accounts';
import { badRequest } from '../http/errors';
import { type Fields, flag, number, optionalNumber, optionalText, record, texts } from '../http/fields';
import { get, mergePatch, post, type Route } from '../http/router';
import { answerGeoSearch, answerSearch, readPaging, readSearch } from '../search/answers';
import { readCriteria } from '../search/criteria';
import { findPage, findSimilarPage, matchesOf } from '../search/pages';
import {
  listSearches,
  recordOf,
  setStatus,
  type StoredSearch,
  storedSearch,
  storedSearchesOf,
} from '../search/storedSearches';
import { trucksOf } from './trucks';

const NEARBY_LIMIT = 20;

/**
 * The path gives the id as text, so it is converted first; a missing or non-numeric one becomes
 * NaN.
 */
const searchNamed = (user: User, id: string | undefined) => storedSearch(user, Number(id));

/** Only the metadata of a stored search comes with the call. */
const requestOf = ({ request, sortBy }: StoredSearch, metadata: Fields): Fields => ({
  ...request,
  metadata: { sortBy, ...metadata },
});

/**
 * Fills gaps in the body from the user's truck with that truckId. Equipment in the body wins, then
 * the truck's own type, then an empty list. Length and weight fall back likewise and stay
 * undefined when neither has them; a 0 in the body is kept, since ?? passes over only null and
 * undefined.
 */
const nearbyQuery = (user: User, body: Fields) => {
  const { latitude, longitude } = record(body, 'geolocation');
  const truck = trucksOf(user).find(({ id }) => id === body.truckId);
  const equipment = texts(body, 'equipmentTypes');
  return {
    origin: { type: LocationType.GEOLOCATION, latitude, longitude, radius: DEFAULT_LOAD_SEARCH_RADIUS },
    destination: { type: LocationType.ANY },
    pickupDates: [],
    equipmentTypes: equipment.length > 0 ? equipment : truck ? [truck.equipmentType] : [],
    length: optionalNumber(body, 'length') ?? truck?.defaultLength,
    weight: optionalNumber(body, 'weight') ?? truck?.defaultWeight,
    includeLoadsWithoutLength: true,
    includeLoadsWithoutWeight: true,
    metadata: createDefaultLoadSearchMetadata(),
  };
};

const everywhere = { type: LocationType.ANY };

/**
 * Pairs each type with its query. The const assertion keeps the pairs as tuples, so the caller can
 * take them apart as type and query without losing their types.
 */
const availabilityQueries = (state: string, equipmentTypes: string[]) => {
  const here = { type: LocationType.STATE, states: [state] };
  const common = { equipmentTypes, pickupDates: [], metadata: createDefaultLoadSearchMetadata() };
  return [
    [LoadAvailabilityType.OUTBOUND, { origin: here, destination: everywhere, ...common }],
    [LoadAvailabilityType.INBOUND, { origin: everywhere, destination: here, ...common }],
    [LoadAvailabilityType.INTRASTATE, { origin: here, destination: here, ...common }],
  ] as const;
};

export const loadSearch: Route[] = [
  post('/loads/search', ({ world, user, body }) => answerSearch(world, user, body)),
  post('/loads/searches/:id/search', ({ world, user, params, body }) => {
    // The stored search supplies the criteria and the body only metadata. A sortBy in the body
    // wins over the stored one, because requestOf spreads it last.
    const search = searchNamed(user, params.id);
    return answerSearch(world, user, requestOf(search, body), search);
  }),
  post('/loads/search/similar', ({ world, user, body }) => {
    const { limit, token } = readPaging(body);
    const search = readSearch(world, user, body);
    const { loads, nonMatchingFields, nextToken, isLastResult } = findSimilarPage(search, limit, token);
    return { loads, nonMatchingFields, metadata: { nextToken, isLastResult, sortOrder: [search.sortBy] } };
  }),
  post('/loads/search/metadata', ({ world, user, body }) => ({
    totalResultCount: matchesOf({ world, user, criteria: readCriteria(body) }).length,
  })),
  post('/loads/search/nearby', ({ world, user, body }) => {
    const query = nearbyQuery(user, body);
    const search = readSearch(world, user, query);
    // The loads are one page of at most NEARBY_LIMIT, while totalCount covers the whole match: 35
    // matches are reported as 35 beside 20 loads. The query goes back too, as it holds values
    // filled in from the truck.
    return {
      loads: findPage(search, NEARBY_LIMIT, undefined).loads,
      query,
      metadata: { totalCount: matchesOf(search).length },
    };
  }),
  post('/loads/geosearch', ({ world, user, body }) => answerGeoSearch(world, user, body)),
  post('/loads/searches/:id/geosearch', ({ world, user, params, body }) => {
    const search = searchNamed(user, params.id);
    return answerGeoSearch(world, user, requestOf(search, body), search);
  }),
  post('/loads/availability/search', ({ world, user, body }) => {
    // A list holding just EquipmentType.All becomes empty here, the same as no choice of
    // equipment.
    const equipment = texts(body, 'equipmentTypes').filter(type => type !== EquipmentType.All);
    const withQueries = flag(record(body, 'metadata'), 'includeQueries');
    // Three counts run for each state, so four states cost twelve searches.
    return {
      stateAvailabilities: texts(body, 'statesToInclude').map(state => ({
        state,
        availabilities: availabilityQueries(state, equipment).map(([type, query]) => ({
          type,
          count: matchesOf({ world, user, criteria: readCriteria(query) }).length,
          ...(withQueries && { query }),
        })),
      })),
    };
  }),

  get('/loads/searches', ({ user, query }) => {
    const status = optionalText(query, 'status');
    // A missing status is refused as well, being neither of the two words.
    if (status !== 'recent' && status !== 'saved') throw badRequest('"status" is "recent" or "saved".');
    const offset = optionalNumber(query, 'offset') ?? 0;
    const searches = listSearches(user, status === 'saved' ? 'isSaved' : 'isRecent');
    // The offset may be left out but the limit is read as required. Offset 20 with limit 10 gives
    // entries 20 to 29; an offset past the end gives an empty list.
    return { searches: searches.slice(offset, offset + number(query, 'limit')).map(recordOf) };
  }),
  get('/loads/searches/alerts', ({ user }) => {
    const alertSearches = storedSearchesOf(user)
      .filter(({ hasAlert }) => hasAlert)
      .map(({ id, alertCount }) => ({ searchId: id, alertCount }));
    return {
      totalAlertCount: alertSearches.reduce((sum, { alertCount }) => sum + alertCount, 0),
      alertSearches,
    };
  }),
  mergePatch('/loads/searches', ({ user, body }) => {
    const status = record(record(body, 'PatchDocument'), 'Status');
    // Compared with false on purpose: a missing flag or true changes nothing. The searches stay
    // stored, so saved ones are still listed as saved.
    if (flag(status, 'Recent') === false)
      for (const search of storedSearchesOf(user)) search.isRecent = false;
  }),
  mergePatch('/loads/searches/:id', ({ user, params, body }) => {
    const search = searchNamed(user, params.id);
    const status = record(body, 'status');
    setStatus(user, search, { saved: flag(status, 'saved'), alert: flag(status, 'alert') });
    // Built after setStatus, so that the answer does not show the flags from before the change.
    return recordOf(search);
  }),
];
