/*
 * Wraps the switch of react-native-paper in the theme's main green, which wins over a colour
 * passed in.
 */
import type { ComponentProps } from 'react';
import { Switch as KitSwitch } from 'react-native-paper';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';

export const Switch = (props: ComponentProps<typeof KitSwitch>) => (
  <KitSwitch {...props} color={getColor(useTheme(), ColorGroup.MAIN_GREEN)} />
);
