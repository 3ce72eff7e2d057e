/*
 * Checks two behaviours of the screen containers: which safe-area insets become padding, and how
 * the action button is doubled while the keyboard is up. The first test feeds insets, modal state
 * and route params through contexts. The second replaces Keyboard.addListener, so that the test
 * itself can fire the keyboard events.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { type EmitterSubscription, Keyboard, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { HAS_HEADER, ModalContext } from '@/component/ui/navigation/useNavigation';
import { renderInApp } from '@/component/ui/testKit';
import { ScreenView } from './ScreenView';
import { FloatingButtonScreenView } from './ScrollableModalScreenView';

const insets = { top: 47, bottom: 34, left: 0, right: 0 };

// Each row holds the header param, the modal flag and the expected top and bottom padding. An
// undefined param counts as having a header, while false brings in the 47 at the top.
test.each([
  ['in a tab with a header', undefined, false, [0, 0]],
  ['in a tab without one', false, false, [47, 0]],
  ['in a modal without one', false, true, [47, 34]],
])('a screen %s keeps clear of the edges nobody else covers', async (_name, hasHeader, isModal, expected) => {
  await renderInApp(
    <SafeAreaInsetsContext.Provider value={insets}>
      <ModalContext.Provider value={isModal}>
        <NavigationRouteContext.Provider value={{ key: 'a', name: 'a', params: { [HAS_HEADER]: hasHeader } }}>
          <ScreenView testID="screen" />
        </NavigationRouteContext.Provider>
      </ModalContext.Provider>
    </SafeAreaInsetsContext.Provider>,
  );
  const { paddingTop, paddingBottom } = StyleSheet.flatten(screen.getByTestId('screen').props.style);
  expect([paddingTop, paddingBottom]).toEqual(expected);
});

test('a second button floats above the iOS keyboard until it leaves', async () => {
  // Keeps the latest callback per event name so that it can be called by hand below.
  const listeners: Record<string, (event: unknown) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener as (event: unknown) => void;
    return { remove: () => undefined } as EmitterSubscription;
  });
  await renderInApp(<FloatingButtonScreenView buttonProps={{ title: 'Save', testID: 'save' }} />);
  // A height of 300 counts as shown: the button in the layout becomes save_ and the floating copy
  // takes over save.
  act(() => listeners.keyboardDidShow?.({ endCoordinates: { screenY: 500, height: 300 } }));
  expect(screen.getByTestId('save')).toBeTruthy();
  expect(screen.getByTestId('save_')).toBeTruthy();
  act(() => listeners.keyboardWillHide?.({}));
  expect(screen.getByTestId('save')).toBeTruthy();
  expect(screen.queryByTestId('save_')).toBeNull();
});
