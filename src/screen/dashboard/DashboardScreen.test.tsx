import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { renderInApp } from '@/component/ui/testKit';
import { leaveApp, subscribeToSystemBack } from '@/platform/systemBack';
import { loadSearch } from '@/store/loadSearch';
import { user } from '@/store/user';
import { DashboardScreen } from './DashboardScreen';

jest.mock('@/platform/systemBack', () => ({ leaveApp: jest.fn(), subscribeToSystemBack: jest.fn() }));

test('back leads up to the greeting first, then out of the app', async () => {
  await renderInApp(<DashboardScreen />, [user, loadSearch]);
  const pressBack = () => act(() => void jest.mocked(subscribeToSystemBack).mock.calls[0]?.[0]());
  const scroll = (y: number) =>
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { y } } });

  scroll(400);
  pressBack();
  expect(leaveApp).not.toHaveBeenCalled();
  scroll(0);
  pressBack();
  expect(leaveApp).toHaveBeenCalledTimes(1);
});
