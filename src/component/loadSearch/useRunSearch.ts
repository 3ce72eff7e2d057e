/*
 * Starts a load search from a new request or a stored one, then pushes the result screen. Both
 * ways dispatch the list search, add a map search when the map is in use, and end in `finish`,
 * which records the dates and the last search before navigating. Neither awaits an answer, so the
 * result screen must cope with loads that are still on their way.
 */
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { setDateSelection } from '@/store/datePicker/actions';
import {
  searchLoads,
  searchLoadsById,
  setSavedSearchID,
  setSelectedSearch,
  updateLastSearch,
} from '@/store/loadSearch/actions';
import type { PersistentSearch } from '@/store/loadSearch/core/types';
import { mapSearchActions } from '@/store/mapSearch/actions';
import { loadSearchFormActions } from '@/store/searchForm/actions';
import { loadSearchRequestToFormFilters } from '@/store/searchForm/converters';
import { Focus } from '@/store/searchForm/types';
import { type LoadSearchRequest, SearchMetadataType } from '@/util/domain/searchRequest';
import { ViewField } from '@/util/domain/view';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

const NO_ID = -1;

/** Searches and opens the results. */
export const useRunSearch = () => {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const referrer = useSelector(state => state.loadSearch.searchReferrer);
  // Serves as the default of `isOnMap`, which a caller of `runSearch` can override; a stored
  // search goes by this setting alone.
  const showsMap = useSelector(state => state.loadSearchSettings.appViewOption.field === ViewField.Map);

  const finish = (request: LoadSearchRequest) => {
    dispatch(setDateSelection(NavigationRoutes.LoadSearch, request.pickupDates));
    dispatch(updateLastSearch(request));
    navigatePush(navigation, NavigationRoutes.LoadSearchResult);
  };

  /** `origin` tells the service where in the app the search began. */
  const runSearch = (request: LoadSearchRequest, isOnMap = showsMap, origin = referrer) => {
    dispatch(searchLoads(request, undefined, false, origin));
    // Comes on top of the list search, not instead of it, so both views get results for the same
    // request.
    if (isOnMap) dispatch(mapSearchActions.fetchGeoLoads(request));
    finish(request);
  };

  const runStoredSearch = (stored: PersistentSearch) => {
    const { id, search, isSaved } = stored;
    // Such a search cannot be asked for by id, so the call ends before it touches the form, the
    // store or the navigation.
    if (id === NO_ID) return;
    // A search that is not saved leaves the saved id in the store as it was.
    if (isSaved) dispatch(setSavedSearchID(id));
    // The form is filled from the stored search as well, so that it holds the criteria behind the
    // results.
    dispatch(loadSearchFormActions.setLocation(Focus.pickup, search.origin));
    dispatch(loadSearchFormActions.setLocation(Focus.dropoff, search.destination));
    dispatch(loadSearchFormActions.updateFormFields(loadSearchRequestToFormFilters(search)));
    dispatch(setSelectedSearch(stored));
    // Passes the id and the metadata, not the criteria; the map request below gets its own
    // metadata of type `Geo`.
    dispatch(searchLoadsById(id, search.metadata));
    if (showsMap) dispatch(mapSearchActions.fetchGeoLoadsById(id, { type: SearchMetadataType.Geo }));
    finish(search);
  };

  return { runSearch, runStoredSearch };
};
