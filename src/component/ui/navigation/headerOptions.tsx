/*
 * Builds the option records that style a screen's header, from small parts: a back arrow, a pair
 * of colours, a title style. The exported functions spread these parts into one record, where a
 * later part overrides an earlier one. Most take the navigation library's theme name, which `role`
 * translates before looking up a colour. An entry left out is a choice as well: it leaves that
 * point to the stack, which is how several of them treat Android.
 */
import type { ViewStyle } from 'react-native';
import { Color, ColorGroup, getColor, isDark, navigationTheme } from '@/component/ui/theme/colors';
import { FontFamily } from '@/component/ui/theme/tokens';
import { Device } from '@/platform/device';
import type { AppTheme } from '@/util/domain/application';
import { CustomHeaderBackImage, HeaderLeftBackButton, ModalHeaderLeftCloseButton } from './HeaderButtons';
import type { HeaderOptions } from './useNavigation';

/** The navigation library's word for the theme, as option functions receive it. */
export type ThemeName = 'dark' | 'light';

const role = (theme: ThemeName, group: ColorGroup) => getColor(navigationTheme(theme), group);

// The face carries the weight; a weight of its own would make the system thicken it again.
const plainTitleStyle = { fontFamily: FontFamily.Regular, fontWeight: 'normal' } as const;
/**
 * Takes away the bar's lower edge on both platforms: `elevation` is Android's shadow,
 * `shadowOpacity` that of iOS.
 */
const borderless: ViewStyle = { elevation: 0, shadowOpacity: 0, borderBottomWidth: 0 };

export const headerTitleStyleWithColor = (color: string) => ({ ...plainTitleStyle, color });
export const headerTitleStyle = (theme: AppTheme) =>
  headerTitleStyleWithColor(getColor(theme, ColorGroup.TEXT_GRAY));

/**
 * `extra` is spread last into the bar's style, so a background colour in it would win over
 * `backgroundColor`.
 */
export const headerOptions = (
  tint: string,
  backgroundColor: string,
  extra: ViewStyle = {},
): HeaderOptions => ({
  headerTintColor: tint,
  headerStyle: { backgroundColor, ...extra },
});

const backArrow = (theme: ThemeName): HeaderOptions => ({
  headerBackImage: () => <CustomHeaderBackImage />,
  headerPressColor: role(theme, ColorGroup.RIPPLE_GREEN),
});

export const defaultNavigationOptions = backArrow;

export const defaultBorderlessNavigationBarOptions = (theme: ThemeName): HeaderOptions => ({
  ...defaultNavigationOptions(theme),
  ...headerOptions(role(theme, ColorGroup.TEXT_GRAY), role(theme, ColorGroup.BLACK_WHITE), borderless),
});

/**
 * Differs from the one above only in the bar's colour, which here is that of the page background.
 */
export const defaultBorderlessWhiteNavigationBarOptions = (theme: ThemeName): HeaderOptions => ({
  ...defaultNavigationOptions(theme),
  ...headerOptions(role(theme, ColorGroup.TEXT_GRAY), role(theme, ColorGroup.BACKGROUND), borderless),
});

/**
 * The defaults are fixed light colours that ignore the theme; a themed modal has to pass both. The
 * tint colours the title too.
 */
export const modalInitialScreenOptions = (
  background: string = Color.WHITE,
  tint: string = Color.GRAY_DARK,
): HeaderOptions => ({
  ...headerOptions(tint, background),
  headerTitleStyle: headerTitleStyleWithColor(tint),
  headerLeft: () => <ModalHeaderLeftCloseButton />,
});

/** On Android the bar's own light or dark look, spelled out for screens that must name their colours. */
export const getHeaderElementsColor = (theme: ThemeName) => {
  if (Device.isiOS) {
    return {
      headerTintColor: role(theme, ColorGroup.TEXT_GRAY),
      headerBackgroundColor: role(theme, ColorGroup.BLACK_WHITE),
    };
  }
  // Android's colours are plain constants chosen by darkness, not colour groups of the theme.
  return isDark(navigationTheme(theme))
    ? { headerTintColor: Color.WHITE, headerBackgroundColor: Color.ANDROID_HEADER_GRAY }
    : { headerTintColor: Color.NAVIGATION_DEFAULT_TEXT_COLOR, headerBackgroundColor: Color.WHITE };
};

