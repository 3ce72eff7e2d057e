/*
 * Checks that route names lead to the right place in the app's tree, computing states with
 * `nextState` and drawing nothing. `withoutScreen` divides the names: the others must open from
 * the dashboard, and those in it must not be found at all. `firstScreenOf` derives the expected
 * screen from the tree, while the table of owners settles which navigator answers.
 */
import { navigateRequest } from '@/wiring/navigateUtil';
import { NavigationRoutes as R } from '@/wiring/routes';
import { RootNavigation } from './root';
import { currentScreenOf } from './screenReports';
import { nextState } from './transition';
import { initialState, type NavigatorShape, type TreeState } from './tree';

/** Names that only serve as keys, or that nothing opens. */
const withoutScreen: readonly R[] = [
  R.AboutList,
  R.TermsAndPrivacyList,
  R.LoadSort,
  R.TripLengthHeader,
  R.TripLengthBackhaulHeader,
  R.ProfileList,
  R.RateCheck,
  R.ProfitCalculator,
  R.RoadsideAssistanceMore,
  R.TruckingAuthorityMore,
  R.PostTruckFromLoad,
  R.AppTour,
  R.NearbyLoadsStack,
];

const root = RootNavigation();

/**
 * Looks at this level before going deeper. A navigator's name gives its `initial`, a screen's name
 * gives itself, and an unknown name gives undefined.
 */
const firstScreenOf = (name: R, shape: NavigatorShape = root): string | undefined => {
  const own = shape.routes[name];
  if (own?.navigator) return own.navigator.initial;
  if (own) return name;
  for (const route of Object.values(shape.routes)) {
    const found = route?.navigator && firstScreenOf(name, route.navigator);
    if (found) return found;
  }
  return undefined;
};

// A new name is tested without being added here; one that has no route fails until it is listed
// above.
test.each(Object.values(R).filter(name => !withoutScreen.includes(name)))(
  '%s opens from the dashboard',
  name => {
    const dashboard = nextState(root, initialState(root), navigateRequest(R.AppDashboard));
    const opened = nextState(root, dashboard, navigateRequest(name));
    expect(currentScreenOf(opened)).toBe(firstScreenOf(name));
  },
);

/**
 * Lists the names from the root to the screen in view, following `index` at each level.
 */
const pathOf = (state: TreeState): string[] => {
  const route = state.routes[state.index];
  return route ? [route.name, ...(route.state ? pathOf(route.state) : [])] : [];
};

// Several stacks have these, or none near the one that asks.
test.each([
  [R.AppDashboard, R.TruckPosts, R.TruckPosts],
  [R.AppDashboard, R.EditTruckPost, R.TruckPosts],
  [R.AppDashboard, R.Settings, R.More],
  [R.AppDashboard, R.ManageMPG, R.More],
  [R.AppDashboard, R.Profile, R.ProfileStack],
  [R.AppDashboard, R.LoadSearch, R.LoadSearch],
  [R.AppDashboard, R.LoadSearchResult, R.LoadSearch],
  [R.More, R.TruckPosts, R.TruckPosts],
])('from %s, %s opens in %s', (from, name, owner) => {
  const start = nextState(root, initialState(root), navigateRequest(from));
  const path = pathOf(nextState(root, start, navigateRequest(name)));
  // Only the last two names count, whatever lies around them. A stack and a screen in it can share
  // a name, so TruckPosts must appear twice.
  expect(path.slice(-2)).toEqual([owner, name]);
});

test('holds no screen for the other names', () => {
  // Comparing with an empty list makes a failure show the names that have gained a screen.
  expect(withoutScreen.filter(name => firstScreenOf(name))).toEqual([]);
});
