/*
 * Flips a feature switch through the real dialog and store, with only the reload mocked. One case
 * lets the storage write succeed and expects a single reload, the other makes it fail and expects
 * an error dialog without a reload.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderInApp } from '@/component/ui/testKit';
import { reloadApp } from '@/platform/reload';
import { dialog } from '@/store/dialog';
import { underDevelopment } from '@/store/underDevelopment';
import { updateUnderDevelopmentFlagStatuses } from '@/store/underDevelopment/reducer';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { UnderDevelopmentScreen } from './UnderDevelopmentScreen';

jest.mock('@/platform/reload', () => ({ reloadApp: jest.fn() }));

test.each([
  ['restarts the app', false],
  ['asks for a restart by hand when the switch could not be stored', true],
])('a switched flag %s', async (_name, isStorageFull) => {
  // Both cases share the mock. Without this the reload counted in the first case would spoil the
  // expected 0 of the second.
  jest.mocked(reloadApp).mockClear();
  const { store } = await renderInApp(<UnderDevelopmentScreen />, [dialog, underDevelopment]);
  ReduxRegistry.connect(store);
  // Starting from false makes the press an enabling one, which the dialog text below is checked
  // for.
  await act(async () => {
    store.dispatch(updateUnderDevelopmentFlagStatuses([{ flag: 'map', isEnabled: false }]));
  });
  if (isStorageFull) jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('Full'));

  fireEvent.press(screen.getByTestId('checkbox_item_map'));
  const { content, buttons } = store.getState().dialog;
  expect(content).toContain('In order to enable this feature');
  await act(async () => buttons.find(({ testID }) => testID === 'yes_button')?.action());

  // The flag is on in both cases, because the store is updated before the write is tried.
  expect(store.getState().underDevelopment.flags).toEqual({ map: true });
  await waitFor(() => expect(jest.mocked(reloadApp).mock.calls).toHaveLength(isStorageFull ? 0 : 1));
  expect(store.getState().dialog.title).toBe(isStorageFull ? 'Error' : 'Warning');
});
