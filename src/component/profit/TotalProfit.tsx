/*
 * Renders the closing block of the profit calculator: profit per mile, the sum in figures and the
 * resulting total. It keeps no state; the calculator functions derive each number anew from
 * calculatorState on every render. The sum is built as one string of revenue, fuel and additional
 * costs, ending in "=", so that it reads straight into the total beside it.
 */
import { StyleSheet, View } from 'react-native';
import { TextContentDetail, TextContentDetailBold, TextTitleBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { displayCurrency } from '@/util/number/currency';
import {
  calculateProfitPerMile,
  calculateTotalProfit,
  formattedAdditionalCosts,
  getFuelCosts,
  getLinehaulRevenue,
} from '@/util/profit/calculator';
import { formatNumber } from '@/util/profit/numbers';
import { type ShownCalculator, TitleLine } from './pieces';

const texts = T.moreScreen.profitCalculator;

type Props = ShownCalculator & {
  /** Cents of the revenue, and of the other costs, only where there are any. */
  isExact?: boolean;
};

export const TotalProfit = ({ calculatorState, isExact = false }: Props) => {
  const total = calculateTotalProfit(calculatorState);
  // Fuel can be below zero, and then it adds to the profit.
  const fuel = getFuelCosts(calculatorState);
  // The sign stands apart from the amount, hence Math.abs: fuel of -20 reads as "+" and 20, not as
  // a minus before a negative number.
  const calculation = [
    formatNumber(getLinehaulRevenue(calculatorState), 0, isExact ? 2 : 0),
    fuel < 0 ? '+' : '-',
    formatNumber(Math.abs(fuel)),
    '-',
    formattedAdditionalCosts(calculatorState, isExact ? 0 : 2),
    '=',
  ].join(' ');
  return (
    <View style={styles.total}>
      <TitleLine>
        <TextContentDetailBold>{t(texts.totalProfit)}</TextContentDetailBold>
        <TextContentDetail testID="profit_per_mile">
          {`${displayCurrency(calculateProfitPerMile(calculatorState))}/${t(texts.mi)}`}
        </TextContentDetail>
      </TitleLine>
      <TitleLine>
        <TextContentDetail
          color={ColorGroup.SUBTEXT_GRAY}
          style={styles.calculation}
          testID="profit_calculation"
        >
          {calculation}
        </TextContentDetail>
        <TextTitleBold
          color={total < 0 ? ColorGroup.ERROR_RED : ColorGroup.MAIN_GREEN}
          style={styles.figure}
          testID="total_profit"
        >
          {total === 0 ? '$0' : displayCurrency(total)}
        </TextTitleBold>
      </TitleLine>
    </View>
  );
};

/**
 * The sum shrinks when space is short, so that the total keeps its full width.
 */
const styles = StyleSheet.create({
  total: { paddingVertical: Spacing.InterElementVertical },
  figure: { flexShrink: 0 },
  calculation: { flexShrink: 1, marginRight: Spacing.InterElementHorizontal },
});
