/*
 * Lets the user mark days in a scrolling calendar and stores them under the key that the opening
 * screen passed in the route. The marks start from the dates in the route and live in local state,
 * where toggle and the clear button change them. Only apply writes them to the store, and then it
 * closes the screen.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useClearButton } from '@/component/loadSearch/filters/useClearButton';
import { INITIAL_SELECTED_DATES, ORIGIN_SCREEN_NAME } from '@/component/loadSearch/form/datePickerParams';
import { ColoredScrollView, ColoredView } from '@/component/ui/container/containers';
import { useDispatch } from '@/component/ui/hooks/store';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { ApplyButton } from '@/component/ui/picker/ApplyButton';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { setDateSelection } from '@/store/datePicker/actions';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';
import { CalendarMonth, WeekdayNames } from './CalendarMonth';
import { calendarFromToday } from './calendarMonths';

/**
 * One shared empty set is enough, since toggle copies a set before changing it.
 */
const none: ReadonlySet<string> = new Set();

const Screen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { [ORIGIN_SCREEN_NAME]: dateKey, [INITIAL_SELECTED_DATES]: initialDates } =
    useRouteParams<NavigationRoutes.DatePicker>();
  // The calendar is computed once when the screen opens, so the months and limits don't shift if
  // midnight passes meanwhile.
  const [{ months, firstDay, lastDay }] = useState(calendarFromToday);
  const [marked, setMarked] = useState<ReadonlySet<string>>(() => new Set(initialDates));

  // With the updater form it needs no dependencies and keeps its identity, which the memoized days
  // rely on.
  const toggle = useCallback(
    (date: string) =>
      setMarked(days => {
        // React compares state by reference, so changing the old set in place wouldn't cause a
        // render.
        const next = new Set(days);
        // Set.delete returns false if the day wasn't in the set, and only then is it added.
        if (!next.delete(date)) next.add(date);
        return next;
      }),
    [],
  );

  useClearButton(marked.size > 0, () => setMarked(none), 'clear_dates');

  const apply = () => {
    // A set keeps the order of the taps. Sorting the strings puts them in calendar order:
    // "2025-02-03" and then "2025-01-30" are stored with January first. Without a key nothing is
    // stored, but the screen still closes.
    if (dateKey) dispatch(setDateSelection(dateKey, [...marked].sort()));
    navigatePop(navigation);
  };

  return (
    <ScreenView testID="date_picker">
      <ColoredView style={styles.column}>
        <WeekdayNames />
      </ColoredView>
      <ColoredScrollView backgroundColor={ColorGroup.BACKGROUND} contentContainerStyle={styles.column}>
        {months.map(month => (
          <CalendarMonth
            firstDay={firstDay}
            key={month.title}
            lastDay={lastDay}
            marked={marked}
            month={month}
            onDayPress={toggle}
          />
        ))}
      </ColoredScrollView>
      <ApplyButton onPress={apply} />
    </ScreenView>
  );
};

/** Marks any number of days for whoever opened it. Leaving it without the button changes nothing. */
export const DatePickerScreen = Screen;

const styles = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    paddingHorizontal: Spacing.ScreenSide,
    paddingVertical: Spacing.InterElementVertical,
  },
});
