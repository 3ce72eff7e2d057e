/*
 * Turns places from one form into another: the flat LoadLocation of search forms, the nested
 * BaseLocation of the service, the ServerBaseLocation with joined state codes, and recent
 * locations. Recent locations pass through BaseLocation on their way to a LoadLocation, and truck
 * posts go through the server form and back. The functions build their results without changing
 * their input, but a few hand back the given object or a shared constant, so results are to be
 * read, not written into. Equality is decided here too, by kind.
 */
import deepEqual from 'fast-deep-equal';
import {
  CA_PROVINCES,
  type Geolocation,
  LocationType,
  RecentLocationType,
  STATES,
  SuggestionTypes,
} from '@/util/domain/region';
import {
  getAmericanStates,
  getCanadianStates,
  getStatesFromBaseLocation,
  isAmericanState,
  isCanadianState,
} from './states';
import {
  ANYWHERE_LOCATION,
  type BaseLocation,
  DEFAULT_LOAD_SEARCH_RADIUS,
  EMPTY_ORIGIN_LOCATION,
  type LoadLocation,
  type LocationAddress,
  type OriginLocation,
  type RecentLocation,
  type ServerBaseLocation,
} from './types';

/** Absent fields are left out, so that equal places compare equal. */
const record = <T extends object>(fields: T): T =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value != null)) as T;

/** Suggestions say "CityState" for a city, and some places keep that name. */
export const isCityKind = (type: string): boolean =>
  type === LocationType.CITY || type === SuggestionTypes.CityState;

/**
 * Both coordinates are needed. The test is against null, so a latitude or longitude of 0 still
 * counts as a point.
 */
const pointOf = ({ latitude, longitude }: LoadLocation): Geolocation | undefined =>
  latitude == null || longitude == null ? undefined : { latitude, longitude };

/**
 * Knows single places only. States and whole countries end as NONE here, which is why
 * convertLoadLocationToBaseLocation handles those kinds before it delegates.
 */
export const convertOriginLocationToBaseLocation = (location?: OriginLocation): BaseLocation => {
  if (!location) return { type: LocationType.NONE };
  const { type, city = '', states, zipCode } = location;
  // A radius of 0 counts as not chosen and becomes 150, just like a missing one.
  const radius = location.radius || DEFAULT_LOAD_SEARCH_RADIUS;
  const state = states?.[0] ?? '';
  switch (type) {
    case LocationType.GEOLOCATION:
      return record({ type, radius, geolocation: pointOf(location) });
    case LocationType.ZIP:
      // A missing zip code is left out, while an empty city or state stays as '', because `record`
      // drops only null and undefined.
      return { type, radius, address: record({ zipCode, city, state }) };
    case LocationType.CITY:
      return { type, radius, address: { city, state } };
    default:
      return { type: LocationType.NONE };
  }
};

/**
 * Joins the codes because the state readers take text; they also sort them and drop unknown ones.
 * ['TX', 'ON', 'AL'] gives usStates ['AL', 'TX'] and canadaStates ['ON']. A whole country is
 * recognised by count alone, so each code must be listed once.
 */
const statesToBaseLocation = ({ states = [], radius }: LoadLocation): BaseLocation => {
  const codes = states.join(',');
  const usStates = getAmericanStates(codes);
  const canadaStates = getCanadianStates(codes);
  const wholeUsa = usStates.length === STATES.length;
  const wholeCanada = canadaStates.length === CA_PROVINCES.length;

  // Both countries are tested first. One whole country plus some codes of the other fits none of
  // the three words and stays a STATE place with both lists.
  if (wholeUsa && wholeCanada) return { type: LocationType.ANY };
  if (wholeUsa && !canadaStates.length) return { type: LocationType.ANY_US };
  if (wholeCanada && !usStates.length) return { type: LocationType.ANY_CA };
  return {
    type: LocationType.STATE,
    radius: radius || DEFAULT_LOAD_SEARCH_RADIUS,
    states: { usStates, canadaStates },
  };
};

