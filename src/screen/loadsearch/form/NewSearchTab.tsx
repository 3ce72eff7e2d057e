/*
 * The form for a new load search, with a button that tells how many loads match. Fields live in
 * the store: the sections change them through bound actions, and hooks fill the form from the last
 * search, carry over picked dates and keep the count up to date. Locations, dates, trip length,
 * truck and trailer types are chosen on screens pushed from here. Pressing the button turns the
 * filters and the current order into a request and hands it to the parent, which decides what to
 * do with it.
 */
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { AvailableCapacitySection } from '@/component/searchform/AvailableCapacitySection';
import { DateLocationSection } from '@/component/searchform/DateLocationSection';
import { createDatePickerNavigationParameters } from '@/component/searchform/datePickerParams';
import {
  useDatesOfPicker,
  useLiveCount,
  usePowerOnlySizes,
  useSmallTruckOffer,
} from '@/component/searchform/upkeep';
import { FullWidthButton } from '@/component/ui/button/FullWidthButton';
import { ColoredScrollView } from '@/component/ui/container/containers';
import { useDispatch, useReduxSelector, useSelector } from '@/component/ui/hooks/store';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { navigatePush } from '@/navigation/navigateUtil';
import { NavigationRoutes } from '@/navigation/routes';
import { setDateSelection } from '@/store/datePicker/actions';
import { fetchLoadCount } from '@/store/loadSearch/actions';
import { getDisplayLoadCounterSetting } from '@/store/loadSearchSettings/actions';
import { loadSearchFormActions } from '@/store/searchForm/actions';
import { searchRequestFrom } from '@/store/searchForm/converters';
import { Focus, type SearchFormFilters } from '@/store/searchForm/types';
import { ViewField } from '@/util/domain/view';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';

const { DatePicker, LoadSearch } = NavigationRoutes;

type ButtonState = {
  hasPickedLocation: boolean;
  isCounting: boolean;
  /** Matching loads, once they are known. */
  count?: number;
  showsCount?: boolean;
};

/**
 * The order of the checks matters. A missing location comes first, so a count from earlier is not
 * shown for a form that cannot be searched, and loading comes before the count, so an outdated
 * number is not shown either.
 */
const buttonTitle = ({ hasPickedLocation, isCounting, count, showsCount }: ButtonState): string => {
  const { searchButton } = T.loadSearch;
  const { noLoadsAvailable, seeCountLoads } = T.common.loadSearch;
  if (!hasPickedLocation) return t(searchButton.noLocationLabel);
  if (isCounting) return t(searchButton.loading);
  if (count === undefined) return t(searchButton.noCountlabel);
  // Zero is announced even when the counter is switched off. For 12 loads the number appears only
  // if showsCount is true; otherwise the plain search label is used.
  if (count === 0) return t(noLoadsAvailable);
  return showsCount ? t(seeCountLoads, { count }) : t(T.common.load.Search);
};

/**
 * Binds the form's actions to dispatch once, so the functions keep their identity between renders
 * and can be handed to the hooks below without setting them off each time.
 */
const useFormActions = () => {
  const dispatch = useDispatch();
  return useMemo(() => {
    const form = loadSearchFormActions;
    return {
      swap: () => dispatch(form.swapLocations()),
      setRadius: (focus: Focus, radius: number) => dispatch(form.setRadius(focus, radius)),
      setLocationEditFocus: (focus: Focus) => dispatch(form.setLocationEditFocus(focus)),
      updateFormFields: (fields: Partial<SearchFormFilters>) => dispatch(form.updateFormFields(fields)),
      updateLocationTextInput: (text: string, focus: Focus) =>
        dispatch(form.updateLocationTextInput(text, focus)),
      // Empties the dates kept for the date picker under this route, not the form's own field. The
      // form follows through useDatesOfPicker, which is given the same route.
      clearDates: () => dispatch(setDateSelection(LoadSearch, [])),
      fetchCount: (request: LoadSearchRequest) => dispatch(fetchLoadCount(request)),
    };
  }, [dispatch]);
};

/** The form shows the last search until the user changes something, also when he comes back to it later. */
const useLastSearch = () => {
  const dispatch = useDispatch();
  const lastSearch = useSelector(state => state.loadSearch.lastSearchRequest);
  // Compares references, not contents: a new request object fills the form again even if its
  // values are equal.
  const isFilled = useSelector(state => state.loadSearchForm.filledFrom === lastSearch);
  useEffect(() => {
    // Relies on updateFormData recording lastSearch as filledFrom. The form then counts as filled,
    // and the user's later changes are not overwritten when the tab is mounted again.
    if (!isFilled) dispatch(loadSearchFormActions.updateFormData(lastSearch));
  }, [dispatch, isFilled, lastSearch]);
};

