/*
 * Asks for a phone number in a dialog that keeps no state of its own. What is typed goes to the
 * caller through changePhoneState as a value with its validity, and comes back as the phone prop,
 * which in turn unlocks the submit button.
 */
import { StyleSheet } from 'react-native';
import { BaseDialog } from '@/component/ui/dialog/BaseDialog';
import type { ValidatedInputState } from '@/component/ui/input/fieldValidity';
import { ValidatedTextInput } from '@/component/ui/input/ValidatedTextInput';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { PHONE_MAX_LENGTH } from '@/util/domain/links';
import { formatPhoneNumber, typedPhoneDigits } from '@/util/number/phone';
import { validateNotEmpty, validatePhone } from '@/util/validation/fields';
import { blocking, combineValidators } from '@/util/validation/validator';

/**
 * The value and its validity travel together, so the submit button need not validate again.
 */
type PhoneState = Pick<ValidatedInputState, 'value' | 'isValid'>;
/**
 * The starting point and the value to reset to. Being invalid, it keeps submit disabled until
 * something valid is typed.
 */
export const NO_PHONE: PhoneState = { value: '', isValid: false };

/**
 * The empty check is listed before the format check and marked as blocking. Built once here, so
 * the input gets the same validator on each render.
 */
const validate = combineValidators(blocking(validateNotEmpty), validatePhone);

type Props = {
  title: string;
  subtitle: string;
  isVisible: boolean;
  /**
   * While true, both buttons are disabled and the dialog cannot be dismissed, so a running request
   * keeps its dialog.
   */
  isLoading: boolean;
  phone: PhoneState;
  changePhoneState: (change: PhoneState) => void;
  onDismiss: () => void;
  /**
   * Gets no number: the caller reads it from the phone state it already holds.
   */
  onSubmit: () => void;
};

/** For requests that somebody answers by phone. */
export const PhoneDialog = ({
  title,
  subtitle,
  isVisible,
  isLoading,
  phone,
  changePhoneState,
  onDismiss,
  onSubmit,
}: Props) => (
  <BaseDialog
    buttons={[
      {
        title: t(T.general.cancel),
        color: ColorGroup.MAIN_ORANGE,
        disabled: isLoading,
        onPress: onDismiss,
        testID: 'phone_cancel',
      },
      {
        title: t(T.common.submit),
        color: ColorGroup.MAIN_ORANGE,
        disabled: !phone.isValid || isLoading,
        isLoading,
        onPress: onSubmit,
        testID: 'phone_submit',
      },
    ]}
    dismissable={!isLoading}
    onDismiss={onDismiss}
    subtitle={subtitle}
    title={title}
    visible={isVisible}
  >
    <ValidatedTextInput
      changeParameterState={changePhoneState}
      formatter={formatPhoneNumber}
      keyboardType="phone-pad"
      label={t(T.signUp.form.phone)}
      maxLength={PHONE_MAX_LENGTH}
      returnKeyType="done"
      sanitizer={typedPhoneDigits}
      style={styles.field}
      testID="phone_input"
      textContentType="telephoneNumber"
      validate={validate}
      value={phone.value}
    />
  </BaseDialog>
);

const styles = StyleSheet.create({ field: { marginHorizontal: Spacing.ScreenSideWide } });
