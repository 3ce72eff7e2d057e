/*
 * Makes the message, warning and error banners from one factory, which differ in icon and colours
 * alone. Each call of `banner` fixes a Coloring and returns a component; at render that component
 * turns the colour roles into colours of the current theme and lays out icon, heading, text and
 * button. `isCompact` picks between two arrangements: everything in one row, or stacked with the
 * button below at the right. Extra children go beneath this block, inside the same background.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ErrorBannerIcon, InfoIcon, WarningIcon } from '@/component/ui/icon/basic';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextContentBold, TextContentDetailDark } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import type { PressHandler } from '@/component/ui/touchable/press';
import { Touchable } from '@/component/ui/touchable/Touchable';

type BannerProps = {
  /**
   * Left out when empty, so its bottom margin takes no space. In the compact layout it joins the
   * row of text and button.
   */
  headingText?: string;
  /**
   * It is placed inside a text element, so it should be a string or something that may be nested
   * in text.
   */
  contentText?: ReactNode;
  button?: { text: string; onPress: PressHandler };
  /** Text and button on one row. */
  isCompact?: boolean;
  isHidden?: boolean;
  /**
   * Sets the width of the bottom border to 0 instead of 3; there is no border on the other sides.
   */
  shouldHideBorder?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * The icon is one element, made when the module loads and shared by all banners of its kind. The
 * other fields are roles, not colours, because the theme is not known until a banner renders.
 */
type Coloring = { icon: ReactNode; background: ColorGroup; border: ColorGroup; ripple: ColorGroup };

/**
 * Call this at module level only. A call during a render would give a new component type each
 * time, and React would unmount the old banner and mount another.
 */
const banner = (displayName: string, { icon, background, border, ripple }: Coloring) => {
  const Banner = ({
    headingText,
    contentText,
    button,
    isCompact = false,
    isHidden,
    shouldHideBorder,
    containerStyle,
    children,
  }: BannerProps) => {
    const theme = useTheme();
    // This must stay below useTheme: hooks have to run in the same order whether the banner is
    // hidden or not.
    if (isHidden) return null;
    const ground: ViewStyle = {
      backgroundColor: getColor(theme, background),
      borderBottomColor: getColor(theme, border),
      borderBottomWidth: shouldHideBorder ? 0 : 3,
    };
    // The container's style comes last and may replace the ground colour and the border. The
    // text's width is limited only where it shares its row with a button; otherwise it may use the
    // whole width.
    return (
      <View style={[styles.wrapper, ground, containerStyle]} testID="banner_wrapper">
        <View style={[styles.container, isCompact && styles.centered]} testID="banner_container">
          <View style={styles.icon} testID="warning_icon">
            {icon}
          </View>
          <View
            style={[styles.content, isCompact ? styles.compactContent : styles.tallContent]}
            testID="content_container"
          >
            {headingText ? (
              <TextContentBold style={styles.heading} testID="content_header">
                {headingText}
              </TextContentBold>
            ) : null}
            <TextContentDetailDark
              style={[
                isCompact ? styles.compactText : styles.tallText,
                isCompact && button && styles.besideButton,
              ]}
              testID="content_text"
            >
              {contentText}
            </TextContentDetailDark>
            {button && (
              <View style={!isCompact && styles.buttonRow}>
                <Touchable
                  aria-label={button.text}
                  colorRipple={ripple}
                  onPress={button.onPress}
                  style={styles.button}
                  testID="content_button"
                >
                  <TextContentBold
                    color={ColorGroup.MAIN_ORANGE}
                    numberOfLines={1}
                    style={styles.buttonText}
                    testID="content_button_text"
                  >
                    {button.text}
                  </TextContentBold>
                </Touchable>
              </View>
            )}
          </View>
        </View>
        {children}
      </View>
    );
  };
  // Without this the three banners would all go by the name of the inner function in developer
  // tools.
  Banner.displayName = displayName;
  return Banner;
};

export const MessageBanner = banner('MessageBanner', {
  icon: <SvgWrapper Svg={InfoIcon} stroke={ColorGroup.DETAIL_BLUE} />,
  background: ColorGroup.BANNER_BLUE,
  border: ColorGroup.DETAIL_BLUE,
  ripple: ColorGroup.RIPPLE_ORANGE,
});

export const WarningBanner = banner('WarningBanner', {
  icon: <WarningIcon />,
  background: ColorGroup.BANNER_ORANGE,
  border: ColorGroup.BORDER_ORANGE,
  ripple: ColorGroup.RIPPLE_BANNER_ORANGE,
});

export const ErrorBanner = banner('ErrorBanner', {
  icon: <ErrorBannerIcon />,
  background: ColorGroup.BANNER_RED,
  border: ColorGroup.ERROR_RED,
  ripple: ColorGroup.RIPPLE_BANNER_ORANGE,
});

/**
 * The button has a fixed width and its label one line, so a label that is too long is cut short
 * and does not widen the button.
 */
const styles = StyleSheet.create({
  wrapper: {
    width: '100%',
    paddingVertical: Spacing.InterSection,
    paddingHorizontal: Spacing.ScreenSide,
    justifyContent: 'center',
    alignItems: 'flex-start',
  },
  container: { flexDirection: 'row', width: '100%', justifyContent: 'center', alignItems: 'flex-start' },
  centered: { alignItems: 'center' },
  icon: { paddingRight: 16 },
  content: { flex: 1, justifyContent: 'space-between' },
  compactContent: { flexDirection: 'row', alignItems: 'center' },
  tallContent: { flexDirection: 'column', alignItems: 'flex-start' },
  heading: { lineHeight: 18, marginBottom: 8 },
  compactText: { paddingBottom: 0, marginTop: 2 },
  tallText: { paddingBottom: 0, marginTop: -4 },
  besideButton: { maxWidth: '75%' },
  buttonRow: { width: '100%', alignItems: 'flex-end', paddingTop: 16 },
  button: { width: 102, height: ElementSize.ButtonHeight, alignItems: 'center', justifyContent: 'center' },
  buttonText: { alignSelf: 'flex-end' },
});
