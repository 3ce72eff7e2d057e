/*
 * Configures the shared SearchResults component for the load search, handing it the list and map
 * actions, the headers, the routes and the view setting read from the store. It keeps no state of
 * its own.
 */
import { SearchResults } from '@/component/loadresults/SearchResults';
import { FilterHeader } from '@/component/resultsheader/FilterHeader';
import { SubHeader } from '@/component/resultsheader/SubHeader';
import { LoadSearchMap } from '@/component/searchmap/LoadSearchMap';
import { useSelector } from '@/component/ui/hooks/store';
import { NavigationRoutes } from '@/navigation/routes';
import { loadSearchInstance } from '@/store/loadSearch/actions';
import { mapSearchActions } from '@/store/mapSearch/actions';

/**
 * Created once at module level, so the same element is passed on every render and serves as header
 * of both the list and the map.
 */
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
