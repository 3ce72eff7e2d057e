/*
 * Defines the actions for load availability by state and for the loads of an opened one. The
 * opened state's loads get their own instance of the shared load search, whose actions are passed
 * on from here. The overview has a separate pair of actions: one asks by equipment and sort
 * category, the other brings the answer.
 */
import type { LoadAvailabilityAnswer } from '@/network/clients/loadAnswers';
import { action, type ActionResponse } from '@/store/core/actions';
import { createLoadSearch } from '@/store/loadSearch/core/createLoadSearch';
import type { EquipmentType } from '@/util/domain/equipment';
import type { LoadAvailabilitySortCategory } from '@/util/domain/region';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { NavigationRoutes } from '@/wiring/routes';
import type {} from './types';

/** The loads of the state that the user has opened. */
export const loadAvailabilityInstance = createLoadSearch(
  'loadAvailability',
  NavigationRoutes.AvailabilityLoadDetails,
);

/**
 * Some actions get new names here, such as `setSortBy`, which becomes `setSortOption`; they remain
 * the instance's own actions.
 */
export const {
  searchLoads,
  getNextSearchLoads: nextSearchLoads,
  performAutoRefresh,
  refreshLoadCount,
  fetchLoadCount,
  setSearchFilterDraft,
  setSortBy: setSortOption,
  updateLoads: updateLoadAvailabilityLoads,
} = loadAvailabilityInstance.actions;

export const setEquipmentTypes = action('SET_EQUIPMENT_TYPES', (equipmentTypes: EquipmentType[]) => ({
  equipmentTypes,
}));
export const setRegion = action('SET_REGION', (region: LoadAvailabilitySortCategory) => ({ region }));

/**
 * `isRefreshing` is false unless the caller says otherwise, so a refresh has to be asked for
 * explicitly.
 */
export const fetchLoadAvailabilities = action(
  'FETCH_LOAD_AVAILABILITIES',
  (
    equipmentTypes: readonly EquipmentType[],
    sortCategory: LoadAvailabilitySortCategory,
    isRefreshing: boolean = false,
  ) => ({ equipmentTypes, sortCategory, isRefreshing }),
);
/**
 * Carries failures as well as successes, so whoever handles it must check `response.success`
 * before using the payload.
 */
export const loadAvailabilitiesFetched = action(
  'LOAD_AVAILABILITIES_FETCHED',
  (response: ActionResponse<LoadAvailabilityAnswer | undefined>) => ({ response }),
);

/** The state has no loads to look for: those of another must not stand under its name. */
export const showNoLoads = action('LOADAVAILABILITY.SHOW_NO_LOADS', (request: LoadSearchRequest) => ({
  request,
}));