/**
 * Routes that open without parameters or preparation. The date picker needs parameters and the
 * trailer types need a call beforehand, so both are pushed separately.
 */
type OpenedPicker =
  | NavigationRoutes.PickupLocationPicker
  | NavigationRoutes.DropoffLocationPicker
  | NavigationRoutes.TripLength
  | NavigationRoutes.MyTruckSelectScreen;

/**
 * isOnMap tells the parent whether the chosen view is the map.
 */
type Props = { onSearch: (request: LoadSearchRequest, isOnMap: boolean) => void };

export const NewSearchTab = ({ onSearch }: Props) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const scrollView = useRef<ScrollView>(null);
  // These two are taken out because the rest is spread onto the date and location section as its
  // props.
  const { clearDates, fetchCount, ...actions } = useFormActions();
  const { updateFormFields } = actions;
  const { filters, pickup, dropoff, hasPickedLocation, locationEditFocus } = useSelector(
    state => state.loadSearchForm,
  );
  const { count, isFetchingCount, sortBy, isOnMap, showsCount } = useReduxSelector(
    ({ loadSearch, loadSearchSettings }) => ({
      count: loadSearch.totalLoadsCountSearchForm,
      isFetchingCount: loadSearch.isFetchingCount,
      sortBy: loadSearch.sortBy,
      isOnMap: loadSearchSettings.appViewOption.field === ViewField.Map,
      showsCount: loadSearchSettings.shouldDisplayLoadCounter,
    }),
  );

  // Asks for the counter setting when the tab mounts. While showsCount is undefined, the button
  // falls back to the plain search label.
  useEffect(() => {
    dispatch(getDisplayLoadCounterSetting());
  }, [dispatch]);
  useLastSearch();
  useDatesOfPicker(LoadSearch, filters, updateFormFields);
  usePowerOnlySizes(filters, updateFormFields);
  // Returns a function that has to be called just before the trailer type screen is opened from
  // this form.
  const expectTrailerTypes = useSmallTruckOffer(filters, 'loadSearchForm.filters', updateFormFields);
  const isAboutToCount = useLiveCount(filters, sortBy, fetchCount);

  // Returns a press handler and does not navigate itself, so it can be called while rendering.
  const open = (route: OpenedPicker) => () => navigatePush(navigation, route);
  // Either flag is enough for the button to show that it is loading instead of the last count.
  const isCounting = isAboutToCount || isFetchingCount;
  const title = buttonTitle({ hasPickedLocation, isCounting, count, showsCount });

  // The ref is read when the timer fires, not when it is set, so nothing is scrolled if the form
  // is gone by then.
  const showMoreFilters = useCallback((y: number) => {
    // What opens below has to be there before there is room to scroll.
    setTimeout(() => scrollView.current?.scrollTo({ y, animated: true }), 0);
  }, []);

  // Only a missing location disables the button. A running count just shows as loading, and
  // without a location not even that, since the title then asks for one. The same title is used as
  // accessibility label, so the count is read out too.
  return (
    <ScreenView testID="new_search">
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
          isPickupRequired
          onClearPickupDatePress={clearDates}
          onDropoffPress={open(NavigationRoutes.DropoffLocationPicker)}
          onPickupDatePress={() =>
            navigatePush(
              navigation,
              DatePicker,
              createDatePickerNavigationParameters(LoadSearch, filters.datesSelected),
              'DatePicker_newSearchTab',
            )
          }
          onPickupPress={open(NavigationRoutes.PickupLocationPicker)}
          onTripLengthPress={open(NavigationRoutes.TripLength)}
          pickup={pickup}
          selectedDates={filters.datesSelected}
        />
        <AvailableCapacitySection
          filters={filters}
          isFetchingCount={isFetchingCount}
          onMoreFiltersExpand={showMoreFilters}
          onMyTruckPress={open(NavigationRoutes.MyTruckSelectScreen)}
          onTrailerTypePress={() => {
            // Comes before the push, which is why this row does not use open as the other pickers
            // do.
            expectTrailerTypes();
            navigatePush(navigation, NavigationRoutes.TrailerType);
          }}
          updateFormFields={updateFormFields}
        />
      </ColoredScrollView>
      <FullWidthButton
        accessibilityLabel={title}
        disabled={!hasPickedLocation}
        isLoading={hasPickedLocation && isCounting}
        onPress={() => onSearch(searchRequestFrom(filters, sortBy), isOnMap)}
        testID="search_button"
        title={title}
      />
    </ScreenView>
  );
};

const styles = StyleSheet.create({ form: { paddingTop: Spacing.InterSection } });
