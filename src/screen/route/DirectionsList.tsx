/*
 * Draws the directions of a route as a flat list of text rows. The route and the choice to show
 * stops are first turned into rows of four kinds, and each kind has its own wording and emphasis
 * here. Arrivals, driving steps and stops with a total share one piece of text for miles, time and
 * toll.
 */
import { StyleSheet, View } from 'react-native';
import { TextContentDetail, TextContentDetailBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { displayCurrencyOrDash } from '@/util/number/currency';
import { type DirectionRow, directionRows } from '@/util/route/directions';
import type { RouteDirections } from '@/util/route/types';

const texts = T.common.pcMiler;

/**
 * A missing figure leaves its place empty while the punctuation stays, so 120 miles without a time
 * read " (120mi, )". A toll of 0 is still printed, because only undefined hides it.
 */
type Leg = { miles?: number; time?: string; toll?: number };

/** " (120mi, 2:10) Toll: $12.50" */
const LegText = ({ miles, time, toll }: Leg) => (
  <>
    {` (${miles ?? ''}${t(T.common.miles_short)}, ${time ?? ''})`}
    {toll !== undefined && (
      <TextContentDetailBold color={ColorGroup.ERROR_RED}>
        {` ${t(texts.toll)} ${displayCurrencyOrDash(toll)}`}
      </TextContentDetailBold>
    )}
  </>
);

/**
 * The kind decides which fields a row has, so each case can read just its own.
 */
const Row = ({ row }: { row: DirectionRow }) => {
  switch (row.kind) {
    case 'arrival':
      return (
        <TextContentDetail>
          {t(texts.arrivalTo)}
          <TextContentDetailBold>{row.place}</TextContentDetailBold>
          <LegText {...row} />
        </TextContentDetail>
      );
    // Miles and time follow the place only if the stop carries a total.
    case 'stop':
      return (
        <TextContentDetail>
          <TextContentDetailBold>{row.place}</TextContentDetailBold>
          {row.total && <LegText {...row.total} />}
        </TextContentDetail>
      );
    case 'warning':
      return <TextContentDetailBold>{row.text}</TextContentDetailBold>;
    // The number comes from the row and not from its position, because arrivals, stops and
    // warnings take up positions in the list too.
    case 'driving':
      return (
        <TextContentDetail>
          {`${row.number}. ${row.instruction}`}
          <LegText {...row} />
        </TextContentDetail>
      );
  }
};

type Props = { directions: RouteDirections; shouldShowStops: boolean };

/**
 * The position is enough as a key, since the rows keep no state that could end up with the wrong
 * one.
 */
export const DirectionsList = ({ directions, shouldShowStops }: Props) => (
  <View style={styles.list} testID="directions_list">
    {directionRows(directions, shouldShowStops).map((row, index) => (
      <Row key={index} row={row} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { padding: Spacing.ScreenSide, gap: Spacing.InterElementVertical },
});
