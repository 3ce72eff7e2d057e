/*
 * Checks how icon buttons size their touch area, when WidthMeasurer reports, and which colours
 * SvgWrapper hands to a drawing. Layout does not happen by itself in these tests, so they fire the
 * layout events by hand.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { TrashCanIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { renderInApp } from '@/component/ui/testKit';
import { Color, ColorGroup } from '@/component/ui/theme/colors';
import { RippleIconButton } from './IconButton';
import { WidthMeasurer } from './WidthMeasurer';

/**
 * Holds just the width, the one field that WidthMeasurer reads from the event.
 */
const layout = (width: number) => ({ nativeEvent: { layout: { width } } });

test('grows its touch area with the icon', async () => {
  await renderInApp(
    <RippleIconButton accessibilityLabel="Delete" icon={<View testID="icon" />} testID="delete" />,
  );
  // Looked up anew at each call, since the style changes once a width has been measured.
  const style = () => StyleSheet.flatten(screen.getByTestId('delete').props.style);
  expect(style()).toMatchObject({ padding: 12, borderRadius: 24 });
  // The icon's parent is the view of WidthMeasurer, which listens for layout. A width of 32 gives
  // padding 16 and radius 32.
  fireEvent(screen.getByTestId('icon').parent!, 'layout', layout(32));
  expect(style()).toMatchObject({ padding: 16, borderRadius: 32 });
});

test('reports a width only when there is one', async () => {
  const onMeasure = jest.fn();
  await renderInApp(<WidthMeasurer onMeasure={onMeasure} testID="measured" />);
  // A width of 0 leads to a second measurement instead of a report.
  fireEvent(screen.getByTestId('measured'), 'layout', layout(0));
  expect(onMeasure).not.toHaveBeenCalled();
  fireEvent(screen.getByTestId('measured'), 'layout', layout(40));
  expect(onMeasure).toHaveBeenCalledWith(40);
});

test('paints a drawing in the role given, the first of the palette included', async () => {
  const seen = jest.fn(() => null);
  await renderInApp(
    <SvgWrapper Svg={seen} fill={ColorGroup.MAIN_GREEN} fillColorFunction={() => 'blue'} width={10} />,
  );
  // The role wins over fillColorFunction, and the function itself does not reach the drawing.
  expect(seen).toHaveBeenCalledWith({ fill: Color.GREEN_MAIN, width: 10 }, undefined);
  // Without a stroke given, the icon keeps the one it was drawn with.
  await renderInApp(<SvgWrapper Svg={TrashCanIcon} testID="own" />);
  expect(screen.getByTestId('own').props.stroke).toBe(Color.GRAY_STORM);
});
