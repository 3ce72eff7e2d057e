/*
 * Shows a one-field form in which the user names the rate he expects. The field starts from the
 * average, each change puts text and validity into state together, and the submit button reads
 * both: validity to switch itself on, text to hand a number to `onSubmit`. The close button just
 * calls `onClose`, so showing and hiding the form is the parent's work.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OutlinedButton } from '@/component/ui/button/Button';
import { RippleIconButton } from '@/component/ui/button/IconButton';
import { InputForm } from '@/component/ui/form/InputForm';
import { CloseIcon } from '@/component/ui/icon/basic';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextContentDetailBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { isPriceAndLessThanOneHundred } from '@/util/validation/fields';
import { parseFloatFromString } from '@/util/validation/predicates';

/**
 * Text keys, not texts: `t` turns them into words on each render.
 */
const { payAmount, ratePerMile } = T.common.rateCheck.confirmation;

type Props = {
  /** Dollars for each mile. */
  average?: number;
  /** The user has asked for the input this very moment. */
  shouldFocus: boolean;
  /**
   * Gets a number parsed from the text; the button that calls it is off while the field is
   * invalid.
   */
  onSubmit: (rate: number) => void;
  onClose: () => void;
};

export const RateConfirmationInput = ({ average, shouldFocus, onSubmit, onClose }: Props) => {
  // Worked out once, on mount: 2.5 becomes "2.50" and a missing average "0.00". An average that
  // arrives or changes later does not overwrite what the user has typed.
  const [initial] = useState(() => (average ?? 0).toFixed(2));
  // `isValid` starts as false whatever the average is, so the button stays off until
  // `onFieldChange` reports a valid change. One object holds both values, so the text submitted is
  // the one that was judged.
  const [{ text, isValid }, setTyped] = useState({ text: initial, isValid: false });
  return (
    <View style={styles.container} testID="expected_rate">
      <View style={styles.row}>
        <TextContentDetailBold style={styles.title}>{t(payAmount)}</TextContentDetailBold>
        <RippleIconButton
          accessibilityLabel={t(T.general.close)}
          icon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={CloseIcon} />}
          onPress={onClose}
          testID="close_expected_rate"
        />
      </View>
      <View style={styles.row}>
        <InputForm
          backgroundColor={ColorGroup.TRANSPARENT}
          fields={[
            {
              key: 'expected_rate',
              name: t(ratePerMile),
              value: text,
              required: true,
              autoFocus: shouldFocus,
              displayErrorMessageWhileTyping: true,
              keyboardType: 'decimal-pad',
              returnKeyType: 'done',
              validate: isPriceAndLessThanOneHundred,
            },
          ]}
          onFieldChange={(allValid, _key, value) => setTyped({ text: value, isValid: allValid })}
          style={styles.form}
        />
        <OutlinedButton
          accessibilityLabel={t(T.common.submit)}
          compact
          containerStyle={styles.submitFrame}
          disabled={!isValid}
          onPress={() => onSubmit(parseFloatFromString(text))}
          testID="submit_expected_rate"
          title={t(T.common.submit)}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  container: { paddingHorizontal: Spacing.ElementPaddingHorizontal },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.InterElementHorizontal },
  title: { flex: 1, alignSelf: 'center' },
  form: { flex: 1 },
  // In line with the field, whatever its error takes below it.
  submitFrame: { width: ElementSize.TextInputEnterButtonWidth, marginTop: 16 },
});
