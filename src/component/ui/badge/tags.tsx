/*
 * Draws small labels in capitals, or as written on request, whose colours depend on the theme. Tag
 * derives its colours from a role, while GreenTag and GrayTag pick theirs from a fixed table; all
 * three end in PaintedTag, which knows nothing of themes and only applies the Paint it is given.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextCaption } from '@/component/ui/text/texts';
import { Color, ColorGroup, getColor, getTextColor } from '@/component/ui/theme/colors';
import { BorderRadius, FontFamily } from '@/component/ui/theme/tokens';
import { useDarkMode, useTheme } from '@/component/ui/theme/useTheme';

/**
 * The test ID is built from `testID` and the title as passed, before capitals: "load" and "Late"
 * give "load_tag_Late".
 */
type Props = { title: string; style?: StyleProp<ViewStyle>; testID?: string };
/**
 * `border` also decides the shape: with it the tag gets an outline 1 wide, without it no border
 * and 1 of padding at the top. Both come after the caller's style and override its border width.
 */
type Paint = { background: string; text: string; border?: string };

/** Filled by day, outlined at night. */
const PaintedTag = ({
  title,
  style,
  testID = '',
  isLowercase,
  paint,
}: Props & { isLowercase?: boolean; paint: Paint }) => (
  <View
    style={[
      styles.tag,
      { backgroundColor: paint.background },
      style,
      paint.border ? { borderWidth: 1, borderColor: paint.border } : styles.filled,
    ]}
    testID={`${testID}_tag_${title}`}
  >
    <TextCaption style={[styles.title, { color: paint.text }]}>
      {isLowercase ? title : title.toUpperCase()}
    </TextCaption>
  </View>
);

type TagProps = Props & { color?: ColorGroup; isLowercase?: boolean };

export const Tag = ({ color = ColorGroup.MAIN_GREEN, ...rest }: TagProps) => {
  const theme = useTheme();
  const writing = getTextColor(theme, color);
  // At night one colour serves both writing and outline. For ERROR_RED that is coral on a
  // transparent ground, against white on red by day.
  const paint = useDarkMode()
    ? { background: Color.TRANSPARENT, text: writing, border: writing }
    : { background: getColor(theme, color), text: getColor(theme, ColorGroup.PALE_WRITING) };
  return <PaintedTag {...rest} paint={paint} />;
};

const greenAtNight = { text: Color.GREEN_MAIN_DARK, border: Color.GREEN_MAIN_DARK };
/**
 * The inner keys must match the values of useTheme, which index the table directly. At night read
 * and unread differ in their background alone.
 */
const paints = {
  unread: {
    light: { background: Color.GREEN_MAIN, text: Color.WHITE },
    dark: { background: Color.GREEN_SEAWEED, ...greenAtNight },
  },
  read: {
    light: { background: Color.GREEN_MINT, text: Color.WHITE },
    dark: { background: Color.TRANSPARENT, ...greenAtNight },
  },
  gray: {
    light: { background: Color.GRAY_SMOKE, text: Color.GRAY_DARK },
    dark: { background: Color.GRAY_MAGNET, text: Color.GRAY_STEEL, border: Color.GRAY_DARK },
  },
} as const;

export const GreenTag = ({ isRead, ...rest }: Props & { isRead?: boolean }) => (
  <PaintedTag {...rest} paint={paints[isRead ? 'read' : 'unread'][useTheme()]} />
);

export const GrayTag = (props: Props) => <PaintedTag {...props} paint={paints.gray[useTheme()]} />;

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    // Without a height of its own the frame adds space above and below the text.
    height: 14,
    paddingHorizontal: 5,
    borderRadius: BorderRadius.Mark,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { borderWidth: 0, paddingTop: 1 },
  title: { fontFamily: FontFamily.Bold },
});
