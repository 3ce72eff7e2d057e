/*
 * Shows and edits what the load brings in: miles times the price per mile equals the rate. The
 * header gives the revenue, the calculation text writes out the equation, and each of the three
 * values can be typed. The inputs just send an action for the edited field; the other values are
 * not worked out here but read from the calculator state that comes back.
 */
import { TextContentDetail, TextContentDetailBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { changeCostMile, changeMiles, changeRate } from '@/store/profit/actions';
import { formatValue, getLinehaulRevenue } from '@/util/profit/calculator';
import { formatNumber, formatNumberNoDecimals, formatNumberWithDecimals } from '@/util/profit/numbers';
import {
  Calculation,
  CalculationText,
  type EditedCalculator,
  InputRow,
  MilesField,
  type ShownCalculator,
  SignText,
  TitleLine,
} from './pieces';
import { ValidatedNumericInput } from './ValidatedNumericInput';

const texts = T.moreScreen.profitCalculator;

/**
 * The amount is shown without decimals, so it can look rounder than the rate in the equation below
 * it.
 */
export const LineHaulHeader = ({ calculatorState }: ShownCalculator) => (
  <TitleLine>
    <TextContentDetail>{t(texts.linehaulRevenue)}</TextContentDetail>
    <TextContentDetailBold testID="linehaul_revenue">
      {`$${formatNumber(getLinehaulRevenue(calculatorState), 0, 0)}`}
    </TextContentDetailBold>
  </TitleLine>
);

/**
 * The rate is read from its own field and not multiplied here. With 500 miles, 2 per mile and a
 * rate of 1000 the line reads "500 * 2 = 1000", number formatting aside.
 */
export const LineHaulCalculationText = ({ calculatorState }: ShownCalculator) => {
  const { miles, costPerMile, rate } = calculatorState;
  return (
    <Calculation fields={[miles, costPerMile, rate]} testID="linehaul_calculation">
      <CalculationText color={ColorGroup.SUBTEXT_GRAY} testID="linehaul_calculation">
        {`${formatValue(miles, 0, 0)} * ${formatValue(costPerMile)} = ${formatValue(rate, 0, 2)}`}
      </CalculationText>
    </Calculation>
  );
};

/**
 * The signs between the inputs make the row read as the same equation. The rate is an input too,
 * not just a result, so a user who knows the total can start from it.
 */
export const LineHaulInputFields = ({ calculatorState, dispatchProfitCalculator }: EditedCalculator) => {
  const { miles, costPerMile, rate } = calculatorState;
  return (
    <InputRow>
      <MilesField
        field={miles}
        onChange={change => dispatchProfitCalculator(changeMiles(change))}
        testID="miles_input"
      />
      <SignText>*</SignText>
      <ValidatedNumericInput
        field={costPerMile}
        formatter={formatNumberWithDecimals}
        label={`/${t(texts.mile)} ($)`}
        onChange={change => dispatchProfitCalculator(changeCostMile(change))}
        testID="cost_per_mile_input"
      />
      <SignText>=</SignText>
      <ValidatedNumericInput
        field={rate}
        formatter={formatNumberNoDecimals}
        label={`${t(texts.rate)} ($)`}
        onChange={change => dispatchProfitCalculator(changeRate(change))}
        testID="rate_input"
      />
    </InputRow>
  );
};
