/*
 * Shows a header above one validated text field, in a column centred on the screen. The field's
 * text lives in the component's state and goes back into the field after each change.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ValidatedTextInput } from '@/component/ui/input/ValidatedTextInput';
import { Text } from '@/component/ui/text/Text';

/**
 * Gives the result record directly: valid, with an empty list of errors, whatever the text.
 */
const acceptAll = () => ({ isValid: true, error: [] });

export const TestComponent = () => {
  const [value, setValue] = useState('');
  return (
    <View style={styles.column}>
      <Text style={styles.header} testID="header">
        Test Component name
      </Text>
      <ValidatedTextInput
        changeParameterState={state => setValue(state.value)}
        label="Text field"
        testID="input"
        validate={acceptAll}
        value={value}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'center', margin: 24 },
  header: { fontSize: 18, marginBottom: 18 },
});
