/*
 * Sets up the load search for backhauls and gathers its actions under names of their own. Only
 * setting the query and clearing the list are defined here; the others are the very actions of the
 * shared search.
 */
import { action } from '@/store/core/actions';
import { createLoadSearch } from '@/store/loadSearch/core/createLoadSearch';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { NavigationRoutes } from '@/wiring/routes';
import type {} from './types';

export const backhaulsInstance = createLoadSearch('backhauls', NavigationRoutes.BackhaulsLoadSearchDetails);

const { actions } = backhaulsInstance;

/**
 * Because these are the same action objects, the instance's reducer and effects respond to them
 * without further wiring.
 */
export const backhaulsActions = {
  /** `query` as the load's details list it: its dates are in the service's form. */
  backhaulsSetQuery: action(
    'backhauls_BACKHAULS_SET_QUERY',
    (query: LoadSearchRequest, archivingFlowID?: string) => ({ query, archivingFlowID }),
  ),
  clearBackhauls: action('backhauls_CLEAR_BACKHAULS'),
  searchBackhaulsLoads: actions.searchLoads,
  getBackhaulsNextSearchLoads: actions.getNextSearchLoads,
  showBackhaulsSimilarLoads: actions.showSimilarLoads,
  performAutoRefresh: actions.performAutoRefresh,
  updateBackhaulLoads: actions.updateLoads,
  refreshBackhaulsLoadCount: actions.refreshLoadCount,
};
