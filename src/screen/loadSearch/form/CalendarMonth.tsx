/*
 * Draws one month of the date picker as rows of seven equal cells, with the weekday names as a
 * separate row of the same layout. CalendarMonth compares each date with the allowed span and the
 * marked set, and passes plain values to a memoized Day. A tap goes back up as the date string; no
 * selection is kept here.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectionText } from '@/component/ui/selection/Checkbox';
import { TextContent, TextContentDetail, TextSectionTitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchableWithoutFeedback } from '@/component/ui/touchable/CompositeTouchable';
import { dayNamesShort } from '@/util/date/calendar';
import { formatDateDDDMMdd } from '@/util/date/format';
import type { Month } from './calendarMonths';

type DayProps = {
  /** "YYYY-MM-DD". */
  date: string;
  isToday: boolean;
  isDisabled: boolean;
  isMarked: boolean;
  onPress: (date: string) => void;
};

/**
 * The first match wins. A marked day stays white even if it is disabled or today, because it
 * stands on a green background, and a disabled day never gets the colour of today.
 */
const colorOf = ({ isMarked, isDisabled, isToday }: DayProps) => {
  if (isMarked) return ColorGroup.WHITE;
  if (isDisabled) return ColorGroup.SUBTEXT_GRAY;
  return isToday ? ColorGroup.MAIN_GREEN : ColorGroup.TEXT_GRAY;
};

/**
 * A tap changes isMarked for one day only, so the other days skip rendering as long as the parent
 * passes the same onPress function. The number shown is the end of the date without its leading
 * zero: "2025-02-09" gives 9.
 */
const Day = memo((props: DayProps) => {
  const { date, isDisabled, isMarked, onPress } = props;
  return (
    <CompositeTouchableWithoutFeedback
      accessibilityLabel={`${formatDateDDDMMdd(date)} ${selectionText(isMarked)}`}
      backgroundColor={isMarked ? ColorGroup.MAIN_GREEN : ColorGroup.TRANSPARENT}
      disabled={isDisabled}
      onPress={() => onPress(date)}
      style={styles.day}
      testID={`day_${date}`}
    >
      <TextContent color={colorOf(props)} style={isDisabled && styles.disabled}>
        {Number(date.slice(-2))}
      </TextContent>
    </CompositeTouchableWithoutFeedback>
  );
});
// The component is an anonymous function inside memo, so it needs a name for the developer tools.
Day.displayName = 'Day';

export const WeekdayNames = () => (
  <View style={styles.week}>
    {dayNamesShort.map(name => (
      <View key={name} style={styles.cell}>
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{name}</TextContentDetail>
      </View>
    ))}
  </View>
);

/**
 * The first day is also taken as today. Both limits can be chosen themselves, and because all
 * dates are "YYYY-MM-DD", comparing them as text follows the calendar.
 */
type Props = {
  month: Month;
  firstDay: string;
  lastDay: string;
  marked: ReadonlySet<string>;
  onDayPress: (date: string) => void;
};

/**
 * A cell without a date is still drawn, empty, so that the days after it stay under their weekday.
 */
export const CalendarMonth = ({ month, firstDay, lastDay, marked, onDayPress }: Props) => (
  <View>
    <TextSectionTitle style={styles.title}>{month.title}</TextSectionTitle>
    {month.weeks.map((week, index) => (
      <View key={index} style={styles.week}>
        {week.map((date, weekday) => (
          <View key={weekday} style={styles.cell}>
            {date && (
              <Day
                date={date}
                isDisabled={date < firstDay || date > lastDay}
                isMarked={marked.has(date)}
                isToday={date === firstDay}
                onPress={onDayPress}
              />
            )}
          </View>
        ))}
      </View>
    ))}
  </View>
);

/**
 * Width and height are equal and the radius is half of them, which makes the background of a
 * marked day a circle.
 */
const SIZE = ElementSize.ButtonHeight;

const styles = StyleSheet.create({
  disabled: { opacity: 0.4 },
  title: { marginTop: Spacing.TitleTopDistance, textAlign: 'center' },
  week: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', paddingVertical: 2 },
  day: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, alignItems: 'center', justifyContent: 'center' },
});
