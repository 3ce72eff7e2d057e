import type { StyleProp, ViewStyle } from 'react-native';

export type IndeterminateProgressBarProps = {
  isVisible: boolean;
  /** Time of two sweeps across the bar. */
  iterationDuration?: number;
  indicatorColor?: string;
  indicatorWidth?: number;
  /** A background colour in it paints the track. */
  style?: StyleProp<ViewStyle>;
};
