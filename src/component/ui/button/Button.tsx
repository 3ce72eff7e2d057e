/*
 * Offers the filled, outlined and text-only buttons, all drawn by BaseButton inside a View that
 * sets place and size. Button gathers the inputs common to the three, then picks one of three
 * drawings, which differ in colours, border and the style they pass on. The other exports are
 * presets: they fix some props of Button and leave the choice of drawing to its flags.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, ColorGroup, getColor } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize, FontFamily } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import type { TouchableProps } from '@/component/ui/touchable/Touchable';
import { Device } from '@/platform/device';
import { BaseButton, type ButtonLook } from './BaseButton';

/**
 * `style` and `children` are left out because Button sets both itself: the look comes from the
 * variant and the label from `title`.
 */
export type ButtonProps = Omit<TouchableProps, 'style' | 'children'> &
  ButtonLook & {
    title: string;
    isOutlined?: boolean;
    isText?: boolean;
    /** The outer frame: place and size. */
    containerStyle?: StyleProp<ViewStyle>;
    /** The row with icon and label. */
    buttonStyle?: StyleProp<ViewStyle>;
  };

export const Button = ({
  title,
  accessibilityLabel = `${title} button`,
  backgroundColor,
  buttonStyle,
  color = ColorGroup.MAIN_ORANGE,
  colorRipple = ColorGroup.RIPPLE_GREEN,
  containerStyle,
  contentStyle,
  isOutlined,
  isText,
  rippleColor,
  ...rest
}: ButtonProps) => {
  const theme = useTheme();
  // A ready `rippleColor` beats the role in `colorRipple`, which is looked up in the theme only
  // when no colour was given.
  const inputs = {
    ...rest,
    accessibilityLabel,
    theme,
    rippleColor: rippleColor ?? getColor(theme, colorRipple),
    children: title,
  };
  // The outline turns gray together with the label when the button is disabled.
  const lineRole = rest.disabled ? ColorGroup.SUBTEXT_GRAY : ColorGroup.MAIN_ORANGE;

  const draw = () => {
    // Tested first, so a button with both flags set is outlined. Here `color`, `contentStyle` and
    // `backgroundColor` have no effect.
    if (isOutlined) {
      return (
        <BaseButton
          {...inputs}
          color={ColorGroup.MAIN_ORANGE}
          contentStyle={buttonStyle}
          mode="outlined"
          style={[styles.transparent, { borderColor: getColor(theme, lineRole) }]}
        />
      );
    }
    // The one drawing that honours the caller's `color`.
    if (isText) {
      return (
        <BaseButton
          {...inputs}
          color={color}
          contentStyle={buttonStyle}
          mode="text"
          style={styles.transparent}
        />
      );
    }
    // An undefined `backgroundColor` falls back to the default of BaseButton, MAIN_GREEN.
    // `contentStyle` is preferred to `buttonStyle`, and the two are not merged.
    return (
      <BaseButton
        {...inputs}
        backgroundColor={backgroundColor}
        color={ColorGroup.PALE_WRITING}
        contentStyle={contentStyle ?? buttonStyle}
        mode="text"
      />
    );
  };

  // A compact button drops the preset width, and the caller's style comes last. The frame hides
  // its overflow, so what is drawn within stays inside the rounded corners.
  return <View style={[styles.frame, !rest.compact && styles.wide, containerStyle]}>{draw()}</View>;
};

type VariantProps = Omit<ButtonProps, 'isOutlined' | 'isText'>;

export const OutlinedButton = (props: VariantProps) => {
  const theme = useTheme();
  const rippleColor = Device.isiOS ? Color.ORANGE_DARK : getColor(theme, ColorGroup.BANNER_ORANGE);
  return <Button {...props} isOutlined rippleColor={rippleColor} />;
};

/**
 * The automatic width overrides the preset one, but the caller's container style is merged after
 * it and can set a width again.
 */
export const TextOnlyButton = ({ containerStyle, ...rest }: VariantProps) => (
  <Button
    {...rest}
    colorRipple={ColorGroup.BANNER_ORANGE}
    containerStyle={[styles.auto, containerStyle]}
    isText
  />
);

/**
 * The fixed props follow the spread, so a caller's own container, button and text styles, `color`
 * and `colorRipple` give way to them. A `rippleColor` still gets through.
 */
export const HeaderButton = (props: VariantProps) => (
  <Button
    {...props}
    buttonStyle={styles.auto}
    color={ColorGroup.TEXT_GRAY}
    colorRipple={ColorGroup.RIPPLE_GREEN}
    containerStyle={styles.header}
    isText
    textStyle={styles.regular}
  />
);

const styles = StyleSheet.create({
  frame: { borderRadius: BorderRadius.Button, height: ElementSize.ButtonHeight, overflow: 'hidden' },
  wide: { width: ElementSize.ButtonWidth, maxWidth: '100%' },
  transparent: { backgroundColor: 'transparent' },
  auto: { width: 'auto' },
  header: { width: 'auto', alignSelf: 'center' },
  regular: { fontFamily: FontFamily.Regular },
});
