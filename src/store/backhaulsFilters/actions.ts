import type { SearchFormFilters } from '@/store/searchForm/types';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';

export const RESET_BACKHAULS_FILTERS_FROM_REQUEST = 'RESET_BACKHAULS_FILTERS_FROM_REQUEST';
export const UPDATE_BACKHAULS_FILTERS = 'UPDATE_BACKHAULS_FILTERS';

export const resetBackhaulsFiltersFromRequest = (request: LoadSearchRequest) => ({
  type: RESET_BACKHAULS_FILTERS_FROM_REQUEST,
  request,
});

export const updateBackhaulsFilters = (filters: Partial<SearchFormFilters>) => ({
  type: UPDATE_BACKHAULS_FILTERS,
  filters,
});
