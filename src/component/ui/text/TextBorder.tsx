/*
 * Frames its children with a thin line, thicker below and rounded at the top corners.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

export const TextBorder = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.border, style]} />
);

const styles = StyleSheet.create({
  border: { borderWidth: 1, borderBottomWidth: 2, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
});
