/*
 * Checks badges, tags and list rows by what they render inside the app's providers: shortened
 * counts, a tag's colours by theme, and a mark that gives way to a press or an alert. The later
 * two tests change the store after the first render and read the screen again, so they also prove
 * that the components follow the store.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { renderInApp } from '@/component/ui/testKit';
import { Color, ColorGroup } from '@/component/ui/theme/colors';
import { updateAppTheme } from '@/store/applicationSettings/actions';
import { updatedFeatures } from '@/store/updatedFeatures';
import { addUpdatedFeatureMark } from '@/store/updatedFeatures/actions';
import { AppTheme } from '@/util/domain/application';
import { BadgeWithCount } from './badges';
import { ListDetailItem } from './ListDetailItem';
import { Tag } from './tags';

test('shortens large counts', async () => {
  // 1999 shows that thousands are rounded down, and 250,000 that larger counts stop at 99,999,
  // hence the second "99k".
  const counts = [7, 1000, 1999, 99_999, 250_000];
  await renderInApp(
    <>
      {counts.map(count => (
        <BadgeWithCount key={count} count={count} testID={`count_${count}`} />
      ))}
    </>,
  );
  expect(counts.map(count => screen.getByTestId(`count_${count}`).props.children)).toEqual([
    7,
    '1k',
    '1k',
    '99k',
    '99k',
  ]);
});

test('fills a tag by day and outlines it at night', async () => {
  const { store } = await renderInApp(<Tag color={ColorGroup.ERROR_RED} testID="load" title="Late" />);
  // A function, not a value, because the styles must be read afresh after the theme has changed.
  const look = () => ({
    ground: StyleSheet.flatten(screen.getByTestId('load_tag_Late').props.style).backgroundColor,
    text: StyleSheet.flatten(screen.getByText('LATE').props.style).color,
  });
  expect(look()).toEqual({ ground: Color.RED_APPLE, text: Color.WHITE });
  act(() => void store.dispatch(updateAppTheme(AppTheme.Dark)));
  expect(look()).toEqual({ ground: Color.TRANSPARENT, text: Color.RED_CORAL });
});

test('shows what is new on a row until its press, and an alert instead when there is one', async () => {
  // The two exempt queues stay real, so work put on them runs without the clock being advanced.
  jest.useFakeTimers({ now: new Date('2021-10-01'), doNotFake: ['queueMicrotask', 'nextTick'] });
  const onPress = jest.fn();
  const { store } = await renderInApp(
    <>
      <ListDetailItem markKey="ManageAppTheme" onPress={onPress} testID="row" text="Dark mode" />
      <ListDetailItem alertCount={3} markKey="ManageAppTheme" text="Bids" />
    </>,
    [updatedFeatures],
  );
  act(() => void store.dispatch(addUpdatedFeatureMark()));
  // Both rows use the same key, yet a single mark is found: the second row shows its count
  // instead.
  expect(screen.getAllByTestId('mark').map(mark => mark.props.children)).toEqual(['NEW']);
  expect(screen.getByTestId('alert_count').props.children).toBe(3);

  // One press must do both things, reach the caller's handler and clear the mark.
  fireEvent.press(screen.getByTestId('row'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('mark')).toBeNull();
  jest.useRealTimers();
});
