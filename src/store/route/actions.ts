/*
 * Declares the actions for the routes, mileage and reports of a load, for the user's route
 * settings, and for a plain way between points. Those of a load carry its id in both the request
 * and the answer, which lets the reducer keep several loads apart. The last group is not tied to a
 * load and has a slice of its own.
 */
import type { RoutePathAnswer } from '@/network/clients/routeClient';
import { action, type ActionResponse, apiAction } from '@/store/core/actions';
import type { Geolocation } from '@/util/domain/region';
import type {
  MileageRoutesRequest,
  RouteDirections,
  RoutesUiSettings,
  StateMileage,
} from '@/util/route/types';

type Asked = { loadID: string };

/**
 * The id is taken from the request that was answered, not from the response, so a failed answer
 * can be filed under its load too.
 */
const fetched = <T>(type: string) =>
  action(type, (response: ActionResponse<T>, { loadID }: Asked) => ({ response, loadID }));
const forRequest = (type: string) =>
  action(type, (loadID: string, request: MileageRoutesRequest) => ({ loadID, request }));

export const fetchRouteDirections = forRequest('FETCH_ROUTE_DIRECTIONS');
/**
 * Success may come with null or an empty string instead of directions; the reducer stores both as
 * undefined.
 */
export const routeDirectionsFetched = fetched<RouteDirections | null | ''>('ROUTE_DIRECTIONS_FETCHED');

/** The line for the map. */
export const postRoutePath = forRequest('POST_ROUTE_PATH');
export const routePathFetched = fetched<RoutePathAnswer>('ROUTE_PATH_FETCHED');

export const fetchStateMileage = action(
  'FETCH_STATE_MILEAGE',
  (loadID: string, archivingFlowID?: string) => ({
    loadID,
    archivingFlowID,
    question: loadID,
  }),
);
export const stateMileageFetched = fetched<StateMileage>('STATE_MILEAGE_FETCHED');

export const fetchExportReport = forRequest('FETCH_EXPORT_REPORT');
/**
 * The payload may be null even on success; the reducer then stores an empty report.
 */
export const exportReportFetched = fetched<string | null>('EXPORT_REPORT_FETCHED');

/** Hands this load's report to the phone. */
export const exportReport = forRequest('EXPORT_REPORT');

/** The page of the load has closed. */
export const closeTrip = action('CLOSE_TRIP', (loadID: string) => ({ loadID }));

export const fetchUiSettings = action('FETCH_UI_SETTINGS');
export const patchUiSettings = action('PATCH_UI_SETTINGS', (request: RoutesUiSettings) => ({ request }));
/**
 * Ends both the fetch and the patch, so the settings have one way into the state.
 */
export const uiSettingsFetched = action(
  'UI_SETTINGS_FETCHED',
  (response: ActionResponse<RoutesUiSettings>) => ({ response }),
);

type Way = { origin: Geolocation; destination: Geolocation; archivingFlowID?: string };

/** The way between two points. */
export const fetchRouteAction = apiAction<RoutePathAnswer, Way>('FETCH_ROUTE');
/**
 * Packs its arguments into the one data object that the action carries; the effect takes
 * archivingFlowID out again and passes it separately from the two points.
 */
export const fetchRoute = (origin: Geolocation, destination: Geolocation, archivingFlowID?: string) =>
  fetchRouteAction({ origin, destination, archivingFlowID });
export const postRoute = apiAction<RoutePathAnswer, MileageRoutesRequest>('POST_ROUTE');
