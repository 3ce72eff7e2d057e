/*
 * Builds the app's set of text components, nearly all from two factories. Both lay a component's
 * own settings over a common base and register the result once as a style sheet; one keeps a fixed
 * colour, the other picks its colour from the current theme at each render. The caller's `style`
 * comes last in both and so wins. The factories belong at module level: a call during render would
 * make a new component type each time and remount the text.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { Color, ColorGroup, getTextColor } from '@/component/ui/theme/colors';
import { FontFamily, FontLineHeight, FontSize } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { Text, type TextProps } from './Text';

export type ThemedTextProps = TextProps & { color?: ColorGroup };

type ScaleStep = keyof typeof FontSize;

/**
 * Size and line height come from the same step, so a step needs an entry in both token tables.
 */
const scale = (step: ScaleStep): TextStyle => ({
  fontSize: FontSize[step],
  lineHeight: FontLineHeight[step],
});
const bold: TextStyle = { fontFamily: FontFamily.Bold };
/**
 * The colour holds for plain texts that name none; themed ones cover it with a theme colour.
 */
const base: TextStyle = { color: Color.GRAY_DARK, lineHeight: 20, fontFamily: FontFamily.Regular };

const plainText = (displayName: string, own: TextStyle = {}) => {
  const { style: look } = StyleSheet.create({ style: { ...base, ...own } });
  const Component = ({ style, ...rest }: TextProps) => <Text {...rest} style={[look, style]} />;
  // Without this, developer tools would show the same name for each text made here.
  Component.displayName = displayName;
  return Component;
};

const themedText = (displayName: string, own: TextStyle = {}) => {
  const { style: look } = StyleSheet.create({ style: { ...base, ...own } });
  // `color` is taken out here and not passed on as a prop; it only feeds the style.
  const Component = ({ color = ColorGroup.TEXT_GRAY, style, ...rest }: ThemedTextProps) => {
    const theme = useTheme();
    return <Text {...rest} style={[look, { color: getTextColor(theme, color) }, style]} />;
  };
  Component.displayName = displayName;
  return Component;
};

export const BaseTextStyle = plainText('BaseTextStyle');
export const BaseTextWithColor = themedText('BaseTextWithColor');

export const LargeText = themedText('LargeText', scale('LargeText'));
export const LargeBoldText = themedText('LargeBoldText', { ...scale('LargeText'), ...bold });
export const TextSectionTitle = themedText('TextSectionTitle', { ...scale('Content'), marginBottom: 2 });
export const ModalTitle = themedText('ModalTitle', scale('ModalTitle'));
export const ModalSubtitle = themedText('ModalSubtitle', scale('Content'));
export const OverlayTitle = themedText('OverlayTitle', { ...scale('Header'), ...bold });
export const HeaderBold = themedText('HeaderBold', { ...scale('Header'), ...bold });

export const TextContent = themedText('TextContent', scale('Content'));
export const TextContentBold = themedText('TextContentBold', { ...scale('Content'), ...bold });
/**
 * Shares its step with `ModalTitle`, so a change to that token resizes both.
 */
export const TextTitle = themedText('TextTitle', scale('ModalTitle'));
export const TextTitleBold = themedText('TextTitleBold', { ...scale('ModalTitle'), ...bold });

export const TextContentDetail = themedText('TextContentDetail', scale('ContentDetail'));
export const TextContentDetailBold = themedText('TextContentDetailBold', {
  ...scale('ContentDetail'),
  ...bold,
});
export const TextContentDetailItalic = themedText('TextContentDetailItalic', {
  ...scale('ContentDetail'),
  fontFamily: FontFamily.Italic,
});
export const TextContentDetailDark = themedText('TextContentDetailDark', scale('ContentDetail'));
export const TextContentDetailDarkBold = themedText('TextContentDetailDarkBold', {
  ...scale('ContentDetail'),
  ...bold,
});

export const TextCaption = themedText('TextCaption', scale('Caption'));
export const TextCaptionBold = themedText('TextCaptionBold', { ...scale('Caption'), ...bold });
export const TextBody = themedText('TextBody', scale('Body'));
export const TextBodyBold = themedText('TextBodyBold', { ...scale('Body'), ...bold });
/**
 * Takes the size alone, so the line height stays the base's 20.
 */
export const SmallBodyText = themedText('SmallBodyText', { fontSize: FontSize.SmallBody });
export const SmallBodyBold = themedText('SmallBodyBold', {
  ...scale('SmallBody'),
  ...bold,
  textAlign: 'center',
});

export const OverlayTextTitle = themedText('OverlayTextTitle', scale('ContentDetail'));
/**
 * Names no size, so the platform's default holds unless `style` sets one.
 */
export const OverlayTextDetail = themedText('OverlayTextDetail', bold);

/** White on a coloured ground, in both themes. */
export const TextHeader = plainText('TextHeader', { ...scale('Content'), ...bold, color: Color.WHITE });
export const MarkText = plainText('MarkText', {
  ...bold,
  fontSize: FontSize.Caption,
  lineHeight: FontLineHeight.Mark,
  color: Color.WHITE,
});

/**
 * Sets only the font family, so colour and size are left to the caller's `style`.
 */
export const ChipText = ({ style, ...rest }: TextProps) => (
  <Text {...rest} style={[{ fontFamily: FontFamily.Regular }, style]} />
);
