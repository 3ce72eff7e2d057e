/*
 * Describes the filters slice and adds it to the root state.
 */
import type { SearchFormFilters } from '@/store/searchForm/types';

export type BackhaulsFiltersState = { filters: SearchFormFilters };

declare module '@/store/core/types' {
  interface RootState {
    backhaulsFilters: BackhaulsFiltersState;
  }
}
