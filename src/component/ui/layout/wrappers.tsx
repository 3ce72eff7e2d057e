/*
 * Supplies small layout wrappers that put a preset style on a view and pass the other props
 * through. Where the caller's style comes last in the array, it can override the preset; a
 * background set after the caller's style or props stays fixed against them. ToolContainer does
 * more: it lays out its children in a row under an optional title and handles the shadow for each
 * platform.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Platform, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { ColoredSafeAreaView, ColoredSurface, ColoredView } from '@/component/ui/container/containers';
import { TextContentDetail } from '@/component/ui/text/texts';
import { Color, ColorGroup, getColor } from '@/component/ui/theme/colors';
import { FontFamily, Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { Device } from '@/platform/device';

/**
 * The background is placed after the caller's style, so the layout can be changed but not the
 * ground colour.
 */
export const ContainerWithCenteredContent = ({ style, ...rest }: ViewProps) => {
  const backgroundColor = getColor(useTheme(), ColorGroup.BACKGROUND);
  return <View {...rest} style={[styles.centered, style, { backgroundColor }]} />;
};

export const FooterWithOppositelyJustifiedContent = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.footer, style]} />
);

export const PageWrapper = ({ style, ...rest }: ComponentProps<typeof ColoredSafeAreaView>) => (
  <ColoredSafeAreaView {...rest} style={[styles.page, style]} />
);

/**
 * An empty band of InterSection height rather than a drawn line, unless style gives it a colour.
 */
export const Divider = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.divider, style]} />;

export const SectionWrapper = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.section, style]} />
);

export const RowWrapper = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.row, style]} />;

/**
 * A backgroundColor prop from the caller is overridden, but the elevation of 1 can be changed
 * through style.
 */
export const RegularElevatedSurface = ({ style, ...rest }: ComponentProps<typeof ColoredSurface>) => (
  <ColoredSurface {...rest} backgroundColor={ColorGroup.BLACK_WHITE} style={[styles.elevated, style]} />
);

export const DropShadow = () => <ColoredView backgroundColor={ColorGroup.BACKGROUND} style={styles.strip} />;

/**
 * The fragment adds no view of its own, so the strip and the children are laid out directly by the
 * parent, strip first.
 */
export const WithTopShadow = ({ children }: { children?: ReactNode }) => (
  <>
    <DropShadow />
    {children}
  </>
);

export const WithDropShadow = ({ children }: { children?: ReactNode }) => (
  <>
    {children}
    <DropShadow />
  </>
);

/**
 * iOS and the web get a shadow shifted 3 downwards; elsewhere elevation is used, which takes no
 * offset.
 */
export const ToolContainerShadowStyle: ViewStyle = Platform.select({
  ios: { shadowOpacity: 0.1, shadowOffset: { width: 0, height: 3 }, shadowColor: Color.BLACK },
  web: { boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)' },
  default: { elevation: 3 },
});

type ToolContainerProps = ViewProps & { title?: string };

/**
 * The shadow is applied only when there is no title, and style comes after it, so a caller can
 * still replace it.
 */
export const ToolContainer = ({ title, style, children, ...rest }: ToolContainerProps) => (
  <ColoredView
    {...rest}
    backgroundColor={ColorGroup.BACKGROUND}
    style={[styles.tool, !title && ToolContainerShadowStyle, style]}
  >
    {title ? (
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.toolTitle} testID="title">
        {title}
      </TextContentDetail>
    ) : null}
    <View style={styles.toolRow}>{children}</View>
    {/* Android's shadow also falls upwards. */}
    {!Device.isiOS && <ColoredView backgroundColor={ColorGroup.BACKGROUND} style={styles.shadowCover} />}
  </ColoredView>
);

/**
 * shadowCover is 2 high and starts 2 above the container, so it covers just the strip from -2 to 0
 * along the top edge, and its width of 150 percent runs past the right edge.
 */
const styles = StyleSheet.create({
  centered: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  footer: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  page: { flex: 1, justifyContent: 'space-between' },
  divider: { width: '100%', height: Spacing.InterSection },
  section: { paddingHorizontal: Spacing.ScreenSide, paddingTop: 24 },
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Spacing.InterElementVertical,
  },
  elevated: { elevation: 1 },
  strip: { width: 2 },
  tool: {
    flex: 1,
    marginBottom: Spacing.InterElementVertical,
    paddingHorizontal: Spacing.ScreenSide,
  },
  toolTitle: { fontFamily: FontFamily.Regular, marginLeft: 16, marginTop: 8 },
  toolRow: { flex: 1, flexDirection: 'row' },
  shadowCover: { position: 'absolute', top: -2, left: 0, width: '150%', height: 2 },
});
