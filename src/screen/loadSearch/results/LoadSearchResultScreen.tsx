import { SearchResults } from '@/component/loadSearch/results/SearchResults';
import { FilterHeader } from '@/component/loadSearch/header/FilterHeader';
import { SubHeader } from '@/component/loadSearch/header/SubHeader';
import { LoadSearchMap } from '@/component/loadSearch/map/LoadSearchMap';
import { useSelector } from '@/component/ui/hooks/store';
import { NavigationRoutes } from '@/wiring/routes';
import { loadSearchInstance } from '@/store/loadSearch/actions';
import { mapSearchActions } from '@/store/mapSearch/actions';

const subHeader = <SubHeader />;
const filterHeader = <FilterHeader />;

export const LoadSearchResultScreen = () => (
  <SearchResults
    actions={loadSearchInstance.actions}
    detailsRoute={NavigationRoutes.LoadSearchDetails}
    filterHeader={filterHeader}
    formKey="loadSearchForm"
    hasSimilarLoads
    hasStickyFooter
    listHeader={subHeader}
    map={<LoadSearchMap />}
    mapActions={mapSearchActions}
    mapHeader={subHeader}
    searchKey="loadSearch"
    testID="load_search_results"
    view={useSelector(state => state.loadSearchSettings.appViewOption)}
    viewRoute={NavigationRoutes.ViewSelectionScreen}
  />
);
