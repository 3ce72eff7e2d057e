/*
 * Draws a form from a list of field descriptions and reports each change along with whether the
 * whole form is valid. An input reports its state to `onReport`; the form records the validity
 * under the field's key and then passes the overall result, the key and the value to
 * `onFieldChange`. Only validity is recorded here, so the owner has to keep the values it is told.
 */
import { type ComponentProps, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { useOnOpen } from '@/component/ui/hooks/rendering';
import type { ValidatedInputState } from '@/component/ui/input/fieldValidity';
import type { RenderInput } from '@/component/ui/input/TextField';
import { ValidatedTextInput, type ValidatedTextInputProps } from '@/component/ui/input/ValidatedTextInput';
import { ColorGroup } from '@/component/ui/theme/colors';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import type { PressHandler } from '@/component/ui/touchable/press';
import { EmailSupportNote } from './EmailSupportNote';
import { createFormStatus } from './formStatus';

export type InputFormField = Pick<
  ValidatedTextInputProps,
  | 'autoFocus'
  | 'displayErrorMessageWhileTyping'
  | 'formatter'
  | 'helperText'
  | 'helperTextStyle'
  | 'keyboardType'
  | 'marginLeft'
  | 'marginRight'
  | 'maxLength'
  | 'onBlur'
  | 'returnKeyType'
  | 'sanitizer'
  | 'textContentType'
  | 'validate'
  | 'value'
> & {
  /**
   * Identifies the field in the validity record, in `onFieldChange`, in test ids and as React key,
   * so it must be unique within the form.
   */
  key: string;
  /** Label and accessibility label. */
  name: string;
  required?: boolean;
  isLoading?: boolean;
  /**
   * Disables this field alone; `disableInputs` of the form disables them all, whatever is set
   * here.
   */
  disable?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Left out while the field is disabled, which then gets the standard input.
   */
  customRender?: RenderInput;
  /** Turns the field into something to press, for example to open a picker. */
  overrideInteraction?: PressHandler;
  /** Tells below the field whom to call about a new e-mail address. */
  disableEmailTemporary?: boolean;
};

/** A nested list is one row of fields of equal width. */
type InputFormFields = readonly (InputFormField | readonly InputFormField[])[];

type FieldProps = {
  field: InputFormField;
  isDisabled: boolean;
  hasAsterisk: boolean;
  /**
   * Kept apart from `field.style` because a field in a row needs the cell style as well. The one
   * inside `field` is dropped.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * The state may be partial: the form takes a missing validity as invalid and a missing value as
   * an empty text.
   */
  onReport: (state: Partial<ValidatedInputState>) => void;
};

const FormField = ({ field, isDisabled, hasAsterisk, style, onReport }: FieldProps) => {
  // Separates what the input must not be given. The underscored entries are dropped because their
  // final form arrives in the other props, such as `isDisabled`, which also takes the whole form
  // into account.
  const {
    key,
    name,
    required: _required,
    isLoading,
    disable: _disable,
    style: _style,
    customRender,
    overrideInteraction,
    disableEmailTemporary,
    ...input
  } = field;
  // With `overrideInteraction` the input is for display only: it leaves the tab order and does not
  // get `onReport`, so it sends no changes to the form.
  const drawn = (
    <>
      <ValidatedTextInput
        {...input}
        {...(customRender && !isDisabled && { render: customRender })}
        {...(overrideInteraction && { tabIndex: -1 })}
        accessibilityLabel={name}
        changeParameterState={overrideInteraction ? undefined : onReport}
        disabled={isDisabled}
        isLoadingInfo={isLoading}
        label={name}
        showAsterisk={hasAsterisk}
        style={style}
        testID={`form_field_${key}_input`}
      />
      {disableEmailTemporary && <EmailSupportNote />}
    </>
  );
  // The wrapper has to receive the press itself, so the view inside turns off pointer events;
  // otherwise the text input would take the tap and open for typing.
  if (!overrideInteraction) return drawn;
  return (
    <CompositeTouchable
      accessibilityLabel={name}
      borderless
      colorRipple={ColorGroup.RIPPLE_GRAY}
      disabled={isDisabled}
      onPress={overrideInteraction}
      style={style}
      testID={`form_field_${key}_touchable`}
    >
      <View pointerEvents="none">{drawn}</View>
    </CompositeTouchable>
  );
};

type Props = ComponentProps<typeof ColoredView> & {
  fields: InputFormFields;
  disableInputs?: boolean;
  onFieldChange: (allValid: boolean, key: string, value: string) => void;
};

export const InputForm = ({
  fields,
  disableInputs = false,
  onFieldChange,
  backgroundColor = ColorGroup.BACKGROUND,
  ...rest
}: Props) => {
  // Built once, from the fields of the first render, with rows flattened so that their fields
  // count singly. A later change of `fields` does not build it anew.
  const [status] = useState(() => createFormStatus(fields.flat()));

  // Tells the owner about values that were filled in beforehand; empty ones are skipped. The calls
  // share one validity, read before the loop.
  useOnOpen(() => {
    const allValid = status.isAllValid();
    for (const { key, value } of fields.flat()) if (value) onFieldChange(allValid, key, value);
  });

  // The asterisk is dropped when `allFieldsRequired` is set, since it would then set no field
  // apart from the others.
  const drawField = (field: InputFormField, style: StyleProp<ViewStyle>) => (
    <FormField
      field={field}
      hasAsterisk={field.required === true && !status.allFieldsRequired}
      isDisabled={disableInputs || field.disable === true}
      key={field.key}
      onReport={({ isValid = false, value = '' }) => {
        // Must come before the next line, whose `isAllValid` has to include this change; the other
        // way round the owner would be told the state before it.
        status.set(field.key, isValid);
        onFieldChange(status.isAllValid(), field.key, value);
      }}
      style={style}
    />
  );

  // An entry with a `key` property is a single field; arrays have none and are drawn as a row. The
  // row's own key joins those of its fields, so "zip" and "city" give "zip_city".
  return (
    <ColoredView {...rest} backgroundColor={backgroundColor}>
      {fields.map(entry =>
        'key' in entry ? (
          drawField(entry, entry.style)
        ) : (
          <ColoredView
            backgroundColor={backgroundColor}
            key={entry.map(field => field.key).join('_')}
            style={styles.row}
            testID="fields"
          >
            {entry.map(field => drawField(field, [styles.cell, field.style]))}
          </ColoredView>
        ),
      )}
    </ColoredView>
  );
};

/**
 * Flex 1 on each cell gives equal widths. A field's own style is merged after it and can change
 * its share.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row' }, cell: { flex: 1 } });