/**
 * Without a location the switch falls to the default, which yields NONE. Country-wide kinds lose
 * any radius they carried.
 */
export const convertLoadLocationToBaseLocation = (location?: LoadLocation): BaseLocation => {
  switch (location?.type) {
    case LocationType.STATE:
      return statesToBaseLocation(location);
    case LocationType.ANY:
    case LocationType.ANY_CA:
    case LocationType.ANY_US:
      return { type: location.type };
    default:
      return convertOriginLocationToBaseLocation(location);
  }
};

/** Nothing when the place lacks what its kind needs: the caller then keeps what it had. */
export const convertBaseLocationToLoadLocation = (
  location?: BaseLocation | ServerBaseLocation,
): LoadLocation | undefined => {
  // No location means anywhere here, not NONE as in the other direction. The copy keeps callers
  // from changing the shared constant.
  if (!location) return { ...ANYWHERE_LOCATION };
  const { type, radius, address, geolocation } = location;
  // Undefined without an address, and the kinds below that need one then return nothing. An empty
  // state gives an empty list, not [''].
  const place = address && { radius, city: address.city, states: address.state ? [address.state] : [] };

  // Tested before the switch so that both names of a city come out as CITY.
  if (isCityKind(type)) return place && record({ type: LocationType.CITY, ...place });
  switch (type) {
    case LocationType.STATE:
      return record({ type, radius, states: getStatesFromBaseLocation(location) });
    case LocationType.GEOLOCATION:
      // The point alone is not enough: the form also needs the city and state from the address.
      return place && geolocation
        ? record({ type, ...place, latitude: geolocation.latitude, longitude: geolocation.longitude })
        : undefined;
    case LocationType.ZIP:
      return place && address.zipCode ? record({ type, ...place, zipCode: address.zipCode }) : undefined;
    case LocationType.ANY:
    case LocationType.ANY_CA:
    case LocationType.ANY_US:
      return { type };
    default:
      return undefined;
  }
};

/**
 * Typed as a Record, so a kind added to RecentLocationType does not compile until it is mapped
 * here.
 */
const typeOfRecent: Record<RecentLocationType, LocationType> = {
  None: LocationType.NONE,
  City: LocationType.CITY,
  ZipCode: LocationType.ZIP,
  States: LocationType.STATE,
  Geolocation: LocationType.GEOLOCATION,
  // Not a place that can be chosen.
  All: LocationType.NONE,
};

/**
 * Some recent places name their state only in the list, so its first code fills in: { city:
 * 'Dallas', states: ['TX'] } gets state 'TX'. The list itself becomes `states` only for the States
 * kind, and codes of neither country are dropped.
 */
export const convertRecentLocationToBaseLocation = (recent: RecentLocation): BaseLocation => {
  const { type, radius, geolocation, address } = recent;
  const codes = type === RecentLocationType.States ? address?.states : undefined;
  return record({
    type: typeOfRecent[type],
    radius,
    geolocation,
    address:
      address &&
      record({
        city: address.city ?? '',
        state: address.state || address.states?.[0] || '',
        zipCode: address.zipCode,
      }),
    states: codes
      ? { usStates: codes.filter(isAmericanState), canadaStates: codes.filter(isCanadianState) }
      : {},
  });
};

export const convertRecentLocationToLoadLocation = (recent: RecentLocation): LoadLocation | undefined =>
  convertBaseLocationToLoadLocation(convertRecentLocationToBaseLocation(recent));

/**
 * An empty list joins to '', which becomes undefined and is left out. ['AL', 'AZ'] travels as 'AL,
 * AZ'.
 */
export const convertBaseLocationToServerBaseLocation = ({
  states,
  ...location
}: BaseLocation): ServerBaseLocation => ({
  ...location,
  states: record({
    usStates: states?.usStates?.join(', ') || undefined,
    canadaStates: states?.canadaStates?.join(', ') || undefined,
  }),
});

