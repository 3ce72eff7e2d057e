/*
 * Breaks a rate check down into an estimate: linehaul revenue, less tolls, less fuel, and what
 * remains. Each line is a Row, which accepts plain strings or ready elements for its title and
 * value. The remainder is computed here from the same amounts that the rows show, so both must be
 * changed together. One extra row carries no amount and leads to the fuel card screen.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TappableBoldTextContentDetail } from '@/component/ui/text/tappableTexts';
import { LargeBoldText, TextBody, TextContentDetail, TextContentDetailBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { dashIfUndefined } from '@/util/misc/values';
import { displayCurrency, displayCurrencyOrDash } from '@/util/number/currency';
import { formatNumber } from '@/util/number/format';
import type { RateCheckResult } from '@/util/rateCheck/types';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { perMile } from './RateCheckHeader';

const texts = T.rateCheck.details;
/**
 * Costs arrive as positive amounts and get their minus as a prefix, matching the subtraction in
 * revenue.
 */
const cost = (amount?: number) => displayCurrencyOrDash(amount, true, { prefix: '- ' });

/**
 * Strings get the default text style of their column, while elements are rendered as given, which
 * lets a title be tappable or a value be large and coloured.
 */
type RowProps = { title: ReactNode; detail?: string; value?: ReactNode; accessibilityLabel?: string };

/**
 * A row without detail or value leaves that place empty, as the fuel card row does with its value.
 */
const Row = ({ title, detail, value, accessibilityLabel }: RowProps) => (
  <View accessibilityLabel={accessibilityLabel} style={styles.row}>
    <View style={styles.title}>
      {typeof title === 'string' ? <TextContentDetail>{title}</TextContentDetail> : title}
      {detail ? <TextBody color={ColorGroup.SUBTEXT_GRAY}>{detail}</TextBody> : null}
    </View>
    {typeof value === 'string' ? <TextContentDetailBold>{value}</TextContentDetailBold> : value}
  </View>
);

/** What is left of the market rate after tolls and fuel. */
export const RateCheckDetails = ({ rateCheck }: { rateCheck: RateCheckResult }) => {
  const navigation = useNavigation();
  const { linehaulRevenue, totalMileage, avgRatePerMile, tollCosts, fuelCost, rateIncludesFuelSurcharge } =
    rateCheck;
  // Missing amounts count as 0: a linehaul of 1200 with 300 for fuel and no toll gives 900. The
  // toll row still goes through displayCurrencyOrDash, so a missing cost need not look like a zero
  // one.
  const revenue = (linehaulRevenue ?? 0) - (tollCosts ?? 0) - (fuelCost ?? 0);
  // A mileage of 0 is treated as unknown and goes to dashIfUndefined as undefined.
  const miles = dashIfUndefined(totalMileage ? formatNumber(totalMileage) : undefined);
  // Only an explicit true reads as included; null and undefined fall to the other text. The flag
  // changes this wording and not the sum, from which the fuel cost is subtracted either way.
  const surcharge = rateIncludesFuelSurcharge === true ? texts.fuelSurchargeIncl : texts.fuelSurchargeNotIncl;
  // The remainder can go below zero when costs exceed the linehaul, and turns red then; exactly
  // zero stays green.
  return (
    <View style={styles.details} testID="rate_check_details">
      <Row
        detail={`${miles} ${t(T.common.miles_short)} ${t(T.general.by)} ${perMile(avgRatePerMile)}`}
        title={t(texts.linehaulRevenue)}
        value={displayCurrencyOrDash(linehaulRevenue)}
      />
      <Row title={t(texts.tollCosts)} value={cost(tollCosts)} />
      <Row
        accessibilityLabel={t(texts.accessibility.estimated.fuel)}
        detail={t(surcharge)}
        title={t(texts.estFuelCosts)}
        value={cost(fuelCost)}
      />
      <Row
        detail={t(T.loadDetails.rateCheck.saveUpToGal)}
        title={
          <TappableBoldTextContentDetail
            accessibilityLabel={t(T.general.getFuelCard)}
            onPress={() => navigatePush(navigation, NavigationRoutes.SaveAtThePump)}
            testID="get_fuel_card"
          >
            {t(T.general.getFuelCard)}
          </TappableBoldTextContentDetail>
        }
      />
      <Row
        accessibilityLabel={t(texts.accessibility.estimated.revenue)}
        title={t(texts.estRevenue).toUpperCase()}
        value={
          <LargeBoldText
            color={revenue < 0 ? ColorGroup.ERROR_RED : ColorGroup.MAIN_GREEN}
            testID="estimated_revenue"
          >
            {displayCurrency(revenue)}
          </LargeBoldText>
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  details: { padding: Spacing.ScreenSide, gap: Spacing.InterElementVertical },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: { flexShrink: 1, alignItems: 'flex-start' },
});
