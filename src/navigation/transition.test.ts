/*
 * Checks the navigation transitions on a small, hand-built tree of navigators. Scenarios replay a
 * list of requests through `nextState` and then compare a compact drawing of the tree, or the
 * identity of the state object where nothing may change. Drawings leave out the route keys, which
 * carry a growing serial and so differ from one run to the next. The tests about keys, params and
 * the asking screen walk down the shown routes instead.
 */
import type { NavigationRequest, OpenRequest } from '@/wiring/requests';
import { NavigationRoutes as R } from '@/wiring/routes';
import { nextState } from './transition';
import { initialState, keyOf, type NavigatorShape, type TreeRoute, type TreeState } from './tree';

/**
 * Makes a navigator of plain screens, with the first name as the initial one. `more` is spread
 * last, so it can replace the kind or any other field.
 */
const stack = (names: string[], more: Partial<NavigatorShape> = {}): NavigatorShape => ({
  kind: 'stack',
  initial: names[0] ?? '',
  routes: Object.fromEntries(names.map(name => [name, {}])),
  ...more,
});
/**
 * Makes a navigator whose routes are navigators themselves. It goes through `stack` to get the
 * first key as initial route, then replaces the empty route records with ones that hold a
 * navigator. The order of the keys therefore decides what is shown first.
 */
const flows = (routes: Record<string, NavigatorShape>, more: Partial<NavigatorShape> = {}) =>
  stack(Object.keys(routes), {
    routes: Object.fromEntries(Object.entries(routes).map(([name, navigator]) => [name, { navigator }])),
    ...more,
  });

/**
 * `Bids` is in both the dashboard tab and the load search tab on purpose of the table below, where
 * the tab already shown has to win. The login stack takes its kind and initial route from `stack`
 * and then lists its routes again, to place the modal flows above `Welcome`.
 */
const tree = flows(
  {
    loginStack: {
      ...stack([R.Welcome]),
      routes: {
        [R.Welcome]: {},
        loginModalStack: {
          navigator: flows(
            {
              [R.Login]: stack([R.Login, R.ForgotPassword]),
              [R.SignUp]: stack([R.SignUp]),
              [R.WizardFlow]: stack([R.EmailVerification, R.CompanyWizard]),
            },
            { modal: true },
          ),
        },
      },
    },
    mainStack: flows({
      main: flows(
        {
          [R.AppDashboard]: stack([R.AppDashboard, R.Bids, R.BidSummary]),
          [R.LoadSearch]: stack([R.LoadSearch, R.LoadSearchResult, R.LoadSearchDetails, R.Bids]),
          [R.Messages]: stack([R.Messages, R.Conversation]),
        },
        { kind: 'tabs' },
      ),
      modal: flows(
        { [R.ProfileStack]: stack([R.Profile, R.EditName]), [R.Inbox]: stack([R.Inbox, R.InboxMessage]) },
        { modal: true },
      ),
      systemModal: flows({ [R.OptionalUpgradeVersion]: stack([R.OptionalUpgradeVersion]) }, { modal: true }),
    }),
    [R.ServerUnavailableStack]: stack([R.ServerUnavailable]),
  },
  { kind: 'switch', overlays: [R.ServerUnavailableStack] },
);
/**
 * Adds two routes without a navigator to the switch, so that it also has branches that are single
 * screens. The initial route is still `loginStack`, the first key given to `flows`.
 */
const root: NavigatorShape = {
  ...tree,
  routes: { ...tree.routes, [R.PostLoginLoader]: {}, [R.UpgradeVersionScreen]: {} },
};

/** "main(LoadSearch(LoadSearch LoadSearchResult)) modal(...)": of tabs only the one shown, and any that is not fresh. */
const draw = (state: TreeState): string =>
  state.routes
    .filter((route, index) => !state.type.startsWith('tab') || index === state.index || route.state)
    .map(route => route.name + (route.state ? `(${draw(route.state)})` : ''))
    .join(' ');

const open = (routeName: R, more: Partial<OpenRequest> = {}) =>
  ({ type: 'navigate', routeName, ...more }) as NavigationRequest;
