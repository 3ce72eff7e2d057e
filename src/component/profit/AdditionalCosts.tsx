/*
 * Shows and edits the costs beside fuel: toll, dispatch fee and another fee. The title gives the
 * sum, the calculation text spells out how it comes about or what is wrong with the input, and the
 * inputs send each change to the calculator as an action. All three parts read the same calculator
 * state and keep none of their own, so an edit shows in all of them once that state has changed.
 */
import { StyleSheet, View } from 'react-native';
import { Dropdown } from '@/component/ui/picker/Dropdown';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { SizeTextField, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import {
  changeDispatchFee,
  changeDispatchFeeType,
  changeOtherFee,
  changeTollCost,
  type DispatchFeeKind,
  endUserValues,
} from '@/store/profit/actions';
import {
  areAllFieldsEmpty,
  formattedAdditionalCosts,
  formatValue,
  getAdditionalCosts,
  getFirstFieldError,
  getValue,
  isAnyFieldInvalid,
  type ProfitCalculatorState,
} from '@/util/profit/calculator';
import { formatNumberWithDecimals } from '@/util/profit/numbers';
import { CalculationText, Cost, type EditedCalculator, type ShownCalculator, TitleLine } from './pieces';
import { ValidatedNumericInput } from './ValidatedNumericInput';

const texts = T.moreScreen.profitCalculator;
/**
 * The order matters: the dropdown works with positions, and the selected index below counts on '%'
 * at 0 and '$' at 1.
 */
const feeKinds: readonly DispatchFeeKind[] = ['%', '$'];

export const AdditionalCostsTitle = ({ calculatorState }: ShownCalculator) => (
  <TitleLine>
    <TextContentDetail>{t(texts.additionalCosts)}</TextContentDetail>
    <Cost testID="additional_costs" value={getAdditionalCosts(calculatorState)} />
  </TitleLine>
);

/**
 * Writes the fee as one term of the sum. A percentage is shown with the rate it is taken from: a
 * rate of 2000 and a fee of 5 become "(2000 * 5%)", apart from how the numbers are formatted.
 */
const feeText = ({ dispatchFee, rate, isDispatchFeeFlatAmount }: Readonly<ProfitCalculatorState>) => {
  // Comes before the choice of kind, so a fee of zero reads "0" and not as a product with 0%.
  if (getValue(dispatchFee) === 0) return '0';
  if (isDispatchFeeFlatAmount) return formatValue(dispatchFee);
  return `(${formatValue(rate)} * ${formatValue(dispatchFee, 0, 2)}%)`;
};

/**
 * Chooses between three texts: a hint while nothing is entered, an error, or the written-out sum.
 */
export const AdditionalCostsCalculationText = ({ calculatorState }: ShownCalculator) => {
  const { tollCost, dispatchFee, otherFee } = calculatorState;
  const fields = [tollCost, dispatchFee, otherFee];
  const isInvalid = isAnyFieldInvalid(...fields);
  // The hint needs all fields to be both valid and empty; an invalid field must get through to the
  // error below.
  if (!isInvalid && areAllFieldsEmpty(...fields)) {
    return (
      <CalculationText color={ColorGroup.SUBTEXT_GRAY} testID="additional_calculation">
        {t(texts.pleaseEnterValues)}
      </CalculationText>
    );
  }
  // Toll and other fee drop out when they have no value, but the dispatch fee is always a term, so
  // the list is never empty. With a toll of 50, a fee of 0 and 20 for the other fee, the line
  // begins "50 + 0 + 20 =".
  const parts = [
    ...(tollCost.value ? [formatValue(tollCost)] : []),
    feeText(calculatorState),
    ...(otherFee.value ? [formatValue(otherFee)] : []),
  ];
  // The general message steps in when no field brings an error text of its own. The total comes
  // from the calculator and is not added up from the parts.
  return (
    <CalculationText color={ColorGroup.ERROR_RED} testID="additional_calculation">
      {isInvalid
        ? (getFirstFieldError(...fields) ?? t(texts.fieldsInvalid))
        : `${parts.join(' + ')} = ${formattedAdditionalCosts(calculatorState)}`}
    </CalculationText>
  );
};

/**
 * `isKeyboardShown` is passed in because the dropdown takes no touches while the keyboard is up.
 */
type Props = EditedCalculator & { isKeyboardShown: boolean };

export const AdditionalCostsInputs = ({
  calculatorState,
  dispatchProfitCalculator,
  isKeyboardShown,
}: Props) => {
  const { tollCost, dispatchFee, otherFee, isDispatchFeeFlatAmount } = calculatorState;
  // Leaving the dispatch fee also sends `endUserValues`, besides the change sent while typing. In
  // the dropdown, an index outside the list falls back to '%'.
  return (
    <View style={styles.row}>
      <View style={styles.inputs}>
        <ValidatedNumericInput
          field={tollCost}
          formatter={formatNumberWithDecimals}
          label={`${t(texts.tollCost)} ($)`}
          onChange={change => dispatchProfitCalculator(changeTollCost(change))}
          style={styles.input}
          testID="toll_cost_input"
        />
        <ValidatedNumericInput
          field={dispatchFee}
          formatter={formatNumberWithDecimals}
          label={t(texts.dispatchFee)}
          onBlur={() => dispatchProfitCalculator(endUserValues())}
          onChange={change => dispatchProfitCalculator(changeDispatchFee(change))}
          style={styles.input}
          testID="dispatch_fee_input"
        />
        <ValidatedNumericInput
          field={otherFee}
          formatter={formatNumberWithDecimals}
          label={`${t(texts.otherFee)} ($)`}
          onChange={change => dispatchProfitCalculator(changeOtherFee(change))}
          style={styles.input}
          testID="other_fee_input"
        />
      </View>
      <View style={styles.kind}>
        <Dropdown
          accessibilityLabel={t(texts.dispatchFee)}
          items={feeKinds}
          onItemSelect={(_, index) => dispatchProfitCalculator(changeDispatchFeeType(feeKinds[index] ?? '%'))}
          selectedItemIndex={isDispatchFeeFlatAmount ? 1 : 0}
          testID="dispatch_fee_type"
          userInteractionEnabled={!isKeyboardShown}
        />
      </View>
    </View>
  );
};

/**
 * The dropdown keeps a fixed width and the three inputs share a column that takes the rest of the
 * row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.ScreenSide,
    paddingVertical: Spacing.InterElementVertical,
    gap: Spacing.InterElementHorizontal,
  },
  inputs: { flex: 1, gap: Spacing.InterElementVertical },
  input: { width: '100%' },
  kind: { width: 80, height: SizeTextField },
});
