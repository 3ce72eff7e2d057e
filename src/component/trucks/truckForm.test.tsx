/*
 * Checks the text beside the size sliders, and when a slider reports and redraws its value.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/component/ui/testKit';
import { displayValue, LengthAndWidthSliders } from './LengthAndWidthSliders';

// 54 is above the maximum of 53 and gets a plus, while 48,000 equals its maximum and stays plain.
// A disabled slider reads "Any" whatever its value.
test.each([
  [54, 'ft', 53, false, '53 ft+'],
  [48_000, 'lbs', 48_000, false, '48,000 lbs'],
  [0, 'lbs', 48_000, false, '- lbs'],
  [30, 'ft', 53, true, 'Any ft'],
])('%s %s of at most %s reads as expected', (value, unit, max, isDisabled, text) => {
  expect(displayValue(value, unit, max, isDisabled)).toBe(text);
});

test('a size is reported when the slider is let go, and follows what the screen sets', async () => {
  const onLengthChange = jest.fn();
  const sliders = (length: number) => (
    <LengthAndWidthSliders
      isDisabled={false}
      length={length}
      onLengthChange={onLengthChange}
      onWeightChange={jest.fn()}
      weight={10_000}
    />
  );
  const { rerender } = await renderInApp(sliders(40));
  // One step by accessibility action both moves the handle and lets it go: 40 becomes 41.
  fireEvent(screen.getByLabelText('Max length'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  expect(onLengthChange).toHaveBeenLastCalledWith([41]);
  expect(screen.getByText('41 ft')).toBeTruthy();
  // A new value from the parent replaces the 41 on show.
  rerender(sliders(54));
  expect(screen.getByText('53 ft+')).toBeTruthy();
});