/**
 * The type given here replaces the `navigate` of `open`, because `more` is spread after it.
 */
const push = (routeName: R) => open(routeName, { type: 'push' });
/**
 * Names a flow and carries a second request for the navigator inside it, such as `InboxMessage`
 * within `Inbox`.
 */
const inside = (routeName: R, action: NavigationRequest) =>
  open(routeName, { action: action as OpenRequest });
/**
 * The name of the tab serves twice: as the key of what is to be reset, and as the key of the one
 * screen it is to hold afterwards.
 */
const resetTab = (tab: R) =>
  ({ type: 'reset', key: tab, actions: [open(tab, { key: tab })] }) as NavigationRequest;
const back: NavigationRequest = { type: 'back' };

/**
 * Feeds each request the state the previous one left. The default start is evaluated on each call,
 * so no two runs share routes. No source is passed, so closing requests begin at the screen shown
 * at that point.
 */
const run = (requests: readonly NavigationRequest[], start = initialState(root)) =>
  requests.reduce((state, request) => nextState(root, state, request), start);

const dashboard = [open(R.AppDashboard)];
/**
 * Leaves the load search tab shown with two screens, `LoadSearch` below `LoadSearchResult`.
 */
const results = [...dashboard, open(R.LoadSearchResult)];
/**
 * `above` is added directly after the bracket that closes `main`, so it has to bring its own
 * leading space.
 */
const inMain = (tab: string, above = '') => `mainStack(main(${tab})${above})`;

