/*
 * Keeps two slices: the choice of equipment and region, and the figures together with the loads of
 * one opened state. A request sets one of two flags, and its answer clears both and replaces rows,
 * average and error together, so that they fit each other. The reducer of the list instance is
 * handed over as well, because the second slice is also a load list.
 */
import { createReducer } from '@/store/core/reducer';
import { initialState as emptyList } from '@/store/loadSearch/core/initialState';
import { SearchState } from '@/store/loadSearch/core/types';
import { EquipmentType } from '@/util/domain/equipment';
import { LoadAvailabilitySortCategory } from '@/util/domain/region';
import { KeysSortByAge } from '@/util/search/sortOptions';
import * as actions from './actions';
import { averageOutbound, rowOf } from './rows';
import type { LoadAvailabilityFormState, LoadAvailabilityState } from './types';

export const loadAvailabilityFormReducer = createReducer<LoadAvailabilityFormState>(
  { equipmentTypes: [EquipmentType.All], region: LoadAvailabilitySortCategory.USA },
  on => {
    on(actions.setEquipmentTypes, (state, { equipmentTypes }) => {
      state.equipmentTypes = equipmentTypes;
    });
    on(actions.setRegion, (state, { region }) => {
      state.region = region;
    });
  },
);

const initialState: LoadAvailabilityState = {
  ...emptyList,
  sortBy: KeysSortByAge,
  outboundAverage: 0,
  isLoading: false,
  isRefreshing: false,
};

export const loadAvailabilityReducer = createReducer<LoadAvailabilityState>(
  initialState,
  on => {
    on(actions.fetchLoadAvailabilities, (state, { isRefreshing }) => {
      // The two flags exclude each other: a refresh is not shown as a first load.
      state.isLoading = !isRefreshing;
      state.isRefreshing = isRefreshing;
    });
    on(actions.loadAvailabilitiesFetched, (state, { response }) => {
      // Both are read before the flags are cleared, as the early return below needs the old value
      // of isRefreshing.
      const { isRefreshing, loadAvailabilities } = state;
      state.isLoading = false;
      state.isRefreshing = false;
      // The same figures were only asked for again: the ones in view are still good.
      if (!response.success && isRefreshing && loadAvailabilities) return;
      // An empty list means that the service knows no states, undefined that there are no figures;
      // the effects ask again only in the first case.
      const rows = response.success ? (response.payload?.stateAvailabilities ?? []).map(rowOf) : undefined;
      state.loadAvailabilities = rows;
      state.outboundAverage = averageOutbound(rows ?? []);
      // Not every failure has a code of its own.
      state.errorCode = response.success ? undefined : (response.error.code ?? response.error.httpStatus);
    });
    // The order of the spreads matters: the empty list wipes the old loads, then sortBy and the
    // raised search number go on top.
    on(actions.showNoLoads, (state, { request }) => ({
      ...state,
      ...emptyList,
      sortBy: state.sortBy,
      listSearchRequest: request,
      loadSearchState: SearchState.Loaded,
      isLastResult: true,
      // What is still under way is about the state before.
      searchNumber: state.searchNumber + 1,
    }));
  },
  actions.loadAvailabilityInstance.reducer,
);
