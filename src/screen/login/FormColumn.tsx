import { StyleSheet, View, type ViewProps } from 'react-native';
import { Spacing } from '@/component/ui/theme/tokens';

/** Lines as long as a tablet are hard to follow. */
const WIDEST = 560;

export const FormColumn = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.column, style]} />
);

const styles = StyleSheet.create({
  column: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: WIDEST,
    paddingHorizontal: Spacing.ScreenSide,
    paddingTop: Spacing.InterSection,
  },
});
