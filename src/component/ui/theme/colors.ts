/*
 * Holds the palette and turns a role plus a theme into a colour. Components pass a ColorGroup and
 * the theme to getColor for grounds and borders, or to getTextColor for writing, which looks in a
 * small table of night exceptions before it falls back on getColor. The tables are built once when
 * the module loads, so a change of theme shows only when a component asks again with the new
 * theme.
 */
import { Device } from '@/platform/device';
import { AppTheme } from '@/util/domain/application';

/** Every colour the app paints. Screens name a role of `ColorGroup` wherever the colour follows the theme. */
export const Color = {
  WHITE: '#ffffff',
  WHITE_TEXT: '#ffffff',
  GHOST_WHITE: '#FBFBFD',
  BACKGROUND_DAY: '#F7F9FB',
  BACKGROUND_NIGHT: '#232323',
  TRANSPARENT: 'transparent',
  NAVIGATION_DEFAULT_RIPPLE_COLOR: '#00000032',
  NAVIGATION_DEFAULT_TEXT_COLOR: 'rgba(0, 0, 0, 0.9)',
  GRAY_STONE: '#6D7E90',
  GRAY_LIGHT: '#F7F9FB',
  GRAY_DARK: '#27313C',
  GRAY_SMOKE: '#E9EDF2',
  GRAY_PLAIN: '#8F8F98',
  GRAY_NICKEL: '#D1D1D1',
  GRAY_NIGHT: '#202020',
  GRAY_RHINO: '#C4C4C4',
  GRAY_ASPHALT: '#D6D6D6',
  PALE_GRAY: '#6D7E9015',
  LIGHT_GRAY_STONE: '#6D7E9075',
  LIGHT_GRAY_LIGHT: '#F7F9FB85',
  GRAY_STORM: '#484848',
  GRAY_PAPER: '#DAE2EA',
  GRAY_SILVER: '#91919166',
  CHECKBOX_DISABLED_GRAY: '#919191B3',
  BLACK_COAL: '#1A1A1A',
  GRAY_STEEL: '#E5E6EC',
  GRAY_MAGNET: '#2E2E2E',
  GRAY_SHARK: '#999A9C',
  GRAY_SHADOW: '#1F1F1F',
  GRAY_MOUSE: '#8E8E97',
  ANDROID_HEADER_GRAY: '#2A2A2A',
  GREEN_MAIN: '#00B529',
  GREEN_MAIN_LIGHT: '#00B52940',
  GREEN_MINT: '#98E1A8',
  GREEN_LIGHT: '#E4F7E8',
  GREEN_FOREST: '#009536',
  PALE_GREEN: '#F2FBF4',
  GREEN_OCEAN: '#00B52926',
  GREEN_MAIN_DARK: '#078624',
  GREEN_FERN: '#98E1A8',
  GREEN_SEAWEED: '#05310E',
  GREEN_BASIL: '#1C4024',
  GREEN_TURTLE: '#0B8624',
  GREEN_PINE: '#075B19',
  RED_APPLE: '#DC2B0A',
  PALE_RED: '#FEF4F2',
  RED_BLOOD: '#A72B14',
  RED_WINE: '#48241E',
  RED_RUBY: '#A72B14',
  RED_CORAL: '#FF7A62',
  MAIN_ORANGE: '#FF9D1F',
  MAIN_ORANGE_LIGHT: '#FF9D1F26',
  ORANGE_EGGSHELL: '#FFFBDD',
  ORANGE_LIGHT: '#FFF6EA',
  ORANGE_BACKGROUND: '#FCF4E6',
  ORANGE_PUMPKIN: '#DC940A',
  ORANGE_DARK: '#DC940A',
  ORANGE_GRADIENT_DARK: '#F77B00',
  ORANGE_GRADIENT_PALE: '#FDAF00',
  ORANGE_SUNSHINE: '#F5EFE3',
  ORANGE_APRICOT: '#FA910A',
  ORANGE_WARNING: '#DC940A1A',
  MAIN_ORANGE_DARK: '#BD7820',
  MAIN_ORANGE_DARK_PALE: '#BD782026',
  ORANGE_PEACH: '#FFC478',
  ORANGE_CREME: '#FFF6EA',
  ORANGE_DIRT: '#483A1E',
  BLUE_SKY: '#0ABBDC',
  PALE_BLUE: '#F2FCFE',
  BLUE_AZURE: '#F2FCFE',
  LUSH_PURPLE: '#9570E8',
  DEEP_PURPLE: '#714DC4',
  BLUE_OCEAN: '#1E4148',
  BLUE_MIDNIGHT: '#0A7386',
  BLACK: '#000000',
} as const;

