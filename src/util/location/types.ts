import {
  type Geolocation,
  LocationType,
  type RecentLocationType,
  type SuggestionTypes,
} from '@/util/domain/region';

export type LocationAddress = {
  city: string;
  state: string;
  zipCode?: string;
  /** Only on addresses that `toAddress` makes. */
  geolocation?: Geolocation;
};

type PlaceOf<States> = {
  type: LocationType;
  /** Miles. */
  radius?: number;
  address?: LocationAddress;
  geolocation?: Geolocation;
  states?: { usStates?: States; canadaStates?: States };
};

/** A place in the service's form: ends of a load, truck posts, settings. */
export type BaseLocation = PlaceOf<string[]>;

/** The same on the wire of truck posts: codes joined with ", ". */
export type ServerBaseLocation = PlaceOf<string>;

/** A place as search forms, pickers and search requests hold it. */
export type LoadLocation = {
  type: LocationType;
  /** Miles. */
  radius?: number;
  city?: string;
  /** One code for a city, zip code or point; every chosen code for a states location. */
  states?: string[];
  zipCode?: string;
  latitude?: number;
  longitude?: number;
  formattedAddress?: string;
};

export type OriginLocation = LoadLocation;

export type RecentLocation = {
  type: RecentLocationType;
  radius?: number;
  geolocation?: Geolocation;
  address: { city?: string; state?: string; states?: string[]; zipCode?: string };
};

export type LocationSuggestion = {
  type: SuggestionTypes;
  label: string;
  latitude: number;
  longitude: number;
  state: string;
  city: string;
  zipCode?: string;
  stateUrlId: string;
};

/** Miles around a city, zip code or point when the user chose none. */
export const DEFAULT_LOAD_SEARCH_RADIUS = 150;

/** The origin that is not chosen yet. */
export const EMPTY_ORIGIN_LOCATION: LoadLocation = { type: LocationType.CITY, city: '', states: [] };

export const ANYWHERE_LOCATION: LoadLocation = { type: LocationType.ANY };
