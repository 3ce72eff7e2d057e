/*
 * Gives a pressable surface its ground and ripple from theme roles, then leaves the press to the
 * ripple that fits the platform. SelectableTouchable builds on it and lets the selection choose
 * the ground.
 */
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';
import { MaterialRipple } from './MaterialRipple';
import type { PressSurfaceProps } from './surfaceProps';
import { isKitRippleSupported, TouchableRipple } from './TouchableRipple';

export type TouchableProps = PressSurfaceProps & { backgroundColor?: ColorGroup; colorRipple?: ColorGroup };

/**
 * Chosen once at load, so the component type stays the same between redraws and nothing is mounted
 * anew.
 */
const Surface = isKitRippleSupported ? TouchableRipple : MaterialRipple;

export const Touchable = ({
  backgroundColor = ColorGroup.TRANSPARENT,
  colorRipple = ColorGroup.RIPPLE_GREEN,
  rippleColor,
  style,
  ...rest
}: TouchableProps) => {
  const theme = useTheme();
  // The caller's style comes last and can replace the themed ground.
  return (
    <Surface
      {...rest}
      rippleColor={rippleColor ?? getColor(theme, colorRipple)}
      style={[{ backgroundColor: getColor(theme, backgroundColor) }, style]}
    />
  );
};

/**
 * backgroundColor is left out because isSelected decides it.
 */
type SelectableProps = Omit<TouchableProps, 'backgroundColor'> & { isSelected?: boolean };

export const SelectableTouchable = ({ isSelected, ...rest }: SelectableProps) => (
  <Touchable {...rest} backgroundColor={isSelected ? ColorGroup.ACTIVE_GREEN : ColorGroup.BLACK_WHITE} />
);
