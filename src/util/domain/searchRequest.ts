/*
 * Defines the shape of a load search and builds, changes and classifies such requests. A factory
 * makes a fresh request. A screen's sort choice then goes through `loadSortFor` into
 * `updateRequestForSorting`, and `sortFieldFor` leads from a stored order back to the choice.
 * Paging lives in the metadata: `nextToken` marks a later page and has to go whenever the search
 * starts over. The functions here leave the request they are given untouched and return a new one
 * where something changes. The location checks tell which further filters, radius or trip length,
 * make sense for a place.
 */
import { ANYWHERE_LOCATION, EMPTY_ORIGIN_LOCATION, type LoadLocation } from '@/util/location/types';
import type { EquipmentType } from './equipment';
import type { LoadSize } from './load';
import { CA_PROVINCES, LocationType, STATES } from './region';

/**
 * The size of a first page, to which `updateRequestForSorting` also returns, whatever limit the
 * request carried before.
 */
export const INITIAL_LOAD_SEARCH_LIMIT = 20;
export const LOAD_SEARCH_LIMIT_APPENDING = 10;
export const DEFAULT_LOAD_SEARCH_FIELDS = 'all';
export const MAX_ORIGIN_STATES = 15;

/** Miles: short trips end at 200, medium ones at 700. */
export enum LoadSearchMileage {
  MIN = 0,
  MAX_SHORT = 200,
  MAX_MEDIUM = 700,
}

export enum CompanyFilterType {
  None = 'None',
  Broker = 'Broker',
  Carrier = 'Carrier',
  Shipper = 'Shipper',
  All = 'All',
}

export enum SearchMetadataType {
  /** Started by the user, and every next page. */
  Regular = 'Regular',
  Refresh = 'Refresh',
  Geo = 'Geo',
  GeoPanning = 'GeoPanning',
  MapSelect = 'MapSelect',
}

export enum LoadSortDirection {
  Asc = 'Ascending',
  Desc = 'Descending',
}

export enum LoadSortCategory {
  ORIGIN = 'Origin',
  ORIGIN_CITY = 'OrigCity',
  ORIGIN_STATE = 'OrigState',
  ORIGIN_STATE_CITY = 'OrigStateCity',
  ORIGIN_ZIPCODE = 'OrigZipCode',
  ORIGIN_RADIUS = 'OrigRadius',
  DESTINATION = 'Destination',
  DESTINATION_CITY = 'DestCity',
  DESTINATION_STATE = 'DestState',
  DESTINATION_STATE_CITY = 'DestStateCity',
  DESTINATION_ZIPCODE = 'DestZipCode',
  DESTINATION_RADIUS = 'DestRadius',
  PICKUP_DATE = 'PickupDate',
  MESSAGES_SENT = 'messagesSentCounter',
  EQUIPMENT = 'Equipment',
  AGE = 'PostedDate',
  ID = 'LoadId',
  SIZE = 'Size',
  LENGTH = 'Length',
  WEIGHT = 'Weight',
  COMPANY = 'Company',
  DEADHEAD = 'DeadHead',
  MILEAGE = 'Mileage',
  AMOUNT = 'Amount',
  CREDIT_RATING = 'CreditRating',
  DAYS_TO_PAY = 'DaysToPay',
  TRANS_CREDIT_RATING = 'TransCreditRating',
  TRANS_CREDIT_DAYS_TO_PAY = 'TransCreditDaysToPay',
  PRICE_PER_MILE = 'PricePerMile',
}

/** The sort choices of the screens. */
export enum LoadSortField {
  /**
   * The one choice without an entry in `sortOfField`, and the fallback of `sortFieldFor`. Its
   * value is 0, which is falsy, so compare a choice with undefined rather than testing it for
   * truth.
   */
  DeadheadMiles = 0,
  PickupDate = 1,
  PostedAge = 2,
  TripDistance = 3,
  TripRate = 4,
  RatePerMile = 5,
  Weight = 6,
  Length = 7,
  CompanyName = 8,
  CreditScore = 9,
  DaysToPay = 10,
  OriginStateCity = 11,
  DestinationStateCity = 12,
  Size = 13,
  Equipment = 14,
}

export type LoadSortBy = { field: LoadSortCategory; direction: LoadSortDirection };

/**
 * Paging and order of a request. A `nextToken` continues the result it came with, so it must not
 * outlive a change of `sortBy`.
 */
export type LoadSearchMetadata = {
  /** Absent on an automatic refresh, which asks for everything new. */
  limit?: number;
  fields: string;
  type: SearchMetadataType;
  sortBy?: LoadSortBy;
  nextToken?: string;
};

