/*
 * Draws the middle of a card: a date box of three lines beside the origin and the destination.
 * Both ends share one component and differ in container, location and empty miles. A date or an
 * end that misses the search gets a highlight, and text in bold marks a load not yet viewed. The
 * matching test and the city text are exported for use by other parts of the card.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Text } from '@/component/ui/text/Text';
import { T, t } from '@/i18n/t';
import { dayNames, monthNamesShort } from '@/util/date/calendar';
import { parseAPIDateWithoutTime } from '@/util/date/serverDates';
import { type Load, LoadFields } from '@/util/domain/load';
import type { NonMatching } from '@/util/load/match';
import { getDeadHead, getDestinationDeadHead } from '@/util/load/status';
import { stringifyLocation } from '@/util/location/text';
import type { BaseLocation } from '@/util/location/types';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { DestinationContainer, OriginContainer } from './ends';
import { type CardLook, useCardLook } from './look';

/**
 * The list names what fails, so an empty list means that everything matches. It works for load
 * fields and equally for equipment types.
 */
export const isMatching = <Field,>(field: Field, nonMatching: readonly Field[]): boolean =>
  !nonMatching.includes(field);

const missingDate = [NO_INFORMATION_SYMBOL, NO_INFORMATION_SYMBOL, NO_INFORMATION_SYMBOL] as const;

/** Month, day and weekday. */
const dateLines = (pickup?: string): readonly [string, string | number, string] => {
  const date = pickup ? parseAPIDateWithoutTime(pickup) : undefined;
  // No date and an unreadable one end alike: three placeholders, which keep the box at its three
  // lines.
  if (!date || Number.isNaN(date.getTime())) return missingDate;
  // Months count from 0 and weekdays from 0 for Sunday, so both name lists must start there. For a
  // Tuesday, the 5th of March, the indexes are 2 and 2.
  const month = monthNamesShort[date.getMonth()] ?? '';
  const weekday = dayNames[date.getDay()] ?? '';
  return [month.toUpperCase(), date.getDate(), weekday.slice(0, 3).toUpperCase()];
};

/**
 * Gives an empty string and never undefined, so callers can put their own fallback behind it.
 */
export const cityText = (location?: BaseLocation): string =>
  location?.address ? stringifyLocation(location.address).locationName : '';

type EndProps = { location?: BaseLocation; deadhead?: number; isViewed: boolean; look: CardLook };

/**
 * Uses a ternary because a bare 0 from && would be rendered outside a Text, which React Native
 * rejects. No distance and a distance of 0 both leave the line out.
 */
const End = ({ location, deadhead, isViewed, look }: EndProps) => (
  <>
    <Text numberOfLines={1} style={[look.city, !isViewed && look.bold]} testID="city">
      {cityText(location)}
    </Text>
    {deadhead ? (
      <Text numberOfLines={1} style={look.deadhead} testID="deadhead">
        {deadhead} {t(T.common.miles_short)}
      </Text>
    ) : null}
  </>
);

type Props = { load: Load; isViewed: boolean; nonMatching: NonMatching };

/** When and where: what a driver looks for first. */
export const LoadSearchResultItemDateLocation = memo(({ load, isViewed, nonMatching: { fields } }: Props) => {
  const look = useCardLook();
  const [month, day, weekday] = dateLines(load.pickupDateTime);
  // Gives false for a field that matches, which React Native skips in a style list.
  const highlight = (field: LoadFields) => !isMatching(field, fields) && look.highlight;
  const common = { isViewed, look };
  return (
    <View style={look.trip}>
      <View style={[look.date, highlight(LoadFields.PickupDate)]} testID="pickup_date">
        <Text style={look.dateWord}>{month}</Text>
        <Text style={[look.day, !isViewed && look.bold]}>{day}</Text>
        <Text style={look.dateWord}>{weekday}</Text>
      </View>
      <View style={look.ends}>
        <OriginContainer style={[look.end, highlight(LoadFields.Origin)]} testID="origin">
          <End {...common} deadhead={getDeadHead(load)} location={load.originLocation} />
        </OriginContainer>
        <DestinationContainer style={[look.end, highlight(LoadFields.Destination)]} testID="destination">
          <End {...common} deadhead={getDestinationDeadHead(load)} location={load.destinationLocation} />
        </DestinationContainer>
      </View>
    </View>
  );
});
LoadSearchResultItemDateLocation.displayName = 'LoadSearchResultItemDateLocation';
