/*
 * Turns arrays of options into a column of checkboxes or of radio buttons. What is selected comes
 * in as keys, and a press hands out the option's value, so the lists themselves hold no state. The
 * owner works out the new selection from that value and passes the keys back.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import { Checkbox } from './Checkbox';
import { RadioButtonWithImage } from './RadioButton';

/** A screen takes it back as a negative right margin where the boxes must line up with its edge. */
export const PADDING_VERTICAL_IOS = 6;

type Key = string | number;

type MultiSelectOption<Value> = {
  id: Key;
  /** Compared with the selected keys; a press reports the value instead. */
  key?: Key;
  value: Value;
  displayValue: string;
};

type MultiSelectProps<Value> = {
  options: readonly MultiSelectOption<Value>[];
  selectedKeys: readonly Key[];
  /**
   * Gets the value that was pressed, whether it was checked or not; the owner adds or removes it.
   */
  onSelectionChange: (value: Value) => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * An option without a key is never shown as checked, and its value as text becomes its React key,
 * so that text must differ between options. Keys are compared with their type: 1 does not match
 * '1'.
 */
export const MultiSelectList = <Value,>({
  options,
  selectedKeys,
  onSelectionChange,
  testID,
  style,
}: MultiSelectProps<Value>) => (
  <View style={[styles.list, style]} testID={testID}>
    {options.map(({ id, key, value, displayValue }) => (
      <Checkbox
        accessibilityLabel={displayValue}
        isChecked={key !== undefined && selectedKeys.includes(key)}
        key={key ?? String(value)}
        onPress={() => onSelectionChange(value)}
        style={[styles.row, Device.isiOS && styles.paddedRow]}
        testID={`checkbox_item_${id}`}
        title={displayValue}
      />
    ))}
  </View>
);

export type RadioOption<Value> = {
  key: Key;
  value: Value;
  displayValue: string;
  subtitle?: string;
  rightImage?: ReactNode;
};

type RadioListProps<Value> = {
  options: readonly RadioOption<Value>[];
  /**
   * Undefined selects nothing.
   */
  selectedKey?: Key;
  onSelectionChange: (value: Value) => void;
  isTextOnTheRight?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * An object as value would not make a telling `testID`, so the key stands in: value 'en' gives
 * 'radio_item_en', an object with key 3 gives 'radio_item_3'. Null counts as an object here. The
 * handler does not check whether the option is already selected.
 */
export const RadioList = <Value,>({
  options,
  selectedKey,
  onSelectionChange,
  isTextOnTheRight,
  testID,
  style,
}: RadioListProps<Value>) => (
  <View role="radiogroup" style={[styles.list, style]} testID={testID}>
    {options.map(({ key, value, displayValue, subtitle, rightImage }) => (
      <View key={key} style={styles.radio}>
        <RadioButtonWithImage
          accessibilityLabel={t(T.component.accessibility.radioList.option, { displayValue })}
          isChecked={selectedKey === key}
          isTextOnTheRight={isTextOnTheRight}
          onPress={() => onSelectionChange(value)}
          rightImage={rightImage}
          subtitle={subtitle}
          testID={`radio_item_${typeof value === 'object' ? key : value}`}
          title={displayValue}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  // Not `flex: 1`: in a scrolled column browsers would then give every list the same height.
  list: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
  row: { minHeight: ElementSize.ButtonHeight },
  paddedRow: { paddingVertical: PADDING_VERTICAL_IOS, paddingRight: PADDING_VERTICAL_IOS },
  radio: { marginTop: Spacing.InterElementVertical },
});
