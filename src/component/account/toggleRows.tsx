/*
 * Draws a text with a switch in a row that is one single touchable. The state stays with the
 * caller: isOn comes in, a press calls onChange, and the row looks different only after a new isOn
 * arrives. The list variant adds a bottom border and theme colours and leaves the rest to the
 * plain row.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Switch } from '@/component/ui/button/Switch';
import { TextContent } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import {
  CompositeTouchable,
  type CompositeTouchableProps,
} from '@/component/ui/touchable/CompositeTouchable';

/**
 * The omitted props are set by the row itself. What is left passes through, and a caller may
 * replace the accessibility label, which stands before the spread, but not the checked state,
 * which stands after it.
 */
type ToggleRowProps = Omit<CompositeTouchableProps, 'children' | 'onPress' | 'role'> & {
  text: string;
  isOn: boolean;
  /** One press anywhere on the row; the caller knows what the new value is. */
  onChange: () => void;
};

/** A text with a switch; the whole row is the switch. */
export const ToggleRow = ({
  text,
  isOn,
  onChange,
  disabled,
  style,
  ...rest
}: ToggleRowProps): ReactElement => (
  <CompositeTouchable
    accessibilityLabel={text}
    {...rest}
    aria-checked={isOn}
    disabled={disabled}
    onPress={onChange}
    role="switch"
    style={[styles.row, style]}
  >
    <TextContent
      color={disabled ? ColorGroup.SUBTEXT_GRAY : ColorGroup.TEXT_GRAY}
      style={styles.text}
      testID="text"
    >
      {text}
    </TextContent>
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.switch} testID="toggle">
      <Switch disabled={disabled} value={isOn} />
    </View>
  </CompositeTouchable>
);

/** The same as an entry of a list. */
export const ListToggleItem = ({ style, ...rest }: ToggleRowProps) => {
  const theme = useTheme();
  // These depend on the current theme, so they cannot sit in the static styles below. The caller's
  // style comes last and wins over them.
  const colors = {
    backgroundColor: getColor(theme, ColorGroup.BLACK_WHITE),
    borderBottomColor: getColor(theme, ColorGroup.BORDER_GRAY),
  };
  return <ToggleRow {...rest} style={[styles.bordered, colors, style]} />;
};

/**
 * The inner switch takes no pointer events, so a tap on it reaches the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: ElementSize.ListRowHeight,
    paddingHorizontal: Spacing.ScreenSide,
  },
  bordered: { borderBottomWidth: 1 },
  text: { flex: 1 },
  switch: { pointerEvents: 'none' },
});
