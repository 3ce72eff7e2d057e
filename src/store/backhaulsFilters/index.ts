/*
 * Keeps the backhauls filters in step with the query: each time one is set, the filters are
 * derived from it again.
 */
import { backhaulsActions } from '@/store/backhauls/actions';
import { follow } from '@/store/core/effects';
import type { Feature } from '@/store/core/feature';
import { resetBackhaulsFiltersFromRequest } from './actions';
import { backhaulsFiltersReducer } from './reducer';

export const backhaulsFilters: Feature = {
  slices: { backhaulsFilters: backhaulsFiltersReducer },
  // Takes the request from the state, where its dates are already converted, and not from the
  // action.
  effects: () => [
    follow(backhaulsActions.backhaulsSetQuery, (_, state) =>
      resetBackhaulsFiltersFromRequest(state.backhauls.lastSearchRequest),
    ),
  ],
};
