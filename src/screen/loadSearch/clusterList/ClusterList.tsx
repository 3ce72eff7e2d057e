import { useCallback, useEffect, useMemo } from 'react';
import { useOpenLoad } from '@/component/loadDetails/useOpenLoad';
import { LoadSearchResults } from '@/component/loadSearch/results/list/LoadSearchResults';
import { MapSearchNoLoadsErrorMessage } from '@/component/loadSearch/results/list/messages';
import { LoadSearchStatus } from '@/component/loadSearch/results/list/status';
import { useResultList } from '@/component/loadSearch/results/useResultList';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigationOptions } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { NavigationRoutes } from '@/wiring/routes';
import { mobileCancelManager } from '@/network/http/requestCancelation';
import { companyMapSearchActions, mapSearchActions } from '@/store/mapSearch/actions';
import {
  createDefaultLoadSearchMetadata,
  type LoadSearchRequest,
  SearchMetadataType,
} from '@/util/domain/searchRequest';
import { keySortByToLoadSearchSort } from '@/util/search/sortOptions';

const MAP_LIST_CANCEL_GROUP = 'MAP_LIST_CANCEL_GROUP';

type Binding = {
  mapKey: 'mapSearch' | 'companyMapSearch';
  searchKey: 'loadSearch' | 'companySearch';
  actions: typeof mapSearchActions | typeof companyMapSearchActions;
  detailsRoute: NavigationRoutes.MapSearchDetails | NavigationRoutes.CompanyMapSearchDetails;
};

const nothingToRemove = () => undefined;

/** The loads of the tapped pin, in the order of the list beside the map. */
const ClusterList = ({ mapKey, searchKey, actions, detailsRoute }: Binding) => {
  const dispatch = useDispatch();
  const { listSearchRequest, sortBy } = useSelector(state => state[searchKey]);
  const mapSearchBounds = useSelector(state => state[mapKey].mapSearchBounds);
  const list = useResultList(mapKey);
  const { totalLoadsCount, loadSearchStatus } = list;
  const count = totalLoadsCount || (loadSearchStatus === LoadSearchStatus.LOADING ? '' : 0);
  useNavigationOptions(
    useMemo(() => ({ title: t(T.mapSearchScreen.listHeader, { count }).trim() }), [count]),
  );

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
    dispatch(actions.searchLoads(again, MAP_LIST_CANCEL_GROUP)),
  );
  const start = useLatest(() => search(request));
  useEffect(() => {
    start();
    return () => {
      mobileCancelManager.cancelRequestsFor(MAP_LIST_CANCEL_GROUP);
      dispatch(actions.clearLoads());
    };
  }, [actions, dispatch, start]);

  return (
    <ScreenView testID="cluster_list">
      <LoadSearchResults
        {...list}
        ErrorComponent={<MapSearchNoLoadsErrorMessage />}
        isBackhauls={false}
        nextSearchLoads={useCallback(() => dispatch(actions.nextSearchLoads()), [actions, dispatch])}
        onLoadPress={useOpenLoad(detailsRoute)}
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

export const MapSearchList = () => (
  <ClusterList
    actions={mapSearchActions}
    detailsRoute={NavigationRoutes.MapSearchDetails}
    mapKey="mapSearch"
    searchKey="loadSearch"
  />
);

export const MapCompanySearchList = () => (
  <ClusterList
    actions={companyMapSearchActions}
    detailsRoute={NavigationRoutes.CompanyMapSearchDetails}
    mapKey="companyMapSearch"
    searchKey="companySearch"
  />
);
