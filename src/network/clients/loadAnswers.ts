import type { Load } from '@/util/domain/load';
import type { Geolocation, LoadAvailabilityType } from '@/util/domain/region';
import type { LoadSearchRequest, LoadSortBy, MapSearchBounds } from '@/util/domain/searchRequest';
import type { SimilarLoadsAnswer } from '@/util/load/match';
import type { LoadLocation } from '@/util/location/types';

/** Whether the user keeps the search, and wants to hear of new loads in it. */
type SearchStatus = { saved?: boolean; alert?: boolean };

export type LoadSearchAnswer = {
  /** Only when the service stored the search. */
  id?: number;
  loads?: Load[];
  /** Changed, added or deleted since the token that an automatic refresh sent. */
  refreshedLoads?: Load[];
  status?: SearchStatus;
  metadata?: {
    totalResultCount?: number;
    nextToken?: string;
    isLastResult?: boolean;
    sortOrder?: LoadSortBy[];
  };
};

export type SimilarLoadsPage = SimilarLoadsAnswer & {
  metadata?: { nextToken?: string; isLastResult?: boolean };
};

export type NearbyLoadsAnswer = {
  loads?: Load[];
  query?: LoadSearchRequest;
  metadata?: { totalCount?: number };
};

export type GeoSearchAnswer = {
  id?: number;
  groups?: { geolocation: Geolocation; count: number }[];
  metadata?: {
    center?: Geolocation;
    /** Miles. */
    radius?: number;
    latLongBounds?: MapSearchBounds;
    requestParams?: LoadSearchRequest & { minOriginRadius?: number };
  };
  status?: SearchStatus;
};

export type LoadAvailabilityAnswer = {
  stateAvailabilities?: {
    state: string;
    availabilities: { type: LoadAvailabilityType; count: number; query?: LoadSearchRequest }[];
  }[];
};

/** Filters of the results; a search that was saved with some has to keep them on its later pages. */
export const storedFilters = [
  'company',
  'equipmentSpecifications',
  'hasBidding',
  'hasCommodity',
  'hasMessaging',
  'hasRate',
  'hasTeam',
  'maxAge',
  'maxTransCreditDaysToPay',
  'maxTransCreditRating',
  'minAge',
  'minTransCreditDaysToPay',
  'minTransCreditRating',
] as const;

type StoredFilter = (typeof storedFilters)[number];

/** A recent or saved search as the lists carry it; a changed one comes back with its `id` and `status`. */
export type StoredSearch = Pick<
  LoadSearchRequest,
  | 'origin'
  | 'weight'
  | 'length'
  | 'minWeight'
  | 'minLength'
  | 'minMileage'
  | 'maxMileage'
  | 'includeLoadsWithoutLength'
  | 'includeLoadsWithoutWeight'
  | 'isFavoriteBroker'
  | 'isOnboarded'
  | StoredFilter
> & {
  id?: number;
  /** Holds "Saved" for a saved search and "Alert" for one with alerts. */
  status?: string | string[];
  modifiedOn?: string;
  destination?: LoadLocation;
  /** Names joined by commas. */
  equipmentTypes?: string;
  loadSize?: string;
  /** In the service's form. */
  pickupDates?: string[];
  sortBy?: LoadSortBy;
};

export type SearchAlertsAnswer = {
  totalAlertCount?: number;
  alertSearches?: { searchId: number; alertCount: number }[];
};
