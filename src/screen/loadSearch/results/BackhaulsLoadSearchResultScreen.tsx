/*
 * Searches for backhauls when the screen opens and again when the order or the pickup dates
 * change. Each of these searches goes through one function, which writes the order into the
 * request's metadata and adds the radius before dispatching. The request, dates, filters and order
 * are read from the store, while the result list comes from a hook bound to the backhauls
 * instance. Leaving the screen clears the backhauls.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { createDatePickerNavigationParameters } from '@/component/loadSearch/form/datePickerParams';
import { SearchCriteriaSummary } from '@/component/loadSearch/header/LoadSearchHeader';
import {
  type FilterChange,
  FilterFields,
  SearchFilterBar,
} from '@/component/loadSearch/header/SearchFilterBar';
import { LoadSearchResults } from '@/component/loadSearch/results/list/LoadSearchResults';
import { useResultList } from '@/component/loadSearch/results/useResultList';
import { createFilterLoadSortingNavigationParams } from '@/component/loadSearch/sorting/params';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useAutoRefresh } from '@/component/ui/hooks/useAutoRefresh';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation, useNavigationOptions } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { backhaulsActions, backhaulsInstance } from '@/store/backhauls/actions';
import { updateBackhaulsFilters } from '@/store/backhaulsFilters/actions';
import { applyFiltersToRequest } from '@/store/searchForm/converters';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { addRadius } from '@/util/location/radius';
import {
  didSortByChange,
  keySortByToLoadSearchSort,
  type KeysSortByOption,
  turnedRound,
} from '@/util/search/sortOptions';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

const { BackhaulsLoadSearchResult, FilterLoadSort, DatePicker } = NavigationRoutes;
/**
 * One shared array, so the fallback keeps the same reference from render to render while no dates
 * are stored.
 */
const NO_DATES: readonly string[] = [];

/** Loads that bring the truck back from where another load ends. Their order is theirs alone. */
export const BackhaulsLoadSearchResultScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const request = useSelector(state => state.backhauls.listSearchRequest);
  const filters = useSelector(state => state.backhaulsFilters.filters);
  const dates = useSelector(state => state.datePicker.datesMap[BackhaulsLoadSearchResult]) ?? NO_DATES;
  const sortBy = useSelector(state => state.backhauls.sortBy);
  // State keeps the value of the first render. The order of the main search is thus only the
  // starting point, and a later change to it does not reach this screen.
  const [firstSort] = useState(useSelector(state => state.loadSearch.sortBy));
  const list = useResultList(backhaulsInstance);
  const { totalLoadsCount, isLoading, searchLoads } = list;

  // Without a second argument the search keeps the current backhauls order. The order is written
  // over whatever the criteria carried in their metadata, so a request from elsewhere cannot bring
  // its own.
  const search = useLatest((criteria: LoadSearchRequest, sort: KeysSortByOption = sortBy) => {
    const metadata = { ...criteria.metadata, sortBy: keySortByToLoadSearchSort(sort) };
    dispatch(backhaulsActions.searchBackhaulsLoads(addRadius({ ...criteria, metadata })));
  });
  const start = useLatest(() => search(request, firstSort));
  // The effect runs again if start changes identity, so start has to stay the same function for
  // the opening search to happen once.
  useEffect(() => start(), [start]);
  // The outer arrow returns the cleanup, so the clearing happens on leaving and not on opening.
  useEffect(() => () => void dispatch(backhaulsActions.clearBackhauls()), [dispatch]);
  useAutoRefresh(() => dispatch(backhaulsActions.performAutoRefresh()), !isLoading);

  const title = t(T.routing.backhauls);
  // With 12 loads the title begins with "12"; with none the number is left out.
  const countedTitle = totalLoadsCount > 0 ? `${totalLoadsCount} ${title}` : title;
  useNavigationOptions(useMemo(() => ({ title: countedTitle }), [countedTitle]));

  const change = ({ type, value }: FilterChange) => {
    if (type === FilterFields.SortBy) {
      // An order that didSortByChange does not report as new starts no search, whereas a change of
      // dates searches every time.
      if (didSortByChange(value, sortBy)) search(request, value);
      return;
    }
    // The new dates are merged in by hand for the search below, because filters still holds the
    // old ones in this render even after the dispatch.
    const datesSelected = [...value];
    dispatch(updateBackhaulsFilters({ datesSelected }));
    search(applyFiltersToRequest({ ...filters, datesSelected }, request));
  };

  // The direction button and the sorting screen both come through here, so both get the same check
  // for a real change.
  const sort = (value: KeysSortByOption) => change({ type: FilterFields.SortBy, value });

  return (
    <ScreenView testID="backhaul_results">
      <SearchCriteriaSummary searchRequest={request} />
      <SearchFilterBar
        isBackhaul
        onChangeSortDirection={() => sort(turnedRound(sortBy))}
        onFiltersChange={change}
        onPickupDate={() =>
          navigatePush(
            navigation,
            DatePicker,
            createDatePickerNavigationParameters(BackhaulsLoadSearchResult, dates),
            'DatePicker_backhauls',
          )
        }
        onSortBy={() =>
          navigatePush(
            navigation,
            FilterLoadSort,
            createFilterLoadSortingNavigationParams({ sortSelection: sortBy, onSortChange: sort }),
            'FilterLoadSort_backhauls',
          )
        }
        sortBy={sortBy}
      />
      <LoadSearchResults
        {...list}
        isBackhauls
        searchLoads={useCallback(
          (again?: LoadSearchRequest) => (again ? search(again) : searchLoads()),
          [search, searchLoads],
        )}
        searchRequest={request}
        shouldHideSimilarButtons={false}
      />
    </ScreenView>
  );
};
