/*
 * A controlled number field that switches between raw text while focused and formatted text
 * otherwise. The local typed state doubles as the focus flag: undefined means that nobody is
 * typing. Focus fills it with the bare number, each accepted keystroke replaces it, and blur drops
 * it. The parent owns the field's value and validity and hears of changes through onChange.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextField } from '@/component/ui/input/TextField';
import { SizeTextField } from '@/component/ui/theme/tokens';
import type { FieldChange } from '@/store/profit/actions';
import type { ProfitCalculatorField } from '@/util/profit/calculator';
import { parseNumber, removeNonNumberCharacters } from '@/util/profit/numbers';
import { validateIsNumber } from '@/util/validation/fields';

export type NumericInputProps = {
  field: Readonly<ProfitCalculatorField>;
  onChange: (change: FieldChange) => void;
  onBlur?: () => void;
  /** How the number looks while nobody types. */
  formatter?: (text: string) => string;
  label: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID: string;
};

/**
 * The default formatter leaves the text alone, so any edit of the text counts as another figure.
 */
const asTyped = (text: string) => text;

/** Shows what is typed as long as the figure behind it is the same; other fields may change it. */
export const ValidatedNumericInput = ({
  field,
  onChange,
  onBlur,
  formatter = asTyped,
  label,
  disabled,
  style = styles.wide,
  testID,
}: NumericInputProps) => {
  // Undefined while the field is not focused; an empty string means that it is focused and blank.
  const [typed, setTyped] = useState<string>();
  const format = (text?: string) => (text ? formatter(text) : '');
  const formatted = format(field.value);

  const type = (text: string) => {
    // Text that arrives without focus, or a number above maxValue, is dropped before any state
    // changes, so the earlier value stays.
    if (typed === undefined || parseNumber(text) > field.maxValue) return;
    const value = removeNonNumberCharacters(text);
    setTyped(value);
    // A lone point may become a number yet.
    const { isValid, error } = field.value ? validateIsNumber(value) : { isValid: true, error: [] };
    // Clearing the field is reported even if nothing else differs. Otherwise an edit that formats
    // to the shown text with the same validity stays local, and the parent hears nothing.
    const isSame = value !== '' && format(value) === formatted && isValid === field.isValid;
    if (!isSame) onChange({ default: field.default, value, isValid, errors: isValid ? [] : error });
  };

  return (
    <View style={style}>
      <TextField
        accessibilityLabel={label}
        disabled={disabled}
        error={!field.isValid}
        keyboardType="decimal-pad"
        label={label}
        onBlur={() => {
          // Ends the typing state first, so that the formatted value returns.
          setTyped(undefined);
          onBlur?.();
        }}
        onChangeText={type}
        onFocus={() => setTyped(removeNonNumberCharacters(formatted))}
        returnKeyType="done"
        style={styles.field}
        testID={testID}
        underlineStyle={field.isValid && styles.noLine}
        value={typed !== undefined && format(typed) === formatted ? typed : formatted}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  wide: { flex: 1 },
  field: { height: SizeTextField },
  noLine: { backgroundColor: 'transparent' },
});
