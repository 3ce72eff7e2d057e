import { createLoadSearch } from '@/store/loadSearch/core/createLoadSearch';
import { SearchReducerKey } from '@/store/loadSearch/core/types';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import type {} from './types';

export const LOAD_BACKHAULS_REDUCER_KEY = SearchReducerKey.BACKHAULS;

export const backhaulsInstance = createLoadSearch(LOAD_BACKHAULS_REDUCER_KEY);

export const backhaulsActionKeys = {
  BACKHAULS_SET_QUERY: `${LOAD_BACKHAULS_REDUCER_KEY}_BACKHAULS_SET_QUERY`,
  CLEAR_BACKHAULS: `${LOAD_BACKHAULS_REDUCER_KEY}_CLEAR_BACKHAULS`,
} as const;

const { actions } = backhaulsInstance;

export const backhaulsActions = {
  /** `query` as the load's details list it: its dates are in the service's form. */
  backhaulsSetQuery: (query: LoadSearchRequest, archivingFlowID?: string) => ({
    type: backhaulsActionKeys.BACKHAULS_SET_QUERY,
    query,
    archivingFlowID,
  }),
  clearBackhauls: () => ({ type: backhaulsActionKeys.CLEAR_BACKHAULS }),
  searchBackhaulsLoads: actions.searchLoads,
  getBackhaulsNextSearchLoads: actions.getNextSearchLoads,
  showBackhaulsSimilarLoads: actions.showSimilarLoads,
  performAutoRefresh: actions.performAutoRefresh,
  updateBackhaulLoads: actions.updateLoads,
  refreshBackhaulsLoadCount: actions.refreshLoadCount,
};
