import type { ActionOf } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import { defaultFilters, loadSearchRequestToFormFilters } from '@/store/searchForm/converters';
import * as actions from './actions';
import type { BackhaulsFiltersState } from './types';

export const backhaulsFiltersReducer = createReducer<BackhaulsFiltersState>(
  { filters: defaultFilters },
  {
    [actions.RESET_BACKHAULS_FILTERS_FROM_REQUEST]: (
      state,
      { request }: ActionOf<typeof actions.resetBackhaulsFiltersFromRequest>,
    ) => {
      state.filters = loadSearchRequestToFormFilters(request);
    },
    [actions.UPDATE_BACKHAULS_FILTERS]: (
      state,
      { filters }: ActionOf<typeof actions.updateBackhaulsFilters>,
    ) => {
      state.filters = { ...state.filters, ...filters };
    },
  },
);
