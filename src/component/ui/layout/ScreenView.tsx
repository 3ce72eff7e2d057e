/*
 * Turns safe-area insets into padding according to the header and modal state, and offers the same
 * ground with scrolling content inside.
 */
import type { ComponentProps } from 'react';
import type { ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColoredView } from '@/component/ui/container/containers';
import { ScrollableContainer } from '@/component/ui/form/ScrollableContainer';
import { useHasHeader, useIsInModal } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';

/** The ground of a screen. Keeps clear of the phone's edges wherever no header or tab bar does. */
export const ScreenView = ({ style, ...rest }: ViewProps) => {
  // The two insets are used independently: with 47 at the top and 34 at the bottom, a modal
  // without a header gets both and a tab with a header gets neither.
  const insets = useSafeAreaInsets();
  const paddingTop = useHasHeader() ? 0 : insets.top;
  const paddingBottom = useIsInModal() ? insets.bottom : 0;
  return (
    <ColoredView
      {...rest}
      backgroundColor={ColorGroup.BACKGROUND}
      style={[{ flex: 1, paddingTop, paddingBottom }, style]}
    />
  );
};

type ScrollableProps = ViewProps & { scrollProps?: ComponentProps<typeof ScrollableContainer> };

/**
 * Only scrollProps reach the scroll container; the remaining props, style included, go to the
 * screen around it.
 */
export const ScrollableScreenView = ({ scrollProps, children, ...rest }: ScrollableProps) => (
  <ScreenView {...rest}>
    <ScrollableContainer {...scrollProps}>{children}</ScrollableContainer>
  </ScreenView>
);
