/*
 * Searches for loads within the stored map bounds and shows them in the common results list, for
 * the main and the company search alike. Each search brings two slices: the criteria and the sort
 * order come from the list one, while the bounds, the results and the actions belong to the map
 * one. The search starts when the screen mounts, and unmounting cancels its requests and clears
 * the loads.
 */
import { useEffect, useMemo } from 'react';
import { LoadSearchResults } from '@/component/loadSearch/results/list/LoadSearchResults';
import { MapSearchNoLoadsErrorMessage } from '@/component/loadSearch/results/list/messages';
import { LoadSearchStatus } from '@/component/loadSearch/results/list/status';
import { useResultList } from '@/component/loadSearch/results/useResultList';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigationOptions } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { mobileCancelManager } from '@/network/http/requestCancelation';
import { companyLoadSearch, mainSearch, type Search } from '@/store/loadSearch/searches';
import {
  createDefaultLoadSearchMetadata,
  type LoadSearchRequest,
  SearchMetadataType,
} from '@/util/domain/searchRequest';
import { keySortByToLoadSearchSort } from '@/util/search/sortOptions';

/**
 * The searches started here carry this group, so leaving can cancel them without touching requests
 * outside it.
 */
const MAP_LIST_CANCEL_GROUP = 'MAP_LIST_CANCEL_GROUP';

const nothingToRemove = () => undefined;

/** The loads of the tapped pin, in the order of the list beside the map. */
const ClusterList = ({ search: { list: searched, map } }: { search: Search }) => {
  const dispatch = useDispatch();
  const { listSearchRequest, sortBy } = useSelector(state => state[searched.key]);
  const mapSearchBounds = useSelector(state => state[map.key].mapSearchBounds);
  const list = useResultList(map);
  const { totalLoadsCount, loadSearchStatus } = list;
  // A total of zero is shown as 0 only when loading is over. Until then the count is blank, and
  // the trim below removes a space this leaves at either end of the title. A total of 12 shows
  // even while loading.
  const count = totalLoadsCount || (loadSearchStatus === LoadSearchStatus.LOADING ? '' : 0);
  useNavigationOptions(
    useMemo(() => ({ title: t(T.mapSearchScreen.listHeader, { count }).trim() }), [count]),
  );

  // The list's request is spread first, so its other criteria stay while the bounds and the
  // metadata are replaced.
  const request: LoadSearchRequest = {
    ...listSearchRequest,
    originLatLongBounds: mapSearchBounds,
    metadata: {
      ...createDefaultLoadSearchMetadata(),
      type: SearchMetadataType.MapSelect,
      sortBy: keySortByToLoadSearchSort(sortBy),
    },
  };
  const search = useLatest((again?: LoadSearchRequest) =>
    dispatch(map.actions.searchLoads(again, MAP_LIST_CANCEL_GROUP)),
  );
  const start = useLatest(() => search(request));
  // The request is a new object on each render. Listing it as a dependency would start a search
  // every time, so the effect depends on start instead.
  useEffect(() => {
    start();
    // Cancelling comes before clearing, so that a late answer does not fill the slice again.
    return () => {
      mobileCancelManager.cancelRequestsFor(MAP_LIST_CANCEL_GROUP);
      dispatch(map.actions.clearLoads());
    };
  }, [map, dispatch, start]);

  return (
    <ScreenView testID="cluster_list">
      <LoadSearchResults
        {...list}
        ErrorComponent={<MapSearchNoLoadsErrorMessage />}
        isBackhauls={false}
        removeLoad={nothingToRemove}
        searchLoads={search}
        searchRequest={request}
        shouldHideSimilarButtons
        shouldIgnoreLoadAvailability
        testID="_loads_list"
      />
    </ScreenView>
  );
};

export const MapSearchList = () => <ClusterList search={mainSearch} />;

export const MapCompanySearchList = () => <ClusterList search={companyLoadSearch} />;
