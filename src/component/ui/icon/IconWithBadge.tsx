/*
 * Draws an element with at most one marker in its top right corner. A truthy `badgeElement` takes
 * that place on a red ground; only without one does `hasUpdatedFeature` bring out the plain dot.
 * Both markers are positioned absolutely, so neither changes the room the icon takes.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize } from '@/component/ui/theme/tokens';

type Props = {
  mainElement: ReactNode;
  mainViewStyle?: StyleProp<ViewStyle>;
  badgeElement?: ReactNode;
  /**
   * Merged after the standard badge style, so its values win; the dot does not take it.
   */
  iconBadgeStyle?: StyleProp<ViewStyle>;
  hasUpdatedFeature?: boolean;
};

export const IconWithBadge = ({
  mainElement,
  mainViewStyle,
  badgeElement,
  iconBadgeStyle,
  hasUpdatedFeature,
}: Props) => (
  <View style={mainViewStyle}>
    {mainElement}
    {badgeElement ? (
      <View style={[styles.badge, iconBadgeStyle]}>{badgeElement}</View>
    ) : (
      hasUpdatedFeature && <View style={styles.dot} testID="dot" />
    )}
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 10,
    minHeight: 10,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.RED_APPLE,
  },
  dot: {
    position: 'absolute',
    top: 0,
    right: -3,
    width: ElementSize.MarkDot,
    height: ElementSize.MarkDot,
    borderRadius: BorderRadius.MarkDot,
    backgroundColor: Color.RED_APPLE,
  },
});
