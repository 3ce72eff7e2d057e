/*
 * Building blocks for list entries: cards, a section header and an overlay for entries that are
 * gone. The cards build on each other, the padded one passing its props to the base card, which
 * picks the background from isUnread. In each the caller's style comes last and wins.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ColoredSurface, ColoredView } from '@/component/ui/container/containers';
import { OverlayTitle } from '@/component/ui/text/texts';
import { SingleLineText } from '@/component/ui/text/wrappers';
import { ColorGroup } from '@/component/ui/theme/colors';
import { FontSize, Opacity, Spacing } from '@/component/ui/theme/tokens';

type ListItemProps = Omit<ComponentProps<typeof ColoredSurface>, 'backgroundColor'> & {
  /** Only an explicit false means that the user has seen the entry. */
  isUnread?: boolean;
};

/** The card that an entry of a list sits on. */
export const BaseListItem = ({ isUnread, style, ...rest }: ListItemProps) => (
  <ColoredSurface
    {...rest}
    backgroundColor={isUnread === false ? ColorGroup.BACKGROUND : ColorGroup.BLACK_WHITE}
    style={[styles.card, style]}
  />
);

/**
 * The base card with padding; isUnread goes through with the rest.
 */
export const SimpleListItem = ({ style, ...rest }: ListItemProps) => (
  <BaseListItem {...rest} style={[styles.padded, style]} />
);

export const HeaderForSectionList = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.sectionHeader, style]} />
);

/**
 * Made once, outside the component: a wrapper created during rendering would be a new type each
 * time, and React would remount the title.
 */
const SingleLineTitle = SingleLineText(OverlayTitle);

/** Covers an entry that cannot be had any more. */
export const NotAvailableOverlay = ({ title }: { title: string }) => (
  <ColoredView style={[styles.overlay, styles.front]} testID="overlay_unavailable">
    <ColoredView style={styles.overlay} testID="overlay_unavailable_gray" />
    <SingleLineTitle numberOfLines={1} style={styles.overlayTitle} testID="overlay_unavailable_text">
      {title}
    </SingleLineTitle>
  </ColoredView>
);

/**
 * The overlay style is on both boxes. Opacity also acts on what a box contains, so the inner box
 * is faded twice and the title once. The zIndex of front lifts the overlay above the entry, and
 * that of the title keeps it above the inner box.
 */
const styles = StyleSheet.create({
  card: { width: '100%', marginBottom: Spacing.InterElementVertical, elevation: 4 },
  padded: { paddingVertical: Spacing.InterSection, paddingHorizontal: Spacing.ScreenSide },
  sectionHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 4,
  },
  overlay: { position: 'absolute', width: '100%', height: '100%', opacity: Opacity.overlay },
  front: { zIndex: 1, alignItems: 'center', justifyContent: 'center' },
  overlayTitle: { fontSize: FontSize.Header, zIndex: 1 },
});
