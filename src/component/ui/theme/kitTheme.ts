import { MD2LightTheme, type MD2Theme } from 'react-native-paper';
import { Color } from './colors';
import { FontFamily } from './tokens';

/** Given once to the material kit. Controls that must follow the night theme get their colours from us. */
export const theme: MD2Theme = {
  ...MD2LightTheme,
  fonts: {
    ...MD2LightTheme.fonts,
    medium: { fontFamily: FontFamily.Bold, fontWeight: 'normal' },
    regular: { fontFamily: FontFamily.Regular, fontWeight: 'normal' },
  },
  colors: {
    ...MD2LightTheme.colors,
    primary: Color.GREEN_MAIN,
    accent: Color.MAIN_ORANGE,
    surface: Color.WHITE,
    background: Color.GRAY_LIGHT,
    disabled: Color.GRAY_SMOKE,
  },
};
