/*
 * Offers a button to ask again for a page that failed to load.
 */
import { StyleSheet } from 'react-native';
import { OutlinedButton } from '@/component/ui/button/Button';
import { useTryAgain } from '@/component/ui/hooks/useNeeds';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';

type Props = { isVisible: boolean; onPress: () => void };

/** Below a list whose next page did not come. */
export const RetryFooter = ({ isVisible, onPress }: Props) => {
  // Hooks have to run on every render, so hiding is done by passing undefined. The result is both
  // the press handler and the condition for drawing the button.
  const press = useTryAgain(isVisible ? onPress : undefined);
  return press ? (
    <OutlinedButton
      containerStyle={styles.retry}
      onPress={press}
      testID="retry"
      title={t(T.common.tryAgain)}
    />
  ) : null;
};

const styles = StyleSheet.create({ retry: { margin: Spacing.ScreenSide } });