/**
 * The union of the literal values above, which "as const" keeps from widening to string. It shares
 * its name with the object, so one import serves both as value and as type. Names with the same
 * text, such as GREEN_MINT and GREEN_FERN, are one and the same member here.
 */
export type Color = (typeof Color)[keyof typeof Color];

/**
 * Members are numbered from 0 by position, so MAIN_GREEN is 0 and falsy: test an optional role
 * against undefined, not for truth. A member put in the middle shifts the numbers after it, which
 * does no harm as long as code uses the names and nobody stores the numbers.
 */
export enum ColorGroup {
  MAIN_GREEN,
  MAIN_ORANGE,
  BLACK_WHITE,
  SUBTEXT_GRAY,
  TEXT_GRAY,
  TEXT_GRAY_INVERSE,
  TEXT_GRAY_LIGHT,
  BORDER_GRAY,
  BACKGROUND,
  ERROR_RED,
  BANNER_RED,
  BANNER_ORANGE,
  BANNER_BLUE,
  DETAIL_BLUE,
  ACTIVE_GREEN,
  DETAIL_GREEN,
  WHITE,
  WHITE_BLACK,
  PALE_WRITING,
  RIPPLE_GREEN,
  RIPPLE_GRAY,
  RIPPLE_ORANGE,
  DETAIL_ORANGE,
  TRANSPARENT,
  BORDER_ORANGE,
  GRAY_BACKGROUND,
  GRAY_NICKEL,
  GREEN_OCEAN,
  GRAY_SILVER,
  RIPPLE_BANNER_ORANGE,
  GRAY_FILTER,
  GRAY_STORM,
  DETAIL_PURPLE,
  WHITE_GRAY,
}

/**
 * Runs while the table below is built, so the platform is asked once per entry and not at each
 * lookup. Whatever is not iOS takes the first colour: for RIPPLE_GRAY by day that is '#F7F9FB',
 * and '#E9EDF2' on iOS.
 */
const ripple = (android: Color, ios: Color) => (Device.isiOS ? ios : android);

/**
 * The Record type makes the compiler demand a light and a dark colour for each role, so a new role
 * does not build until it has its line here. Read the entries rather than the names: BLACK_WHITE
 * is white by day and coal at night, while WHITE_BLACK is black by day and white at night.
 */
