/*
 * Adds the choice of several states to the location picker. Single places go straight to
 * finalSelectLocation, while states are collected in local state, shown as the input's location
 * and handed over together by the apply button. The states option is turned into a row with the
 * accordion, whose callbacks change that local state.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useIsKeyboardOpen } from '@/component/ui/hooks/keyboard';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ApplyButton } from '@/component/ui/picker/ApplyButton';
import { T, t } from '@/i18n/t';
import { toggleRegionsPicker } from '@/store/statePicker/actions';
import { displayToast } from '@/store/toast/actions';
import { LocationType } from '@/util/domain/region';
import type { LoadLocation } from '@/util/location/types';
import { navigatePop } from '@/wiring/navigateUtil';
import { BaseLocationPicker, type SelectLocation } from './BaseLocationPicker';
import { MergedStatesRegionsSelectorAccordion } from './MergedStatesRegionsSelectorAccordion';
import {
  type LocationPickerOption,
  OPTIONTYPE_CUSTOM,
  OPTIONTYPE_STATES_REGIONS,
  type PlaceOption,
} from './options';
import { toggleState } from './statesSelection';
import { useLocationPicker } from './useLocationPicker';

type Props = {
  label: string;
  selectedLocation?: LoadLocation;
  locationOptions: readonly LocationPickerOption[];
  finalSelectLocation: SelectLocation;
  /** Any number without it. */
  maxSelectedStates?: number;
};

/**
 * A location of another type starts without chosen states, even if it has a states field, as a
 * city may.
 */
const statesOf = (location?: LoadLocation): readonly string[] =>
  (location?.type === LocationType.STATE && location.states) || [];

/** Picks a single place at once, or several states together when they are applied. */
export const BaseLocationPickerWithStates = ({
  label,
  selectedLocation,
  locationOptions,
  finalSelectLocation,
  maxSelectedStates = 0,
}: Props) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isKeyboardOpen = useIsKeyboardOpen();
  const isRegionsPickerOpened = useSelector(({ statePicker }) => statePicker.isRegionsPickerOpened);
  // Read once on mount; a later change of selectedLocation does not replace what the user has
  // ticked since.
  const [states, setStates] = useState(() => statesOf(selectedLocation));

  // Takes the complete new list. Removing the last state also clears the text, so the input starts
  // empty when it can be typed in again.
  const changeStates = (changed: string[]) => {
    setStates(changed);
    if (changed.length === 0) clearText();
  };
  const clearLocation = () => {
    setStates([]);
    clearTyped();
  };
  // Runs while useLocationPicker is being called below, before clearText and clearTyped have their
  // values. It may therefore only hand on functions that use them later, and must not call those
  // functions itself.
  const toOption = (option: LocationPickerOption): PlaceOption =>
    option.type === OPTIONTYPE_STATES_REGIONS
      ? {
          type: OPTIONTYPE_CUSTOM,
          key: OPTIONTYPE_STATES_REGIONS,
          customItem: (
            <MergedStatesRegionsSelectorAccordion
              autoExpand={isRegionsPickerOpened}
              clearLocation={clearLocation}
              itemIndex={1}
              maxStateSelectionCount={maxSelectedStates}
              onChangeStates={changeStates}
              onCollapse={Keyboard.dismiss}
              onPress={wasCollapsed => dispatch(toggleRegionsPicker(wasCollapsed))}
              onStatePress={code => changeStates(toggleState(states, code))}
              selectedStates={states}
            />
          ),
        }
      : option;

  const {
    clearText,
    clearLocation: clearTyped,
    ...picker
  } = useLocationPicker({
    selectedLocation,
    locationOptions: locationOptions.map(toOption),
    finalSelectLocation,
    includeStates: true,
  });

  // No states means no location here: the input can be typed in and there is nothing to apply.
  const location: LoadLocation | undefined =
    states.length > 0 ? { type: LocationType.STATE, states: [...states] } : undefined;
  // The limit is checked here and not while ticking. With a maximum of 5, five states pass, while
  // six bring the toast and leave the picker open with the choice intact. A maximum of 0 skips the
  // check.
  const apply = (chosen: LoadLocation) => {
    if (maxSelectedStates > 0 && states.length > maxSelectedStates) {
      const counts = { selectedCount: states.length, maxCount: maxSelectedStates };
      dispatch(displayToast(t(T.loadDetails.toast.warningMessage, counts), Date.now()));
      return;
    }
    // Handed over with close false, as the screen is popped right here.
    finalSelectLocation(chosen, false);
    navigatePop(navigation);
  };

  return (
    <ScreenView>
      <BaseLocationPicker
        {...picker}
        clearLocation={clearLocation}
        finalSelectLocation={finalSelectLocation}
        label={label}
        placeholder={t(T.locationPicker.placeholder.cityStateZip)}
        selectedLocation={location}
      />
      {location && !isKeyboardOpen && <ApplyButton onPress={() => apply(location)} />}
    </ScreenView>
  );
};
