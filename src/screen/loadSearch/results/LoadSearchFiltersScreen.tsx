import { SearchFilters } from '@/component/loadSearch/filters/SearchFilters';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { NavigationRoutes } from '@/wiring/routes';
import { loadSearchInstance, searchLoads } from '@/store/loadSearch/actions';
import { mapSearchActions } from '@/store/mapSearch/actions';
import { ViewField } from '@/util/domain/view';
import { FilterType } from '@/util/search/filterModel';

const valueRoutes = {
  [FilterType.TrailerSpecifications]: NavigationRoutes.TrailerSpecification,
  [FilterType.CreditRating]: NavigationRoutes.CreditRatingRange,
  [FilterType.DaysToPay]: NavigationRoutes.CreditRatingDaysToPay,
  [FilterType.PostedAge]: NavigationRoutes.LoadSearchPostedAgeFilterScreen,
};

export const LoadSearchFiltersScreen = () => {
  const dispatch = useDispatch();
  const { appViewOption, shouldDisplayLoadCounter } = useSelector(state => state.loadSearchSettings);
  const isMap = appViewOption.field === ViewField.Map;
  return (
    <SearchFilters
      actions={loadSearchInstance.actions}
      buttonTestID="filter_results"
      search={request => dispatch(isMap ? mapSearchActions.fetchGeoLoads(request) : searchLoads(request))}
      searchKey="loadSearch"
      showsCount={shouldDisplayLoadCounter !== false}
      testID="load_search_filters"
      valueRoutes={valueRoutes}
    />
  );
};