const paints: Record<ColorGroup, Record<AppTheme, Color>> = {
  [ColorGroup.MAIN_GREEN]: { light: Color.GREEN_MAIN, dark: Color.GREEN_MAIN_DARK },
  [ColorGroup.MAIN_ORANGE]: { light: Color.MAIN_ORANGE, dark: Color.MAIN_ORANGE_DARK },
  [ColorGroup.BLACK_WHITE]: { light: Color.WHITE, dark: Color.BLACK_COAL },
  [ColorGroup.SUBTEXT_GRAY]: { light: Color.GRAY_STONE, dark: Color.GRAY_SHARK },
  [ColorGroup.TEXT_GRAY]: { light: Color.GRAY_DARK, dark: Color.GRAY_STEEL },
  [ColorGroup.TEXT_GRAY_INVERSE]: { light: Color.GRAY_STEEL, dark: Color.GRAY_DARK },
  [ColorGroup.TEXT_GRAY_LIGHT]: { light: Color.GRAY_STORM, dark: Color.GRAY_STEEL },
  [ColorGroup.BORDER_GRAY]: { light: Color.GRAY_SMOKE, dark: Color.GRAY_MAGNET },
  [ColorGroup.BACKGROUND]: { light: Color.BACKGROUND_DAY, dark: Color.BACKGROUND_NIGHT },
  [ColorGroup.ERROR_RED]: { light: Color.RED_APPLE, dark: Color.RED_BLOOD },
  [ColorGroup.BANNER_RED]: { light: Color.PALE_RED, dark: Color.RED_WINE },
  [ColorGroup.BANNER_ORANGE]: { light: Color.ORANGE_BACKGROUND, dark: Color.ORANGE_DIRT },
  [ColorGroup.BANNER_BLUE]: { light: Color.PALE_BLUE, dark: Color.BLUE_OCEAN },
  [ColorGroup.DETAIL_BLUE]: { light: Color.BLUE_SKY, dark: Color.BLUE_MIDNIGHT },
  [ColorGroup.ACTIVE_GREEN]: { light: Color.GREEN_LIGHT, dark: Color.GREEN_SEAWEED },
  [ColorGroup.DETAIL_GREEN]: { light: Color.GREEN_MINT, dark: Color.GREEN_PINE },
  [ColorGroup.WHITE]: { light: Color.WHITE, dark: Color.WHITE },
  [ColorGroup.WHITE_BLACK]: { light: Color.BLACK, dark: Color.WHITE },
  [ColorGroup.PALE_WRITING]: { light: Color.WHITE, dark: Color.GRAY_STEEL },
  [ColorGroup.RIPPLE_GREEN]: {
    light: ripple(Color.GREEN_LIGHT, Color.GREEN_MAIN_LIGHT),
    dark: Color.GREEN_SEAWEED,
  },
  [ColorGroup.RIPPLE_GRAY]: { light: ripple(Color.GRAY_LIGHT, Color.GRAY_SMOKE), dark: Color.GRAY_DARK },
  [ColorGroup.RIPPLE_ORANGE]: {
    light: ripple(Color.ORANGE_LIGHT, Color.MAIN_ORANGE),
    dark: Color.ORANGE_DARK,
  },
  [ColorGroup.DETAIL_ORANGE]: { light: Color.ORANGE_LIGHT, dark: Color.ORANGE_DARK },
  [ColorGroup.TRANSPARENT]: { light: Color.TRANSPARENT, dark: Color.TRANSPARENT },
  [ColorGroup.BORDER_ORANGE]: { light: Color.ORANGE_PUMPKIN, dark: Color.ORANGE_PUMPKIN },
  [ColorGroup.GRAY_BACKGROUND]: { light: Color.GRAY_PAPER, dark: Color.BACKGROUND_NIGHT },
  [ColorGroup.GRAY_NICKEL]: { light: Color.GRAY_NICKEL, dark: Color.GRAY_SHARK },
  [ColorGroup.GREEN_OCEAN]: { light: Color.GREEN_OCEAN, dark: Color.GREEN_SEAWEED },
  [ColorGroup.GRAY_SILVER]: { light: Color.GRAY_SILVER, dark: Color.GRAY_SHARK },
  [ColorGroup.RIPPLE_BANNER_ORANGE]: {
    light: ripple(Color.MAIN_ORANGE_LIGHT, Color.MAIN_ORANGE),
    dark: Color.MAIN_ORANGE_DARK,
  },
  [ColorGroup.GRAY_FILTER]: { light: Color.GRAY_LIGHT, dark: Color.GRAY_SHADOW },
  [ColorGroup.GRAY_STORM]: { light: Color.GRAY_STORM, dark: Color.GRAY_PAPER },
  [ColorGroup.DETAIL_PURPLE]: { light: Color.LUSH_PURPLE, dark: Color.DEEP_PURPLE },
  [ColorGroup.WHITE_GRAY]: { light: Color.GRAY_PAPER, dark: Color.WHITE },
};

/**
 * An undefined theme or a role without an entry ends in 'transparent', so a caller gets a colour
 * that can be drawn and needs no check of its own. For writing use getTextColor: at night
 * ERROR_RED gives '#A72B14' here but '#FF7A62' there.
 */
export const getColor = (theme: AppTheme | undefined, role: ColorGroup): string =>
  (theme && paints[role]?.[theme]) ?? Color.TRANSPARENT;

/** Some of the night's colours are made for grounds: as writing nobody could read them on a dark one. */
const writingAtNight: Partial<Record<ColorGroup, Color>> = {
  [ColorGroup.ERROR_RED]: Color.RED_CORAL,
  [ColorGroup.MAIN_GREEN]: Color.GREEN_MAIN,
  [ColorGroup.DETAIL_BLUE]: Color.BLUE_SKY,
  [ColorGroup.DETAIL_PURPLE]: Color.LUSH_PURPLE,
};

/** The colour of writing. */
export const getTextColor = (theme: AppTheme | undefined, role: ColorGroup): string =>
  (theme === AppTheme.Dark && writingAtNight[role]) || getColor(theme, role);

/**
 * The one test for night that useDarkMode and both opacities below share.
 */
export const isDark = (theme: AppTheme) => theme === AppTheme.Dark;

/** The navigation library speaks of its theme in texts of its own. */
export const navigationTheme = (value: string | undefined) =>
  value === 'dark' ? AppTheme.Dark : AppTheme.Light;

/** Pictures and maps are dimmed at night. */
export const themedOpacity = (theme: AppTheme) => (isDark(theme) ? 0.8 : 1);
/**
 * Dims more than themedOpacity does: 0.6 against 0.8 at night, and both give 1 by day.
 */
export const themedOpacityImage = (theme: AppTheme) => (isDark(theme) ? 0.6 : 1);
