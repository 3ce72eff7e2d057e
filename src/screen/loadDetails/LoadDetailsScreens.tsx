/*
 * Binds the load details pages to their routes. The screens opened from a search come from one
 * factory and differ only in the route they hand on, while the other two read the route parameters
 * and turn them into props. Nothing here holds state or loads data.
 */
import { PagedLoadDetails } from '@/component/loadDetails/page/PagedLoadDetails';
import { StandaloneDetails } from '@/component/loadDetails/page/StandaloneDetails';
import {
  HIDE_BID_BUTTON_PARAM,
  HIDE_MESSAGE_BUTTON_PARAM,
  LOAD_DETAILS_ORIGIN_UI_PARAM,
  LOAD_ID_PARAM,
  ON_DETAILS_LOAD_CALLBACK,
  ORIGIN_MY_LOADS_DETAILS,
  SHOULD_NOT_SHOW_HIDE_BUTTON_PARAM,
} from '@/component/loadDetails/params';
import { useRouteParams } from '@/component/ui/navigation/useNavigation';
import type { DetailsRoute } from '@/store/loadSearch/core/createLoadSearch';
import { NavigationRoutes } from '@/wiring/routes';

/**
 * Call this at module level only. Each call makes a new component type, and React would unmount
 * and remount a screen whose type was made anew during a render.
 */
const pagedScreen = (route: DetailsRoute) => {
  const Screen = () => <PagedLoadDetails route={route} />;
  // The function is called Screen for every route, so this name tells them apart in component
  // stacks.
  Screen.displayName = `PagedLoadDetails(${route})`;
  return Screen;
};

export const LoadDetailsScreen = pagedScreen(NavigationRoutes.LoadSearchDetails);
export const MapSearchLoadDetailsScreen = pagedScreen(NavigationRoutes.MapSearchDetails);
export const CompanySearchDetailsScreen = pagedScreen(NavigationRoutes.CompanySearchLoadDetails);
export const CompanyMapSearchDetailsScreen = pagedScreen(NavigationRoutes.CompanyMapSearchDetails);
export const BackhaulsLoadDetailsScreen = pagedScreen(NavigationRoutes.BackhaulsLoadSearchDetails);

export const StandaloneLoadDetailsScreen = () => {
  const params = useRouteParams<NavigationRoutes.StandaloneLoadDetails>();
  return (
    <StandaloneDetails
      onShown={params[ON_DETAILS_LOAD_CALLBACK]}
      openedID={params[LOAD_ID_PARAM] ?? ''}
      originUI={params[LOAD_DETAILS_ORIGIN_UI_PARAM]}
      shouldHideBidButton={params[HIDE_BID_BUTTON_PARAM]}
      shouldHideMessageButton={params[HIDE_MESSAGE_BUTTON_PARAM]}
      shouldNotShowHideButton={params[SHOULD_NOT_SHOW_HIDE_BUTTON_PARAM]}
    />
  );
};

/**
 * The origin is fixed here and not read from the route.
 */
export const MyLoadsLoadDetailScreen = () => {
  const { [LOAD_ID_PARAM]: loadID = '' } = useRouteParams<NavigationRoutes.MyLoadsLoadDetails>();
  return <StandaloneDetails openedID={loadID} originUI={ORIGIN_MY_LOADS_DETAILS} />;
};
