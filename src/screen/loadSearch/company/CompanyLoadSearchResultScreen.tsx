/*
 * Shows the results of a company's load search by configuring the shared SearchResults with
 * companyLoadSearch. The filter header element is created once for the module, while the map
 * header is created on each render.
 */
import { CompanySearchFilterHeader } from '@/component/loadSearch/header/FilterHeader';
import { CompanySearchSubHeader } from '@/component/loadSearch/header/SubHeader';
import { SearchResults } from '@/component/loadSearch/results/SearchResults';
import { companyLoadSearch } from '@/store/loadSearch/searches';

/**
 * React can skip re-rendering an element whose reference hasn't changed, so this one stays outside
 * the component.
 */
const filterHeader = <CompanySearchFilterHeader />;

export const CompanyLoadSearchResultScreen = () => (
  <SearchResults
    filterHeader={filterHeader}
    hasSimilarLoads={false}
    hasStickyFooter={false}
    mapHeader={<CompanySearchSubHeader />}
    search={companyLoadSearch}
    testID="company_search_results"
  />
);
