/*
 * Renders one truck as a list row with its type, name and size. One flag switches the whole
 * interaction: with hasSelectOption a tap selects and a menu offers edit and select, without it a
 * tap edits and there is no menu.
 */
import { StyleSheet } from 'react-native';
import { displayValueNullIsMax } from '@/component/trucks/LengthAndWidthSliders';
import { LetterBubble, LetterBubbleSize } from '@/component/ui/list/LetterBubble';
import { ListItem } from '@/component/ui/list/ListItem';
import { HeaderOverflowMenu } from '@/component/ui/list/OverflowMenu';
import { FontFamily, FontSize } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { EquipmentType } from '@/util/domain/equipment';
import { MAX_TRUCK_LENGTH, MAX_TRUCK_WEIGHT, type Truck } from '@/util/domain/truck';
import { getStringifiedEquipmentTypeAndName } from '@/util/search/pickLists';

const sizeOf = ({ equipmentType, defaultLength, defaultWeight }: Truck) => {
  // Power-only trucks are shown with the "any" form of both sizes. TruckEditor treats the same
  // type specially by disabling its form inputs.
  const isAny = equipmentType === EquipmentType.PowerOnly;
  const length = displayValueNullIsMax(defaultLength, t(T.common.feet), MAX_TRUCK_LENGTH, isAny);
  const weight = displayValueNullIsMax(defaultWeight, t(T.common.lbs), MAX_TRUCK_WEIGHT, isAny);
  // Also read out as part of the row's accessibility label.
  return `${length}, ${weight}`;
};

type Props = {
  truck: Truck;
  /** Edits the truck. */
  onPress: (truck: Truck) => void;
  /**
   * Reached by the tap or the menu, both only with hasSelectOption.
   */
  onSelect: (truck: Truck) => void;
  /** A tap chooses the truck, and a menu offers both. */
  hasSelectOption: boolean;
};

export const TruckItemRow = ({ truck, onPress, onSelect, hasSelectOption }: Props) => {
  const title = getStringifiedEquipmentTypeAndName(truck.equipmentType, truck.displayName);
  const description = sizeOf(truck);
  const edit = () => onPress(truck);
  const select = () => onSelect(truck);
  // The bubble shows the first character of the type in upper case, so a type "van" would give
  // "V". The right icon is marked as a separate action only when the menu is there, so that
  // opening the menu is kept apart from choosing the truck.
  return (
    <ListItem
      accessibilityLabel={t(T.moreScreen.settings.myTruck.accessibility, { truck: title, description })}
      description={description}
      leftIcon={
        <LetterBubble
          fontSize={FontSize.LargeText}
          letter={truck.equipmentType.charAt(0).toUpperCase()}
          size={LetterBubbleSize.ExtraLarge}
        />
      }
      onPress={hasSelectOption ? select : edit}
      rightIcon={
        hasSelectOption && (
          <HeaderOverflowMenu
            containerStyle={styles.menu}
            items={[
              { name: t(T.common.edit), onPress: edit },
              { name: t(T.common.select), onPress: select },
            ]}
            testID={`truck_menu_${truck.id}`}
          />
        )
      }
      rightIconHasSeparateAction={hasSelectOption}
      testID={`truck_${truck.id}`}
      title={title}
      titleStyle={styles.title}
    />
  );
};

const styles = StyleSheet.create({
  menu: { marginRight: 0 },
  title: { fontFamily: FontFamily.Bold },
});
