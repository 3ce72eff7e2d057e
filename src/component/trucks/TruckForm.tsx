/*
 * Draws the fields of one truck: its name, its trailer type and its two size sliders. It holds no
 * state of its own: values come in as props and changes go out through the callbacks, so the
 * parent must feed them back. The trailer type is not chosen here; a press hands the current item
 * to openMenu.
 */
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ValidatedTextInput } from '@/component/ui/input/ValidatedTextInput';
import { TextContentBold } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { EquipmentType } from '@/util/domain/equipment';
import { MAX_TRUCK_NAME_LENGTH } from '@/util/domain/truck';
import { type PickListOption, SearchEquipmentList } from '@/util/search/pickLists';
import { validateNotEmpty } from '@/util/validation/fields';
import { LengthAndWidthSliders, type TruckSizeProps } from './LengthAndWidthSliders';
import { Selector } from './Selector';

const { truckSpecifications, truckName } = T.truckScreen.editTruck;

/**
 * Falls back to a "select" entry of type None when the type is undefined or not in the list, so
 * the field has a text to show and openMenu gets an item in either case.
 */
const itemOf = (type?: EquipmentType): PickListOption<EquipmentType> =>
  SearchEquipmentList.find(({ value }) => value === type) ?? {
    displayValue: t(T.general.select),
    key: EquipmentType.None,
    value: EquipmentType.None,
    id: 'select',
  };

/**
 * The inherited size props are passed on to the sliders untouched.
 */
type Props = TruckSizeProps & {
  name?: string;
  onChangeName: (name: string) => void;
  equipmentType?: EquipmentType;
  /** Shows the trailer types to choose from. */
  openMenu: (selectedItem: PickListOption<EquipmentType>) => void;
  style?: StyleProp<ViewStyle>;
};

/** What a truck is called, pulls and takes. `isDisabled` holds for the sizes only. */
export const TruckForm = ({ name, onChangeName, equipmentType, openMenu, style, ...size }: Props) => {
  const item = itemOf(equipmentType);
  return (
    <View style={style} testID="truck_form">
      <TextContentBold style={styles.title}>{t(truckSpecifications)}</TextContentBold>
      <ValidatedTextInput
        changeParameterState={({ value }) => onChangeName(value)}
        label={t(truckName)}
        maxLength={MAX_TRUCK_NAME_LENGTH}
        returnKeyType="done"
        showAsterisk
        testID="truck_name"
        validate={validateNotEmpty}
        value={name}
      />
      <Selector
        onPress={() => {
          // The name field may still have the keyboard up, so it is put away before the menu
          // opens.
          Keyboard.dismiss();
          openMenu(item);
        }}
        selectedItem={item}
      />
      <LengthAndWidthSliders {...size} />
    </View>
  );
};

const styles = StyleSheet.create({ title: { marginBottom: Spacing.InterListElement } });
