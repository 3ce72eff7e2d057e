import { navigateRequest } from '@/wiring/navigateUtil';
import { RootNavigation } from './root';
import { NavigationRoutes as R } from '@/wiring/routes';
import { currentScreenOf } from './screenReports';
import { nextState } from './transition';
import { initialState, type NavigatorShape } from './tree';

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

test.each(Object.values(R).filter(name => !withoutScreen.includes(name)))(
  '%s opens from the dashboard',
  name => {
    const dashboard = nextState(root, initialState(root), navigateRequest(R.AppDashboard));
    const opened = nextState(root, dashboard, navigateRequest(name));
    expect(currentScreenOf(opened)).toBe(firstScreenOf(name));
  },
);

test('holds no screen for the other names', () => {
  expect(withoutScreen.filter(name => firstScreenOf(name))).toEqual([]);
});
