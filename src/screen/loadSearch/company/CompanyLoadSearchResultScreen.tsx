import { SearchResults } from '@/component/loadSearch/results/SearchResults';
import { CompanySearchFilterHeader } from '@/component/loadSearch/header/FilterHeader';
import { CompanySearchSubHeader } from '@/component/loadSearch/header/SubHeader';
import { CompanySearchMap } from '@/component/loadSearch/map/CompanySearchMap';
import { useSelector } from '@/component/ui/hooks/store';
import { NavigationRoutes } from '@/wiring/routes';
import { companySearchInstance } from '@/store/companySearch/actions';
import { companyMapSearchActions } from '@/store/mapSearch/actions';

const filterHeader = <CompanySearchFilterHeader />;

export const CompanyLoadSearchResultScreen = () => (
  <SearchResults
    actions={companySearchInstance.actions}
    detailsRoute={NavigationRoutes.CompanySearchLoadDetails}
    filterHeader={filterHeader}
    formKey="companySearchForm"
    hasSimilarLoads={false}
    hasStickyFooter={false}
    map={<CompanySearchMap />}
    mapActions={companyMapSearchActions}
    mapHeader={<CompanySearchSubHeader />}
    searchKey="companySearch"
    testID="company_search_results"
    view={useSelector(state => state.loadSearchSettings.viewOption.companySearch)}
    viewRoute={NavigationRoutes.CompanySearchViewSelectionScreen}
  />
);
