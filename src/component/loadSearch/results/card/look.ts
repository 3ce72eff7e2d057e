/*
 * Holds the styles of a result card for the light and the dark theme. Small helpers build the
 * repeated pieces, createLook combines them with the theme's colours, and both results are made
 * when the module loads. useCardLook then only picks one of them by the current theme. The colours
 * for a missed value are exported as functions too, so that code outside the style sheet can use
 * the same ones.
 */
import { StyleSheet } from 'react-native';
import { Color, ColorGroup, getColor, isDark } from '@/component/ui/theme/colors';
import {
  BorderRadius,
  ElementSize,
  FontFamily,
  FontSize,
  Opacity,
  Spacing,
} from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { AppTheme } from '@/util/domain/application';

export const CARD_GAP = Spacing.InterElementVertical;
export const CARD_PADDING = Spacing.ElementPaddingHorizontal;

/** A value in which a similar load misses the search. */
export const backgroundColorSimilar = (isDarkMode: boolean) =>
  isDarkMode ? Color.GRAY_MAGNET : Color.ORANGE_EGGSHELL;
export const borderColorSimilar = (isDarkMode: boolean) => (isDarkMode ? Color.GRAY_STEEL : Color.GRAY_SMOKE);

/**
 * Gives a plain object, so that a style can spread it and add to it or override it before
 * StyleSheet.create sees it.
 */
const text = (fontSize: number, lineHeight: number, color: string, isBold = false) => ({
  fontFamily: isBold ? FontFamily.Bold : FontFamily.Regular,
  fontSize,
  lineHeight,
  color,
});

/**
 * The const assertion keeps 'absolute' as a literal type, which the style types ask for; a plain
 * string would be refused.
 */
const cover = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;

const createLook = (theme: AppTheme) => {
  const dark = isDark(theme);
  const main = getColor(theme, ColorGroup.TEXT_GRAY);
  const sub = getColor(theme, ColorGroup.SUBTEXT_GRAY);
  // The theme's own green is too pale for the sun and too dim for the night.
  const pay = dark ? Color.GREEN_MAIN : Color.GREEN_MAIN_DARK;
  // By day a tag is filled with its colour and written in ink; by night only the border and the
  // letters carry the colour, and ink goes unused.
  const tag = (color: string, ink: string) => ({
    backgroundColor: dark ? Color.TRANSPARENT : color,
    borderColor: color,
    color: dark ? color : ink,
  });
  const similar = {
    backgroundColor: backgroundColorSimilar(dark),
    borderColor: borderColorSimilar(dark),
  };

  // The heights depend on each other. One companyRow, detailRow, trip and footer with the top
  // padding take 24 + 20 + 84 + 26 + 8 = 162, so weigh a change to any of them against
  // LoadSearchCardHeight. A tag takes 16 plus two margins of 2, exactly the 20 of marks, which is
  // why a wrapped second line falls wholly into the hidden part.
  return StyleSheet.create({
    card: {
      height: ElementSize.LoadSearchCardHeight,
      marginBottom: CARD_GAP,
      backgroundColor: getColor(theme, ColorGroup.BLACK_WHITE),
      boxShadow: dark ? '0 1px 3px rgba(0, 0, 0, 0.6)' : '0 1px 3px rgba(39, 49, 60, 0.22)',
    },
    viewedCard: { backgroundColor: getColor(theme, ColorGroup.BACKGROUND) },
    touchable: { flex: 1, paddingHorizontal: CARD_PADDING, paddingTop: 8 },

    row: { flexDirection: 'row', alignItems: 'center' },
    companyRow: { flexDirection: 'row', alignItems: 'center', height: 24 },
    company: { flexDirection: 'row', alignItems: 'center', flex: 1, paddingRight: 8 },
    companyName: { ...text(FontSize.Content, 22, main), flexShrink: 1 },
    companyMark: { marginLeft: 4 },
    // Where there is no room for both, the name is cut, never what the load pays.
    amount: { ...text(FontSize.ModalTitle, 24, pay), flexShrink: 0 },

    detailRow: { flexDirection: 'row', alignItems: 'center', height: 20 },
    // A tag that finds no room goes out of sight as a whole.
    marks: {
      flex: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      height: 20,
      overflow: 'hidden',
    },
    age: { ...text(FontSize.ContentDetail, 20, sub), marginRight: 8 },
    tag: {
      ...text(10, 14, main, true),
      height: 16,
      paddingHorizontal: 4,
      marginRight: 4,
      marginVertical: 2,
      flexShrink: 0,
      borderWidth: 1,
      borderRadius: BorderRadius.Mark,
    },
    orangeTag: tag(Color.MAIN_ORANGE, Color.GRAY_DARK),
    greenTag: tag(pay, Color.WHITE),
    redTag: { backgroundColor: Color.RED_APPLE, borderColor: Color.RED_APPLE, color: Color.WHITE },
    perMile: { ...text(FontSize.Content, 20, main, true), flexShrink: 0 },

    trip: { flexDirection: 'row', alignItems: 'center', height: 84 },
    date: { width: 60, height: 68, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
    dateWord: text(FontSize.Body, 16, sub),
    day: text(FontSize.Header, 28, main),
    ends: { flex: 1, height: 68, marginLeft: 8, justifyContent: 'space-between' },
    end: { flexDirection: 'row', alignItems: 'center', height: 32, borderRadius: 4 },
    city: { ...text(18, 24, main), flexShrink: 1 },
    deadhead: { ...text(FontSize.ContentDetail, 24, sub), marginLeft: 8, flexShrink: 0 },

    footer: { flexDirection: 'row', alignItems: 'center', height: 26 },
    chips: { flex: 1, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
    tripLength: { ...text(FontSize.ContentDetail, 22, main), paddingHorizontal: 4, marginRight: -4 },

    bold: { fontFamily: FontFamily.Bold },
    highlight: { ...similar, borderWidth: 1 },
    highlightedText: { ...similar, borderWidth: 1, borderRadius: 4 },

    overlay: {
      ...cover,
      alignItems: 'center',
      justifyContent: 'center',
    },
    veil: {
      ...cover,
      backgroundColor: getColor(theme, ColorGroup.BACKGROUND),
      opacity: Opacity.overlay,
    },
  });
};

/**
 * A further theme needs its entry here, since useCardLook looks up whatever useTheme returns. The
 * objects keep their identity between renders, so a card gets new styles only when the theme
 * changes.
 */
const looks = { [AppTheme.Light]: createLook(AppTheme.Light), [AppTheme.Dark]: createLook(AppTheme.Dark) };

export type CardLook = (typeof looks)[AppTheme];

/** Made once for each theme: a list draws hundreds of cards, and each of its texts would ask for its colour. */
export const useCardLook = (): CardLook => looks[useTheme()];
