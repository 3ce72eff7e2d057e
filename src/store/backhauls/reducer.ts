/*
 * Adds two cases to the shared load search reducer. Setting a query stores it in the form that the
 * search uses; clearing returns to the initial state but raises searchNumber, say from 4 to 5,
 * instead of starting it over.
 */
import { createReducer } from '@/store/core/reducer';
import { initialState } from '@/store/loadSearch/core/initialState';
import type { LoadSearchState } from '@/store/loadSearch/core/types';
import { serverRFCDateToYYYYMMDD } from '@/util/date/serverDates';
import { createDefaultLoadSearchMetadata, type LoadSearchRequest } from '@/util/domain/searchRequest';
import { backhaulsActions, backhaulsInstance } from './actions';

/**
 * Missing pickup dates become an empty list, and the metadata of the query is replaced by the
 * default.
 */
export const loadSearchQueryFromBackhaulsQuery = (query: LoadSearchRequest): LoadSearchRequest => ({
  ...query,
  pickupDates: (query.pickupDates ?? []).map(serverRFCDateToYYYYMMDD),
  metadata: createDefaultLoadSearchMetadata(),
});

export const backhaulsReducer = createReducer<LoadSearchState>(
  initialState,
  on => {
    on(backhaulsActions.backhaulsSetQuery, (state, { query, archivingFlowID }) => {
      const request = loadSearchQueryFromBackhaulsQuery(query);
      state.lastSearchRequest = request;
      state.listSearchRequest = request;
      state.archivingFlowID = archivingFlowID;
    });
    // What is still under way belongs to the list that closes.
    on(backhaulsActions.clearBackhauls, ({ searchNumber }) => ({
      ...initialState,
      searchNumber: searchNumber + 1,
    }));
  },
  backhaulsInstance.reducer,
);
