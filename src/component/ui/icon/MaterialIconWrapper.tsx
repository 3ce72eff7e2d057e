/*
 * Offers a small fixed set of glyphs by name and draws the chosen one in a single ink. The keys of
 * the table also form the type of the names, so a new entry there is enough to make a new name
 * valid. The ink is passed both as `color` and as `stroke`, because solid shapes take the first
 * and outlined ones the second.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Path, Rect } from 'react-native-svg';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';
import { drawing } from './drawing';
import { open } from './open';
import { BlockSignIcon } from './people';

/**
 * `currentColor` follows the `color` given to the surrounding Svg. The stroke is switched off
 * because the one the wrapper passes would otherwise thicken the shape.
 */
const solid = (d: string) => <Path d={d} fill="currentColor" fillRule="evenodd" stroke="none" />;

/** The few of the set that the app needs: its font and table would weigh more than any other part of the start. */
const glyphs = {
  apple: drawing(
    'AppleLogo',
    solid(
      'M12 7.5c-1-.1-2.2-.9-3.8-.9-2.8 0-4.8 2.3-4.8 5.7 0 4.2 2.9 9.2 5.4 9.2 1.2 0 2-.8 3.4-.8s2.1.8 3.4.8c1.9 0 3.8-2.7 4.7-5.1-1.8-.8-2.9-2.3-2.9-4.2 0-1.6.8-3 2.3-3.9-.9-1.1-2.3-1.7-3.8-1.7-1.7 0-2.9.9-3.9.9ZM12 6.2c-.1-2.2 1.6-4.1 3.8-4.4.2 2.3-1.6 4.3-3.8 4.4Z',
    ),
  ),
  'block-helper': BlockSignIcon,
  facebook: drawing(
    'FacebookLogo',
    solid(
      'M12 2a10 10 0 0 0-1.4 19.9v-7.1H8v-2.9h2.6V9.8c0-2.5 1.5-3.9 3.8-3.9.8 0 1.6.1 2.2.2v2.4h-1.4c-1.2 0-1.6.7-1.6 1.6v1.8h2.9l-.4 2.9h-2.5v7.1A10 10 0 0 0 12 2Z',
    ),
  ),
  google: drawing('GoogleLogo', open('M18 6.3A8.3 8.3 0 1 0 20.3 12h-7.8'), {
    strokeLinecap: 'butt',
    strokeWidth: 3.2,
  }),
  'lock-outline': drawing(
    'LockIcon',
    <>
      <Rect height={10.5} rx={1.5} width={14} x={5} y={10} />
      {open('M8 10V7.5a4 4 0 0 1 8 0V10M12 14.2v2.2')}
    </>,
  ),
};

export type MaterialIconName = keyof typeof glyphs;

type Props = {
  name: MaterialIconName;
  size: number;
  testID?: string;
  color?: ColorGroup;
  /** A colour in it wins. */
  style?: StyleProp<TextStyle>;
};

export const MaterialIconWrapper = ({ name, size, color = ColorGroup.TEXT_GRAY, style, testID }: Props) => {
  const Glyph = glyphs[name];
  // The flattened style is spread last, so its colour replaces the theme's. The colour is then
  // split off, since the rest goes to a View.
  const { color: ink, ...place } = { color: getColor(useTheme(), color), ...StyleSheet.flatten(style) };
  return (
    <View style={place} testID={testID}>
      <Glyph color={ink} height={size} stroke={ink} width={size} />
    </View>
  );
};
