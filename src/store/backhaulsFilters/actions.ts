/*
 * Defines the two ways to change the backhauls filters: derive them anew from a search request, or
 * overwrite just the named ones.
 */
import { action } from '@/store/core/actions';
import type { SearchFormFilters } from '@/store/searchForm/types';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';

export const resetBackhaulsFiltersFromRequest = action(
  'RESET_BACKHAULS_FILTERS_FROM_REQUEST',
  (request: LoadSearchRequest) => ({ request }),
);

export const updateBackhaulsFilters = action(
  'UPDATE_BACKHAULS_FILTERS',
  (filters: Partial<SearchFormFilters>) => ({ filters }),
);
