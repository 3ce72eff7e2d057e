/*
 * Shows a short text on a small rounded white ground. The text is held to one line and cut off
 * where it does not fit; `style` reaches the ground, not the text.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '@/component/ui/theme/colors';
import { TextContent } from './texts';

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> };

export const StaticChip = ({ children, style }: Props) => (
  <View style={[styles.chip, style]}>
    <TextContent numberOfLines={1} style={styles.text}>
      {children}
    </TextContent>
  </View>
);

const styles = StyleSheet.create({
  chip: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 8, backgroundColor: Color.WHITE },
  // The ground stays white at night.
  text: { color: Color.GRAY_DARK },
});
