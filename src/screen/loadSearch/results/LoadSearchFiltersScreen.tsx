/*
 * Sets up the shared filter component for the main search, giving it the list to filter, the
 * function that searches again and the screens on which single filters are edited.
 */
import { SearchFilters } from '@/component/loadSearch/filters/SearchFilters';
import { useSearchAgain } from '@/component/loadSearch/results/useSearchAgain';
import { useSelector } from '@/component/ui/hooks/store';
import { mainSearch } from '@/store/loadSearch/searches';
import { FilterType } from '@/util/search/filterModel';
import { NavigationRoutes } from '@/wiring/routes';

/**
 * Maps a filter type to the route of its value screen; a new type with a screen of its own needs
 * an entry here.
 */
const valueRoutes = {
  [FilterType.TrailerSpecifications]: NavigationRoutes.TrailerSpecification,
  [FilterType.CreditRating]: NavigationRoutes.CreditRatingRange,
  [FilterType.DaysToPay]: NavigationRoutes.CreditRatingDaysToPay,
  [FilterType.PostedAge]: NavigationRoutes.LoadSearchPostedAgeFilterScreen,
};

/**
 * Only an explicit false hides the count, so it is shown while the setting is still undefined.
 */
export const LoadSearchFiltersScreen = () => (
  <SearchFilters
    buttonTestID="filter_results"
    list={mainSearch.list}
    search={useSearchAgain(mainSearch)}
    showsCount={useSelector(state => state.loadSearchSettings.shouldDisplayLoadCounter !== false)}
    testID="load_search_filters"
    valueRoutes={valueRoutes}
  />
);
