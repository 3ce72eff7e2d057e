/*
 * Draws one region as a row: its label, a checkbox for the whole and a toggle for every state in
 * it. It keeps no selection of its own, so a press shows only after the caller passes new
 * isChecked values.
 */
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/component/ui/selection/Checkbox';
import { TextBody, TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { StateToggle } from './StateToggle';

type Props = {
  id: string;
  label: string;
  isChecked: boolean;
  handleChange: () => void;
  /**
   * The label is at once the text, the React key and the code given to the toggle, so it must be
   * unique within a region.
   */
  chips: readonly { label: string; isChecked: boolean; onClick: (code: string) => void }[];
};

/** A region: all of it by its box, or some of its states one by one. */
export const CheckboxWithChips = ({ id, label, isChecked, handleChange, chips }: Props) => (
  <View style={styles.row} testID={`region_${id}`}>
    <TextContent style={styles.label}>{label}</TextContent>
    <Checkbox
      accessibilityLabel={label}
      isChecked={isChecked}
      onPress={handleChange}
      testID={`region_checkbox_${id}`}
    />
    <View style={styles.chips}>
      {chips.map(chip => (
        <StateToggle
          containerStyle={styles.chip}
          isSelected={chip.isChecked}
          key={chip.label}
          onSelect={chip.onClick}
          state={chip.label}
          textElement={
            <TextBody color={chip.isChecked ? ColorGroup.WHITE : ColorGroup.TEXT_GRAY}>{chip.label}</TextBody>
          }
        />
      ))}
    </View>
  </View>
);

/**
 * The fixed label width lines up the checkboxes of all regions. Chips that do not fit wrap within
 * their own column, beside the checkbox and not below it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacing.InterElementHorizontalSmall },
  label: { width: 28 },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  chip: { width: 30, height: 30, marginRight: 6, marginVertical: 3 },
});
