/*
 * Holds the filters of the backhauls form, starting from the defaults.
 */
import { createReducer } from '@/store/core/reducer';
import { defaultFilters, loadSearchRequestToFormFilters } from '@/store/searchForm/converters';
import { resetBackhaulsFiltersFromRequest, updateBackhaulsFilters } from './actions';
import type { BackhaulsFiltersState } from './types';

export const backhaulsFiltersReducer = createReducer<BackhaulsFiltersState>(
  { filters: defaultFilters },
  on => {
    on(resetBackhaulsFiltersFromRequest, (state, { request }) => {
      // Replaces all filters, so changes made by hand are lost when a new query is set.
      state.filters = loadSearchRequestToFormFilters(request);
    });
    on(updateBackhaulsFilters, (state, { filters }) => {
      // Filters that are not named keep their value.
      state.filters = { ...state.filters, ...filters };
    });
  },
);
