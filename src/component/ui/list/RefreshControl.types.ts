/*
 * React Native's refresh props with onRefresh declared anew and a transparent variant added.
 */
import type { RefreshControlProps as PlatformRefreshControlProps } from 'react-native';

export type RefreshControlProps = Omit<PlatformRefreshControlProps, 'onRefresh'> & {
  onRefresh?: () => void;
  /** Hides the spinner. */
  isTransparent?: boolean;
};
