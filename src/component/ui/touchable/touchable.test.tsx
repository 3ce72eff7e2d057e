/*
 * Checks how the touchables treat repeated taps, the disabled state, analytics, errors and screen
 * readers. Timers are faked, so `tapAfter` moves the clock itself, and the gap between two presses
 * decides whether they are one double tap. The recorded events are shared by all tests and emptied
 * before each one, which lets a test compare the whole list.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Button } from '@/component/ui/button/Button';
import { renderInApp } from '@/component/ui/testKit';
import { Text } from '@/component/ui/text/Text';
import { recordedAnalytics } from '@/reporting/analytics';
import { CompositeTouchable, CompositeTouchableWithoutFeedback } from './CompositeTouchable';
import { Touchable } from './Touchable';
import { TouchableOpacity } from './TouchableOpacity';

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, so whoever holds this array goes on with the same one.
  recordedAnalytics.events.length = 0;
});
afterEach(() => jest.useRealTimers());

/**
 * The wait comes before the press, so `ms` is the gap since the previous tap.
 */
const tapAfter = (ms: number, testID: string) => {
  act(() => jest.advanceTimersByTime(ms));
  fireEvent.press(screen.getByTestId(testID));
};

const surfaces = { Touchable, TouchableOpacity, CompositeTouchable };

test.each(Object.entries(surfaces))(
  '%s acts once for a double tap and again later',
  async (_name, Surface) => {
    const onPress = jest.fn();
    await renderInApp(
      <Surface onPress={onPress} testID="row">
        <Text>Row</Text>
      </Surface>,
    );
    // Counted from the render, the presses fall at 1000, 1300 and 2200 ms. The second is dropped,
    // and the third comes 1200 after the one that counted.
    tapAfter(1000, 'row');
    tapAfter(300, 'row');
    expect(onPress).toHaveBeenCalledTimes(1);
    tapAfter(900, 'row');
    expect(onPress).toHaveBeenCalledTimes(2);
  },
);

test('keeps the second half of a double tap from what the first half has brought under the finger', async () => {
  const onPress = jest.fn();
  await renderInApp(
    <>
      <Touchable testID="apply" />
      <Touchable onPress={onPress} testID="search" />
    </>,
  );
  // Here the place of the finger matters too, so the press carries page coordinates; x stays at
  // 200.
  const tap = (ms: number, testID: string, pageY: number) => {
    act(() => jest.advanceTimersByTime(ms));
    fireEvent.press(screen.getByTestId(testID), { nativeEvent: { pageX: 200, pageY } });
  };
  tap(1000, 'apply', 700);
  // 150 ms later and 5 points lower, this is still the same double tap, although it meets another
  // element.
  tap(150, 'search', 705);
  expect(onPress).not.toHaveBeenCalled();
  tap(150, 'apply', 700);
  // The gap is 150 ms again, but the finger is 200 points away, so this press stands for itself.
  tap(150, 'search', 500);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  ...Object.entries(surfaces),
  ['CompositeTouchableWithoutFeedback', CompositeTouchableWithoutFeedback] as const,
])('%s does not act while disabled', async (_name, Surface) => {
  const onPress = jest.fn();
  await renderInApp(
    <Surface disabled onPress={onPress} testID="row">
      <Text>Row</Text>
    </Surface>,
  );
  // A whole second passes first, so being disabled is the only reason left for dropping the press.
  tapAfter(1000, 'row');
  expect(onPress).not.toHaveBeenCalled();
});

test('counts a press by its name, or as its caller describes it', async () => {
  await renderInApp(
    <>
      <Touchable accessibilityLabel="back" testID="back_and_action" />
      <Touchable eventData={{ feature: 'FA', location: 'Amount', action: 'Enter' }} testID="amount" />
    </>,
  );
  tapAfter(0, 'back_and_action');
  tapAfter(0, 'amount');
  // Without `eventData` the name is built from the testID, the label and `click`, and both go into
  // the params. With it, feature, location and action are joined by underscores and there are no
  // params.
  expect(recordedAnalytics.events).toEqual([
    { name: 'back_and_action_back_click', params: { buttonLocation: 'back_and_action', label: 'back' } },
    { name: 'FA_Amount_Enter', params: undefined },
  ]);
});

test('lets an error of the caller through and counts nothing', async () => {
  const onPress = () => {
    throw new Error('broken');
  };
  await renderInApp(<Touchable onPress={onPress} testID="row" />);
  // The error has to come out of the press itself. The empty list below then shows that a press
  // counts only if its handler did not throw.
  expect(() => tapAfter(0, 'row')).toThrow('broken');
  expect(recordedAnalytics.events).toEqual([]);
});

test('shows a composite to screen readers as one named button', async () => {
  await renderInApp(
    <CompositeTouchable accessibilityLabel="Saved loads, 3" testID="saved">
      <Text>Saved loads</Text>
      <Text>3</Text>
    </CompositeTouchable>,
  );
  // The role sits on the element with the suffix `_reader` alone. If the outer one had it too, a
  // screen reader would meet two buttons.
  expect(screen.getAllByRole('button').map(button => button.props.testID)).toEqual(['saved_reader']);
  expect(screen.getByRole('button', { name: 'Saved loads, 3' })).toBeTruthy();
});

test('names a button after its title and keeps a loading one pressable', async () => {
  const onPress = jest.fn();
  await renderInApp(<Button isLoading onPress={onPress} title="Save" />);
  // While loading, the title is not drawn, yet the button is still found by its name and takes the
  // press.
  expect(screen.queryByText('Save')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Save button' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
