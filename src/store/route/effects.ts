/*
 * Connects the route actions with the service and saves a load's report on request. Most entries
 * pair a request with the action that brings its answer. The export differs: it reads the state
 * first and then saves, waits or fetches, depending on how far the report of that load has come.
 */
import { concatMap, exhaustMap, filter, from, mergeMap, switchMap, take, takeUntil } from 'rxjs';
import type { Services } from '@/network/services';
import { answer } from '@/store/core/effects';
import { ofType } from '@/store/core/streams';
import type { Epic } from '@/store/core/types';
import { tellDownload } from '@/store/documents/handOver';
import { DownloadState } from '@/util/domain/document';
import type { RouteDirections, RoutesUiSettings, StateMileage } from '@/util/route/types';
import * as actions from './actions';
import { saveReport } from './saveReport';

/**
 * The outcome of saving, good or bad, becomes the actions that tell the user about it.
 */
const save$ = (loadID: string, csvData: string) =>
  from(saveReport(loadID, csvData)).pipe(mergeMap(tellDownload));

/** Only the report of this very load; one that is still on its way is waited for, one that failed is asked for again. */
const exportReports: Epic = (action$, state$) => {
  // With exhaustMap, further presses are ignored while a report is being saved or waited for, so
  // one file is not handed over twice at once.
  return action$.pipe(
    ofType(actions.exportReport),
    exhaustMap(({ loadID, request }) => {
      const trip = state$.value.pcmiler.trips[loadID];
      // Compared with undefined because an empty string is a report that did arrive and is saved
      // as well.
      if (trip?.csvData !== undefined) return save$(loadID, trip.csvData);
      // Neither there nor on its way, which includes a load without an entry. The user is told of
      // the failure and the fetch starts; that sets isLoadingReport, so the next press reaches the
      // waiting branch below.
      if (!trip?.isLoadingReport)
        return from([...tellDownload(DownloadState.failure), actions.fetchExportReport(loadID, request)]);
      // Answers for other loads are skipped. Closing the page ends the wait; otherwise exhaustMap
      // would go on ignoring presses until this answer came.
      return action$.pipe(
        ofType(actions.exportReportFetched),
        filter(answered => answered.loadID === loadID),
        take(1),
        mergeMap(({ response }) =>
          response.success ? save$(loadID, response.payload ?? '') : tellDownload(DownloadState.failure),
        ),
        takeUntil(
          action$.pipe(
            ofType(actions.closeTrip),
            filter(closed => closed.loadID === loadID),
          ),
        ),
      );
    }),
  );
};

/**
 * For the settings, a newer fetch replaces the one before it (switchMap), while patches are sent
 * one after another (concatMap), so that their answers arrive in the order of the changes.
 */
export const routeEffects = ({ clients: { route, loads } }: Services) => [
  answer(
    actions.fetchRouteDirections,
    ({ request }) => route.postRouteDirection$<RouteDirections>(request),
    actions.routeDirectionsFetched,
  ),
  answer(
    actions.postRoutePath,
    ({ request }) => route.postRoutePath$({ route: request }),
    actions.routePathFetched,
  ),
  answer(
    actions.fetchStateMileage,
    ({ loadID, archivingFlowID }) => loads.getStateMileage$<StateMileage>(loadID, archivingFlowID),
    actions.stateMileageFetched,
  ),
  answer(
    actions.fetchExportReport,
    ({ request }) => route.getExportReport$(request),
    actions.exportReportFetched,
  ),
  exportReports,

  answer(
    actions.fetchUiSettings,
    () => route.getUiSettings$<RoutesUiSettings>(),
    actions.uiSettingsFetched,
    switchMap,
  ),
  answer(
    actions.patchUiSettings,
    ({ request }) => route.patchUiSettings$(request),
    actions.uiSettingsFetched,
    concatMap,
  ),

  answer(
    actions.fetchRouteAction,
    ({ data: { archivingFlowID, ...way } }) => route.fetchRoute$(way, true, archivingFlowID),
    actions.fetchRouteAction.done,
  ),
  answer(actions.postRoute, ({ data }) => route.postRoutePath$({ route: data }), actions.postRoute.done),
];
