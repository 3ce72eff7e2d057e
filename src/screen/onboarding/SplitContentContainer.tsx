/*
 * Lays out a screen in two coloured parts with an error banner between them, all in one scroll
 * view, so that tall content stays reachable on small screens.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ErrorBanner } from '@/component/signIn/ErrorBanner';
import { ColoredScrollView, ColoredView } from '@/component/ui/container/containers';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';

/**
 * Leaving error out is the same as passing an empty text: the banner stays hidden.
 */
type Props = { topContent: ReactNode; bottomContent: ReactNode; error?: string };

/** What the user has to know above, what he can do below, and between them what went wrong. */
export const SplitContentContainer = ({ topContent, bottomContent, error = '' }: Props) => (
  <ScreenView>
    <ColoredScrollView
      backgroundColor={ColorGroup.BLACK_WHITE}
      bounces={false}
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
    >
      <ColoredView backgroundColor={ColorGroup.BACKGROUND} style={styles.top}>
        {topContent}
      </ColoredView>
      <ErrorBanner isVisible={error !== ''} message={error} />
      <ColoredView style={styles.bottom}>{bottomContent}</ColoredView>
    </ColoredScrollView>
  </ScreenView>
);

/**
 * Only the top part grows, so it takes the spare height and pushes the bottom part to the lower
 * edge. Once the content is taller than the screen there is no spare height and the page scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  top: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 105,
    paddingBottom: 50,
    paddingHorizontal: 2 * Spacing.ScreenSide,
  },
  bottom: { alignItems: 'center', paddingBottom: 50, paddingHorizontal: 2 * Spacing.ScreenSide },
});
