import { useCallback, useEffect, useMemo, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { T, t } from '@/i18n/t';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { setDateSelection } from '@/store/datePicker/actions';
import type { loadSearchFormActions } from '@/store/searchForm/actions';
import { searchRequestFrom } from '@/store/searchForm/converters';
import type { Focus, SearchFormFilters } from '@/store/searchForm/types';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { FullWidthButton } from '@/component/ui/button/FullWidthButton';
import { ColoredScrollView } from '@/component/ui/container/containers';
import { useDispatch, useReduxSelector, useSelector } from '@/component/ui/hooks/store';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { AvailableCapacitySection } from './AvailableCapacitySection';
import { DateLocationSection } from './DateLocationSection';
import { createDatePickerNavigationParameters } from './datePickerParams';
import { useDatesOfPicker, useLiveCount, usePowerOnlySizes, useSmallTruckOffer } from './upkeep';

type ButtonState = {
  hasPickedLocation: boolean;
  isCounting: boolean;
  /** Matching loads, once they are known. */
  count?: number;
  showsCount?: boolean;
};

const buttonTitle = ({ hasPickedLocation, isCounting, count, showsCount }: ButtonState): string => {
  const { searchButton } = T.loadSearch;
  const { noLoadsAvailable, seeCountLoads } = T.common.loadSearch;
  if (!hasPickedLocation) return t(searchButton.noLocationLabel);
  if (isCounting) return t(searchButton.loading);
  if (count === undefined) return t(searchButton.noCountlabel);
  if (count === 0) return t(noLoadsAvailable);
  return showsCount ? t(seeCountLoads, { count }) : t(T.common.load.Search);
};

type ButtonProps = Omit<ButtonState, 'count'> &
  Pick<SearchFormBinding, 'searchKey'> & { onPress: () => void };

/** Apart from the form, which a new count does not concern. */
const SearchButton = ({ searchKey, onPress, ...state }: ButtonProps) => {
  const count = useSelector(({ [searchKey]: search }) => search.totalLoadsCountSearchForm);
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

/** One of the forms in which a search is edited, with the screens that belong to it. */
export type SearchFormBinding = {
  formKey: 'loadSearchForm' | 'companySearchForm';
  searchKey: 'loadSearch' | 'companySearch';
  form: typeof loadSearchFormActions;
  /** The date picker keeps the form's days under the name of this route. */
  dateKey: NavigationRoutes.LoadSearch | NavigationRoutes.CompanyLoadSearch;
  datePickerKey: string;
  pickupRoute: NavigationRoutes.PickupLocationPicker | NavigationRoutes.CompanySearchPickupLocationPicker;
  dropoffRoute: NavigationRoutes.DropoffLocationPicker | NavigationRoutes.CompanySearchDropoffLocationPicker;
  tripLengthRoute: NavigationRoutes.TripLength | NavigationRoutes.CompanySearchTripLength;
  trailerTypeRoute: NavigationRoutes.TrailerType | NavigationRoutes.CompanySearchTrailerType;
  myTruckRoute: NavigationRoutes.MyTruckSelectScreen | NavigationRoutes.CompanySearchMyTruckSelectScreen;
};

type OpenedRoute = SearchFormBinding['pickupRoute' | 'dropoffRoute' | 'tripLengthRoute' | 'myTruckRoute'];

const useFormActions = ({ form, dateKey }: SearchFormBinding) => {
  const dispatch = useDispatch();
  return useMemo(
    () => ({
      swap: () => dispatch(form.swapLocations()),
      setRadius: (focus: Focus, radius: number) => dispatch(form.setRadius(focus, radius)),
      setLocationEditFocus: (focus: Focus) => dispatch(form.setLocationEditFocus(focus)),
      updateFormFields: (fields: Partial<SearchFormFilters>) => dispatch(form.updateFormFields(fields)),
      updateLocationTextInput: (text: string, focus: Focus) =>
        dispatch(form.updateLocationTextInput(text, focus)),
      clearDates: () => dispatch(setDateSelection(dateKey, [])),
    }),
    [dispatch, form, dateKey],
  );
};

/** The form shows the last search until the user changes something, also when he comes back to it later. */
const useLastSearch = ({ formKey, searchKey, form }: SearchFormBinding) => {
  const dispatch = useDispatch();
  const lastSearch = useSelector(state => state[searchKey].lastSearchRequest);
  const isFilled = useSelector(state => state[formKey].filledFrom === lastSearch);
  useEffect(() => {
    if (!isFilled) dispatch(form.updateFormData(lastSearch));
  }, [dispatch, form, isFilled, lastSearch]);
};

type Props = {
  binding: SearchFormBinding;
  isPickupRequired: boolean;
  showsCount?: boolean;
  fetchCount: (request: LoadSearchRequest) => void;
  onSearch: (request: LoadSearchRequest) => void;
  testID: string;
};

/** Where, when and with what truck; the button below tells how many loads fit. */
export const SearchForm = ({
  binding,
  isPickupRequired,
  showsCount,
  fetchCount,
  onSearch,
  testID,
}: Props) => {
  const { formKey, searchKey, dateKey } = binding;
  const navigation = useNavigation();
  const scrollView = useRef<ScrollView>(null);
  const { clearDates, ...actions } = useFormActions(binding);
  const { updateFormFields } = actions;
  const { filters, pickup, dropoff, hasPickedLocation, locationEditFocus } = useSelector(
    state => state[formKey],
  );
  const { isFetchingCount, sortBy } = useReduxSelector(({ [searchKey]: search }) => ({
    isFetchingCount: search.isFetchingCount,
    sortBy: search.sortBy,
  }));

  useLastSearch(binding);
  useDatesOfPicker(dateKey, filters, updateFormFields);
  usePowerOnlySizes(filters, updateFormFields);
  const expectTrailerTypes = useSmallTruckOffer(filters, `${formKey}.filters`, updateFormFields);
  const isAboutToCount = useLiveCount(filters, sortBy, fetchCount);

  const open = (route: OpenedRoute) => () => navigatePush(navigation, route);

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
          onDropoffPress={open(binding.dropoffRoute)}
          onPickupDatePress={() =>
            navigatePush(
              navigation,
              NavigationRoutes.DatePicker,
              createDatePickerNavigationParameters(dateKey, filters.datesSelected),
              binding.datePickerKey,
            )
          }
          onPickupPress={open(binding.pickupRoute)}
          onTripLengthPress={open(binding.tripLengthRoute)}
          pickup={pickup}
          selectedDates={filters.datesSelected}
        />
        <AvailableCapacitySection
          filters={filters}
          isFetchingCount={isFetchingCount}
          onMoreFiltersExpand={showMoreFilters}
          onMyTruckPress={open(binding.myTruckRoute)}
          onTrailerTypePress={() => {
            expectTrailerTypes();
            navigatePush(navigation, binding.trailerTypeRoute);
          }}
          updateFormFields={updateFormFields}
        />
      </ColoredScrollView>
      <SearchButton
        hasPickedLocation={hasPickedLocation}
        isCounting={isAboutToCount || isFetchingCount}
        onPress={() => onSearch(searchRequestFrom(filters, sortBy))}
        searchKey={searchKey}
        showsCount={showsCount}
      />
    </ScreenView>
  );
};

const styles = StyleSheet.create({ form: { paddingTop: Spacing.InterSection } });
