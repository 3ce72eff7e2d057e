/*
 * Lays out a screen of choices as a scrolling area with an apply button below it. It knows nothing
 * of the choices, which come as `children`; it only reports the press on the button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import { ScrollableContainer } from '@/component/ui/form/ScrollableContainer';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { ApplyButton } from '@/component/ui/picker/ApplyButton';
import { Spacing } from '@/component/ui/theme/tokens';

type Props = Pick<ViewProps, 'testID'> & { onApply: () => void; scrollTestID?: string; children: ReactNode };

/** Choices that count only once they are applied. */
export const ValueScreen = ({ testID, onApply, scrollTestID, children }: Props) => (
  <ScreenView testID={testID}>
    <ScrollableContainer contentContainerStyle={styles.content} style={styles.scroll} testID={scrollTestID}>
      {children}
    </ScrollableContainer>
    <ApplyButton onPress={onApply} />
  </ScreenView>
);

/**
 * `flex: 1` gives the scrolling area the height that the button leaves, so the button stays in
 * view under long lists.
 */
const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { padding: Spacing.ScreenSide },
});
