/*
 * Checks where a notification leads by running requests against the app's route tree, with nothing
 * drawn. `dispatch` puts each request through `nextState` and keeps the result in `state`. After
 * startup the routing returns requests for the test to dispatch; on resume it sends them itself
 * through `NavigateUtil`. Tree and mock are reset before each test.
 */
import {
  routeNotificationAfterAppStartup,
  routeNotificationOnResumeApp,
} from '@/store/notifications/routing';
import { MessagesTab } from '@/util/domain/conversation';
import { navigateRequest, NavigateUtil } from '@/wiring/navigateUtil';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import type { NavigationRequest } from '@/wiring/requests';
import { NavigationRoutes as R } from '@/wiring/routes';
import { RootNavigation } from './root';
import { nextState } from './transition';
import { initialState, type TreeRoute, type TreeState } from './tree';

const root = RootNavigation();
let state: TreeState;
const dispatch = (request: NavigationRequest) => {
  state = nextState(root, state, request);
  return true;
};

/** The open screens of the tab in view. */
const shown = (from = state): TreeRoute[] => {
  // Follows the route in view down to the innermost navigator and returns all its routes, lowest
  // first.
  const inner = from.routes[from.index]?.state;
  return inner ? shown(inner) : from.routes;
};

const dispatched = jest.fn();

beforeEach(() => {
  state = initialState(root);
  NavigateUtil.setNavigatorReference({ current: { dispatch } });
  ReduxRegistry.connect({ dispatch: dispatched, getState: () => ({}) } as never);
  dispatched.mockClear();
});

const cases = [
  ['view_conversation', MessagesTab.Conversations, R.Conversation, { CONVERSATION_ID: '7' }],
  ['view_load_details', MessagesTab.Alerts, R.StandaloneLoadDetails, { loadID: '7' }],
] as const;

test.each(cases)(
  '%s leads to its target above a new Messages screen on tab %i',
  (action, tab, target, params) => {
    const data = { tvx_action: action, tvx_id: '7' };
    const expectTarget = () => {
      expect(shown().map(({ name }) => name)).toEqual([R.Messages, target]);
      expect(shown()[0]?.params).toMatchObject({ START_TAB: tab });
      expect(shown()[1]?.params).toMatchObject(params);
    };
    dispatch(navigateRequest(R.AppDashboard));
    routeNotificationAfterAppStartup(data).forEach(dispatch);
    expectTarget();

    // `1 - tab` never equals `tab`, so a START_TAB left over from here would fail the second
    // check.
    dispatch(navigateRequest(R.Messages, { START_TAB: 1 - tab }));
    dispatch(navigateRequest(R.Conversation, { CONVERSATION_ID: '6' }));
    const [before] = shown();
    routeNotificationOnResumeApp(data);
    expectTarget();
    // Another key proves that Messages was made anew and not just given other params.
    expect(shown()[0]?.key).not.toBe(before?.key);
  },
);

// The number 7 as an id brings a prompt where the string '7' would be accepted. 'toString' is a
// name that plain objects inherit, so a bare table lookup would find it.
test.each([
  [{ tvx_action: 'view_conversation', tvx_id: 7 }, 1],
  [{ tvx_action: 'VIEW_CONVERSATION', tvx_id: '7' }, 0],
  [{ tvx_action: 'toString' }, 0],
])('%j goes nowhere, and %i prompt says so', (data, prompts) => {
  const before = state;
  routeNotificationOnResumeApp(data);
  expect(routeNotificationAfterAppStartup(data)).toEqual([]);
  expect(state).toBe(before);
  // Resume and startup each handle the data once, so one prompt per call makes two dispatches to
  // the store.
  expect(dispatched).toHaveBeenCalledTimes(2 * prompts);
});
