/*
 * Holds the rules by which chips get their border and their unselected and selected text colours.
 */
import { Color, isDark } from '@/component/ui/theme/colors';
import type { AppTheme } from '@/util/domain/application';

export const chipInactiveText = (isDarkMode: boolean) => (isDarkMode ? Color.GRAY_STEEL : Color.GRAY_STONE);

/** The night theme's own green would drown in the chip's ground. */
export const CHIP_ACTIVE_TEXT = Color.GREEN_MAIN;

export const darkModeBorder = (selected?: boolean) => (selected ? Color.GREEN_TURTLE : Color.GRAY_MAGNET);

/**
 * Only the dark theme shows the selection in the border; the light one uses the same grey for
 * both. The width stays 1, so selecting a chip does not shift its content.
 */
export const chipBorder = (theme: AppTheme, selected?: boolean) => ({
  borderWidth: 1,
  borderColor: isDark(theme) ? darkModeBorder(selected) : Color.GRAY_SMOKE,
});
