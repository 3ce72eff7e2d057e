/*
 * Frame for the onboarding steps: depending on the status it shows a loading page, an error page
 * with a retry button, or the step itself with its number below. The screens work out the status
 * and hand in the retry, while the remaining props, such as the button's, go on to the modal
 * screen view.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import type { TextProps } from '@/component/ui/text/Text';
import { HeaderBold, TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ThemedStatusBar } from '@/component/ui/theme/ThemedStatusBar';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';

/**
 * DISPLAY is 0 and therefore falsy, so compare with the members instead of testing for truth.
 */
export enum WizardContainerStatus {
  DISPLAY,
  LOADING,
  ERROR,
}

/**
 * Role and test ID come after the spread and can't be overridden, while the caller's style is
 * merged and wins over the default.
 */
export const WizardTitle = ({ style, ...rest }: TextProps) => (
  <HeaderBold {...rest} accessibilityRole="header" style={[styles.title, style]} testID="wizard_title" />
);

type Props = ComponentProps<typeof ScrollableModalScreenView> & {
  status: WizardContainerStatus;
  currentStep: number;
  totalNumberOfSteps: number;
  errorScreenTitle: string;
  onPressTryAgain: () => void;
};

/** One numbered step of the onboarding. */
export const WizardContainer = ({
  status,
  currentStep,
  totalNumberOfSteps,
  errorScreenTitle,
  onPressTryAgain,
  children,
  ...rest
}: Props) => {
  // Children are not mounted while loading or on error, so whatever has to outlast these states
  // must be kept in the screen, not inside the form.
  if (status === WizardContainerStatus.LOADING) return <LoadingPage />;
  if (status === WizardContainerStatus.ERROR)
    return (
      <FullScreenMaintenanceMessage
        buttonLabel={t(T.common.tryAgain)}
        onButtonPress={onPressTryAgain}
        title={errorScreenTitle}
      />
    );
  // scrollProps follows the spread, so one passed by a caller is replaced as a whole. A wizard
  // with a single step shows no number.
  return (
    <ScrollableModalScreenView {...rest} scrollProps={{ contentContainerStyle: styles.page }}>
      <ThemedStatusBar />
      <View style={styles.content}>
        {children}
        {totalNumberOfSteps > 1 && (
          <TextContent color={ColorGroup.SUBTEXT_GRAY} style={styles.step} testID="wizard_step">
            {t(T.wizard.step, { current: currentStep, total: totalNumberOfSteps })}
          </TextContent>
        )}
      </View>
    </ScrollableModalScreenView>
  );
};

/**
 * The step line's automatic top margin takes up the free height, which moves it to the bottom of
 * the page when the content is short.
 */
const styles = StyleSheet.create({
  title: { lineHeight: 32, marginBottom: 4 },
  page: { flexGrow: 1, alignItems: 'center' },
  content: { flexGrow: 1, width: '100%', maxWidth: ElementSize.ReadableWidth, padding: Spacing.ScreenSide },
  step: { marginTop: 'auto', paddingTop: Spacing.InterSection, textAlign: 'center' },
});