/** For modal flows: their screens may leave the colours to the flow. */
export const defaultModalNavigationOptions = (theme: ThemeName): HeaderOptions => {
  // Only the background is taken from `getHeaderElementsColor`; the tint is the theme's grey on
  // Android as well, unlike the `headerTintColor` found there.
  const tint = role(theme, ColorGroup.TEXT_GRAY);
  return {
    ...backArrow(theme),
    ...headerOptions(tint, getHeaderElementsColor(theme).headerBackgroundColor),
    headerTitleStyle: headerTitleStyleWithColor(tint),
  };
};

/**
 * Off iOS the record is empty, so spreading it changes nothing and the bar keeps the stack's
 * colours.
 */
const iosColors = (theme: ThemeName): HeaderOptions =>
  Device.isiOS ? headerOptions(role(theme, ColorGroup.TEXT_GRAY), role(theme, ColorGroup.BLACK_WHITE)) : {};

export const themedScreenNavigationOptions = (theme: ThemeName, title: string): HeaderOptions => ({
  title,
  headerTitleStyle: plainTitleStyle,
  ...backArrow(theme),
  ...iosColors(theme),
});

/**
 * Names the colours on both platforms, where `themedScreenNavigationOptions` does so only on iOS,
 * and leaves the back arrow to the stack.
 */
export const themedScreenNavigationOptions2 = (theme: ThemeName, title: string): HeaderOptions => {
  const { headerTintColor, headerBackgroundColor } = getHeaderElementsColor(theme);
  return {
    title,
    headerTitleStyle: plainTitleStyle,
    ...headerOptions(headerTintColor, headerBackgroundColor),
  };
};

/**
 * The order turns round here: background first, then tint. Both are strings, so the compiler would
 * not notice a swap.
 */
const themedModalOptions = (theme: ThemeName) => {
  const { headerTintColor, headerBackgroundColor } = getHeaderElementsColor(theme);
  return modalInitialScreenOptions(headerBackgroundColor, headerTintColor);
};

export const themedScreenModalNavigationOptions = (theme: ThemeName, title: string): HeaderOptions => ({
  title,
  ...themedModalOptions(theme),
});

/**
 * Sets `headerTitle` and leaves `title` alone. A missing or empty title adds no entry at all.
 */
export const themedScreenModalNavigationOptions2 = (theme: ThemeName, title?: string): HeaderOptions => ({
  ...(title && { headerTitle: title }),
  ...themedModalOptions(theme),
});

/**
 * The title's style still matters, since a title can come from elsewhere; only on iOS does it
 * carry a colour.
 */
export const themedScreenNoTitleNavigationOptions = (theme: ThemeName): HeaderOptions => ({
  ...backArrow(theme),
  ...iosColors(theme),
  headerTitleStyle: Device.isiOS ? headerTitleStyle(navigationTheme(theme)) : plainTitleStyle,
});

/**
 * Sets no back arrow, and colours the title by the theme on both platforms.
 */
export const themedScreenNoIconNavigationOptions = (theme: ThemeName, title: string): HeaderOptions => ({
  title,
  headerTitleStyle: headerTitleStyle(navigationTheme(theme)),
  ...iosColors(theme),
});

/**
 * It has to be null: `useNavigationOptions` counts a header that is undefined as present.
 */
export const screenNoHeaderNavigationOptions = (): HeaderOptions => ({ header: null });

export const screenNoHeaderAndGesturesNavigationOptions = (): HeaderOptions => ({
  header: null,
  gestureEnabled: false,
});

export const loginSignupUiNavigationOptions = (theme: ThemeName) =>
  modalInitialScreenOptions(role(theme, ColorGroup.BLACK_WHITE), role(theme, ColorGroup.TEXT_GRAY));

/**
 * The arrow does nothing but call `onPress`, which must itself leave the screen.
 */
export const customBackButtonNavigationOptions = ({ onPress }: { onPress: () => void }): HeaderOptions => ({
  headerLeft: () => <HeaderLeftBackButton onPress={onPress} />,
});
