import { StyleSheet } from 'react-native';
import { OutlinedButton } from '@/component/ui/button/Button';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { TextContent } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';

type Props = {
  description: string;
  /** Shown on the button in place of its title. */
  code?: string;
  title: string;
  isLoading?: boolean;
  onPress: () => void;
};

/** A code that the user reads out to the support on the phone. */
export const CodeScreen = ({ description, code, title, isLoading, onPress }: Props) => (
  <ScrollableScreenView scrollProps={{ contentContainerStyle: styles.page }}>
    <TextContent style={styles.description}>{description}</TextContent>
    <OutlinedButton
      accessibilityLabel={code || t(T.general.submit)}
      isLoading={isLoading}
      onPress={onPress}
      testID="generate_code_button"
      title={code || title}
    />
  </ScrollableScreenView>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', padding: Spacing.ScreenSide },
  description: { marginBottom: Spacing.DoubleInterSection, maxWidth: 560 },
});
