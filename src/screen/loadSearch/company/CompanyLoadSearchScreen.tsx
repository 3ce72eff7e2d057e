/*
 * Lets the user search the loads of one company, whose name comes from the route and whose
 * identity comes from the last company search request in the store. SearchForm collects the
 * criteria and hands them to fetchCount for the number of matches and to search for the actual
 * run. Both put the stored company over whatever the form supplies. A run starts the fetches first
 * and then opens the result screen.
 */
import { useCallback, useMemo } from 'react';
import { COMPANY_NAME } from '@/component/loadDetails/params';
import { SearchForm } from '@/component/loadSearch/form/SearchForm';
import { useIsMap } from '@/component/loadSearch/results/useSearchAgain';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { CustomScreenHeader } from '@/component/ui/layout/CustomScreenHeader';
import { useNavigation, useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import {
  fetchCompanySearchLoadCount,
  fetchCompanySearchLoads,
  updateLastSearch,
} from '@/store/companySearch/actions';
import { getSortByMatchingCompanySearchOrigin } from '@/store/companySearch/requests';
import { companyLoadSearch } from '@/store/loadSearch/searches';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/** Searches the loads of the company that the last company search was for. */
export const CompanyLoadSearchScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { [COMPANY_NAME]: title = '' } = useRouteParams<NavigationRoutes.CompanyLoadSearch>();
  const company = useSelector(state => state.companySearch.lastSearchRequest.company);
  const isMap = useIsMap(companyLoadSearch);

  // The memo keeps the same options object until the title changes, so the header isn't configured
  // anew on every render.
  useNavigationOptions(
    useMemo(
      () => ({
        headerTitle: () => <CustomScreenHeader subtitle={t(T.common.loadSearch.findLoads)} title={title} />,
      }),
      [title],
    ),
  );

  // Its identity changes only with the company, so the form can tell a different count query from
  // a mere re-render.
  const fetchCount = useCallback(
    (request: LoadSearchRequest) => fetchCompanySearchLoadCount({ ...request, company }),
    [company],
  );

  // Metadata is split off so that only its sortBy is replaced, by one that fits the chosen origin,
  // while its other fields survive.
  const search = ({ metadata, ...criteria }: LoadSearchRequest) => {
    const request = {
      ...criteria,
      // The form may still hold the company of the search before.
      company,
      metadata: { ...metadata, sortBy: getSortByMatchingCompanySearchOrigin(criteria.origin) },
      saveAsRecentSearch: false,
    };
    dispatch(fetchCompanySearchLoads(request));
    // Map data is a separate fetch, needed only while the results are shown as a map. It uses the
    // same request as the list, so both show the same search.
    if (isMap) dispatch(companyLoadSearch.map.actions.fetchGeoLoads(request));
    dispatch(updateLastSearch(request));
    navigatePush(navigation, NavigationRoutes.CompanyLoadSearchResult);
  };

  return (
    <SearchForm
      fetchCount={fetchCount}
      isPickupRequired={false}
      onSearch={search}
      search={companyLoadSearch}
      showsCount
      testID="company_search_form"
    />
  );
};
