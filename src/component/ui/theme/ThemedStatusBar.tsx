/*
 * Draws the platform's status bar in the current theme's colours, with dark icons by day and light
 * ones at night. The platform's setters sit on the component itself, so it can replace StatusBar
 * in both uses.
 */
import { type ColorValue, StatusBar, type StatusBarProps } from 'react-native';
import { Device } from '@/platform/device';
import { Color, ColorGroup, getColor } from './colors';
import { useDarkMode, useTheme } from './useTheme';

/** Before API level 23 the icons of the status bar are always white. */
const hasWhiteIconsOnly = !Device.isiOS && typeof Device.version === 'number' && Device.version < 23;
/**
 * Compared by text: below API level 23 '#ffffff' becomes '#27313C', and other colours pass
 * unchanged.
 */
const legible = (color: ColorValue) => (hasWhiteIconsOnly && color === Color.WHITE ? Color.GRAY_DARK : color);

const Bar = ({ backgroundColor, ...rest }: StatusBarProps) => {
  const themed = legible(getColor(useTheme(), ColorGroup.BLACK_WHITE));
  return (
    <StatusBar
      {...rest}
      backgroundColor={backgroundColor ?? themed}
      barStyle={useDarkMode() ? 'light-content' : 'dark-content'}
    />
  );
};

/**
 * currentHeight is read once, when the module loads.
 */
export const ThemedStatusBar = Object.assign(Bar, {
  currentHeight: StatusBar.currentHeight,
  setBackgroundColor: (color: ColorValue, animated = false) =>
    StatusBar.setBackgroundColor(legible(color), animated),
  setBarStyle: StatusBar.setBarStyle,
  setHidden: StatusBar.setHidden,
  setNetworkActivityIndicatorVisible: StatusBar.setNetworkActivityIndicatorVisible,
  setTranslucent: StatusBar.setTranslucent,
});
