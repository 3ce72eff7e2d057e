/*
 * Runs the text fields the way a user meets them: typing, leaving, revealing a password,
 * completing a form and pressing a field that opens a picker. `ValidatedTextInput` keeps no text
 * of its own, so `Mail` plays the screen that stores each report and hands it back as `value`. The
 * form tests watch the reports that `InputForm` sends for its fields.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { InputForm, type InputFormField } from '@/component/ui/form/InputForm';
import { renderInApp } from '@/component/ui/testKit';
import { validateEmail, validateStringLengthNotZero } from '@/util/validation/fields';
import { ValidatedPasswordInput } from './ValidatedPasswordInput';
import { ValidatedTextInput } from './ValidatedTextInput';

/**
 * The first message under the field 'mail': the field's test ID, then `_error_` and the index of
 * the message.
 */
const MESSAGE = 'mail_error_0';

const Mail = ({ onReport }: { onReport?: (state: object) => void }) => {
  const [value, setValue] = useState('');
  return (
    <ValidatedTextInput
      changeParameterState={state => {
        onReport?.(state);
        // Leaving the field judges `value`, not the text last typed. Without this step it would
        // still be empty at the blur.
        setValue(state.value);
      }}
      label="E-mail"
      testID="mail"
      validate={validateEmail}
      value={value}
    />
  );
};

test('tells what is wrong when the user leaves, then follows each key', async () => {
  const onReport = jest.fn();
  await renderInApp(<Mail onReport={onReport} />);
  const field = () => screen.getByTestId('mail');

  fireEvent.changeText(field(), 'driver@');
  // The screen hears of the invalid text at once, while the user sees nothing: a field that was
  // not judged before stays so during typing.
  expect(onReport).toHaveBeenLastCalledWith(expect.objectContaining({ isValid: false, value: 'driver@' }));
  expect(screen.queryByTestId(MESSAGE)).toBeNull();
  fireEvent(field(), 'blur');
  expect(screen.getByTestId(MESSAGE)).toBeTruthy();
  // With a message on show each key counts, so the mended address clears it without a second blur.
  fireEvent.changeText(field(), 'driver@example.com');
  expect(screen.queryByTestId(MESSAGE)).toBeNull();
});

test('hides and shows the password without touching it', async () => {
  // Without `changeParameterState` nothing can store another value, so 'secret' has to pass
  // through unchanged in both states.
  await renderInApp(<ValidatedPasswordInput label="Password" testID="word" value="secret" />);
  expect(screen.getByTestId('word').props).toMatchObject({ secureTextEntry: true, value: 'secret' });
  fireEvent.press(screen.getByTestId('word_show_button'));
  expect(screen.getByTestId('word').props).toMatchObject({ secureTextEntry: false, value: 'secret' });
  expect(screen.getByTestId('word_hide_button')).toBeTruthy();
});

/**
 * Two fields come filled, while 'city' is required and has no value, which keeps the form invalid
 * at the start.
 */
const fields: InputFormField[] = [
  { key: 'name', name: 'Name', value: 'Sam', required: true, validate: validateStringLengthNotZero },
  { key: 'mail', name: 'E-mail', value: 'sam@example.com', validate: validateEmail },
  { key: 'city', name: 'City', required: true, validate: validateStringLengthNotZero },
];

test('a form reports what it came with, and becomes valid with its last field', async () => {
  const onFieldChange = jest.fn();
  await renderInApp(<InputForm fields={fields} onFieldChange={onFieldChange} />);
  // One report for each field that came with a value and none for 'city'. The first argument
  // speaks for the whole form, so it is false even beside the valid 'Sam'.
  expect(onFieldChange.mock.calls).toEqual([
    [false, 'name', 'Sam'],
    [false, 'mail', 'sam@example.com'],
  ]);
  fireEvent.changeText(screen.getByTestId('form_field_city_input'), 'Joliet');
  // The last required field is now filled, so the same argument turns true.
  expect(onFieldChange).toHaveBeenLastCalledWith(true, 'city', 'Joliet');
});

test('a field that opens a picker is pressed, not typed into', async () => {
  const onFieldChange = jest.fn();
  const overrideInteraction = jest.fn();
  // With `overrideInteraction` the field is found as a touchable; a press calls the function and
  // by itself reports no change.
  const state: InputFormField = { key: 'state', name: 'State', overrideInteraction };
  await renderInApp(<InputForm fields={[state]} onFieldChange={onFieldChange} />);
  fireEvent.press(screen.getByTestId('form_field_state_touchable'));
  expect(overrideInteraction).toHaveBeenCalledTimes(1);
  expect(onFieldChange).not.toHaveBeenCalled();
});
