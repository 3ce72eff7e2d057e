/*
 * Runs the hub's slice and effects in a test store against a fake hub. The fake records the calls
 * made to it and lets a test connect, push events or lose the line. A small extra feature uses
 * `hear` and `catchUp` under a condition that the tests can switch, and the recorded actions show
 * what came of each step.
 */
import { createTestHub } from '@/network/hub/testHub';
import { CommunicationTopic } from '@/network/hub/topics';
import { applicationSettings } from '@/store/applicationSettings';
import { applicationStateChanged } from '@/store/applicationSettings/actions';
import { authentication } from '@/store/authentication';
import { startupLoginFulfilled, userLoggedOut } from '@/store/authentication/actions';
import { resetAppState } from '@/store/core/reset';
import type { AppAction, RootState } from '@/store/core/types';
import { createTestStore } from '@/store/testStore';
import { ToggleableSystem } from '@/util/domain/application';
import { hub } from '.';
import { liveScreenLeft, liveScreenShown } from './actions';
import { catchUp, hear } from './live';

const setUp = () => {
  const test = createTestHub();
  // The e-mail in the authentication state serves as the switch: `turn('on')` makes the condition
  // true, and any other text makes it false.
  const isOn = ({ authentication: { email } }: RootState) => email === 'on';
  const listener = {
    effects: () => [
      hear(test.hub, CommunicationTopic.TruckAlert, () => ({ type: 'HEARD' }), isOn),
      catchUp(() => ({ type: 'COUNT' }), isOn),
    ],
  };
  const { store, actions } = createTestStore(
    [hub, authentication, applicationSettings, listener],
    undefined,
    {
      hub: test.hub,
    },
  );
  const send = (...sent: AppAction[]) => sent.forEach(store.dispatch);
  const turn = (email: string) => send({ type: 'RESET_PASSWORD_WITH_EMAIL', email });
  send(applicationStateChanged('active'));
  // Drops whatever the hub recorded while the app was being made active, so that the tests see
  // only their own calls.
  test.calls.length = 0;
  const typesSince = (start: number) => actions.slice(start).map(({ type }) => type);
  return { ...test, store, actions, send, turn, typesSince };
};

test('the hub lives from sign-in to sign-out, however the sign-out comes about', () => {
  const { calls, connect, send, store } = setUp();
  send(startupLoginFulfilled(true));
  connect();
  send(applicationStateChanged('background'), applicationStateChanged('active'), userLoggedOut());
  // The first `foreground` follows the connect; the next two reports follow the changes of the
  // app's state.
  expect(calls).toEqual(['start', 'foreground', 'background', 'foreground', 'stop']);

  calls.length = 0;
  send(startupLoginFulfilled(true), resetAppState());
  connect();
  // The connect after the reset brings no `foreground` and is not counted, since the subscription
  // to `connected$` ended with the sign-in.
  expect(calls).toEqual(['start', 'stop']);
  expect(store.getState().hub.connections).toBe(0);
});

test('a feature hears while it is on, and catches up after each connect and when it turns on', () => {
  const { connect, push, send, turn, actions, typesSince } = setUp();
  const since = (act: () => void) => {
    const start = actions.length;
    act();
    // Other actions, such as the connect itself and the one that turns the switch, are left out.
    return typesSince(start).filter(type => type === 'HEARD' || type === 'COUNT');
  };
  send(startupLoginFulfilled(true));
  // The connect is counted in the state, but the feature is off, so `catchUp` sees 0 and stays
  // silent.
  expect(since(connect)).toEqual([]);
  expect(since(() => push(CommunicationTopic.TruckAlert, {}))).toEqual([]);
  // With one connect behind it, turning on moves the value in `catchUp` from 0 to 1, which asks
  // for the count. The connect below moves it from 1 to 2 and asks again; turning off gives 0,
  // which is filtered out.
  expect(since(() => turn('on'))).toEqual(['COUNT']);
  expect(since(() => push(CommunicationTopic.TruckAlert, {}))).toEqual(['HEARD']);
  expect(since(connect)).toEqual(['COUNT']);
  expect(since(() => turn('off'))).toEqual([]);
  expect(since(() => push(CommunicationTopic.TruckAlert, {}))).toEqual([]);
});

test('changed settings are read anew, each once', () => {
  const { push, actions, typesSince } = setUp();
  const start = actions.length;
  // Two of the names belong to one row of the table, so the alert settings are fetched once. The
  // second name matches by containing a known one, and the undefined name matches nothing. The
  // fetch of the messaging status comes first although its name does not, because the order is
  // that of the table.
  const names = ['load.alerts.active', 'x.messaging.client.y', 'load.alerts.pollIntervalSecs', undefined];
  push(CommunicationTopic.SettingsUpdate, { settings: names.map(name => ({ name })) });
  push(CommunicationTopic.SettingsUpdate, {});
  push(CommunicationTopic.SettingsUpdate, { settings: [{ name: ToggleableSystem.BiddingDisabled }] });
  expect(typesSince(start)).toEqual([
    'INITIATE.FETCH_CONVERSATIONS_STATUS',
    'FETCH_ALERT_SETTINGS',
    'INITIATE.GET_SYSTEM_STATUS',
  ]);
});

test('a lost line is brought back at once for who returns, else every 15 s, three times in a row', () => {
  jest.useFakeTimers();
  const { calls, line, send } = setUp();
  // Hands back the hub's own `calls` array, which the next round empties; results of several
  // rounds must therefore be read at once, as the lengths are below.
  const loseAndWait = () => {
    line.isLost = true;
    calls.length = 0;
    jest.advanceTimersByTime(15_000);
    return calls;
  };
  send(startupLoginFulfilled(true));
  // No live screen is in front yet, so nobody checks the line.
  expect(loseAndWait()).toEqual([]);
  send(liveScreenShown());
  // The line is still lost from the round before, and showing the screen restores it without
  // waiting for the interval.
  expect(calls).toEqual(['start']);
  expect(loseAndWait()).toEqual(['start']);
  expect(loseAndWait()).toEqual(['start']);
  // In this period the line is not lost again, so the check empties the count of two losses. That
  // is why three more restarts follow before the fourth round brings none.
  jest.advanceTimersByTime(15_000);
  expect([loseAndWait().length, loseAndWait().length, loseAndWait().length, loseAndWait().length]).toEqual([
    1, 1, 1, 0,
  ]);
  // The regular check has ended by now, yet coming back to the app still restarts the line through
  // `restoreOnReturn`.
  send(applicationStateChanged('background'), applicationStateChanged('active'));
  expect(calls).toContain('start');
  send(liveScreenLeft(), liveScreenLeft());
  expect(loseAndWait()).toEqual([]);
  jest.useRealTimers();
});
