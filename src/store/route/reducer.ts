/*
 * Holds what the service answered about routes, in two slices. The first has an entry for each
 * load with an open page: a request creates or updates it, an answer fills it only if it still
 * exists, and closing the page removes it. It also holds the route settings. The second slice
 * knows just one route at a time, not tied to a load.
 */
import { createReducer } from '@/store/core/reducer';
import * as actions from './actions';
import type { PCMilerState, RoutePathState, TripRoute } from './types';

const newTrip: TripRoute = {
  isLoading: false,
  isLoadingStateMileage: false,
  isLoadingReport: false,
  isLoadingRoute: false,
};

/**
 * Creates the entry if needed and changes only the given fields: asking for the mileage leaves
 * directions already loaded in place. The spread makes a new object, so the shared newTrip is not
 * altered.
 */
const start = ({ trips }: PCMilerState, loadID: string, changes: Partial<TripRoute>) => {
  trips[loadID] = { ...(trips[loadID] ?? newTrip), ...changes };
};

/** An answer for a page that has closed has nobody left to show it. */
const finish = ({ trips }: PCMilerState, loadID: string, changes: Partial<TripRoute>) => {
  // A field given as undefined is still written, so a failed answer leaves its value empty while
  // its loading flag is reset.
  const trip = trips[loadID];
  if (trip) Object.assign(trip, changes);
};

export const PCMilerReducer = createReducer<PCMilerState>({ trips: {}, isLoadingUiSettings: false }, on => {
  on(actions.fetchRouteDirections, (state, { loadID }) => {
    start(state, loadID, { isLoading: true, directions: undefined });
  });
  on(actions.routeDirectionsFetched, (state, { loadID, response }) => {
    // A failure, null and an empty string all end up as undefined, so readers have one case for
    // "no directions".
    const directions = (response.success && response.payload) || undefined;
    finish(state, loadID, { isLoading: false, directions });
  });
  on(actions.postRoutePath, (state, { loadID }) => {
    start(state, loadID, { isLoadingRoute: true, route: undefined });
  });
  on(actions.routePathFetched, (state, { loadID, response }) => {
    finish(state, loadID, { isLoadingRoute: false, route: response.success ? response.payload : undefined });
  });
  on(actions.fetchStateMileage, (state, { loadID }) => {
    start(state, loadID, { isLoadingStateMileage: true, stateMileage: undefined });
  });
  on(actions.stateMileageFetched, (state, { loadID, response }) => {
    const stateMileage = response.success ? response.payload : undefined;
    finish(state, loadID, { isLoadingStateMileage: false, stateMileage });
  });
  on(actions.fetchExportReport, (state, { loadID }) => {
    start(state, loadID, { isLoadingReport: true, csvData: undefined });
  });
  on(actions.exportReportFetched, (state, { loadID, response }) => {
    // Success without content becomes an empty string, not undefined: the export saves the first,
    // but takes the second as a report it has to fetch.
    const csvData = response.success ? (response.payload ?? '') : undefined;
    finish(state, loadID, { isLoadingReport: false, csvData });
  });
  on(actions.closeTrip, ({ trips }, { loadID }) => {
    // Removing the entry is what makes finish drop answers that are still on their way.
    delete trips[loadID];
  });

  on(actions.fetchUiSettings, state => {
    state.isLoadingUiSettings = true;
  });
  on(actions.patchUiSettings, state => {
    state.isLoadingUiSettings = true;
  });
  on(actions.uiSettingsFetched, (state, { response }) => {
    state.isLoadingUiSettings = false;
    // After a failure the settings known so far stay.
    if (response.success) state.uiSettings = response.payload;
  });
});

export const routeReducer = createReducer<RoutePathState>({ isLoading: false }, on => {
  on([actions.fetchRouteAction, actions.postRoute], state => {
    state.isLoading = true;
  });
  on([actions.fetchRouteAction.done, actions.postRoute.done], (state, { response }) => {
    state.isLoading = false;
    if (response.success) state.route = response.payload;
    else state.error = response.error;
  });
});
