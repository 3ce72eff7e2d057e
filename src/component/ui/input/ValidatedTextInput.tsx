import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useLatest } from '@/component/ui/hooks/rendering';
import { SizeTextField } from '@/component/ui/theme/tokens';
import { Device } from '@/platform/device';
import { useAfterPress } from '@/platform/useAfterPress';
import {
  acceptTyped,
  checkSanitized,
  type FieldRules,
  type FieldValidity,
  shouldJudgeUpdate,
  startValidity,
  type TextChange,
  type ValidatedInputState,
  validityAfterTyping,
} from './fieldValidity';
import { HelperTextDark } from './HelperText';
import { TextField, type TextFieldProps } from './TextField';

export type ValidatedInputRef = {
  /** Judges the text as if the user had just left the field, and shows the result. */
  performValidation: () => void;
};

export type ValidatedTextInputProps = FieldRules &
  Omit<TextFieldProps, 'error' | 'label' | 'maxLength' | 'onChangeText' | 'ref' | 'style' | 'value'> & {
    ref?: Ref<ValidatedInputRef>;
    value?: string;
    /** The value the field started from: the first change away from it is not judged. */
    initialValue?: string;
    label?: string;
    showAsterisk?: boolean;
    /** Changes only what is displayed, never what is reported. */
    formatter?: TextChange;
    changeParameterState?: (state: ValidatedInputState) => void;
    /** The screen still hears what is invalid; the user does not. */
    ignoreValidation?: boolean;
    displayErrorMessageWhileTyping?: boolean;
    hideErrorText?: boolean;
    helperText?: string;
    helperTextStyle?: StyleProp<TextStyle>;
    marginLeft?: number;
    marginRight?: number;
    style?: StyleProp<ViewStyle>;
  };

export const ValidatedTextInput = ({
  changeParameterState,
  displayErrorMessageWhileTyping,
  formatter,
  helperText,
  helperTextStyle,
  hideErrorText,
  ignoreValidation,
  initialValue,
  isLoadingInfo,
  label,
  marginLeft = 0,
  marginRight = 0,
  maxLength,
  multiline,
  numberOfLines = 1,
  onBlur,
  ref,
  sanitizer,
  showAsterisk,
  style,
  textBorderStyle,
  validate,
  value,
  ...rest
}: ValidatedTextInputProps) => {
  const rules: FieldRules = { validate, sanitizer, maxLength, isLoadingInfo };
  const [shown, setShown] = useState<FieldValidity>(() => startValidity(rules, value));
  const afterPress = useAfterPress();
  const isTyping = useRef(false);
  const previousValue = useRef(value);

  const judge = () => {
    const { isValid, error } = checkSanitized(rules, value);
    return { isValid, value: value ?? '', errors: error };
  };
  const showVerdict = useLatest(() => {
    const { isValid, errors } = judge();
    setShown({ isValid, errors });
  });
  const performValidation = () => {
    showVerdict();
    changeParameterState?.(judge());
  };

  const type = (typed: string) => {
    const { text, result } = acceptTyped(rules, typed);
    setShown(current => validityAfterTyping(current, result));
    isTyping.current = true;
    changeParameterState?.({ isValid: result.isValid, value: text, errors: result.error });
  };
  const finish: TextFieldProps['onBlur'] = event => {
    isTyping.current = false;
    const { errors: _errors, ...state } = judge();
    // The message takes room, and would move what the user is about to press.
    afterPress(showVerdict);
    changeParameterState?.(state);
    onBlur?.(event);
  };

  useImperativeHandle(ref, () => ({ performValidation }));

  useEffect(() => {
    const previous = previousValue.current;
    previousValue.current = value;
    const update = {
      previous,
      value,
      initialValue,
      isTyping: isTyping.current,
      displayErrorMessageWhileTyping,
    };
    if (shouldJudgeUpdate(update)) performValidation();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only a new value is news; the rest is read as it is then
  }, [value]);

  const hasError = !ignoreValidation && shown.isValid === false;
  return (
    <View style={[styles.block, style]}>
      <TextField
        {...rest}
        error={hasError}
        label={label && showAsterisk === true ? `${label} *` : label}
        multiline={multiline}
        numberOfLines={numberOfLines}
        onBlur={finish}
        onChangeText={type}
        style={!multiline && styles.singleLine}
        textBorderStyle={[{ marginLeft, marginRight }, textBorderStyle]}
        // The colour for a focused line would be that of the label and the cursor, too.
        underlineStyle={!hasError && styles.noLine}
        value={formatter && value ? formatter(value) : (value ?? '')}
      />
      {hasError &&
        !hideErrorText &&
        shown.errors.map((message, index) => (
          <HelperTextDark
            accessibilityLabel={message}
            key={index}
            testID={`${rest.testID ?? ''}_error_${index}`}
            type="error"
          >
            {message}
          </HelperTextDark>
        ))}
      {helperText ? (
        <HelperTextDark
          accessibilityLabel={helperText}
          style={helperTextStyle}
          testID="helper_text"
          type="info"
        >
          {helperText}
        </HelperTextDark>
      ) : null}
    </View>
  );
};

export const ValidatedAsciiOnlyTextInput = (props: ValidatedTextInputProps) => (
  <ValidatedTextInput
    displayErrorMessageWhileTyping
    // Android's e-mail keyboard is the one without letters beyond ASCII.
    keyboardType={Device.isiOS ? 'ascii-capable' : 'email-address'}
    {...props}
  />
);

const styles = StyleSheet.create({
  block: { paddingVertical: 10 },
  noLine: { backgroundColor: 'transparent' },
  singleLine: { height: SizeTextField },
});
