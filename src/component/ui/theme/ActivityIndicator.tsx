import { ActivityIndicator as KitActivityIndicator } from 'react-native-paper';
import type { StyleProp, ViewStyle } from 'react-native';
import { T, t } from '@/i18n/t';
import { Color } from './colors';

type Props = { testID?: string; color?: string; size?: 'small' | 'large'; style?: StyleProp<ViewStyle> };

export const ActivityIndicator = ({ color = Color.MAIN_ORANGE, size = 'small', ...rest }: Props) => (
  <KitActivityIndicator
    accessibilityLabel={t(T.general.accessibility.loading)}
    color={color}
    size={size}
    {...rest}
  />
);
