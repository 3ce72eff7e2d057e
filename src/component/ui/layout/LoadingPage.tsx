/*
 * Centres a large spinner on a themed background, either as a page that fills its parent or as an
 * overlay stretched across it.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ThemedStatusBar } from '@/component/ui/theme/ThemedStatusBar';
import { useTheme } from '@/component/ui/theme/useTheme';

/**
 * The caller's style comes after the centring, so it can override single layout values; the
 * full-screen variant relies on this to add its absolute position.
 */
export const LoadingPageContainerView = ({ style, ...rest }: ComponentProps<typeof ColoredView>) => (
  <ColoredView {...rest} style={[styles.container, style]} />
);

type Props = {
  backgroundColor?: ColorGroup;
  statusBarBackgroundColor?: ColorGroup;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export const LoadingPage = ({
  backgroundColor = ColorGroup.BACKGROUND,
  statusBarBackgroundColor,
  ...rest
}: Props) => {
  const theme = useTheme();
  // The role is turned into a colour here because the status bar is handed a colour. Without a
  // role it gets undefined rather than the page's background.
  const statusBar =
    statusBarBackgroundColor === undefined ? undefined : getColor(theme, statusBarBackgroundColor);
  return (
    <LoadingPageContainerView {...rest} backgroundColor={backgroundColor}>
      <ThemedStatusBar backgroundColor={statusBar} />
      <ActivityIndicator size="large" testID="activity_indicator" />
    </LoadingPageContainerView>
  );
};

/** Covers whatever stands below it. */
export const FullScreenLoadingPage = ({ style, ...rest }: Props) => (
  <LoadingPage {...rest} style={[StyleSheet.absoluteFill, style]} />
);

const styles = StyleSheet.create({ container: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
