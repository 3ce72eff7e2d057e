/*
 * Puts a drawing into a View and turns colour roles into the colours of the current theme. The
 * style goes to the View, while everything else reaches the drawing.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { type ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';
import type { AppTheme } from '@/util/domain/application';
import type { Drawing } from './drawing';

type ColorFunction = (theme: AppTheme) => string;

type Props = Omit<SvgProps, 'fill' | 'stroke' | 'style'> & {
  Svg: Drawing;
  style?: StyleProp<ViewStyle>;
  fill?: ColorGroup;
  stroke?: ColorGroup;
  fillColorFunction?: ColorFunction;
  strokeColorFunction?: ColorFunction;
};

export const SvgWrapper = ({
  Svg,
  style,
  fill,
  stroke,
  fillColorFunction,
  strokeColorFunction,
  ...rest
}: Props) => {
  const theme = useTheme();
  // A role wins; the function is asked only when there is no role.
  const resolve = (role?: ColorGroup, colorFunction?: ColorFunction) =>
    role === undefined ? colorFunction?.(theme) : getColor(theme, role);
  // Undefined when neither source is given. The property is then left out below, because an
  // explicit undefined would overwrite the drawing's own default.
  const fillColor = resolve(fill, fillColorFunction);
  const strokeColor = resolve(stroke, strokeColorFunction);
  return (
    <View style={style}>
      <Svg
        {...rest}
        {...(fillColor !== undefined && { fill: fillColor })}
        {...(strokeColor !== undefined && { stroke: strokeColor })}
      />
    </View>
  );
};
