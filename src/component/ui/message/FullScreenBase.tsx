/*
 * Lays out the messages that fill a screen or a part of it. `FullScreenBase` centres a column of
 * image, title, subtitle, buttons and lower image inside a scroll view, with an optional banner
 * over the top. `ErrorMessageView` is the smaller relative: it neither scrolls nor takes buttons,
 * and shares the subtitle and the basic image and title styles. Spacing shrinks on windows of
 * small height.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { LargeBoldText, TextContent } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { FontFamily, Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { Device } from '@/platform/device';

/** Low windows get tighter messages. */
export const MESSAGE_SPACING = Device.isSmallHeight ? Spacing.InterListElement : Spacing.InterSection;

export type FullScreenBaseProps = {
  title: string;
  /**
   * An empty string counts as none: `customSubtitle` then takes its place, and without that the
   * title loses its bottom margin of 16.
   */
  subtitle?: string;
  /** Shown only without a subtitle. */
  customSubtitle?: ReactNode;
  image?: ReactNode;
  lowerImage?: ReactNode;
  /**
   * Drawn as an array, so each element needs a key of its own. Whether there are any also decides
   * the gap below the image.
   */
  buttons: readonly ReactNode[];
  /**
   * Scrolls with the page but lies outside its flow, at the top edge; the page keeps 60 free for
   * it.
   */
  banner?: ReactNode;
  /**
   * Goes to the scrolled content, not the scroll view, and comes last, so it can replace the
   * background and the padding.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * For the column around image, texts and buttons; the banner is not touched by it.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** Stands in place of a screen's content: a picture, a title, a word of explanation and what to do next. */
export const FullScreenBase = ({
  title,
  subtitle,
  customSubtitle,
  image,
  lowerImage,
  buttons,
  banner,
  style,
  containerStyle,
}: FullScreenBaseProps) => {
  const backgroundColor = getColor(useTheme(), ColorGroup.BACKGROUND);
  // The gap narrows only when the window is low and there are buttons to make room for; a message
  // without buttons keeps the wide one.
  const imageGap = Device.isSmallHeight && buttons.length ? MESSAGE_SPACING : Spacing.DoubleInterSection;
  return (
    <ScrollView
      alwaysBounceVertical={false}
      contentContainerStyle={[styles.page, { backgroundColor, paddingTop: banner ? 60 : 0 }, style]}
      style={styles.filling}
    >
      {banner ? <View style={styles.banner}>{banner}</View> : null}
      <View style={[styles.column, containerStyle]}>
        {image ? (
          <View style={[styles.image, { marginBottom: imageGap }]} testID="image_container">
            {image}
          </View>
        ) : null}
        <LargeBoldText
          style={[styles.title, { marginBottom: subtitle || customSubtitle ? 16 : 0 }]}
          testID="title"
        >
          {title}
        </LargeBoldText>
        {subtitle ? <MessageSubtitle>{subtitle}</MessageSubtitle> : customSubtitle}
        {buttons}
        {lowerImage ? (
          <View style={[styles.image, styles.lowerImage]} testID="lower_image_container">
            {lowerImage}
          </View>
        ) : null}
      </View>
    </ScrollView>
  );
};

/**
 * The space below the text belongs to the subtitle itself, so a `customSubtitle` has to bring its
 * own.
 */
const MessageSubtitle = ({ children }: { children: string }) => (
  <TextContent style={styles.subtitle} testID="subtitle">
    {children}
  </TextContent>
);

type ErrorMessageProps = Pick<FullScreenBaseProps, 'title' | 'subtitle' | 'image' | 'style'>;

/** The same message without buttons, for use inside other layouts. */
export const ErrorMessageView = ({ title, subtitle, image, style }: ErrorMessageProps) => (
  <ColoredView backgroundColor={ColorGroup.BACKGROUND} style={[styles.errorMessage, style]}>
    {image ? (
      <View style={[styles.image, styles.errorImage]} testID="image_container">
        {image}
      </View>
    ) : null}
    <LargeBoldText style={[styles.title, { fontFamily: FontFamily.Bold }]} testID="title">
      {title}
    </LargeBoldText>
    {subtitle ? <MessageSubtitle>{subtitle}</MessageSubtitle> : null}
  </ColoredView>
);

/**
 * Made once when the module loads: the banner's width and the spacings for low windows do not
 * follow a later change of the window's size.
 */
const styles = StyleSheet.create({
  filling: { flex: 1, width: '100%' },
  // Grows with its content, so that the button can be reached on a low window.
  page: {
    flexGrow: 1,
    width: '100%',
    justifyContent: 'center',
    paddingHorizontal: Spacing.InterElementHorizontal,
  },
  banner: { position: 'absolute', top: 0, left: 0, width: Device.width },
  column: {
    alignItems: 'center',
    paddingHorizontal: Spacing.ScreenSide,
    paddingVertical: MESSAGE_SPACING,
  },
  image: { width: '100%', alignItems: 'center' },
  title: { textAlign: 'center' },
  subtitle: { textAlign: 'center', marginBottom: MESSAGE_SPACING },
  lowerImage: { marginTop: 32 },
  errorMessage: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacing.ScreenSideWide,
  },
  errorImage: {
    marginTop: Spacing.ImageElement,
    marginBottom: Device.isSmallHeight ? MESSAGE_SPACING : Spacing.ImageElement,
  },
});
