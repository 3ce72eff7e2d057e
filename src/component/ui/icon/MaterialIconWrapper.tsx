import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';

export type MaterialIconName = ComponentProps<typeof MaterialCommunityIcons>['name'];

type Props = {
  name: MaterialIconName;
  size: number;
  testID?: string;
  color?: ColorGroup;
  style?: StyleProp<TextStyle>;
};

export const MaterialIconWrapper = ({ color = ColorGroup.TEXT_GRAY, style, ...rest }: Props) => (
  <MaterialCommunityIcons
    {...rest}
    allowFontScaling={false}
    style={[{ color: getColor(useTheme(), color) }, style]}
  />
);
