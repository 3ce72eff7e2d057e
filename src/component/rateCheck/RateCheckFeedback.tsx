/*
 * Shows the rate range, asks whether it is accurate and puts the yearly history below. The
 * feedback entry from useFeedback decides what the box holds: the question, an input for the
 * expected rate, or the outcome of sending. The buttons and the input change that entry through
 * the hook's callbacks, and the next render follows it. What is kept locally is whether the user
 * has just said no.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextOnlyButton } from '@/component/ui/button/Button';
import { ColoredBorder } from '@/component/ui/container/containers';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { RateCheckFeedbackEntry } from '@/store/rateCheck/types';
import type { RateCheckResult } from '@/util/rateCheck/types';
import { MinMaxBox } from './MinMaxBox';
import { RateCheckHistory } from './RateCheckHistory';
import { RateConfirmationInput } from './RateConfirmationInput';
import { useFeedback } from './useFeedback';

const texts = T.common.rateCheck.confirmation;

/**
 * The question holds no state; both answers go straight to the caller.
 */
type ConfirmationProps = { onYes: () => void; onNo: () => void };

const RateCheckIsAccurateConfirmation = ({ onYes, onNo }: ConfirmationProps) => (
  <View style={styles.question}>
    <TextContentDetail style={styles.text}>{t(texts.isRateAccurate)}</TextContentDetail>
    <TextOnlyButton
      accessibilityLabel={t(T.common.yes)}
      compact
      containerStyle={styles.choice}
      onPress={onYes}
      testID="rate_is_accurate"
      title={t(T.common.yes)}
    />
    <TextOnlyButton
      accessibilityLabel={t(T.common.no)}
      compact
      containerStyle={styles.choice}
      onPress={onNo}
      testID="rate_is_not_accurate"
      title={t(T.common.no)}
    />
  </View>
);

/**
 * Loading is tested before success, so an entry still being sent shows the spinner and not the
 * error text.
 */
const RateCheckFeedbackResponse = ({ isLoading, isSuccess }: RateCheckFeedbackEntry) => (
  <View style={styles.answer} testID="feedback_answer">
    {isLoading ? (
      <ActivityIndicator />
    ) : (
      <TextContentDetail color={isSuccess ? undefined : ColorGroup.ERROR_RED}>
        {t(isSuccess ? texts.thankYou : texts.errorSubmitting)}
      </TextContentDetail>
    )}
  </View>
);

/**
 * rateCheckID identifies the feedback and the history; loadID is optional, for rate checks that
 * belong to no load.
 */
type Props = { rateCheck: RateCheckResult; rateCheckID: string; loadID?: string };

/** Low, average and high, what the user thinks of them, and how they were in the past year. */
export const RateCheckFeedback = ({ rateCheck, rateCheckID, loadID }: Props) => {
  const { entry, agree, disagree, expect, takeBack } = useFeedback(rateCheckID, rateCheck, loadID);
  // Set by pressing No and never reset. If the entry already says inaccurate when this component
  // mounts, it stays false and the input does not ask for focus.
  const [hasJustDisagreed, setHasJustDisagreed] = useState(false);
  const { ratePerMileMin, avgRatePerMile, ratePerMileMax } = rateCheck;

  const renderBox = () => {
    // Must come before the accuracy test: a submitted entry may still say inaccurate and would
    // otherwise bring the input back.
    if (entry?.isSubmitted) return <RateCheckFeedbackResponse {...entry} />;
    // Compared with false on purpose: a missing entry or an undecided one must lead to the
    // question, not to the input.
    if (entry?.isRateCheckAccurate === false) {
      return (
        <RateConfirmationInput
          average={avgRatePerMile}
          onClose={takeBack}
          onSubmit={expect}
          shouldFocus={hasJustDisagreed}
        />
      );
    }
    // The flag is set together with the entry, so that the input can take focus as soon as it
    // appears.
    const sayNo = () => {
      setHasJustDisagreed(true);
      disagree();
    };
    return <RateCheckIsAccurateConfirmation onNo={sayNo} onYes={agree} />;
  };

  // The key remounts the history for another rate check, which drops the month touched in the old
  // chart.
  return (
    <View style={styles.container}>
      <MinMaxBox avg={avgRatePerMile} max={ratePerMileMax} min={ratePerMileMin} />
      <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={styles.box} testID="rate_feedback">
        {renderBox()}
      </ColoredBorder>
      <RateCheckHistory key={rateCheckID} loadID={loadID} rateCheck={rateCheck} rateCheckID={rateCheckID} />
    </View>
  );
};

/**
 * The box has no top border and only its lower corners are rounded, so it joins the range box
 * above it.
 */
const styles = StyleSheet.create({
  container: { padding: Spacing.ScreenSide },
  box: {
    borderWidth: 1,
    borderTopWidth: 0,
    borderBottomLeftRadius: BorderRadius.Button,
    borderBottomRightRadius: BorderRadius.Button,
  },
  question: { flexDirection: 'row', alignItems: 'center', paddingLeft: Spacing.ElementPaddingHorizontal },
  text: { flex: 1 },
  choice: { minWidth: ElementSize.ButtonWidthShort },
  answer: { height: ElementSize.ButtonHeight - 2, alignItems: 'center', justifyContent: 'center' },
});
