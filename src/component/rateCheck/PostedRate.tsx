/*
 * Compares the load's posted rate per mile with the market average from the rate check. Without a
 * posted rate it renders a single row that says so; otherwise one row shows the rate and a second
 * one the signed difference. One rounded amount drives both the colour and the text of that
 * difference, so the two cannot disagree.
 */
import { StyleSheet, View } from 'react-native';
import { TextContentDetail, TextContentDetailBold, TextContentDetailItalic } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { Load } from '@/util/domain/load';
import { getPricePerMileRate } from '@/util/load/rate';
import { displayCurrency } from '@/util/number/currency';
import type { RateCheckResult } from '@/util/rateCheck/types';
import { perMile } from './RateCheckHeader';

const { postedRate, difference, notProvided } = T.rateCheck.header;

const differenceColor = (amount: number) => {
  // Minus zero passes this test too: a difference of -0.003 is rounded to -0 and gets the neutral
  // colour and no minus sign.
  if (amount === 0) return ColorGroup.TEXT_GRAY;
  return amount > 0 ? ColorGroup.MAIN_GREEN : ColorGroup.ERROR_RED;
};

/** "-$0.35/mi" */
const differenceText = (amount: number) =>
  `${amount < 0 ? '-' : ''}${displayCurrency(Math.abs(amount))}${amount === 0 ? '' : t(T.common.per_miles_short)}`;

type Props = { load: Load; rateCheck: RateCheckResult };

/** What the poster pays beside what the market does. */
export const PostedRateWithoutBorder = ({ load, rateCheck: { avgRatePerMile } }: Props) => {
  const posted = getPricePerMileRate(load);
  // A rate of 0 counts as not provided, the same as a missing one.
  if (!posted) {
    return (
      <View style={styles.row}>
        <TextContentDetailItalic color={ColorGroup.SUBTEXT_GRAY} style={styles.rate} testID="posted_rate">
          {t(notProvided).toLowerCase()}
        </TextContentDetailItalic>
        <TextContentDetail>{t(postedRate)}</TextContentDetail>
      </View>
    );
  }
  // To the cent, as both rates are shown.
  const amount = avgRatePerMile ? Math.round((posted - avgRatePerMile) * 100) / 100 : 0;
  // With 2.10 posted and an average of 2.45, amount is -0.35, shown in red as "-$0.35/mi". With
  // 2.451 posted it rounds to 0 and shows without the per-mile unit. A missing average also gives
  // 0.
  return (
    <>
      <View style={styles.row}>
        <TextContentDetailBold color={ColorGroup.SUBTEXT_GRAY} style={styles.rate} testID="posted_rate">
          {perMile(posted)}
        </TextContentDetailBold>
        <TextContentDetail>{t(postedRate)}</TextContentDetail>
      </View>
      <View style={styles.row}>
        <TextContentDetailBold color={differenceColor(amount)} style={styles.rate} testID="rate_difference">
          {differenceText(amount)}
        </TextContentDetailBold>
        <TextContentDetail>{t(difference)}</TextContentDetail>
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: Spacing.ScreenSide },
  rate: { minWidth: ElementSize.AvgRateText },
});
