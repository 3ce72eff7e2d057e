/*
 * Extends the shared load search reducer with the two actions that set a company search request
 * directly.
 */
import { createReducer } from '@/store/core/reducer';
import { initialState } from '@/store/loadSearch/core/initialState';
import { asListRequest } from '@/store/loadSearch/core/requests';
import type { LoadSearchState } from '@/store/loadSearch/core/types';
import { companySearchInstance, updateLastSearch, updateListSearch } from './actions';
import { getSortByMatchingCompanySearchOrigin } from './requests';

export const companySearchReducer = createReducer<LoadSearchState>(
  initialState,
  on => {
    // The sort order is always worked out anew from the origin and replaces one that came in the
    // metadata; a state as origin gives pickup date, for example.
    on(updateLastSearch, (state, { data }) => {
      const sortBy = getSortByMatchingCompanySearchOrigin(data.origin);
      const request = { ...data, metadata: { ...data.metadata, sortBy } };
      state.lastSearchRequest = request;
      state.listSearchRequest = asListRequest(state, request);
    });
    // Stored as given: neither the sort order nor the last search changes.
    on(updateListSearch, (state, { data }) => {
      state.listSearchRequest = data;
    });
  },
  companySearchInstance.reducer,
);
