/** The kind of a place, as the service names it. */
export enum LocationType {
  STATE = 'States',
  GEOLOCATION = 'Geolocation',
  CITY = 'City',
  ANY = 'Anywhere',
  ANY_CA = 'AnywhereCanada',
  ANY_US = 'AnywhereUsa',
  ZIP = 'ZipCode',
  NONE = 'None',
}

/** Stands for every state of a country in the service's form of a states location. */
export const LOCATION_ALL = 'All';

export enum SuggestionTypes {
  CityState = 'CityState',
  State = 'State',
  ZipCode = 'ZipCode',
  Geolocation = 'Geolocation',
}

export enum RecentLocationType {
  None = 'None',
  City = 'City',
  ZipCode = 'ZipCode',
  States = 'States',
  Geolocation = 'Geolocation',
  All = 'All',
}

export enum LocationPermissionStatus {
  /** Not decided, or not yet read from the device. */
  WAITING_FOR_USER = 'WAITING_FOR_USER',
  /** Allowed in the background too. */
  GRANTED = 'GRANTED',
  ALLOWED_IN_APP = 'ALLOWED_IN_APP',
  DENIED = 'DENIED',
  NEVER_ASK_AGAIN_ANDROID = 'NEVER_ASK_AGAIN_ANDROID',
}

/** Decimal degrees. */
export type Geolocation = { latitude: number; longitude: number };

export const WEST = ['AZ', 'CA', 'ID', 'NV', 'OR', 'UT', 'WA'];
export const SOUTH = ['AL', 'FL', 'GA', 'LA', 'MS', 'NC', 'SC', 'TN', 'VA'];
export const MIDWEST = ['IL', 'IN', 'IA', 'KY', 'MI', 'MN', 'MO', 'OH', 'WI', 'WV'];
export const NORTHEAST = ['CT', 'DC', 'DE', 'MA', 'MD', 'ME', 'NH', 'NJ', 'NY', 'PA', 'RI', 'VT'];
export const PLAINS = ['AR', 'CO', 'KS', 'MT', 'ND', 'NE', 'NM', 'OK', 'SD', 'TX', 'WY'];
export const OTHER = ['AK'];

/** The 49 states that trucks reach, and DC. */
export const STATES = [...WEST, ...SOUTH, ...MIDWEST, ...NORTHEAST, ...PLAINS, ...OTHER].sort();

export const CA_PROVINCES = ['AB', 'BC', 'MB', 'NB', 'NL', 'NS', 'NT', 'NU', 'ON', 'PE', 'QC', 'SK', 'YT'];

export enum LoadAvailabilitySortCategory {
  USA = 'USA',
  Northeast = 'Northeast',
  Midwest = 'Midwest',
  South = 'South',
  West = 'West',
  Plains = 'Plains',
  Other = 'Other',
  Canada = 'Canada',
}

export enum LoadAvailabilityType {
  NONE = 'None',
  INBOUND = 'Inbound',
  OUTBOUND = 'Outbound',
  INTRASTATE = 'Intrastate',
}

const statesOfCategory: Record<LoadAvailabilitySortCategory, readonly string[]> = {
  USA: STATES,
  Northeast: NORTHEAST,
  Midwest: MIDWEST,
  South: SOUTH,
  West: WEST,
  Plains: PLAINS,
  Other: OTHER,
  Canada: CA_PROVINCES,
};

export const getStatesFromSortCategory = (category: LoadAvailabilitySortCategory): string[] => [
  ...(statesOfCategory[category] ?? []),
];
