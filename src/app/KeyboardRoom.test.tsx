/*
 * Checks the bottom padding of KeyboardRoom by feeding it layout and keyboard events by hand, with
 * the keyboard's listeners captured instead of registered.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, StyleSheet, View } from 'react-native';
import { KeyboardRoom } from './KeyboardRoom';

test('the app ends where the keyboard begins, also where the window has made room by itself', async () => {
  const listeners: Record<string, (event: object) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener as (event: object) => void;
    return { remove: jest.fn() } as unknown as ReturnType<typeof Keyboard.addListener>;
  });
  render(
    <KeyboardRoom>
      <View />
    </KeyboardRoom>,
  );
  const drawn = async (height: number) =>
    act(async () =>
      fireEvent(screen.getByTestId('keyboard_room'), 'layout', {
        nativeEvent: { layout: { x: 0, y: 0, width: 400, height } },
        // KeyboardAvoidingView calls persist on the layout event, so the fake one needs it.
        persist: () => undefined,
      }),
    );
  const room = () => StyleSheet.flatten(screen.getByTestId('keyboard_room').props.style).paddingBottom;

  await drawn(800);
  // The padding is the overlap, 800 - 500 = 300, and not the keyboard's own height of 276.
  await act(async () => listeners.keyboardDidShow?.({ endCoordinates: { screenY: 500, height: 276 } }));
  expect(room()).toBe(300);
  // The view now ends at 500, just where the keyboard starts, so nothing overlaps.
  await drawn(500);
  expect(room()).toBe(0);
  await drawn(800);
  await act(async () => listeners.keyboardDidHide?.({}));
  expect(room()).toBe(0);
});
