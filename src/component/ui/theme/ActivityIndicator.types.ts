/*
 * Props of the loading wheel; each is optional, and size takes two names.
 */
import type { StyleProp, ViewStyle } from 'react-native';

export type ActivityIndicatorProps = {
  testID?: string;
  color?: string;
  size?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
};
