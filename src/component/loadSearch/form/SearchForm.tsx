/*
 * Draws the load search form and its search button from two store slices that the `search` prop
 * names by key: the form's slice holds the filters and locations, the list's slice the last
 * request, the sort order and the count. What the user enters goes out as dispatched actions and
 * comes back through the selectors. The hooks called at the top of the form get the same filters
 * and write back through the same `updateFormFields`. A press on the button turns the filters and
 * the sort order into a request for `onSearch`, while the other fields push their own screens.
 */
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { FullWidthButton } from '@/component/ui/button/FullWidthButton';
import { ColoredScrollView } from '@/component/ui/container/containers';
import { useDispatch, useReduxSelector, useSelector } from '@/component/ui/hooks/store';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { AppAction } from '@/store/core/types';
import { setDateSelection } from '@/store/datePicker/actions';
import type { LoadList } from '@/store/loadSearch/core/createLoadSearch';
import type { Search } from '@/store/loadSearch/searches';
import { searchRequestFrom } from '@/store/searchForm/converters';
import type { Focus, SearchFormFilters } from '@/store/searchForm/types';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { AvailableCapacitySection } from './AvailableCapacitySection';
import { DateLocationSection } from './DateLocationSection';
import { createDatePickerNavigationParameters } from './datePickerParams';
import { useDatesOfPicker, useLiveCount, usePowerOnlySizes, useSmallTruckOffer } from './upkeep';

type ButtonState = {
  hasPickedLocation: boolean;
  isCounting: boolean;
  /** Matching loads, once they are known. */
  count?: number;
  /**
   * Without it a count above zero is not told: the button then has the plain search title.
   */
  showsCount?: boolean;
};

/**
 * The order of the checks matters. A missing location wins over everything, and a running count
 * hides the old number, which no longer fits the filters. Zero is told even without `showsCount`.
 * With a location, no count running and `showsCount` set, a count of 12 gives the `seeCountLoads`
 * text with 12, a count of 0 gives `noLoadsAvailable`.
 */
const buttonTitle = ({ hasPickedLocation, isCounting, count, showsCount }: ButtonState): string => {
  const { searchButton } = T.loadSearch;
  const { noLoadsAvailable, seeCountLoads } = T.common.loadSearch;
  if (!hasPickedLocation) return t(searchButton.noLocationLabel);
  if (isCounting) return t(searchButton.loading);
  if (count === undefined) return t(searchButton.noCountlabel);
  if (count === 0) return t(noLoadsAvailable);
  return showsCount ? t(seeCountLoads, { count }) : t(T.common.load.Search);
};

/**
 * `count` is left out because the button reads it from the store itself; the other parts of the
 * state come from the form.
 */
type ButtonProps = Omit<ButtonState, 'count'> & { list: LoadList; onPress: () => void };

/** Apart from the form, which a new count does not concern. */
const SearchButton = ({ list, onPress, ...state }: ButtonProps) => {
  // The slice is picked by a computed key, so the same button serves any list that a `Search`
  // brings along.
  const count = useSelector(({ [list.key]: found }) => found.totalLoadsCountSearchForm);
  // Title and accessibility label are the same text. Without a location the button is disabled and
  // shows no loading state, even if a count is running.
  const title = buttonTitle({ ...state, count });
  return (
    <FullWidthButton
      accessibilityLabel={title}
      disabled={!state.hasPickedLocation}
      isLoading={state.hasPickedLocation && state.isCounting}
      onPress={onPress}
      testID="search_button"
      title={title}
    />
  );
};

/**
 * Binds the form's action creators to `dispatch`, so that the sections below need not know the
 * store.
 */
const useFormActions = ({ form: { actions }, routes }: Search) => {
  const dispatch = useDispatch();
  // The memo keeps the handlers identical between renders as long as the search stays the same.
  // `updateFormFields` goes into several hooks, which would otherwise get a new function at each
  // render.
  return useMemo(
    () => ({
      swap: () => dispatch(actions.swapLocations()),
      setRadius: (focus: Focus, radius: number) => dispatch(actions.setRadius(focus, radius)),
      setLocationEditFocus: (focus: Focus) => dispatch(actions.setLocationEditFocus(focus)),
      updateFormFields: (fields: Partial<SearchFormFilters>) => dispatch(actions.updateFormFields(fields)),
      updateLocationTextInput: (text: string, focus: Focus) =>
        dispatch(actions.updateLocationTextInput(text, focus)),
      // The days are kept under the name of the form's route, not in the form's slice, so clearing
      // them means selecting an empty list there.
      clearDates: () => dispatch(setDateSelection(routes.form, [])),
    }),
    [actions, dispatch, routes],
  );
};

