/*
 * Checks that theme colours reach real components drawn inside the app's store, and that a change
 * of theme recolours them without a new render call. The later tests cover the fallbacks for an
 * unknown theme and the rules by which the text wrappers add to a caller's style.
 */
import { act, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { Image, ImageBase64 } from '@/component/ui/image/images';
import { renderInApp } from '@/component/ui/testKit';
import { MarkText, TextContent } from '@/component/ui/text/texts';
import { ConditionallyBoldText, SingleLineText } from '@/component/ui/text/wrappers';
import { updateAppTheme } from '@/store/applicationSettings/actions';
import { AppTheme } from '@/util/domain/application';
import { Color, ColorGroup, getColor, navigationTheme } from './colors';
import { FontFamily } from './tokens';

/**
 * Flattening merges nested style arrays with the later entry winning, so the tests compare the
 * values that really count.
 */
const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

test('recolours what is on screen when the theme changes', async () => {
  const { store } = await renderInApp(
    <ColoredView testID="ground">
      <TextContent testID="text">Load</TextContent>
      <TextContent color={ColorGroup.ERROR_RED} testID="error" />
      <TextContent style={{ color: 'blue' }} testID="own" />
      <MarkText testID="mark" />
      <Image source={{ uri: 'a' }} testID="image" />
      <ImageBase64 image="R0lG" testID="base64" />
    </ColoredView>,
  );
  // Functions, not values: the styles have to be read anew after the dispatch.
  const colors = () => ['text', 'error', 'own', 'mark'].map(id => styleOf(id).color);
  const opacities = () => ['image', 'base64'].map(id => styleOf(id).opacity);

  expect(colors()).toEqual([Color.GRAY_DARK, Color.RED_APPLE, 'blue', Color.WHITE]);
  expect(styleOf('ground').backgroundColor).toBe(Color.WHITE);
  expect(opacities()).toEqual([1, 1]);

  // The void makes the callback return nothing, so act stays synchronous and the redraw is done
  // before the next line.
  act(() => void store.dispatch(updateAppTheme(AppTheme.Dark)));

  // ERROR_RED is coral here, not the RED_BLOOD of the main table, because writing has its own
  // night colours. The caller's blue outlasts the change.
  expect(colors()).toEqual([Color.GRAY_STEEL, Color.RED_CORAL, 'blue', Color.WHITE]);
  expect(styleOf('ground').backgroundColor).toBe(Color.BLACK_COAL);
  // The two image components dim by different amounts.
  expect(opacities()).toEqual([0.8, 0.6]);
});

test('answers an unknown theme with no colour', () => {
  expect(getColor(undefined, ColorGroup.BACKGROUND)).toBe('transparent');
  // Only the exact text 'dark' means night; anything else, even a missing value, counts as light.
  expect(['dark', 'light', '', undefined].map(navigationTheme)).toEqual(['dark', 'light', 'light', 'light']);
});

test('gives a text that names only its size a line of that height', async () => {
  const Line = SingleLineText(TextContent);
  await renderInApp(
    <>
      <Line style={{ fontSize: 30 }} testID="size" />
      <Line style={{ fontSize: 30, lineHeight: 40 }} testID="line" />
    </>,
  );
  // With only a fontSize of 30, both the line and the box become 30 high.
  expect(styleOf('size')).toMatchObject({ lineHeight: 30, height: 30 });
  expect(styleOf('line')).toMatchObject({ lineHeight: 40 });
  // A caller who sets the lineHeight keeps it and gets no fixed height.
  expect(styleOf('line').height).toBeUndefined();
});

test('lets the bold flag win over the caller’s face', async () => {
  const Name = ConditionallyBoldText(TextContent);
  await renderInApp(<Name shouldBoldText style={{ fontFamily: FontFamily.Italic }} testID="name" />);
  // The style asked for italic, so Bold here proves that the flag is applied last.
  expect(styleOf('name').fontFamily).toBe(FontFamily.Bold);
});
