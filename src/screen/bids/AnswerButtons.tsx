/*
 * Draws the pill-shaped buttons with which an offer is answered. A base button takes its colours
 * as props, and the green and orange ones fix those colours and pass the rest through. By day a
 * pill is an outline with text in its main colour, and in dark mode it is filled and its text
 * turns gray.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { TextContentDetailBold } from '@/component/ui/text/texts';
import { Color, ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { useDarkMode, useTheme } from '@/component/ui/theme/useTheme';
import { Touchable } from '@/component/ui/touchable/Touchable';

type ButtonProps = {
  /**
   * Also read out as the accessibility label.
   */
  title: string;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * The ColorGroup values depend on the theme, while the dark background is one fixed colour that is
 * ignored by day.
 */
type Look = { mainColor: ColorGroup; backgroundColorDarkMode: Color; rippleColor: ColorGroup };

/** An answer to an offer. High enough for a thumb in a glove: money hangs on it. */
export const ActionButton = ({
  title,
  onPress,
  containerStyle,
  mainColor,
  backgroundColorDarkMode,
  rippleColor,
  testID,
}: ButtonProps & Look) => {
  // The border keeps the main colour in both modes. Only the fill and the text change.
  const borderColor = getColor(useTheme(), mainColor);
  const isDark = useDarkMode();
  const backgroundColor = isDark ? backgroundColorDarkMode : Color.TRANSPARENT;
  return (
    <Touchable
      accessibilityLabel={title}
      colorRipple={rippleColor}
      onPress={onPress}
      style={[styles.pill, { borderColor, backgroundColor }, containerStyle]}
      testID={testID}
    >
      {/* Green on green could not be read at night. */}
      <TextContentDetailBold color={isDark ? ColorGroup.TEXT_GRAY : mainColor} numberOfLines={1}>
        {title}
      </TextContentDetailBold>
    </Touchable>
  );
};

/**
 * The colours stand after the spread, so nothing in the props can replace them.
 */
export const GreenActionButton = (props: ButtonProps) => (
  <ActionButton
    {...props}
    backgroundColorDarkMode={Color.GREEN_SEAWEED}
    mainColor={ColorGroup.MAIN_GREEN}
    rippleColor={ColorGroup.RIPPLE_GREEN}
  />
);

/**
 * The container style is taken out of the props to be merged. Later styles win: the narrow minimum
 * of 72 beats the pill's 84, and the caller's own style beats both.
 */
export const OrangeActionButton = ({ containerStyle, ...rest }: ButtonProps) => (
  <ActionButton
    {...rest}
    backgroundColorDarkMode={Color.ORANGE_DIRT}
    containerStyle={[styles.narrow, containerStyle]}
    mainColor={ColorGroup.MAIN_ORANGE}
    rippleColor={ColorGroup.RIPPLE_ORANGE}
  />
);

/**
 * A radius of half the height makes the ends full half circles. The width is only a minimum, so a
 * longer title can widen the pill.
 */
const styles = StyleSheet.create({
  pill: {
    height: ElementSize.ButtonHeight,
    minWidth: 84,
    paddingHorizontal: Spacing.ElementPaddingHorizontal,
    borderWidth: 1,
    borderRadius: ElementSize.ButtonHeight / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  narrow: { minWidth: 72 },
});