/** The form shows the last search until the user changes something, also when he comes back to it later. */
const useLastSearch = ({ form, list }: Search) => {
  const dispatch = useDispatch();
  const lastSearch = useSelector(state => state[list.key].lastSearchRequest);
  // Compared by identity: a new request object refills the form even if its content equals the old
  // one. Edits leave the form alone as long as `filledFrom` still is the last request.
  const isFilled = useSelector(state => state[form.key].filledFrom === lastSearch);
  useEffect(() => {
    if (!isFilled) dispatch(form.actions.updateFormData(lastSearch));
  }, [dispatch, form, isFilled, lastSearch]);
};

type Props = {
  search: Search;
  isPickupRequired: boolean;
  showsCount?: boolean;
  /**
   * Only creates the action for a count; it is handed to `useLiveCount` together with the filters
   * and the sort order.
   */
  fetchCount: (request: LoadSearchRequest) => AppAction;
  /**
   * Gets the request as built at the moment of the press, so it has the filters shown then.
   */
  onSearch: (request: LoadSearchRequest) => void;
  testID: string;
};

/** Where, when and with what truck; the button below tells how many loads fit. */
export const SearchForm = ({ search, isPickupRequired, showsCount, fetchCount, onSearch, testID }: Props) => {
  const { form, list, routes } = search;
  const navigation = useNavigation();
  const scrollView = useRef<ScrollView>(null);
  // `clearDates` is taken out because the date section wants it under another name; the remaining
  // actions are spread into that section as they are.
  const { clearDates, ...actions } = useFormActions(search);
  const { updateFormFields } = actions;
  const { filters, pickup, dropoff, hasPickedLocation, locationEditFocus } = useSelector(
    state => state[form.key],
  );
  const { isFetchingCount, sortBy } = useReduxSelector(({ [list.key]: found }) => ({
    isFetchingCount: found.isFetchingCount,
    sortBy: found.sortBy,
  }));

  useLastSearch(search);
  // `routes.form` is the name under which the picked days are filed. It has to be the same here,
  // in `clearDates` and in the parameters for the date picker, or the form would look for its days
  // in the wrong place.
  useDatesOfPicker(routes.form, filters, updateFormFields);
  usePowerOnlySizes(filters, updateFormFields);
  // The path has the shape of the keys in `filtersAt` of the small truck dialog, such as
  // "loadSearchForm.filters". The returned function is called just before the trailer type screen
  // opens.
  const expectTrailerTypes = useSmallTruckOffer(filters, `${form.key}.filters`, updateFormFields);
  // Joined with `isFetchingCount` for the button, so that it shows loading in both phases and not
  // an outdated count in between.
  const isAboutToCount = useLiveCount(filters, sortBy, fetchCount);

  // Takes the route first and returns the press handler, so `open(routes.pickup)` during a render
  // does not navigate yet.
  const open = (route: Search['routes']['pickup' | 'dropoff' | 'tripLength' | 'myTruck']) => () =>
    navigatePush(navigation, route);

  // Needs no dependencies because it reads the ref only when the timer fires; the optional call
  // covers a form that is gone by then.
  const showMoreFilters = useCallback((y: number) => {
    // What opens below has to be there before there is room to scroll.
    setTimeout(() => scrollView.current?.scrollTo({ y, animated: true }), 0);
  }, []);

  return (
    <ScreenView testID={testID}>
      <ColoredScrollView
        backgroundColor={ColorGroup.BACKGROUND}
        contentContainerStyle={styles.form}
        keyboardShouldPersistTaps="handled"
        ref={scrollView}
      >
        <DateLocationSection
          {...actions}
          currentFocus={locationEditFocus}
          dropoff={dropoff}
          filters={filters}
          hasPickedLocation={hasPickedLocation}
          isPickupRequired={isPickupRequired}
          onClearPickupDatePress={clearDates}
          onDropoffPress={open(routes.dropoff)}
          onPickupDatePress={() =>
            navigatePush(
              navigation,
              NavigationRoutes.DatePicker,
              createDatePickerNavigationParameters(routes.form, filters.datesSelected),
              search.datePickerKey,
            )
          }
          onPickupPress={open(routes.pickup)}
          onTripLengthPress={open(routes.tripLength)}
          pickup={pickup}
          selectedDates={filters.datesSelected}
        />
        <AvailableCapacitySection
          filters={filters}
          isFetchingCount={isFetchingCount}
          onMoreFiltersExpand={showMoreFilters}
          onMyTruckPress={open(routes.myTruck)}
          onTrailerTypePress={() => {
            // Comes before the navigation, so that the hook already expects new types when the
            // picker screen changes them.
            expectTrailerTypes();
            navigatePush(navigation, routes.trailerType);
          }}
          updateFormFields={updateFormFields}
        />
      </ColoredScrollView>
      <SearchButton
        hasPickedLocation={hasPickedLocation}
        isCounting={isAboutToCount || isFetchingCount}
        list={list}
        onPress={() => onSearch(searchRequestFrom(filters, sortBy))}
        showsCount={showsCount}
      />
    </ScreenView>
  );
};

const styles = StyleSheet.create({ form: { paddingTop: Spacing.InterSection } });
