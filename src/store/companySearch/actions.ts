import { createAction } from '@/store/core/actions';
import { createLoadSearch } from '@/store/loadSearch/core/createLoadSearch';
import { SearchReducerKey } from '@/store/loadSearch/core/types';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import type {} from './types';

export const COMPANY_SEARCH_REDUCER_KEY = SearchReducerKey.COMPANY_SEARCH;

export const companySearchInstance = createLoadSearch(COMPANY_SEARCH_REDUCER_KEY);

export const {
  fetchLoadCount: fetchCompanySearchLoadCount,
  searchLoads: fetchCompanySearchLoads,
  searchLoadsById: fetchCompanySearchLoadsById,
  setSelectedSearch,
  setSortBy,
  setSearchFilterDraft,
  getNextSearchLoads,
  updateLoads: updateCompanySearchLoads,
  refreshLoadCount: refreshCompanySearchLoadCount,
  performAutoRefresh,
} = companySearchInstance.actions;

export const lastCompanySearch = createAction<LoadSearchRequest>('UPDATE_LAST_COMPANY_SEARCH');
export const listCompanySearch = createAction<LoadSearchRequest>('UPDATE_LIST_COMPANY_SEARCH');

export const updateLastSearch = lastCompanySearch.action;
export const updateListSearch = listCompanySearch.action;
