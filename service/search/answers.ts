/*
 * Answers load searches in two shapes, as a paged list and as pins on a map. Both read the request
 * into one Search, match it and may store it as a recent search; a caller that passes a stored
 * search gets that one used instead. The list also serves refreshes, which report changes and
 * store nothing.
 */
import type { Geolocation } from '../../src/util/domain/region';
import { SearchMetadataType } from '../../src/util/domain/searchRequest';
import { milesBetween } from '../../src/util/location/distance';
import type { User } from '../data/accounts';
import type { PostedLoad } from '../data/loads';
import { badRequest } from '../http/errors';
import { type Fields, flag, isRecord, optionalNumber, optionalText, record } from '../http/fields';
import type { World } from '../world';
import { type Area, readCriteria } from './criteria';
import { readSortBy } from './order';
import { findChanges, findPage, matchesOf, type Search } from './pages';
import { type StoredSearch, storeSearch } from './storedSearches';

/**
 * Also the size of later pages when the request gives no limit.
 */
const FIRST_PAGE = 20;

export const readSearch = (world: World, user: User, request: Fields): Search => ({
  world,
  user,
  criteria: readCriteria(request),
  sortBy: readSortBy(isRecord(request.metadata) ? request.metadata : {}),
});

export const readPaging = (request: Fields) => {
  const metadata = record(request, 'metadata');
  const limit = optionalNumber(metadata, 'limit') ?? FIRST_PAGE;
  if (limit < 1 || limit > 200) throw badRequest('"limit" is from 1 to 200.');
  // An empty token counts as none and asks for the first page.
  return { limit, token: optionalText(metadata, 'nextToken') || undefined, type: metadata.type };
};

const statusOf = (stored: StoredSearch | undefined) => ({
  saved: stored?.isSaved ?? false,
  alert: stored?.hasAlert ?? false,
});

const isStoring = (request: Fields) => flag(request, 'saveAsRecentSearch') ?? true;

/** The list of loads for a request, the next page of one, or what has changed in it. */
export const answerSearch = (world: World, user: User, request: Fields, known?: StoredSearch) => {
  const search = readSearch(world, user, request);
  const { limit, token, type } = readPaging(request);
  // Counts all matches, not just those on the page.
  const totalResultCount = matchesOf(search).length;
  const metadata = { totalResultCount, sortOrder: [search.sortBy] };
  if (type === SearchMetadataType.Refresh) {
    if (!token) throw badRequest('A refresh needs the token of the list.');
    // The changed loads go to the top of the answer, the rest of the result into its metadata.
    const { refreshedLoads, ...place } = findChanges(search, token);
    return { loads: [], refreshedLoads, status: statusOf(known), metadata: { ...metadata, ...place } };
  }
  const { loads, nextToken, isLastResult } = findPage(search, limit, token);
  // Only a regular first page is a new search; further pages are not stored again and, without a
  // known search, report neither saved nor alert.
  const isNew = !token && type === SearchMetadataType.Regular;
  const stored =
    known ?? (isNew && isStoring(request) ? storeSearch(user, request, search.sortBy) : undefined);
  // Running a stored search anew clears its alert count and remembers the order used; paging on
  // does not.
  if (known && isNew) Object.assign(known, { alertCount: 0, sortBy: search.sortBy });
  return {
    ...(isNew && stored && { id: stored.id }),
    loads,
    status: statusOf(stored),
    metadata: { ...metadata, nextToken, isLastResult },
  };
};

/**
 * Dividing by at least 1 makes the mean of an empty list 0 instead of NaN.
 */
const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / (values.length || 1);

/** Pins: one for each place that loads start from. */
export const pinsOf = (loads: readonly PostedLoad[], { point, radius }: Area) => {
  const groups = new Map<string, { geolocation: Geolocation; count: number }>();
  for (const { from } of loads) {
    const { latitude, longitude, zipCode } = from;
    // Loads are grouped by zip code: two from one zip and one from another give pins with counts 2
    // and 1.
    const count = groups.get(zipCode)?.count ?? 0;
    groups.set(zipCode, { geolocation: { latitude, longitude }, count: count + 1 });
  }
  const places = [...groups.values()].map(({ geolocation }) => geolocation);
  const latitudes = places.map(({ latitude }) => latitude);
  const longitudes = places.map(({ longitude }) => longitude);
  // Without a given point the centre is the mean of the pins, where a place counts once however
  // many loads it has.
  const center = point ?? { latitude: mean(latitudes), longitude: mean(longitudes) };
  return {
    groups: [...groups.values()],
    area: {
      center: { latitude: center.latitude, longitude: center.longitude },
      radius: radius || Math.ceil(Math.max(0, ...places.map(place => milesBetween(center, place)))),
      ...(places.length > 0 && {
        latLongBounds: {
          minLatitude: Math.min(...latitudes),
          maxLatitude: Math.max(...latitudes),
          minLongitude: Math.min(...longitudes),
          maxLongitude: Math.max(...longitudes),
        },
      }),
    },
  };
};

export const answerGeoSearch = (world: World, user: User, request: Fields, known?: StoredSearch) => {
  const search = readSearch(world, user, request);
  // The pins cover all matches, as a map has no pages.
  const { groups, area } = pinsOf(matchesOf(search), search.criteria.origin);
  // With storing switched off and no known search, the id is undefined.
  const stored = known ?? (isStoring(request) ? storeSearch(user, request, search.sortBy) : undefined);
  return { id: stored?.id, groups, metadata: { ...area, requestParams: request }, status: statusOf(stored) };
};
