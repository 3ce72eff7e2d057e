/*
 * Tests the back button of the dashboard and the wording of its greeting. The platform module is
 * mocked, so the test can call the back handler itself and see whether the app would be left.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { renderInApp } from '@/component/ui/testKit';
import { leaveApp, subscribeToSystemBack } from '@/platform/systemBack';
import { features } from '@/store/root';
import { DashboardScreen } from './DashboardScreen';
import { getDashboardMessage } from './greeting';

jest.mock('@/platform/systemBack', () => ({ leaveApp: jest.fn(), subscribeToSystemBack: jest.fn() }));

test('back leads up to the greeting first, then out of the app', async () => {
  await renderInApp(<DashboardScreen />, features);
  // Calls the handler of the first subscription. Had nobody subscribed, the call would be skipped
  // and the last expectation would fail.
  const pressBack = () => act(() => void jest.mocked(subscribeToSystemBack).mock.calls[0]?.[0]());
  const scroll = (y: number) =>
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { y } } });

  // 400 lies beyond the 106 that the screen assumes before any layout is measured.
  scroll(400);
  pressBack();
  expect(leaveApp).not.toHaveBeenCalled();
  scroll(0);
  pressBack();
  expect(leaveApp).toHaveBeenCalledTimes(1);
});

// Days 1, 16 and 31 lie 15 apart and expect the same message.
test.each([
  [1, 'Ann', 'Hi Ann, the highway is calling.'],
  [15, 'Ann', 'Hi Ann, we’ve got loads for you.'],
  [16, 'Ann', 'Hi Ann, the highway is calling.'],
  [31, '', 'Hi, the highway is calling.'],
])('day %p greets %p', (day, name, greeting) => {
  expect(getDashboardMessage(name, new Date(2026, 0, day))).toBe(greeting);
});
