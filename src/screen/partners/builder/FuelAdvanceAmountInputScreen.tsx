/*
 * Lets the user type the amount of a fuel advance and stores it as a step of the open request that
 * the route names by its key. The text is kept locally while typing, cleaned to digits and shown
 * as a price. Only the Enter button writes it to the store and then pops the screen, so leaving in
 * another way drops what was typed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fuelAdvance } from '@/component/partners/offers';
import { OutlinedButton } from '@/component/ui/button/Button';
import { InputForm } from '@/component/ui/form/InputForm';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { FUEL_ADVANCE_AMOUNT_MAX_LENGTH } from '@/util/domain/links';
import { formatPrice } from '@/util/number/format';
import { validateStringLengthNotZeroAndNumberOnly } from '@/util/validation/fields';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

/** Whole dollars: zeros in front count for nothing, so no amount is 0. */
const typedAmount = (text: string) =>
  text.replace(/\D/g, '').replace(/^0+/, '').slice(0, FUEL_ADVANCE_AMOUNT_MAX_LENGTH);

/**
 * The field is cleaned by typedAmount, which turns "$01,250" into "1250": it drops what is no
 * digit, then the zeros in front, and cuts to the maximum length last, so that those zeros take up
 * none of it.
 */
export const FuelAdvanceAmountInputScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { requestKey = '' } = useRouteParams<NavigationRoutes.FuelAdvanceAmountInput>();
  const { slice, update } = fuelAdvance.requests;
  // Undefined if no request is open under the key, or if it has no amount yet.
  const known = useSelector(state => state[slice].open[requestKey]?.steps.desiredAmount);
  // Taken from the store at the first render only; a later change there does not reach the field.
  const [amount, setAmount] = useState(known ?? '');
  const { subtitle, inputPlaceholder } = T.quotes.fuelAdvance.requestBuilder.amountInput;

  const enter = () => {
    // An unchanged amount is not written again. An empty one does not get here, as the button is
    // disabled without an amount.
    if (amount !== known) dispatch(update(requestKey, { desiredAmount: amount }));
    navigatePop(navigation);
  };
  return (
    <ScrollableScreenView testID="amount_screen">
      <View style={styles.content}>
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{t(subtitle)}</TextContentDetail>
        <View style={styles.row}>
          <InputForm
            fields={[
              {
                key: 'fuelAdvanceAmount',
                name: t(inputPlaceholder),
                value: amount,
                required: true,
                autoFocus: true,
                keyboardType: 'number-pad',
                returnKeyType: 'done',
                sanitizer: typedAmount,
                // Changes only what is shown. An empty text has to stay empty, because Number('')
                // is 0 and would appear as a price.
                formatter: text => (text ? formatPrice(Number(text), true) : text),
                validate: validateStringLengthNotZeroAndNumberOnly,
              },
            ]}
            onFieldChange={(_allValid, _key, value) => setAmount(value)}
            style={styles.form}
          />
          <OutlinedButton
            accessibilityLabel={t(T.common.enter)}
            compact
            containerStyle={styles.enter}
            disabled={!amount}
            eventData={{ feature: fuelAdvance.code, location: 'Amount', action: 'Enter' }}
            onPress={enter}
            testID="enter_amount"
            title={t(T.common.enter)}
          />
        </View>
      </View>
    </ScrollableScreenView>
  );
};

const styles = StyleSheet.create({
  content: { padding: Spacing.ScreenSide, gap: Spacing.InterElementVertical },
  row: { flexDirection: 'row', gap: Spacing.InterElementHorizontal },
  form: { flex: 1 },
  // In line with the field, whatever its error takes below it.
  enter: { width: ElementSize.TextInputEnterButtonWidth, marginTop: 16 },
});
