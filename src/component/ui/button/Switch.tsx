import type { ComponentProps } from 'react';
import { Switch as KitSwitch } from 'react-native-paper';
import { ColorGroup, getColor } from '../theme/colors';
import { useTheme } from '../theme/useTheme';

export const Switch = (props: ComponentProps<typeof KitSwitch>) => (
  <KitSwitch {...props} color={getColor(useTheme(), ColorGroup.MAIN_GREEN)} />
);
