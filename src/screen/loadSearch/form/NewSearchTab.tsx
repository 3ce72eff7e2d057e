/*
 * Shows the main search form and passes each search on together with whether the results should
 * open on the map. On mounting it requests the load counter setting, which decides if the form
 * shows a count, and fetches the recent searches if no valid last search is stored.
 */
import { useState } from 'react';
import { SearchForm } from '@/component/loadSearch/form/SearchForm';
import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { fetchLoadCount } from '@/store/loadSearch/actions';
import { isValidSearch } from '@/store/loadSearch/core/requests';
import { mainSearch } from '@/store/loadSearch/searches';
import { fetchRecentSearches } from '@/store/loadSearch/stored/actions';
import { getDisplayLoadCounterSetting } from '@/store/loadSearchSettings/actions';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { ViewField } from '@/util/domain/view';

/** On a new device the service knows better than the app what was searched last. */
const useLastSearchOfService = () => {
  // State keeps the value of the first render. A search made later makes the stored request valid,
  // but doesn't change this decision.
  const [isNeeded] = useState(useSelector(state => !isValidSearch(state.loadSearch.lastSearchRequest)));
  // When the fetch isn't needed, the list holds false in its place.
  useNeeds(() => [isNeeded && fetchRecentSearches()], []);
};

type Props = { onSearch: (request: LoadSearchRequest, isOnMap: boolean) => void };

export const NewSearchTab = ({ onSearch }: Props) => {
  const { appViewOption, shouldDisplayLoadCounter } = useSelector(state => state.loadSearchSettings);
  useNeeds(() => [getDisplayLoadCounterSetting()], []);
  useLastSearchOfService();
  return (
    <SearchForm
      fetchCount={fetchLoadCount}
      isPickupRequired
      onSearch={request => onSearch(request, appViewOption.field === ViewField.Map)}
      search={mainSearch}
      showsCount={shouldDisplayLoadCounter}
      testID="new_search"
    />
  );
};
