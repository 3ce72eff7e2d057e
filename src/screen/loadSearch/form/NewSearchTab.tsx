import { useCallback, useEffect, useState } from 'react';
import { SearchForm, type SearchFormBinding } from '@/component/loadSearch/form/SearchForm';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { NavigationRoutes } from '@/wiring/routes';
import { fetchLoadCount } from '@/store/loadSearch/actions';
import { isValidSearch } from '@/store/loadSearch/core/requests';
import { fetchRecentSearches } from '@/store/loadSearch/stored/actions';
import { getDisplayLoadCounterSetting } from '@/store/loadSearchSettings/actions';
import { loadSearchFormActions } from '@/store/searchForm/actions';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { ViewField } from '@/util/domain/view';

const binding: SearchFormBinding = {
  formKey: 'loadSearchForm',
  searchKey: 'loadSearch',
  form: loadSearchFormActions,
  dateKey: NavigationRoutes.LoadSearch,
  datePickerKey: 'DatePicker_newSearchTab',
  pickupRoute: NavigationRoutes.PickupLocationPicker,
  dropoffRoute: NavigationRoutes.DropoffLocationPicker,
  tripLengthRoute: NavigationRoutes.TripLength,
  trailerTypeRoute: NavigationRoutes.TrailerType,
  myTruckRoute: NavigationRoutes.MyTruckSelectScreen,
};

/** On a new device the service knows better than the app what was searched last. */
const useLastSearchOfService = () => {
  const dispatch = useDispatch();
  const [isNeeded] = useState(useSelector(state => !isValidSearch(state.loadSearch.lastSearchRequest)));
  useEffect(() => {
    if (isNeeded) dispatch(fetchRecentSearches());
  }, [dispatch, isNeeded]);
};

type Props = { onSearch: (request: LoadSearchRequest, isOnMap: boolean) => void };

export const NewSearchTab = ({ onSearch }: Props) => {
  const dispatch = useDispatch();
  const { appViewOption, shouldDisplayLoadCounter } = useSelector(state => state.loadSearchSettings);
  useEffect(() => {
    dispatch(getDisplayLoadCounterSetting());
  }, [dispatch]);
  useLastSearchOfService();
  return (
    <SearchForm
      binding={binding}
      fetchCount={useCallback((request: LoadSearchRequest) => dispatch(fetchLoadCount(request)), [dispatch])}
      isPickupRequired
      onSearch={request => onSearch(request, appViewOption.field === ViewField.Map)}
      showsCount={shouldDisplayLoadCounter}
      testID="new_search"
    />
  );
};
