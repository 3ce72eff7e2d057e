import { StyleSheet } from 'react-native';
import { OutlinedButton } from '@/component/ui/button/Button';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';

type Props = { isVisible: boolean; onPress: () => void };

/** Below a list whose next page did not come. */
export const RetryFooter = ({ isVisible, onPress }: Props) =>
  isVisible ? (
    <OutlinedButton
      containerStyle={styles.retry}
      onPress={onPress}
      testID="retry"
      title={t(T.common.tryAgain)}
    />
  ) : null;

const styles = StyleSheet.create({ retry: { margin: Spacing.ScreenSide } });
