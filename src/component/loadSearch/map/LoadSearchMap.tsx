/*
 * Hands the main search's map actions, list route and state keys to the shared SearchMap
 * component.
 */
import { NavigationRoutes } from '@/wiring/routes';
import { mapSearchActions } from '@/store/mapSearch/actions';
import { SearchMap } from './SearchMap';

export const LoadSearchMap = () => (
  <SearchMap
    actions={mapSearchActions}
    listRoute={NavigationRoutes.MapSearchList}
    mapKey="mapSearch"
    searchKey="loadSearch"
  />
);
