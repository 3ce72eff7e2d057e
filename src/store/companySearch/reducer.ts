import { createMergedReducer } from '@/store/core/reducer';
import { initialState } from '@/store/loadSearch/core/initialState';
import { asListRequest } from '@/store/loadSearch/core/requests';
import type { LoadSearchState } from '@/store/loadSearch/core/types';
import { companySearchInstance, lastCompanySearch, listCompanySearch } from './actions';
import { getSortByMatchingCompanySearchOrigin } from './requests';

export const companySearchReducer = createMergedReducer<LoadSearchState>(
  initialState,
  [
    lastCompanySearch.addCase<LoadSearchState>((state, { data }) => {
      const sortBy = getSortByMatchingCompanySearchOrigin(data.origin);
      const request = { ...data, metadata: { ...data.metadata, sortBy } };
      state.lastSearchRequest = request;
      state.listSearchRequest = asListRequest(state, request);
    }),
    listCompanySearch.addCase<LoadSearchState>((state, { data }) => {
      state.listSearchRequest = data;
    }),
  ],
  companySearchInstance.reducer,
);
