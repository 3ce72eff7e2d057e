/*
 * Returns a function that first stores the wanted tab as the active one and then resets the
 * navigation to the load search, so the tab is set before the form comes up.
 */
import { useDispatch } from '@/component/ui/hooks/store';
import { loadSearchFormActions } from '@/store/searchForm/actions';
import type { SearchFormTab } from '@/store/searchForm/types';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/** Shows the search form at one of its tabs. */
export const useOpenSearchTab = () => {
  const dispatch = useDispatch();
  return (tab: SearchFormTab) => {
    dispatch(loadSearchFormActions.setActiveTab(tab));
    NavigateUtil.navigator.resetAndNavigate(NavigationRoutes.LoadSearch, [
      { route: NavigationRoutes.LoadSearch },
    ]);
  };
};
