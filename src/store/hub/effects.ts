/*
 * Ties the hub connection to the state of the app and turns changed settings into fetches. Sign-in
 * starts the connection and sign-out stops it; in between, one stream reports whether the app is
 * active, and two others restart a lost connection, at once on a return or by a regular check.
 * Most of these streams act on the hub directly and emit no actions. What they share is the hub
 * itself and the store's state, which they read afresh at the moment they act.
 */
import {
  distinctUntilChanged,
  EMPTY,
  ignoreElements,
  interval,
  map,
  merge,
  Observable,
  scan,
  skip,
  switchMap,
  takeWhile,
  tap,
} from 'rxjs';
import type { CommunicationService } from '@/network/hub/communicationService';
import { CommunicationTopic } from '@/network/hub/topics';
import type { Services } from '@/network/services';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic, RootState } from '@/store/core/types';
import { getCommunicationStatus } from '@/store/messages/actions';
import { fetchAlertSettings, getSystemStatus } from '@/store/settings/actions';
import { fetchMaintenancePopupSettings } from '@/store/user/actions';
import { ToggleableSystem } from '@/util/domain/application';
import { hubConnected, liveScreenShown } from './actions';
import { hear } from './live';

/**
 * In milliseconds. `interval` first fires after a full period, so the immediate attempt on a
 * return has to come from `restoreOnReturn`.
 */
const CHECK_EVERY = 15_000;
/**
 * The text of the error reported by `watch` names the same number, so the two change together.
 */
const MAX_LOST_IN_A_ROW = 3;

const isActive = ({ applicationSettings }: RootState) => applicationSettings.isApplicationActive;

/** Tells why the connection was lost, if it was. */
const restoreIfLost = (hub: CommunicationService) => {
  if (!hub.isPermanentlyDisconnected()) return undefined;
  // Read before the restart, so that it tells of this loss whatever `startListening` does to the
  // field.
  const cause = hub.recentCauseOfConnectionPermanentlyClosed;
  hub.startListening();
  return cause;
};

/** From sign-in to sign-out, however either comes about. */
const listenWhileSignedIn =
  (hub: CommunicationService): Epic =>
  (_, state$) =>
    state$.pipe(
      map(({ authentication }) => authentication.isLoggedIn),
      distinctUntilChanged(),
      switchMap(isSignedIn =>
        isSignedIn
          ? new Observable<AppAction>(subscriber => {
              // Subscribed before `startListening`, so that even a connect during that call is
              // turned into `hubConnected`. Adding it to the subscriber ends it together with the
              // sign-in.
              subscriber.add(hub.connected$.pipe(map(() => hubConnected())).subscribe(subscriber));
              hub.startListening();
              // Runs when `switchMap` moves on to the signed-out state, and also when the whole
              // stream is unsubscribed.
              return () => hub.stopListening();
            })
          : EMPTY,
      ),
    );

/** The service mails messages to users who are away. */
const tellWhetherActive =
  (hub: CommunicationService): Epic =>
  (action$, state$) =>
    merge(
      state$.pipe(map(isActive), distinctUntilChanged(), skip(1)),
      hub.on$(CommunicationTopic.UpdateClientStatus),
      action$.pipe(ofType(hubConnected)),
    ).pipe(
      tap(() => void hub.updateClientStatus(isActive(state$.value) ? 'foreground' : 'background')),
      ignoreElements(),
    );

/** Whoever comes back to the app, or to a screen with live data, does not wait for the next check. */
const restoreOnReturn =
  (hub: CommunicationService): Epic =>
  (action$, state$) =>
    merge(
      state$.pipe(map(isActive), distinctUntilChanged(), skip(1)),
      action$.pipe(ofType(liveScreenShown)),
    ).pipe(
      tap(() => isActive(state$.value) && restoreIfLost(hub)),
      ignoreElements(),
    );

/** Looks after the connection while a screen with live data is in front; gives up until the next sign-in. */
const watch =
  (hub: CommunicationService): Epic =>
  (_, state$) =>
    state$.pipe(
      map(state => state.hub.liveScreens > 0 && isActive(state)),
      distinctUntilChanged(),
      switchMap(isWatching => (isWatching ? interval(CHECK_EVERY) : EMPTY)),
      map(() => restoreIfLost(hub)),
      scan<string | undefined, string[]>((causes, cause) => (cause ? [...causes, cause] : []), []),
      takeWhile(causes => causes.length < MAX_LOST_IN_A_ROW, true),
      tap(causes => {
        // A check that yields no cause empties the list, so two losses, one check without a cause
        // and another loss count as 1, not 3. At the third cause in a row `takeWhile` still lets
        // the list through, because its inclusive flag is true; the report goes out and the stream
        // completes, which also ends the interval.
        if (causes.length < MAX_LOST_IN_A_ROW) return;
        const error = new Error('Failed to manually reconnect socket after 3 consecutive attempts');
        reportError(error, { error: causes.at(-1) }, ErrorReportSeverity.Error);
      }),
      ignoreElements(),
    );

/** What to read anew when a setting of such a name has changed. */
const settings: readonly [names: readonly string[], refetch: () => AppAction][] = [
  [['messaging.client'], () => getCommunicationStatus()],
  [['client.maintenancepopup'], () => fetchMaintenancePopupSettings()],
  [[ToggleableSystem.BiddingDisabled], () => getSystemStatus(ToggleableSystem.BiddingDisabled)],
  [[ToggleableSystem.ParadeBiddingDisabled], () => getSystemStatus(ToggleableSystem.ParadeBiddingDisabled)],
  [['load.alerts.pollIntervalSecs', 'load.alerts.active'], () => fetchAlertSettings()],
];

/**
 * The filter walks the table and not the changed names, so a row is read anew once even if both of
 * its names changed, and the actions come in table order. A name matches if it contains a known
 * one, as `x.messaging.client.y` does. An event without settings, or a setting without a name,
 * matches nothing.
 */
export const hubEffects = ({ hub }: Services) => [
  listenWhileSignedIn(hub),
  tellWhetherActive(hub),
  restoreOnReturn(hub),
  watch(hub),
  hear(hub, CommunicationTopic.SettingsUpdate, ({ settings: changed }) =>
    settings
      .filter(([names]) => changed?.some(({ name }) => names.some(known => name?.includes(known))))
      .map(([, refetch]) => refetch()),
  ),
];
