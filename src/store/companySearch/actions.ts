/*
 * Creates the load search for a single company from the shared load search and gives its actions
 * names of their own. Two more actions set the request directly, and the reducer of this slice
 * handles them.
 */
import { action } from '@/store/core/actions';
import { createLoadSearch } from '@/store/loadSearch/core/createLoadSearch';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { NavigationRoutes } from '@/wiring/routes';
import type {} from './types';

export const companySearchInstance = createLoadSearch(
  'companySearch',
  NavigationRoutes.CompanySearchLoadDetails,
);

/**
 * The renamed actions are the same creators that the instance's own reducer and effects were made
 * with.
 */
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

/**
 * Replaces the last search and derives the list request from it; `updateListSearch` sets the list
 * request alone.
 */
export const updateLastSearch = action('UPDATE_LAST_COMPANY_SEARCH', (data: LoadSearchRequest) => ({ data }));
export const updateListSearch = action('UPDATE_LIST_COMPANY_SEARCH', (data: LoadSearchRequest) => ({ data }));