export type LoadSearchCompanyFilter = {
  types?: CompanyFilterType;
  name?: string;
  companyIds?: string[];
  isOnboarded?: boolean;
};

export type MapSearchBounds = {
  minLatitude: number;
  minLongitude: number;
  maxLatitude: number;
  maxLongitude: number;
};

/** An absent bound or flag restricts nothing. */
export type LoadSearchRequest = {
  /**
   * Left out by the base request; the two factories built on that one each fill it in.
   */
  origin?: LoadLocation;
  destination: LoadLocation;
  /** "YYYY-MM-DD", ascending; empty means any day. */
  pickupDates: string[];
  /** Empty means any. */
  equipmentTypes?: EquipmentType[];
  /** Names joined by ", ". */
  equipmentSpecifications?: string;
  loadSize?: LoadSize;
  /** Feet. */
  minLength?: number;
  length?: number;
  /** Pounds. */
  minWeight?: number;
  weight?: number;
  includeLoadsWithoutLength?: boolean;
  includeLoadsWithoutWeight?: boolean;
  /** Miles. */
  minMileage?: number;
  maxMileage?: number;
  /** Seconds since posting. */
  minAge?: number;
  maxAge?: number;
  minTransCreditRating?: number;
  maxTransCreditRating?: number;
  minTransCreditDaysToPay?: number;
  maxTransCreditDaysToPay?: number;
  company?: LoadSearchCompanyFilter;
  isOnboarded?: boolean;
  isFavoriteBroker?: boolean;
  hasCommodity?: boolean;
  hasRate?: boolean;
  hasTeam?: boolean;
  hasBidding?: boolean;
  hasMessaging?: boolean;
  /** False keeps the search out of the user's recent searches. */
  saveAsRecentSearch?: boolean;
  /** Only loads that start inside this box. */
  originLatLongBounds?: MapSearchBounds;
  /** Set by the service on stored searches. */
  id?: number;
  metadata: LoadSearchMetadata;
};

export const createDefaultLoadSearchMetadata = (): LoadSearchMetadata => ({
  limit: INITIAL_LOAD_SEARCH_LIMIT,
  fields: DEFAULT_LOAD_SEARCH_FIELDS,
  type: SearchMetadataType.Regular,
});

/**
 * Each call builds new objects and arrays, so changing one request cannot leak into the next or
 * into the shared location constant. There is no origin yet, since the callers below differ in
 * just that.
 */
export const createDefaultBaseLoadSearchRequest = (): LoadSearchRequest => ({
  destination: { ...ANYWHERE_LOCATION },
  pickupDates: [],
  includeLoadsWithoutLength: true,
  includeLoadsWithoutWeight: true,
  metadata: createDefaultLoadSearchMetadata(),
});

/**
 * The spread copies only the top level of the constant, so `states` gets an array of its own here.
 * Otherwise requests could end up sharing one list.
 */
export const createDefaultLoadSearchRequest = (): LoadSearchRequest => ({
  ...createDefaultBaseLoadSearchRequest(),
  origin: { ...EMPTY_ORIGIN_LOCATION, states: [] },
});

/**
 * Unlike the default load search, which starts with an origin still to be filled in, this one
 * starts from anywhere.
 */
export const createDefaultLoadPostSearchRequest = (): LoadSearchRequest => ({
  ...createDefaultBaseLoadSearchRequest(),
  origin: { ...ANYWHERE_LOCATION },
});

/** Another order starts again at the first page. */
export const updateRequestForSorting = (
  request: LoadSearchRequest,
  sortBy: LoadSortBy | undefined,
): LoadSearchRequest => {
  // The token is taken out by destructuring, so the key itself is gone. A request with limit 10
  // and a token comes back with limit 20 and none. An undefined `sortBy` still overwrites the old
  // one, which is how the choice of deadhead clears an earlier order.
  const { nextToken: _, ...metadata } = request.metadata;
  return { ...request, metadata: { ...metadata, sortBy, limit: INITIAL_LOAD_SEARCH_LIMIT } };
};

/** The request of a first page; the same object when it is one. */
export const withoutNextToken = (request: LoadSearchRequest): LoadSearchRequest => {
  // An empty token counts as none. Returning the same object then lets callers that compare by
  // identity see that nothing changed. The limit stays as it was, unlike in
  // `updateRequestForSorting`.
  const { nextToken, ...metadata } = request.metadata;
  return nextToken ? { ...request, metadata } : request;
};

/**
 * A radius needs a centre. These kinds have one, while states and whole countries do not.
 */
