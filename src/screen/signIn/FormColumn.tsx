/*
 * Centres its children in a column that fills the width up to ReadableWidth. A caller's style
 * comes last and so overrides these defaults.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';

export const FormColumn = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.column, style]} />
);

const styles = StyleSheet.create({
  column: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: ElementSize.ReadableWidth,
    paddingHorizontal: Spacing.ScreenSide,
    paddingTop: Spacing.InterSection,
  },
});
