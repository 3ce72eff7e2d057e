import { useCallback, useMemo } from 'react';
import { COMPANY_NAME } from '@/component/loadDetails/params';
import { SearchForm, type SearchFormBinding } from '@/component/loadSearch/form/SearchForm';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { CustomScreenHeader } from '@/component/ui/layout/CustomScreenHeader';
import { useNavigation, useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import {
  fetchCompanySearchLoadCount,
  fetchCompanySearchLoads,
  updateLastSearch,
} from '@/store/companySearch/actions';
import { getSortByMatchingCompanySearchOrigin } from '@/store/companySearch/requests';
import { companyMapSearchActions } from '@/store/mapSearch/actions';
import { companySearchFormActions } from '@/store/searchForm/actions';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { ViewField } from '@/util/domain/view';

const binding: SearchFormBinding = {
  formKey: 'companySearchForm',
  searchKey: 'companySearch',
  form: companySearchFormActions,
  dateKey: NavigationRoutes.CompanyLoadSearch,
  datePickerKey: 'DatePicker_companySearch',
  pickupRoute: NavigationRoutes.CompanySearchPickupLocationPicker,
  dropoffRoute: NavigationRoutes.CompanySearchDropoffLocationPicker,
  tripLengthRoute: NavigationRoutes.CompanySearchTripLength,
  trailerTypeRoute: NavigationRoutes.CompanySearchTrailerType,
  myTruckRoute: NavigationRoutes.CompanySearchMyTruckSelectScreen,
};

/** Searches the loads of the company that the last company search was for. */
export const CompanyLoadSearchScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { [COMPANY_NAME]: title = '' } = useRouteParams<NavigationRoutes.CompanyLoadSearch>();
  const company = useSelector(state => state.companySearch.lastSearchRequest.company);
  const isMap = useSelector(
    state => state.loadSearchSettings.viewOption.companySearch.field === ViewField.Map,
  );

  useNavigationOptions(
    useMemo(
      () => ({
        headerTitle: () => <CustomScreenHeader subtitle={t(T.common.loadSearch.findLoads)} title={title} />,
      }),
      [title],
    ),
  );

  const fetchCount = useCallback(
    (request: LoadSearchRequest) => dispatch(fetchCompanySearchLoadCount({ ...request, company })),
    [company, dispatch],
  );

  const search = ({ metadata, ...criteria }: LoadSearchRequest) => {
    const request = {
      ...criteria,
      // The form may still hold the company of the search before.
      company,
      metadata: { ...metadata, sortBy: getSortByMatchingCompanySearchOrigin(criteria.origin) },
      saveAsRecentSearch: false,
    };
    dispatch(fetchCompanySearchLoads(request));
    if (isMap) dispatch(companyMapSearchActions.fetchGeoLoads(request));
    dispatch(updateLastSearch(request));
    navigatePush(navigation, NavigationRoutes.CompanyLoadSearchResult);
  };

  return (
    <SearchForm
      binding={binding}
      fetchCount={fetchCount}
      isPickupRequired={false}
      onSearch={search}
      showsCount
      testID="company_search_form"
    />
  );
};
