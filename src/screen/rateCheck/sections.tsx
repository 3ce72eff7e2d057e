/*
 * Supplies the two input sections of the rate check form: the equipment chips and the pair of
 * location fields with a swap button. Neither keeps state of its own; both show what the store
 * holds and dispatch changes to it. Locations are not typed here: a press opens the picker screen,
 * which is told the end to set and stores the choice itself.
 */
import { StyleSheet, View } from 'react-native';
import { ABFields } from '@/component/loadSearch/form/ABFields';
import { LocationInput } from '@/component/loadSearch/form/LocationInput';
import { RATE_CHECK_LOCATION_PICKER_FOCUS } from '@/component/rateCheck/params';
import { ChoiceChip } from '@/component/ui/chip/chips';
import { FormSection } from '@/component/ui/form/sections';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { setSelectedEquipmentType, swapLocations } from '@/store/rateCheck/actions';
import { Focus } from '@/store/searchForm/types';
import { EquipmentType } from '@/util/domain/equipment';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/**
 * The only equipment offered for a rate check. The chips appear in the order flatbed, van, reefer,
 * which is set in the list below and not here.
 */
const { Flatbed, Van, Reefer } = EquipmentType;

/**
 * The chip equal to the stored equipment is the selected one, so a stored type outside these three
 * would leave them all unselected. The list is constant, which keeps the exact types for looking
 * up each title.
 */
export const TruckSpecs = () => {
  const dispatch = useDispatch();
  const selected = useSelector(state => state.rateCheckForm.filters.selectedEquipment);
  return (
    <FormSection title={t(T.rateCheck.truckSpecifications)}>
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{t(T.loadGeneric.equipment)}</TextContentDetail>
      <View style={styles.chips}>
        {([Flatbed, Van, Reefer] as const).map(type => (
          <ChoiceChip
            key={type}
            onSelected={() => dispatch(setSelectedEquipmentType(type))}
            selected={type === selected}
            shouldDisableIfSelected
            testID={`equipment_${type}`}
            title={t(T.common.load.equipmentType[type])}
          />
        ))}
      </View>
    </FormSection>
  );
};

export const RateCheckLocationInputs = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // These are the texts to display, kept apart from the filters that hold the chosen locations. An
  // empty string means that the end has not been chosen.
  const { pickup, dropoff } = useSelector(state => state.rateCheckForm);
  // Returns a handler instead of navigating, since it is called during the render.
  // pick(Focus.dropoff) gives the function that opens the picker for the destination when pressed.
  const pick = (focus: Focus) => () =>
    navigatePush(navigation, NavigationRoutes.RateCheckLocationPicker, {
      [RATE_CHECK_LOCATION_PICKER_FOCUS]: focus,
    });
  // Marks a label as mandatory: if the translation is a plain asterisk, "Origin" becomes "Origin
  // *".
  const required = (label: string) => `${label} ${t(T.general.asterisk)}`;
  // The swap button is displayed at all times, but swapping is allowed only with both ends filled.
  // With "Dallas" as pickup and an empty dropoff, canSwap is false.
  return (
    <FormSection title={t(T.locationPicker.title)}>
      <ABFields
        AField={
          <LocationInput
            label={required(t(T.rateCheck.origin))}
            locationInputValue={pickup}
            onTextPress={pick(Focus.pickup)}
            style={styles.field}
            testID="rate_check_origin"
          />
        }
        BField={
          <LocationInput
            label={required(t(T.rateCheck.destination))}
            locationInputValue={dropoff}
            onTextPress={pick(Focus.dropoff)}
            style={styles.field}
            testID="rate_check_destination"
          />
        }
        canSwap={pickup !== '' && dropoff !== ''}
        isSwapButtonDisplayed
        onSwap={() => dispatch(swapLocations())}
      />
    </FormSection>
  );
};

/**
 * The chips wrap onto a further line when the translated titles do not fit side by side.
 */
const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacing.InterElementHorizontal,
    paddingTop: Spacing.InterElementVertical,
  },
  field: { flex: 1 },
});
