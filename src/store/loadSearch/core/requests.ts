import isEqual from 'fast-deep-equal';
import { LocationType } from '@/util/domain/region';
import {
  DEFAULT_LOAD_SEARCH_FIELDS,
  INITIAL_LOAD_SEARCH_LIMIT,
  LOAD_SEARCH_LIMIT_APPENDING,
  type LoadSearchRequest,
  type LoadSortBy,
} from '@/util/domain/searchRequest';
import type { LoadLocation } from '@/util/location/types';
import { getSortByMatchingLoadSearchOrigin, keySortByToLoadSearchSort } from '@/util/search/sortOptions';
import type { LoadSearchState } from './types';

/** Asks for whole loads. The id of a stored search is no criterion. */
export const addLoadSearchFields = ({ id: _, ...request }: LoadSearchRequest): LoadSearchRequest => ({
  ...request,
  metadata: { ...request.metadata, fields: DEFAULT_LOAD_SEARCH_FIELDS },
});

/** A request may carry the place in a list that another search has left in it. */
export const fromFirstPage = (request: LoadSearchRequest): LoadSearchRequest => {
  const { nextToken: _, ...metadata } = request.metadata;
  return { ...request, metadata: { ...metadata, limit: INITIAL_LOAD_SEARCH_LIMIT } };
};

/** The request of a list stays the same from page to page; only here does it learn the place. */
export const forNextPage = (request: LoadSearchRequest, nextToken: string): LoadSearchRequest => ({
  ...request,
  metadata: {
    ...request.metadata,
    limit: LOAD_SEARCH_LIMIT_APPENDING,
    nextToken: nextToken || undefined,
  },
});

/** The user has said where the search starts. */
export const isValidSearch = ({ origin }: LoadSearchRequest): boolean =>
  origin?.type !== LocationType.CITY || Boolean(origin.city && origin.states?.length);

/** Positions are the same whatever they are called. */
const pointOf = (place?: LoadLocation) =>
  place?.type === LocationType.GEOLOCATION ? [place.latitude, place.longitude, place.radius] : place;

const criteriaOf = ({
  id: _id,
  metadata: _metadata,
  saveAsRecentSearch: _,
  ...request
}: LoadSearchRequest) => ({
  ...request,
  origin: pointOf(request.origin),
  destination: pointOf(request.destination),
});

/** Both find the same loads, but not in the same order. */
export const isOnlyOrderNew = (shown: LoadSearchRequest, next: LoadSearchRequest): boolean =>
  !isEqual(shown.metadata.sortBy, next.metadata.sortBy) && isEqual(criteriaOf(shown), criteriaOf(next));

/** The order of a new search, decided before it is sent: every page has to come in the same one. */
export const settleSort = (
  { lastSearchRequest, sortBy }: Pick<LoadSearchState, 'lastSearchRequest' | 'sortBy'>,
  { origin, metadata }: LoadSearchRequest,
): LoadSortBy => {
  const wanted = metadata.sortBy ?? keySortByToLoadSearchSort(sortBy);
  return origin?.type === lastSearchRequest.origin?.type
    ? wanted
    : getSortByMatchingLoadSearchOrigin(origin, wanted);
};

export const shouldFetchSimilarLoadsOnShow = (show: boolean, similarLoads: readonly unknown[]): boolean =>
  show && similarLoads.length === 0;

export const getGroupsTotalLoadsCount = (groups: readonly { count: number }[]): number =>
  groups.reduce((sum, { count }) => sum + count, 0);

/** New criteria for the shown list; a search that is already on its way keeps the order it was sent with. */
export const asListRequest = (
  {
    isPerformingSearch,
    listSearchRequest,
  }: Pick<LoadSearchState, 'isPerformingSearch' | 'listSearchRequest'>,
  request: LoadSearchRequest,
): LoadSearchRequest =>
  isPerformingSearch
    ? { ...request, metadata: { ...request.metadata, sortBy: listSearchRequest.metadata.sortBy } }
    : request;

/** What comes at the end of the list: more results, then similar loads as long as the user wants to see them. */
export const nextPageOf = (
  state: Pick<
    LoadSearchState,
    'isPerformingSearch' | 'isLastResult' | 'isLastSimilarResult' | 'showSimilarLoads'
  >,
): 'results' | 'similar' | undefined => {
  if (state.isPerformingSearch) return undefined;
  if (!state.isLastResult) return 'results';
  return state.showSimilarLoads && !state.isLastSimilarResult ? 'similar' : undefined;
};
