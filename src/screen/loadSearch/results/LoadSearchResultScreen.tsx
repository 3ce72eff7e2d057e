/*
 * Configures the shared results component for the main search, with similar loads and a sticky
 * footer.
 */
import { FilterHeader } from '@/component/loadSearch/header/FilterHeader';
import { SubHeader } from '@/component/loadSearch/header/SubHeader';
import { SearchResults } from '@/component/loadSearch/results/SearchResults';
import { mainSearch } from '@/store/loadSearch/searches';

/**
 * Created once outside the component, so the headers keep their identity between renders; this one
 * serves both list and map.
 */
const subHeader = <SubHeader />;
const filterHeader = <FilterHeader />;

export const LoadSearchResultScreen = () => (
  <SearchResults
    filterHeader={filterHeader}
    hasSimilarLoads
    hasStickyFooter
    listHeader={subHeader}
    mapHeader={subHeader}
    search={mainSearch}
    testID="load_search_results"
  />
);
