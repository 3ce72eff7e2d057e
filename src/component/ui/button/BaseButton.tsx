/*
 * Draws a labelled button from colour roles, a mode and the disabled and loading flags. It first
 * settles on one role for the writing and one for the fill, turns both into colours of the theme
 * it is given, and then builds the Touchable with icon and label or a spinner. The theme arrives
 * as a prop, so the component reads no context of its own for it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { type MaterialIconName, MaterialIconWrapper } from '@/component/ui/icon/MaterialIconWrapper';
import { TextContentBold } from '@/component/ui/text/texts';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize } from '@/component/ui/theme/tokens';
import { accessibilityState } from '@/component/ui/touchable/press';
import { Touchable, type TouchableProps } from '@/component/ui/touchable/Touchable';
import type { AppTheme } from '@/util/domain/application';

/**
 * Either the name of a material icon or a function that draws one. The function receives the
 * label's colour as `stroke`, so its drawing can match the writing.
 */
type ButtonIcon = MaterialIconName | ((line: { stroke: string }) => ReactNode);

export type ButtonLook = {
  isLoading?: boolean;
  /** Only as wide as its label. */
  compact?: boolean;
  icon?: ButtonIcon;
  color?: ColorGroup;
  contentStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after the label's own styles and the compact ones, so it has the last word.
   * `iconStyle`, by contrast, replaces the default icon box entirely, and a caller who sets it
   * must supply width and margins too.
   */
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
};

type Props = Omit<TouchableProps, 'colorRipple'> &
  ButtonLook & { theme: AppTheme; mode?: 'outlined' | 'text' };

const drawIcon = (icon: ButtonIcon, stroke: string) =>
  typeof icon === 'function' ? (
    icon({ stroke })
  ) : (
    <MaterialIconWrapper name={icon} size={ElementSize.TextIcon} style={{ color: stroke }} />
  );

/** The drawing of every labelled button. A loading one still takes presses: pass `disabled` too where it must not. */
export const BaseButton = ({
  backgroundColor = ColorGroup.MAIN_GREEN,
  children,
  color = ColorGroup.SUBTEXT_GRAY,
  compact,
  contentStyle,
  disabled,
  icon,
  iconStyle = styles.icon,
  isLoading,
  mode,
  style,
  textStyle,
  theme,
  ...rest
}: Props) => {
  const isOutlined = mode === 'outlined';
  // Disabled wins over the caller's colour. Label, icon and spinner all take their colour from
  // this role.
  const labelRole = disabled ? ColorGroup.SUBTEXT_GRAY : color;
  const labelColor = getColor(theme, labelRole);
  // An outlined button ignores `backgroundColor`. Disabled then beats both: outlined gives
  // BLACK_WHITE when enabled but BORDER_GRAY when disabled, and a plain button with no colour
  // given goes from MAIN_GREEN to the same gray.
  const enabledFill = isOutlined ? ColorGroup.BLACK_WHITE : backgroundColor;
  const fill = disabled ? ColorGroup.BORDER_GRAY : enabledFill;
  // An outlined button gets a border width but no colour here; the caller has to send
  // `borderColor` in `style`. As `style` is applied after this frame, it can replace the fill as
  // well, which Button uses to make it transparent.
  const frame: ViewStyle = {
    backgroundColor: getColor(theme, fill),
    borderWidth: isOutlined ? 1 : 0,
    ...(!isOutlined && { borderColor: getColor(theme, ColorGroup.TRANSPARENT) }),
  };

  // While loading, the spinner stands in for both icon and label, in a box of the default icon
  // size whatever `iconStyle` says.
  return (
    <Touchable
      {...rest}
      accessibilityState={accessibilityState(disabled)}
      backgroundColor={fill}
      disabled={disabled}
      style={[styles.button, compact && styles.compact, frame, style]}
    >
      <View style={[styles.content, contentStyle]}>
        {icon && !isLoading && <View style={iconStyle}>{drawIcon(icon, labelColor)}</View>}
        {isLoading ? (
          <View style={styles.icon}>
            <ActivityIndicator color={labelColor} />
          </View>
        ) : (
          <TextContentBold
            color={labelRole}
            numberOfLines={1}
            style={[styles.label, compact && styles.compactLabel, textStyle]}
          >
            {children}
          </TextContentBold>
        )}
      </View>
    </Touchable>
  );
};

/**
 * The label may shrink below its natural width, so a long one is cut to a single line beside the
 * icon. A compact label drops its side margins of 16.
 */
const styles = StyleSheet.create({
  button: {
    height: ElementSize.ButtonHeight,
    width: '100%',
    borderRadius: BorderRadius.Button,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  compact: { minWidth: 'auto' },
  content: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { width: ElementSize.TextIcon, marginHorizontal: 12 },
  label: { flexShrink: 1, textAlign: 'center', letterSpacing: 1, marginVertical: 9, marginHorizontal: 16 },
  compactLabel: { marginHorizontal: 0 },
});
