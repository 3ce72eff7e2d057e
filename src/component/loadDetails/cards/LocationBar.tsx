/*
 * Draws the route of one load as a column of places joined by a line: origin, any stops between,
 * destination. LoadDetailsLocationBar turns the load into ready-made texts for city, days, time
 * and empty miles, and LocationInfo leaves out the parts whose text is empty or undefined. That
 * convention runs through the small helpers, which return undefined or an empty string instead of
 * a placeholder. The stops between appear once loading has ended, either as one tappable count or
 * as a numbered list, and they fade and unfold when they mount.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TappableTextContent } from '@/component/ui/text/tappableTexts';
import { TextContent, TextContentBold, TextContentDetail } from '@/component/ui/text/texts';
import { Color, ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { monthNamesShort } from '@/util/date/calendar';
import { formatDateHHMMA, formatTime } from '@/util/date/format';
import {
  isTimePresentInDate,
  parseAPIDateWithoutTime,
  serverGMTRFCToLocalTZAndFormatISO,
  serverGMTRFCToUserLocalTZ,
} from '@/util/date/serverDates';
import type { ExtraStop, Load } from '@/util/domain/load';
import { removeLoadDatesTimesIfMidnight, withoutTimeShift } from '@/util/load/dates';
import { getDeadHead, getDestinationDeadHead, isWithManualPostedExtraStops } from '@/util/load/status';
import { stringifyLocation } from '@/util/location/text';
import type { BaseLocation } from '@/util/location/types';

/**
 * With isLast the mark becomes a ring and the line below it is dropped, so the last place ends the
 * route.
 */
type PlaceProps = { children: ReactNode; isLast?: boolean; testID?: string };

/** A place on the way, its mark beside the name and the way going on below. */
const Place = ({ children, isLast = false, testID }: PlaceProps) => (
  <View style={styles.place} testID={testID}>
    <View style={styles.marks}>
      <View style={isLast ? styles.ring : styles.point} />
      {!isLast && <View style={styles.way} />}
    </View>
    {children}
  </View>
);

type InfoProps = {
  city?: string;
  /** Counted from 1. */
  stopIndex?: number;
  /**
   * Already formatted with its unit; it follows the city on the same line.
   */
  deadhead?: string;
  /**
   * Ready to show, and may name several days; an empty text hides the row, as it does for time.
   */
  date?: string;
  time?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * The stop number is tested against undefined, while the other texts are tested for being truthy,
 * so an empty date or time adds no blank row to the column.
 */
export const LocationInfo = ({ city, stopIndex, deadhead, date, time, style }: InfoProps) => (
  <View style={[styles.info, style]}>
    <TextContent testID="city">
      {stopIndex !== undefined && t(T.common.pcMiler.stop, { value: stopIndex })}
      <TextContentBold>{city}</TextContentBold>
      {deadhead ? (
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{`   ${deadhead}`}</TextContentDetail>
      ) : null}
    </TextContent>
    {date ? (
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} testID="date">
        {date}
      </TextContentDetail>
    ) : null}
    {time ? (
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} testID="time">
        {time}
      </TextContentDetail>
    ) : null}
  </View>
);

const cityOf = (location?: BaseLocation) =>
  location ? stringifyLocation(location.address).locationName : undefined;

/**
 * Zero miles give undefined just as missing miles do, so a place without empty miles shows its
 * city alone.
 */
const milesText = (miles?: number) => (miles ? `${miles} ${t(T.common.miles_short)}` : undefined);

/**
 * A text that does not parse to a valid date becomes an empty string, which daysText then drops.
 * The month name is looked up by getMonth, which counts from 0, so a day in March reads index 2.
 */
const dayText = (text: string) => {
  const date = parseAPIDateWithoutTime(text);
  return Number.isNaN(date.getTime()) ? '' : `${monthNamesShort[date.getMonth()]} ${date.getDate()}`;
};

/**
 * Three dates of which one is unreadable give two days with one comma between them; an empty list
 * gives an empty string, and LocationInfo then shows no date row.
 */
const daysText = (dates: readonly string[]) => dates.map(dayText).filter(Boolean).join(', ');

/**
 * The position serves as key and as number, so the order of the array is the order of travel
 * shown: index 0 reads as stop 1.
 */
export const StopsList = ({ extraStops }: { extraStops: readonly ExtraStop[] }) =>
  extraStops.map(({ address }, index) => (
    <Place key={index} testID="stop">
      <LocationInfo city={stringifyLocation(address).locationName} stopIndex={index + 1} />
    </Place>
  ));

type StopsProps = Pick<Load, 'extraStops' | 'numberOfStops'> & { onExtraStopsPress: () => void };

