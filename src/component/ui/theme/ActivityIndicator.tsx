/*
 * Shows the kit's spinner, small and orange by default, with a translated loading label that a
 * caller's own props can replace.
 */
import { ActivityIndicator as KitActivityIndicator } from 'react-native-paper';
import { T, t } from '@/i18n/t';
import type { ActivityIndicatorProps } from './ActivityIndicator.types';
import { Color } from './colors';

export const ActivityIndicator = ({
  color = Color.MAIN_ORANGE,
  size = 'small',
  ...rest
}: ActivityIndicatorProps) => (
  <KitActivityIndicator
    accessibilityLabel={t(T.general.accessibility.loading)}
    color={color}
    size={size}
    {...rest}
  />
);