/**
 * Merges both texts into one list and splits it by country again, so that words for a whole
 * country are expanded on the way: 'AL, AZ' with 'AB' gives ['AL', 'AZ'] and ['AB'].
 */
export const convertServerBaseLocationToBaseLocation = (location: ServerBaseLocation): BaseLocation => {
  const codes = getStatesFromBaseLocation(location);
  return {
    ...location,
    states: { usStates: codes.filter(isAmericanState), canadaStates: codes.filter(isCanadianState) },
  };
};

/**
 * Kinds that may stand as an origin; country-wide kinds and NONE are replaced by the empty city.
 */
const originKinds: readonly LocationType[] = [
  LocationType.CITY,
  LocationType.GEOLOCATION,
  LocationType.STATE,
  LocationType.ZIP,
];

export const convertToOriginLocation = (location: LoadLocation): OriginLocation =>
  originKinds.includes(location.type) ? location : EMPTY_ORIGIN_LOCATION;

export const defaultToEmptyCity = (location?: LoadLocation): LoadLocation =>
  location ?? EMPTY_ORIGIN_LOCATION;

export const isLocationCountryOrAnywhere = ({ type }: { type: LocationType }): boolean =>
  type === LocationType.ANY || type === LocationType.ANY_CA || type === LocationType.ANY_US;

/** Only a single place has an address; an area has none. */
export const toAddress = (location?: LoadLocation): LocationAddress | undefined => {
  if (!location || location.type === LocationType.STATE || isLocationCountryOrAnywhere(location))
    return undefined;
  const { type, city, states, zipCode } = location;
  const state = states?.[0];
  // Empty text counts as missing, so the origin that is not chosen yet has no address.
  if (!city || !state) return undefined;
  // A zip code or point left over from another kind is not passed on.
  return record({
    city,
    state,
    zipCode: type === LocationType.ZIP ? zipCode : undefined,
    geolocation: type === LocationType.GEOLOCATION ? pointOf(location) : undefined,
  });
};

/** The device's position, with the place that the service found there. */
export const loadGeolocationFrom = (
  { latitude, longitude }: Geolocation,
  place: { city?: string; stateShortName?: string },
): LoadLocation =>
  record({
    type: LocationType.GEOLOCATION,
    latitude,
    longitude,
    city: place.city,
    states: place.stateShortName ? [place.stateShortName] : undefined,
  });

type AnyBaseLocation = BaseLocation | ServerBaseLocation;

/**
 * Null and undefined count as the same absence; 0 and '' do not.
 */
const same = (a: unknown, b: unknown): boolean => deepEqual(a ?? undefined, b ?? undefined);

/** Whether two places mean the same, by what counts for their kind. */
export const isBaseLocationEqual = (a?: AnyBaseLocation, b?: AnyBaseLocation): boolean => {
  // Also settles two missing places as equal, so the next line only has to reject the case where
  // one is missing.
  if (same(a, b)) return true;
  if (!a || !b || a.type !== b.type) return false;
  switch (a.type) {
    case LocationType.GEOLOCATION:
      return same(a.geolocation, b.geolocation);
    case LocationType.STATE:
      // A missing list equals an empty one. Order counts, and a list never equals a joined text,
      // so both places should be in the same form. The radius plays no part.
      return (
        same(a.states?.usStates ?? [], b.states?.usStates ?? []) &&
        same(a.states?.canadaStates ?? [], b.states?.canadaStates ?? [])
      );
    case LocationType.CITY:
      return (
        same(a.address?.city, b.address?.city) &&
        same(a.address?.state, b.address?.state) &&
        same(a.radius, b.radius)
      );
    case LocationType.ZIP:
      // The code identifies the place, so a differently written city makes no difference.
      return same(a.address?.zipCode, b.address?.zipCode) && same(a.radius, b.radius);
    default:
      return same(a.address, b.address) && same(a.radius, b.radius);
  }
};
