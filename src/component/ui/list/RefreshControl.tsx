/*
 * Gives the platform's pull to refresh the colours of the theme. The spinner colour is passed
 * twice, as colors for Android and as tintColor for iOS.
 */
import { RefreshControl as PlatformRefreshControl } from 'react-native';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';
import { voidFunction } from '@/util/misc/values';
import type { RefreshControlProps } from './RefreshControl.types';

/**
 * Unless it is enabled and has an onRefresh, a pull calls a function that does nothing.
 */
export const RefreshControl = ({ onRefresh, isTransparent, enabled, ...rest }: RefreshControlProps) => {
  const theme = useTheme();
  const spinner = getColor(theme, isTransparent ? ColorGroup.TRANSPARENT : ColorGroup.MAIN_ORANGE);
  return (
    <PlatformRefreshControl
      {...rest}
      colors={[spinner]}
      enabled={enabled}
      onRefresh={enabled && onRefresh ? onRefresh : voidFunction}
      progressBackgroundColor={getColor(theme, ColorGroup.BLACK_WHITE)}
      tintColor={spinner}
    />
  );
};
