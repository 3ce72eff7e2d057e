/*
 * Offers two kinds of icon button. IconButton paints a drawing in colour roles of the theme inside
 * a Touchable of a given height. RippleIconButton takes a finished icon and is settled once, when
 * the module loads: a fading button on iOS, elsewhere a round ripple whose reach follows the
 * measured width of the icon.
 */
import { type ReactNode, useState } from 'react';
import { type AccessibilityRole, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import type { Drawing } from '@/component/ui/icon/drawing';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { hiddenFromReaders } from '@/component/ui/touchable/CompositeTouchable';
import type { PressEventData, PressHandler } from '@/component/ui/touchable/press';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { TouchableOpacity } from '@/component/ui/touchable/TouchableOpacity';
import { Device } from '@/platform/device';
import { WidthMeasurer } from './WidthMeasurer';

/**
 * Fill and stroke are left out of the drawing's own props because they are colour roles here, not
 * colour strings; onPress belongs to the Touchable, not to the drawing.
 */
type IconButtonProps = Omit<SvgProps, 'fill' | 'stroke' | 'style' | 'onPress'> & {
  Svg: Drawing;
  size?: number;
  fill?: ColorGroup;
  stroke?: ColorGroup;
  style?: StyleProp<ViewStyle>;
  isDisabled?: boolean;
  onPress?: PressHandler;
};

export const IconButton = ({
  Svg,
  size = ElementSize.Icon,
  fill,
  stroke,
  style,
  isDisabled,
  onPress,
  testID,
  accessibilityLabel,
  ...rest
}: IconButtonProps) => {
  const theme = useTheme();
  // The height and centring come after the caller's style and win over it. The size applies to the
  // touch area; a width or height for the drawing itself travels in the rest. Fill and stroke are
  // compared with undefined, so a role whose value is 0 still counts, and a colour left out does
  // not overwrite the drawing's own.
  return (
    <Touchable
      aria-label={accessibilityLabel}
      disabled={isDisabled}
      onPress={onPress}
      style={[style, styles.centered, { height: size }]}
      testID={testID}
    >
      <Svg
        {...rest}
        {...(fill !== undefined && { fill: getColor(theme, fill) })}
        {...(stroke !== undefined && { stroke: getColor(theme, stroke) })}
      />
    </Touchable>
  );
};

export const RIPPLE_COLOR = Device.isiOS ? ColorGroup.TRANSPARENT : ColorGroup.TEXT_GRAY;

export type RippleIconButtonProps = {
  /** A name for screen readers that does not become part of the analytics event. */
  'aria-label'?: string;
  icon: ReactNode;
  onPress?: PressHandler;
  eventData?: PressEventData;
  testID?: string;
  accessibilityLabel?: string;
  /** In place of a button. */
  accessibilityRole?: AccessibilityRole;
  'aria-checked'?: boolean;
  disabled?: boolean;
  rippleColor?: ColorGroup;
  /** For a part of a larger control, which speaks for it. */
  isSilent?: boolean;
};

/**
 * Spread after the caller's props in both buttons, so it overrides accessibility settings given
 * there.
 */
const silence = { ...hiddenFromReaders, 'aria-hidden': true };

/** The ripple reaches half an icon beyond the icon on every side; the layout around it sees the icon alone. */
const RoundRippleButton = ({
  icon,
  isSilent,
  rippleColor = RIPPLE_COLOR,
  ...rest
}: RippleIconButtonProps) => {
  const [size, setSize] = useState<number>(ElementSize.Icon);
  // An icon 32 wide gets padding 16, so the ripple is 64 across; the margin of -16 takes that
  // back, and the layout still counts 32. Until the first measurement, ElementSize.Icon stands in
  // for the width.
  const half = size / 2;
  return (
    <View style={{ margin: -half }}>
      <Touchable
        {...rest}
        {...(isSilent && silence)}
        borderless
        colorRipple={rippleColor}
        style={{ padding: half, borderRadius: size }}
      >
        <WidthMeasurer onMeasure={setSize}>{icon}</WidthMeasurer>
      </Touchable>
    </View>
  );
};

/**
 * Needs no measuring, as there is no ripple whose reach depends on the icon; rippleColor is
 * therefore taken out.
 */
const FadingButton = ({
  icon,
  isSilent,
  rippleColor: _rippleColor,
  eventData: _eventData,
  ...rest
}: RippleIconButtonProps) => (
  <TouchableOpacity {...rest} {...(isSilent && silence)}>
    {icon}
  </TouchableOpacity>
);

export const RippleIconButton = Device.isiOS ? FadingButton : RoundRippleButton;

const styles = StyleSheet.create({ centered: { alignItems: 'center', justifyContent: 'center' } });