/**
 * Shared by both timings below. The native driver handles opacity and transforms but not layout
 * properties such as height, which is why the unfolding scales instead of growing.
 */
const linear = { easing: Easing.linear, useNativeDriver: true };

const ExtraStops = ({ extraStops, numberOfStops, onExtraStopsPress }: StopsProps) => {
  // The initializer runs on the first render alone, so both values survive later renders and a
  // running animation is not reset to 0.
  const [opacity] = useState(() => new Animated.Value(0));
  const [scaleY] = useState(() => new Animated.Value(0));
  // Both timings start together on mount: the block has its full height after 500 ms and goes on
  // fading in until 1500 ms. The cleanup stops them if the block unmounts earlier, for example
  // when the load starts loading again.
  useEffect(() => {
    const animation = Animated.parallel([
      Animated.timing(opacity, { ...linear, toValue: 1, duration: 1500 }),
      Animated.timing(scaleY, { ...linear, toValue: 1, duration: 500 }),
    ]);
    animation.start();
    return () => animation.stop();
  }, [opacity, scaleY]);

  const link = t(T.common.pcMiler.extraStops, { value: numberOfStops });
  return (
    <Animated.View style={{ opacity, transform: [{ scaleY }] }} testID="extra_stops">
      {isWithManualPostedExtraStops(extraStops, numberOfStops) ? (
        <Place>
          <View style={styles.info}>
            <TappableTextContent
              accessibilityLabel={link}
              onPress={onExtraStopsPress}
              testID="extra_stops_link"
            >
              {link}
            </TappableTextContent>
          </View>
        </Place>
      ) : (
        <StopsList extraStops={extraStops ?? []} />
      )}
    </Animated.View>
  );
};

type Props = { load: Load; isLoading: boolean; onExtraStopsPress: () => void };

/** The way of the load, with its days and the empty miles before and after. */
export const LoadDetailsLocationBar = ({ load, isLoading, onExtraStopsPress }: Props) => {
  const { originLocation, destinationLocation, extraStops, numberOfStops } = load;
  // A load from a list has its times as they were sent.
  const { pickupDateTimes: pickups = [], deliveryDateTime } = removeLoadDatesTimesIfMidnight(
    withoutTimeShift(load),
  );
  // The days of all pickups are listed, but the time shown is that of the first. An empty list
  // leaves this undefined, and the time row is then omitted.
  const [firstPickup] = pickups;
  // A count or a non-empty list is enough, since a load may carry one without the other. The loose
  // comparison treats null and undefined alike.
  const hasStops = numberOfStops != null || (extraStops ?? []).length > 0;
  return (
    <View testID="location_bar">
      <Place testID="origin">
        <LocationInfo
          city={cityOf(originLocation)}
          date={daysText(pickups)}
          deadhead={milesText(getDeadHead(load))}
          time={
            firstPickup && isTimePresentInDate(firstPickup)
              ? formatTime(serverGMTRFCToUserLocalTZ(firstPickup))
              : undefined
          }
        />
      </Place>
      {!isLoading && hasStops && (
        <ExtraStops
          extraStops={extraStops}
          numberOfStops={numberOfStops}
          onExtraStopsPress={onExtraStopsPress}
        />
      )}
      <Place isLast testID="destination">
        <LocationInfo
          city={cityOf(destinationLocation)}
          date={deliveryDateTime ? daysText([deliveryDateTime]) : undefined}
          deadhead={milesText(getDestinationDeadHead(load))}
          time={
            deliveryDateTime && isTimePresentInDate(deliveryDateTime)
              ? formatDateHHMMA(serverGMTRFCToLocalTZAndFormatISO(deliveryDateTime))
              : undefined
          }
        />
      </Place>
    </View>
  );
};

/**
 * The line overlaps the next row by 6, and the next mark starts 9 below that row's top, so a gap
 * of 3 remains, equal to the marginTop of 3 under the mark above. Change paddingTop, marginTop and
 * marginBottom together.
 */
const styles = StyleSheet.create({
  place: { flexDirection: 'row' },
  marks: { width: 16, alignItems: 'center', paddingTop: 9 },
  point: { width: 7, height: 7, borderRadius: 4, backgroundColor: Color.GRAY_PLAIN },
  ring: { width: 9, height: 9, borderRadius: 5, borderWidth: 1.5, borderColor: Color.MAIN_ORANGE },
  way: { flex: 1, width: 1.5, marginTop: 3, marginBottom: -6, backgroundColor: Color.GRAY_PLAIN },
  info: { flex: 1, marginLeft: Spacing.InterElementHorizontal, paddingVertical: 2 },
});
