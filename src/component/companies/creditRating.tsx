/*
 * Draws the rows of a credit rating panel: a row of score, days to pay and logo, and a footer row
 * that can be tapped. Both figures go through `Column`, which settles how a missing value looks
 * and how the pair is read aloud. Rows draw their own dividing line at the top, so they can be
 * stacked without anything between them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColoredBorder } from '@/component/ui/container/containers';
import { CreditRatingIcon } from '@/component/ui/icon/money';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TappableTextContent } from '@/component/ui/text/tappableTexts';
import { LargeBoldText, TextBody, TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import type { PressHandler } from '@/component/ui/touchable/press';
import { T, t, type TextKey } from '@/i18n/t';
import { dashIfUndefined } from '@/util/misc/values';

const { creditScore, daysToPay: daysToPayTitle } = T.loadDetails.creditRating;

/**
 * Both `null` and `undefined` are accepted, so callers can pass a figure on without checking it
 * first.
 */
type Figure = string | number | null | undefined;

/**
 * `accessible` joins title and value into one element for screen readers. Its label keeps the
 * title's own case, while the visible title is put in capitals.
 */
const Column = ({ title, value, isLarge }: { title: TextKey; value: Figure; isLarge?: boolean }) => {
  const Value = isLarge ? LargeBoldText : TextContent;
  // Worked out once, so that the label and the screen can't differ, also when the value is
  // missing.
  const text = dashIfUndefined(value);
  return (
    <View accessibilityLabel={`${t(title)}: ${text}`} accessible style={styles.column}>
      <TextBody color={ColorGroup.SUBTEXT_GRAY}>{t(title).toUpperCase()}</TextBody>
      <Value>{text}</Value>
    </View>
  );
};

/**
 * `isFirst` leaves out the line above the row; without it the row gets one. Three rows with the
 * first one marked thus show two lines.
 */
type RowProps = { score: Figure; daysToPay: Figure; logo: ReactNode; isFirst?: boolean; testID: string };

/** What one agency says about who pays, and when. */
export const CreditRatingRow = ({ score, daysToPay, logo, isFirst, testID }: RowProps) => (
  <ColoredBorder
    borderColor={ColorGroup.BORDER_GRAY}
    style={[styles.row, !isFirst && styles.divided]}
    testID={testID}
  >
    <Column isLarge title={creditScore} value={score} />
    <Column title={daysToPayTitle} value={daysToPay} />
    <View style={styles.logo}>{logo}</View>
  </ColoredBorder>
);

/**
 * Has the dividing line unconditionally, as it is built to stand below other rows.
 */
export const GetPaidFasterRow = ({ onPress }: { onPress: PressHandler }) => (
  <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={[styles.footer, styles.divided]}>
    <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={CreditRatingIcon} />
    <TappableTextContent
      accessibilityLabel={t(T.quotes.getPaidFaster.title)}
      onPress={onPress}
      testID="get_paid_faster"
    >
      {t(T.quotes.getPaidFaster.title)}
    </TappableTextContent>
  </ColoredBorder>
);

/**
 * Both columns and the logo have `flex: 1`, so each takes a third of the width and the figures of
 * stacked rows line up, however wide a logo is.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: Spacing.ScreenSide },
  divided: { borderTopWidth: 1 },
  column: { flex: 1 },
  logo: { flex: 1, alignItems: 'flex-end' },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: ElementSize.ListRowHeight,
    gap: Spacing.InterElementHorizontal,
  },
});
