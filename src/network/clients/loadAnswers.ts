import type { Load } from '@/util/domain/load';
import type { Geolocation, LoadAvailabilityType } from '@/util/domain/region';
import type { LoadSearchRequest, LoadSortBy, MapSearchBounds } from '@/util/domain/searchRequest';
import type { SimilarLoadsAnswer } from '@/util/load/match';

/** Whether the user keeps the search, and wants to hear of new loads in it. */
export type SearchStatus = { saved?: boolean; alert?: boolean };

export type LoadSearchAnswer = {
  /** Only when the service stored the search. */
  id?: string;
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
  id?: string;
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

export type StoredSearch = {
  id: string;
  query: LoadSearchRequest;
  status?: SearchStatus & { recent?: boolean };
};

export type SearchAlertsAnswer = {
  totalAlertCount?: number;
  alertSearches?: { searchId: string; alertCount: number }[];
};