const radiusKinds: readonly LocationType[] = [LocationType.CITY, LocationType.GEOLOCATION, LocationType.ZIP];
const countryKinds: readonly LocationType[] = [LocationType.ANY, LocationType.ANY_CA, LocationType.ANY_US];

export const supportsRadius = (location?: LoadLocation): boolean =>
  location != null && radiusKinds.includes(location.type);

/**
 * Equal length together with every code present leaves no room for a foreign code or a duplicate,
 * as long as `codes` itself has no duplicates. Twelve provinces and one state also make 13
 * entries, but fail because a province is missing. A location without `states` fails at the
 * length.
 */
const holdsExactly = (location: LoadLocation, codes: readonly string[]): boolean =>
  location.states?.length === codes.length && codes.every(code => location.states?.includes(code));

/**
 * Compares only the count: 50 entries of `STATES` and 13 provinces make 63. It therefore relies on
 * a list with known codes and no duplicates.
 */
export const allStatesSelected = (location: LoadLocation): boolean =>
  location.states?.length === STATES.length + CA_PROVINCES.length;

export const allAndOnlyCanadaProvincesSelected = (location: LoadLocation): boolean =>
  holdsExactly(location, CA_PROVINCES);

export const allAndOnlyUsaStatesSelected = (location: LoadLocation): boolean =>
  holdsExactly(location, STATES);

/**
 * True only for places as wide as a country. A list of states qualifies when it covers the USA,
 * Canada or both, so all 13 provinces pass, while 49 of the 50 entries of `STATES` do not. A city,
 * a zip code or a missing location gives false.
 */
export const supportsTripLength = (location?: LoadLocation): boolean => {
  if (!location) return false;
  if (location.type !== LocationType.STATE) return countryKinds.includes(location.type);
  return (
    allStatesSelected(location) ||
    allAndOnlyCanadaProvincesSelected(location) ||
    allAndOnlyUsaStatesSelected(location)
  );
};

const { Asc, Desc } = LoadSortDirection;

/** The service sorts by deadhead on its own: that choice sends nothing. */
const sortOfField: { [F in LoadSortField]?: LoadSortBy } = {
  [LoadSortField.PickupDate]: { field: LoadSortCategory.PICKUP_DATE, direction: Asc },
  [LoadSortField.PostedAge]: { field: LoadSortCategory.AGE, direction: Asc },
  [LoadSortField.TripDistance]: { field: LoadSortCategory.MILEAGE, direction: Asc },
  [LoadSortField.TripRate]: { field: LoadSortCategory.AMOUNT, direction: Desc },
  [LoadSortField.RatePerMile]: { field: LoadSortCategory.PRICE_PER_MILE, direction: Desc },
  [LoadSortField.Weight]: { field: LoadSortCategory.WEIGHT, direction: Desc },
  [LoadSortField.Length]: { field: LoadSortCategory.LENGTH, direction: Desc },
  [LoadSortField.CompanyName]: { field: LoadSortCategory.COMPANY, direction: Asc },
  [LoadSortField.CreditScore]: { field: LoadSortCategory.CREDIT_RATING, direction: Desc },
  [LoadSortField.DaysToPay]: { field: LoadSortCategory.DAYS_TO_PAY, direction: Desc },
  [LoadSortField.OriginStateCity]: { field: LoadSortCategory.ORIGIN_STATE_CITY, direction: Asc },
  [LoadSortField.DestinationStateCity]: { field: LoadSortCategory.DESTINATION_STATE_CITY, direction: Asc },
  [LoadSortField.Size]: { field: LoadSortCategory.SIZE, direction: Asc },
  [LoadSortField.Equipment]: { field: LoadSortCategory.EQUIPMENT, direction: Asc },
};

/**
 * Hands out a copy, so that a caller who changes the direction does not change the table for
 * everyone. Deadhead has no entry and gives undefined.
 */
export const loadSortFor = (sortField: LoadSortField): LoadSortBy | undefined => {
  const sortBy = sortOfField[sortField];
  return sortBy && { ...sortBy };
};

/**
 * The same table read backwards, for `sortFieldFor`. `Object.entries` turns the numeric keys into
 * strings, hence the `Number`. Each category may appear only once in `sortOfField`, because of two
 * fields with the same category only the later would be found again.
 */
const fieldOfSort = new Map(
  Object.entries(sortOfField).map(([field, sortBy]) => [sortBy.field, Number(field) as LoadSortField]),
);

/** The direction does not count. */
export const sortFieldFor = (sortBy?: LoadSortBy): LoadSortField =>
  (sortBy && fieldOfSort.get(sortBy.field)) ?? LoadSortField.DeadheadMiles;
