/*
 * Keeps each user's recent and saved searches together with their alerts. One list per user holds
 * everything, and flags on an entry tell which views it appears in. Running a search, changing its
 * status and counting new loads all change the entries in place, so everyone who holds an entry
 * sees the change. A new load is checked against the stored requests by the same matching as a
 * live search. The rest shapes entries for the app: the records of the lists and the places
 * searched lately.
 */
import { storedFilters } from '../../src/network/clients/loadAnswers';
import { LocationType } from '../../src/util/domain/region';
import { LoadSortCategory, LoadSortDirection } from '../../src/util/domain/searchRequest';
import type { User } from '../data/accounts';
import { dateOfIsoDay, dayFromToday, isoDay, serverDate } from '../data/dates';
import type { PostedLoad } from '../data/loads';
import { notFound, ServiceError } from '../http/errors';
import { type Fields, isRecord, texts } from '../http/fields';
import { dataOf, type World } from '../world';
import { isMatch, readCriteria } from './criteria';
import type { SortBy } from './order';

export type StoredSearch = {
  /**
   * Unique within one user's list only, since each list starts at 301.
   */
  id: number;
  /** Without its metadata. */
  request: Fields;
  sortBy: SortBy;
  /**
   * The three flags are independent: one search can be recent, saved and have an alert at once.
   */
  isRecent: boolean;
  isSaved: boolean;
  hasAlert: boolean;
  /**
   * Matching loads counted since the search last ran. Running it again or switching the alert off
   * sets it back to 0.
   */
  alertCount: number;
  /**
   * When the search last ran. A change of status does not touch it, so saving a search does not
   * move it up in the lists.
   */
  modifiedOn: Date;
};

/**
 * For each user, not for all together.
 */
const MAXIMUM_ALERTS = 10;

const city = (name: string, state: string, radius = 150) => ({
  type: LocationType.CITY,
  city: name,
  states: [state],
  radius,
});

/**
 * Each pair is a request and what differs from the defaults in storedSearchesOf. The pickup date
 * is worked out once, when the module loads.
 */
const seeds: readonly (readonly [Fields, Partial<StoredSearch>])[] = [
  [{ origin: city('Dallas', 'TX'), destination: { type: LocationType.ANY } }, {}],
  [
    { origin: city('Dallas', 'TX'), destination: city('Chicago', 'IL'), equipmentTypes: ['Van', 'Reefer'] },
    { isSaved: true, hasAlert: true, alertCount: 3 },
  ],
  [
    {
      origin: city('Memphis', 'TN', 100),
      destination: { type: LocationType.STATE, states: ['FL', 'GA', 'SC'] },
      equipmentTypes: ['Flatbed'],
      pickupDates: [isoDay(serverDate(dayFromToday(1)))],
    },
    { isSaved: true },
  ],
  [
    {
      origin: { type: LocationType.STATE, states: ['OK', 'TX'] },
      destination: { type: LocationType.ANY_CA },
    },
    {},
  ],
];

const defaultSort: SortBy = { field: LoadSortCategory.ORIGIN, direction: LoadSortDirection.Asc };

/**
 * Ids run from 301, and each entry is five hours older than the one before, so the third is ten
 * hours old. The differences are spread last to override the defaults. Request objects are shared
 * by all users with a history, so they must not be changed in place.
 */
export const storedSearchesOf = dataOf((user: User): StoredSearch[] =>
  (user.hasHistory ? seeds : []).map(([request, more], index) => ({
    id: 301 + index,
    request,
    sortBy: defaultSort,
    isRecent: true,
    isSaved: false,
    hasAlert: false,
    alertCount: 0,
    modifiedOn: new Date(Date.now() - index * 5 * 3_600_000),
    ...more,
  })),
);

export const storedSearch = (user: User, id: number): StoredSearch => {
  const search = storedSearchesOf(user).find(candidate => candidate.id === id);
  if (!search) throw notFound('This search is not stored.');
  return search;
};

/** The newest first. */
export const listSearches = (user: User, kind: 'isRecent' | 'isSaved') =>
  storedSearchesOf(user)
    .filter(search => search[kind])
    .sort((a, b) => b.modifiedOn.getTime() - a.modifiedOn.getTime());

/** The same search run again is one recent search. */
export const storeSearch = (user: User, request: Fields, sortBy: SortBy): StoredSearch => {
  const searches = storedSearchesOf(user);
  // These two fields are no part of what is searched for. Left in, they would make a rerun look
  // like a new search.
  const { metadata: _, saveAsRecentSearch: __, ...criteria } = request;
  // The text depends on the order of the fields, so the same values in another order count as a
  // different search.
  const key = JSON.stringify(criteria);
  const known = searches.find(search => JSON.stringify(search.request) === key);
  // The id follows from the length of the list and stays unique only while nothing is removed from
  // it. To take a search out of the lists, clear its flags. With three seeds the next id is 304.
  const search = known ?? {
    id: 301 + searches.length,
    request: criteria,
    isSaved: false,
    hasAlert: false,
    alertCount: 0,
    sortBy,
    isRecent: true,
    modifiedOn: new Date(),
  };
  if (!known) searches.push(search);
  // A known search becomes recent again and takes the new sort, but keeps its saved and alert
  // flags.
  return Object.assign(search, { sortBy, isRecent: true, modifiedOn: new Date(), alertCount: 0 });
};

