/*
 * Draws one round state code for a grid and reports a press by handing the same code back through
 * onSelect. It holds no selection itself, so its look follows the props and the parent must pass a
 * new isSelected after a press. An unselected toggle under disableIfNotSelected becomes a plain
 * View without a press handler; otherwise it is a touchable. Both carry the same testID, so a test
 * finds the toggle in either condition.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { selectionText } from '@/component/ui/selection/Checkbox';
import { TextContentDetailBold } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';
import { TouchableOpacity } from '@/component/ui/touchable/TouchableOpacity';
import { T, t } from '@/i18n/t';
import { stateToName } from '@/util/location/states';

const DIAMETER = 40;
/**
 * Applies on all four sides, so one toggle takes 40 + 2 * 6 = 52.
 */
export const ToggleMargin = 6;
/** The room that one toggle takes in a grid. */
export const ToggleSize = DIAMETER + 2 * ToggleMargin;

type Props = {
  state: string;
  isSelected: boolean;
  /** No more can be chosen. */
  disableIfNotSelected?: boolean;
  onSelect: (state: string) => void;
  /** Takes the place of size and margins. */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces the code in both branches. It must bring its own color, because the colors chosen
   * below go to the default text.
   */
  textElement?: ReactNode;
};

const { enabled, disabled } = T.statePicker.accessibility.stateToggle;

export const StateToggle = ({
  state,
  isSelected,
  disableIfNotSelected = false,
  onSelect,
  containerStyle = styles.place,
  textElement,
}: Props) => {
  // Stands before the early return because hooks must run in the same order on each render, and
  // the props that pick the branch can change.
  const theme = useTheme();
  // A selected toggle stays pressable at the limit; otherwise no state could be given up to make
  // room for another.
  if (!isSelected && disableIfNotSelected) {
    return (
      <View
        accessibilityLabel={t(disabled, { state })}
        accessible
        style={[styles.circle, containerStyle]}
        testID={`state_${state}`}
      >
        {textElement ?? <TextContentDetailBold color={ColorGroup.BORDER_GRAY}>{state}</TextContentDetailBold>}
      </View>
    );
  }
  const ground = isSelected ? ColorGroup.MAIN_GREEN : ColorGroup.TRANSPARENT;
  return (
    <TouchableOpacity
      accessibilityLabel={t(enabled, { state: stateToName(state), selected: selectionText(isSelected) })}
      activeOpacity={0.1}
      onPress={() => onSelect(state)}
      style={[styles.circle, { backgroundColor: getColor(theme, ground) }, containerStyle]}
      testID={`state_${state}`}
    >
      {textElement ?? (
        <TextContentDetailBold color={isSelected ? ColorGroup.WHITE : ColorGroup.TEXT_GRAY}>
          {state}
        </TextContentDetailBold>
      )}
    </TouchableOpacity>
  );
};

/**
 * The circle has no size of its own, so a containerStyle that replaces place must supply one; the
 * radius stays at 20.
 */
const styles = StyleSheet.create({
  circle: { borderRadius: DIAMETER / 2, alignItems: 'center', justifyContent: 'center' },
  place: { width: DIAMETER, height: DIAMETER, margin: ToggleMargin },
});
