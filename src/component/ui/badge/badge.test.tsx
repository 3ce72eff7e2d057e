import { act, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { updateAppTheme } from '@/store/applicationSettings/actions';
import { AppTheme } from '@/util/domain/application';
import { Color, ColorGroup } from '../theme/colors';
import { renderInApp } from '../testKit';
import { BadgeWithCount } from './badges';
import { Tag } from './tags';

it('shortens large counts', async () => {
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

it('fills a tag by day and outlines it at night', async () => {
  const { store } = await renderInApp(<Tag color={ColorGroup.ERROR_RED} testID="load" title="Late" />);
  const look = () => ({
    ground: StyleSheet.flatten(screen.getByTestId('load_tag_Late').props.style).backgroundColor,
    text: StyleSheet.flatten(screen.getByText('LATE').props.style).color,
  });
  expect(look()).toEqual({ ground: Color.RED_APPLE, text: Color.WHITE });
  act(() => void store.dispatch(updateAppTheme(AppTheme.Dark)));
  expect(look()).toEqual({ ground: Color.TRANSPARENT, text: Color.RED_BLOOD });
});
