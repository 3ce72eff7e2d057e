import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import type { Search } from '@/store/loadSearch/searches';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { ViewField } from '@/util/domain/view';

/** The results show on a map instead of in a list. */
export const useIsMap = ({ viewOf }: Search) => useSelector(state => viewOf(state).field === ViewField.Map);

/** Searches with other criteria where the results are shown: in the list or on the map. */
export const useSearchAgain = (search: Search) => {
  const dispatch = useDispatch();
  const isMap = useIsMap(search);
  return (request: LoadSearchRequest) => {
    dispatch(isMap ? search.map.actions.fetchGeoLoads(request) : search.list.actions.searchLoads(request));
  };
};
