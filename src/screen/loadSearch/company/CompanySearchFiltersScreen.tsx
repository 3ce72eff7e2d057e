import { SearchFilters } from '@/component/loadSearch/filters/SearchFilters';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { NavigationRoutes } from '@/wiring/routes';
import { companySearchInstance, fetchCompanySearchLoads } from '@/store/companySearch/actions';
import { companyMapSearchActions } from '@/store/mapSearch/actions';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { ViewField } from '@/util/domain/view';
import { FilterType, type SearchFilterDraft } from '@/util/search/filterModel';
import { sectionsFromSearchFilter } from '@/util/search/filterSections';

const valueRoutes = {
  [FilterType.TrailerSpecifications]: NavigationRoutes.CompanySearchTrailerSpecification,
  [FilterType.PostedAge]: NavigationRoutes.CompanySearchPostedAgeFilterScreen,
};

/** Which company it is has been decided. */
const sectionsOfLoads = (draft: SearchFilterDraft) =>
  sectionsFromSearchFilter(draft).filter(({ id }) => id !== 'company_preferences');

export const CompanySearchFiltersScreen = () => {
  const dispatch = useDispatch();
  const isMap = useSelector(
    state => state.loadSearchSettings.viewOption.companySearch.field === ViewField.Map,
  );
  const search = (filtered: LoadSearchRequest) => {
    const request = { ...filtered, saveAsRecentSearch: false };
    dispatch(isMap ? companyMapSearchActions.fetchGeoLoads(request) : fetchCompanySearchLoads(request));
  };
  return (
    <SearchFilters
      actions={companySearchInstance.actions}
      buttonTestID="result"
      search={search}
      searchKey="companySearch"
      sectionsOf={sectionsOfLoads}
      testID="company_search_filters"
      valueRoutes={valueRoutes}
    />
  );
};
