/*
 * Turns flat form props into one value per end of the trip and passes each down through its own
 * React context, where `ABLocationSearchCriteria` reads them. Locations, radius, swap and trip
 * length settings go on as plain props. Edits travel the other way: a field calls its context
 * functions, which call the caller's functions with the right focus. The only thing dispatched to
 * the store here is the search for matching locations.
 */
import { useDispatch } from '@/component/ui/hooks/store';
import { fetchLocationMatch } from '@/store/locations/actions';
import { Focus, type SearchFormFilters } from '@/store/searchForm/types';
import { ABLocationSearchCriteria, type ABLocationSearchCriteriaProps } from './ABLocationSearchCriteria';
import { LocationDropoffContext, LocationPickupContext } from './locationContext';

type Props = Omit<ABLocationSearchCriteriaProps, 'onOriginPress' | 'onDestinationPress'> & {
  /** Texts of the fields. */
  pickup: string;
  dropoff: string;
  hasPickedLocation: boolean;
  currentFocus: Focus;
  updateFormFields: (fields: Partial<SearchFormFilters>) => void;
  updateLocationTextInput: (text: string, focus: Focus) => void;
  setLocationEditFocus: (focus: Focus) => void;
  onPickupPress: () => void;
  onDropoffPress: () => void;
  shouldDisableOrigin?: boolean;
  disabledLabel?: string;
};

/** The two ends of a trip. Pressing one opens the caller's picker; every change goes back to the caller. */
export const ABLocationPicker = ({
  pickup,
  dropoff,
  hasPickedLocation,
  currentFocus,
  updateFormFields,
  updateLocationTextInput,
  setLocationEditFocus,
  onPickupPress,
  onDropoffPress,
  shouldDisableOrigin = false,
  disabledLabel,
  ...criteria
}: Props) => {
  const dispatch = useDispatch();
  // Read without taking them out of `criteria`, because the child needs them too.
  const { originLocation, destLocation } = criteria;

  // Both fields share the caller's functions, so each gets versions bound to its own focus: typing
  // "Dal" in the dropoff field ends in `updateLocationTextInput('Dal', Focus.dropoff)`.
  const fieldOf = (focus: Focus) => ({
    fetchLocationMatch: (text: string, includeStates: boolean) =>
      dispatch(fetchLocationMatch(text, includeStates)),
    hasPickedLocation,
    setLocationEditFocus: () => setLocationEditFocus(focus),
    shouldAutoFocus: currentFocus === focus,
    updateFormFields,
    updateLocationTextInput: (text: string) => updateLocationTextInput(text, focus),
  });
  const origin = {
    ...fieldOf(Focus.pickup),
    value: pickup,
    location: originLocation,
    isDisabled: shouldDisableOrigin,
    disabledLabel,
  };
  // The caller can disable the origin but not this end, so it is fixed to enabled and gets no
  // label.
  const destination = {
    ...fieldOf(Focus.dropoff),
    value: dropoff,
    location: destLocation,
    isDisabled: false,
  };

  return (
    <LocationPickupContext.Provider value={origin}>
      <LocationDropoffContext.Provider value={destination}>
        <ABLocationSearchCriteria
          {...criteria}
          onDestinationPress={onDropoffPress}
          onOriginPress={onPickupPress}
        />
      </LocationDropoffContext.Provider>
    </LocationPickupContext.Provider>
  );
};
