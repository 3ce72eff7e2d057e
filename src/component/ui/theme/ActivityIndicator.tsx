import { ActivityIndicator as KitActivityIndicator } from 'react-native-paper';
import type { StyleProp, ViewStyle } from 'react-native';
import { Color } from './colors';

type Props = { testID?: string; color?: string; size?: 'small' | 'large'; style?: StyleProp<ViewStyle> };

export const ActivityIndicator = ({ color = Color.MAIN_ORANGE, size = 'small', ...rest }: Props) => (
  <KitActivityIndicator color={color} size={size} {...rest} />
);