export const setStatus = (
  user: User,
  search: StoredSearch,
  { saved, alert }: { saved?: boolean; alert?: boolean },
) => {
  const alerts = storedSearchesOf(user).filter(({ hasAlert }) => hasAlert).length;
  // A search that has its alert already passes even at the maximum. The check comes before any
  // change, so a refusal leaves the saved flag alone too.
  if (alert && !search.hasAlert && alerts >= MAXIMUM_ALERTS) {
    throw new ServiceError(400, 120, `There is a maximum of ${MAXIMUM_ALERTS} search alerts.`);
  }
  // Undefined keeps the flag as it is; only an explicit false clears it.
  search.isSaved = saved ?? search.isSaved;
  search.hasAlert = alert ?? search.hasAlert;
  if (!search.hasAlert) search.alertCount = 0;
};

/**
 * Copied by recordOf as they are, where the request has them. A field the request lacks is left
 * out, not sent as undefined.
 */
const recordedFields = [
  'origin', 'destination', 'loadSize', 'weight', 'length', 'minWeight', 'minLength', 'minMileage', 'maxMileage',
  'includeLoadsWithoutLength', 'includeLoadsWithoutWeight', 'isFavoriteBroker', 'isOnboarded',
  ...storedFilters,
]; // prettier-ignore

/** As the lists of searches carry it: dates and equipment in a form of their own. */
export const recordOf = ({ id, request, sortBy, isRecent, isSaved, hasAlert, modifiedOn }: StoredSearch) => ({
  ...Object.fromEntries(recordedFields.flatMap(name => (name in request ? [[name, request[name]]] : []))),
  id,
  status:
    [isRecent && 'Recent', isSaved && 'Saved', hasAlert && 'Alert'].filter(Boolean).join(', ') || 'None',
  modifiedOn: modifiedOn.toISOString(),
  sortBy,
  equipmentTypes: texts(request, 'equipmentTypes').join(', '),
  pickupDates: texts(request, 'pickupDates').map(day => serverDate(dateOfIsoDay(day))),
});

/**
 * Adds one per call and does not remember the load, so it must be called once for each new load.
 */
export const countNewLoad = ({ users }: World, posted: PostedLoad) => {
  for (const user of users) {
    for (const search of storedSearchesOf(user)) {
      // Only exact matches count, and the user's own marks apply: a load from a broker the user
      // has hidden raises no alert.
      if (search.hasAlert && isMatch(user, readCriteria(search.request), posted)) search.alertCount++;
    }
  }
};

/**
 * Saves the search and switches its alert on as well as setting the count. An id that is not
 * stored throws.
 */
export const setAlertCount = (user: User, searchId: number, count: number) => {
  const search = storedSearch(user, searchId);
  Object.assign(search, { isSaved: true, hasAlert: true, alertCount: count });
};

/**
 * Kinds that name a definite place; anywhere and whole countries are left out. Typed as unknown so
 * that raw request values can be looked up.
 */
const placeKinds: readonly unknown[] = [
  LocationType.CITY,
  LocationType.ZIP,
  LocationType.STATE,
  LocationType.GEOLOCATION,
];

/** Where the user searched lately, each place once. */
export const recentLocationsOf = (user: User, kinds: readonly string[]) => {
  // Sorted as a copy, because sorting in place would reorder the stored list itself.
  const searches = [...storedSearchesOf(user)].sort(
    (a, b) => b.modifiedOn.getTime() - a.modifiedOn.getTime(),
  );
  // Newest search first, and the origin before the destination within each. This order decides
  // which duplicate survives below.
  const places = searches.flatMap(({ request }) => [request.origin, request.destination]).filter(isRecord);
  const locations = places
    .filter(({ type }) => placeKinds.includes(type) && (kinds.length === 0 || kinds.includes(String(type))))
    .map(({ type, radius, city: name, states, zipCode, latitude, longitude }) => {
      // A location by state can name several, so it gives only the whole list; other kinds give
      // the first code as the single state too.
      const codes = Array.isArray(states) ? states : [];
      return {
        type,
        radius,
        ...(type === LocationType.GEOLOCATION && { geolocation: { latitude, longitude } }),
        address: {
          city: name,
          state: type === LocationType.STATE ? undefined : codes[0],
          states: codes,
          zipCode,
        },
      };
    });
  const seen = new Set<string>();
  return locations.filter(location => {
    // The radius is levelled so that one city searched with 100 and with 150 miles counts as one
    // place. The newest stays, with its own radius.
    const key = JSON.stringify({ ...location, radius: 0 });
    // `add` returns the set, which is truthy, so the first of its kind is kept and remembered in
    // one step.
    return !seen.has(key) && seen.add(key);
  });
};