describe('the next state of the tree', () => {
  // A row holds a title, the requests that lead up to the case, the request under test and the
  // expected drawing. In the pop of several, the stack holds `LoadSearch`, `LoadSearchResult` and
  // `Bids`, and a count of 2 leaves `LoadSearch`. In the back from a key, it holds `LoadSearch`,
  // `LoadSearchResult` and two `Bids`; going back from `LoadSearchResult` removes that screen and
  // both above it.
  test.each<[string, readonly NavigationRequest[], NavigationRequest, string]>([
    ['a flow over welcome', [], open(R.Login), 'loginStack(Welcome loginModalStack(Login(Login)))'],
    [
      'a flow in place of a flow',
      [open(R.Login)],
      open(R.SignUp),
      'loginStack(Welcome loginModalStack(SignUp(SignUp)))',
    ],
    ['another branch', [open(R.Login)], open(R.PostLoginLoader), 'PostLoginLoader'],
    [
      'a later step of a flow, above its first',
      [open(R.PostLoginLoader)],
      open(R.CompanyWizard),
      'loginStack(Welcome loginModalStack(WizardFlow(EmailVerificaiton CompanyWizard)))',
    ],
    ['welcome again after sign-out', results, open(R.Welcome), 'loginStack(Welcome)'],

    [
      'a screen of a tab never opened',
      dashboard,
      open(R.LoadSearchResult),
      inMain('LoadSearch(LoadSearch LoadSearchResult)'),
    ],
    [
      'a screen that the shown tab has itself',
      results,
      open(R.Bids),
      inMain('LoadSearch(LoadSearch LoadSearchResult Bids)'),
    ],
    ['a tab that is left keeps nothing', results, open(R.Messages), inMain('Messages(Messages)')],
    [
      'a screen of a tab from above it',
      [...results, open(R.Inbox)],
      open(R.LoadSearchDetails),
      inMain('LoadSearch(LoadSearch LoadSearchResult LoadSearchDetails)'),
    ],

    [
      'a request within a flow never opened',
      dashboard,
      inside(R.Inbox, open(R.InboxMessage)),
      inMain('AppDashboard(AppDashboard)', ' modal(Inbox(Inbox InboxMessage))'),
    ],
    [
      'one modal flow in place of the other',
      [...dashboard, open(R.Inbox)],
      open(R.ProfileStack),
      inMain('AppDashboard(AppDashboard)', ' modal(ProfileStack(Profile))'),
    ],
    [
      'a system modal above a modal',
      [...dashboard, open(R.Inbox)],
      open(R.OptionalUpgradeVersion),
      inMain(
        'AppDashboard(AppDashboard)',
        ' modal(Inbox(Inbox)) systemModal(OptionalUpgradeVersion(OptionalUpgradeVersion))',
      ),
    ],

    [
      'the same screen is returned to',
      [...dashboard, open(R.Bids), open(R.BidSummary)],
      open(R.Bids),
      inMain('AppDashboard(AppDashboard Bids)'),
    ],
    [
      'another key adds a second one',
      [...dashboard, open(R.Bids, { key: 'a' })],
      open(R.Bids, { key: 'b' }),
      inMain('AppDashboard(AppDashboard Bids Bids)'),
    ],
    [
      'a lower key is gone back to',
      [...dashboard, open(R.Bids, { key: 'a' }), open(R.Bids, { key: 'b' })],
      open(R.Bids, { key: 'a' }),
      inMain('AppDashboard(AppDashboard Bids)'),
    ],
    [
      'a push always adds',
      [...dashboard, open(R.Bids)],
      push(R.Bids),
      inMain('AppDashboard(AppDashboard Bids Bids)'),
    ],
    [
      'replace',
      [...dashboard, open(R.Bids)],
      { type: 'replace', routeName: R.BidSummary },
      inMain('AppDashboard(AppDashboard BidSummary)'),
    ],

    ['back', results, back, inMain('LoadSearch(LoadSearch)')],
    ['back from the first screen of a tab', [...results, back], back, inMain('AppDashboard(AppDashboard)')],
    [
      'back from the first screen of a flow',
      [...dashboard, open(R.Inbox)],
      back,
      inMain('AppDashboard(AppDashboard)'),
    ],
    [
      'back from a key',
      [...results, open(R.Bids), push(R.Bids)],
      { type: 'back', key: R.LoadSearchResult },
      inMain('LoadSearch(LoadSearch)'),
    ],
    [
      'pop of several',
      [...results, open(R.Bids)],
      { type: 'pop', count: 2 },
      inMain('LoadSearch(LoadSearch)'),
    ],
    [
      'dismiss of a flow',
      [...dashboard, inside(R.Inbox, open(R.InboxMessage))],
      { type: 'dismiss' },
      inMain('AppDashboard(AppDashboard)'),
    ],

    [
      'reset without a key',
      results,
      { type: 'reset', actions: [{ type: 'navigate', routeName: R.Bids }] },
      inMain('LoadSearch(Bids)'),
    ],
    [
      'reset of a tab under a modal',
      [...results, open(R.Inbox)],
      resetTab(R.LoadSearch),
      inMain('LoadSearch(LoadSearch)'),
    ],
    [
      'screens on top of a tab just reset',
      [...results, resetTab(R.AppDashboard), open(R.Bids)],
      open(R.BidSummary),
      inMain('AppDashboard(AppDashboard Bids BidSummary)'),
    ],
    [
      'a tap on another tab',
      results,
      { type: 'selectTab', routeName: R.Messages },
      inMain('Messages(Messages)'),
    ],
    [
      'a tap on the tab shown',
      results,
      { type: 'selectTab', routeName: R.LoadSearch },
      inMain('LoadSearch(LoadSearch)'),
    ],

    [
      'an overlay',
      results,
      open(R.ServerUnavailableStack),
      `${inMain('LoadSearch(LoadSearch LoadSearchResult)')} ServerUnavailableStack(ServerUnavailable)`,
    ],
    [
      'a request under an overlay',
      [...results, open(R.ServerUnavailableStack)],
      open(R.PostLoginLoader),
      'PostLoginLoader ServerUnavailableStack(ServerUnavailable)',
    ],
  ])('%s', (_, given, request, expected) => {
    expect(draw(nextState(root, run(given), request))).toBe(expected);
  });

  // Requests that find nothing to do, whether for lack of a target or because the target is
  // already shown.
  test.each<[string, readonly NavigationRequest[], NavigationRequest]>([
    ['nothing to go back to', [], back],
    ['nothing below the dashboard', dashboard, back],
    ['an unknown route', dashboard, open(R.AppTour)],
    ['an unknown key', dashboard, { type: 'back', key: 'nobody' }],
    ['what is shown already', results, open(R.LoadSearchResult)],
    ['the tab shown, at its first screen', dashboard, { type: 'selectTab', routeName: R.AppDashboard }],
  ])('changes nothing: %s', (_, given, request) => {
    const state = run(given);
    // `toBe` asks for the very same object. An equal copy would fail, since callers are promised
    // that an unchanged tree keeps its identity.
    expect(nextState(root, state, request)).toBe(state);
  });

  // Follows the index of each navigator downwards and returns the routes on the way, outermost
  // first. The last entry is the screen the user sees.
  const shown = (state: TreeState): TreeRoute[] => {
    const route = state.routes[state.index];
    return route ? [route, ...(route.state ? shown(route.state) : [])] : [];
  };
  const screen = (state: TreeState) => shown(state).at(-1);

  test('closes the screen that asks, whatever is shown by then, and only once', () => {
    const opened = run([...results, open(R.Bids)]);
    // This is the full key with its serial, not just the name asked for, so it fits this one
    // `Bids` screen and no later one.
    const source = screen(opened)?.key;
    const once = nextState(root, opened, { type: 'pop' }, source);
    expect(draw(once)).toBe(inMain('LoadSearch(LoadSearch LoadSearchResult)'));
    // The key has left the tree with the first pop. The second therefore finds no path and must
    // not close `LoadSearchResult`, which is shown by now.
    expect(nextState(root, once, { type: 'pop' }, source)).toBe(once);
  });

  test('returns from an overlay to what lay below', () => {
    const below = run(results);
    // The overlay is added as a second route of the switch, so the branch below stays at index 0.
    const covered = run([open(R.ServerUnavailableStack)], below);
    const uncovered = nextState(root, covered, { type: 'pop' }, screen(covered)?.key);
    // Identity matters here: the branch that was covered must come back with its own routes, keys
    // and params, not as a rebuilt copy.
    expect(uncovered.routes[0]).toBe(below.routes[0]);
    expect(uncovered.index).toBe(0);
  });

  test('opens a screen anew under the key it had', () => {
    const first = run([...dashboard, open(R.Bids)]);
    // Closes `Bids` and opens it again on top of the same dashboard.
    const again = run([back, open(R.Bids)], first);
    const [before, after] = [screen(first), screen(again)];
    // The keys differ in the serial after the last `~`, for instance `Bids~8` and `Bids~9`.
    // `keyOf` cuts that part off, which leaves the same name for both.
    expect(after?.key).not.toBe(before?.key);
    expect(after && keyOf(after)).toBe(R.Bids);
  });

  test('keeps no route of a tab that is not shown, whose old screens the library would keep with it', () => {
    // Goes from the root through `mainStack` to `main`, each the first route of its parent, and
    // collects the keys of the tabs.
    const keys = (state: TreeState) =>
      state.routes[0]?.state?.routes[0]?.state?.routes.map(({ key }) => key) ?? [];
    const before = run(dashboard);
    const after = run([{ type: 'selectTab', routeName: R.Messages }], before);
    // Guards the next check, which an empty list would also pass.
    expect(keys(after)).toHaveLength(3);
    // Not one of the three keys may survive, neither that of the tab left nor those of the tabs
    // never opened.
    expect(keys(after).filter(key => keys(before).includes(key))).toEqual([]);
  });

  test('hands a flow its params and those of its first screen, and merges what comes later', () => {
    const params = { messageId: 7 } as never;
    const state = run([open(R.Inbox, { params })], run(dashboard));
    // The last two shown routes are the `Inbox` flow and the `Inbox` screen inside it. Both must
    // carry the params.
    expect(
      shown(state)
        .slice(-2)
        .map(route => route.params),
    ).toEqual([params, params]);
    // The flow is open already, so this request adds `isRead` to the screen there and keeps its
    // `messageId` of 7.
    const later = run([open(R.Inbox, { params: { isRead: true } as never })], state);
    expect(screen(later)?.params).toEqual({ messageId: 7, isRead: true });
  });
});
