/*
 * Polls the service for the counts of new loads. A start action sets a timer; when it fires, the
 * cycle reads the time of the last answer from the device, asks the service if that is long enough
 * ago, and then sends either another start or a stop. Polling therefore runs through the store's
 * own actions, and a stop from elsewhere ends the waiting cycle.
 */
import { catchError, map, mergeMap, type Observable, of, switchMap, takeUntil, timer } from 'rxjs';
import { retrieveObject$, saveObject$ } from '@/network/http/authenticationStorage';
import type { Services } from '@/network/services';
import { type ActionOf, toActionResponse } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { Epic, RootState } from '@/store/core/types';
import { StorageKey } from '@/util/domain/application';
import { loadAlerts, startLoadAlertPolling, stopLoadAlertPolling } from './actions';

export const LOAD_ALERT_POLLING_INTERVAL = 30_000;

/** What a cycle knows; only the time is kept on the device, so that a restart does not ask more often. */
type PollRecord = {
  /** When the last answer came, in milliseconds. */
  prevRequestTime?: number;
  /** This cycle's own answer. */
  response?: ActionOf<typeof loadAlerts.done>;
};

/** Milliseconds, in spite of its name. */
export const getSearchAlertIntervalInSecond = ({ settings }: Pick<RootState, 'settings'>): number =>
  (settings.alertSettings?.searchAlertIntervalInSeconds ?? 0) * 1_000 || LOAD_ALERT_POLLING_INTERVAL;

/**
 * The comparison is strict: with an interval of 30000 an age of 30000 still waits and 30001 asks.
 * A missing time asks at once.
 */
export const shouldMakeNewRequest = (
  { prevRequestTime }: PollRecord,
  interval = LOAD_ALERT_POLLING_INTERVAL,
): boolean => !prevRequestTime || Date.now() - prevRequestTime > interval;

/**
 * A record read from the device has no response, so a cycle that did not ask never ends polling
 * here.
 */
export const isRateLimitingResponseOrNoAlertsSet = ({ response: action }: PollRecord): boolean => {
  if (!action) return false;
  const { response } = action;
  return response.success ? !response.payload.alertSearches?.length : response.error.httpStatus === 429;
};

/**
 * Stored data of any other shape counts as no record, which leads to a new request.
 */
const asRecord = (stored: unknown): PollRecord =>
  typeof stored === 'object' &&
  stored !== null &&
  'prevRequestTime' in stored &&
  typeof stored.prevRequestTime === 'number'
    ? { prevRequestTime: stored.prevRequestTime }
    : {};

const readRecord$ = (): Observable<PollRecord> =>
  retrieveObject$(StorageKey.LoadAlertAction).pipe(
    map(asRecord),
    catchError(() => of({})),
  );

/** Keeps the counts of new loads current. Each cycle starts the next one, until there is nothing to count. */
export const alertPolling =
  ({ clients: { loads } }: Services): Epic =>
  (action$, state$) => {
    // The time is taken when the answer arrives, for errors too, so a failing service is not asked
    // more often than a working one. The write runs beside the cycle, which does not wait for it.
    const ask$ = (): Observable<PollRecord> =>
      loads.getSearchAlerts$().pipe(
        map(result => {
          const prevRequestTime = Date.now();
          saveObject$(StorageKey.LoadAlertAction, { prevRequestTime }).subscribe();
          return {
            prevRequestTime,
            response: loadAlerts.done(toActionResponse(result), { data: undefined }),
          };
        }),
      );

    // Missing settings count as inactive alerts. The next start is not forced, so it respects the
    // stored time.
    const nextStep = (record: PollRecord) =>
      isRateLimitingResponseOrNoAlertsSet(record) ||
      !state$.value.settings.alertSettings?.isSearchAlertsActive
        ? stopLoadAlertPolling()
        : startLoadAlertPolling(LOAD_ALERT_POLLING_INTERVAL);

    // switchMap lets a new start replace the waiting timer, so cycles do not pile up. takeUntil
    // sits inside it, so that a stop ends the current cycle and later starts are still heard. The
    // timer merely sets the pace of the checks: with an interval of 100 seconds, those at 30, 60
    // and 90 pass and the one at 120 asks. The answer is emitted ahead of the next step, as that
    // action ends the cycle.
    return action$.pipe(
      ofType(startLoadAlertPolling),
      switchMap(({ time, forceImmediate }) =>
        timer(time).pipe(
          takeUntil(action$.pipe(ofType(stopLoadAlertPolling))),
          mergeMap(readRecord$),
          mergeMap(record =>
            forceImmediate || shouldMakeNewRequest(record, getSearchAlertIntervalInSecond(state$.value))
              ? ask$()
              : of(record),
          ),
          mergeMap(record => [...(record.response ? [record.response] : []), nextStep(record)]),
        ),
      ),
    );
  };
