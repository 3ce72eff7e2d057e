/*
 * Collects star ratings and an optional comment and sends them as an update of an existing review.
 * The id of that review comes from the appReview slice, and without it the form cannot be
 * submitted. Edits stay in local state until the submit button dispatches them together. The
 * outcome of the request, read from `sent` in the same slice, then decides between the thank-you
 * screen and an error toast.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { TextField } from '@/component/ui/input/TextField';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContentBold } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { AppReviewBody } from '@/network/clients/appReviewClient';
import { updateAppReview } from '@/store/appReview/actions';
import { displayToast } from '@/store/toast/actions';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { INITIAL_APP_FEEDBACK, Stars } from './Stars';

const texts = T.appReview;
const COMMENTS_MAX_LENGTH = 500;

/**
 * The literal types from `as const` let `field` index the form directly; it also serves as React
 * key and testID.
 */
const questions = [
  { field: 'easyToUse', title: texts.feedbackEasyToUse },
  { field: 'featuresINeed', title: texts.feedbackFeaturesINeed },
  { field: 'fastAndResponsive', title: texts.feedbackFastAndResponsive },
  { field: 'reliable', title: texts.feedbackReliable },
] as const;

/**
 * `satisfies` checks the object against the request body but keeps its own narrower type, so
 * form[field] is known to be present. An untouched question is submitted with this starting value:
 * changing just `reliable` to 5 sends 3, 3, 3 and 5.
 */
const initialForm = {
  easyToUse: INITIAL_APP_FEEDBACK,
  fastAndResponsive: INITIAL_APP_FEEDBACK,
  featuresINeed: INITIAL_APP_FEEDBACK,
  reliable: INITIAL_APP_FEEDBACK,
} satisfies AppReviewBody;

/** Asks what would make the app better. */
export const AppReviewFeedbackScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { sent, reviewId } = useSelector(({ appReview }) => appReview);
  const isSending = sent?.isRunning === true;
  // Setters below build on `current`, so quick changes to different fields do not overwrite one
  // another. A comment that is emptied again is stored as undefined, not as an empty string.
  const [form, setForm] = useState<typeof initialForm & Pick<AppReviewBody, 'comments'>>(initialForm);

  // A failure leaves the user on the form with the ratings and comment intact, ready to submit
  // again.
  useOutcome(sent, undefined, ({ isSuccess, time }) => {
    if (isSuccess) navigatePush(navigation, NavigationRoutes.AppReviewDone);
    else dispatch(displayToast(t(T.general.apiErrors.genericErrorTitle), time));
  });

  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: t(T.common.submit),
        accessibilityLabel: t(T.common.submit),
        disabled: !reviewId || isSending,
        isLoading: isSending,
        // The button is already disabled without a reviewId; the check here also narrows the type
        // for the action. Unlike the first rating, this update asks for the support email.
        onPress: () =>
          reviewId && dispatch(updateAppReview({ id: reviewId, review: form, shouldSendSupportEmail: true })),
        testID: 'appreview_submit',
      }}
      scrollProps={{ contentContainerStyle: styles.content }}
      testID="app_review_feedback"
    >
      {questions.map(({ field, title }) => (
        <View key={field} style={styles.question} testID={field}>
          <TextContentBold>{t(title)}</TextContentBold>
          <Stars
            disabled={isSending}
            onPress={rating => setForm(current => ({ ...current, [field]: rating }))}
            rating={form[field]}
            title={t(title)}
          />
        </View>
      ))}
      <TextContentBold style={styles.improve}>{t(texts.feedbackQuestion)}</TextContentBold>
      <TextField
        accessibilityLabel={t(texts.feedbackComments)}
        disabled={isSending}
        label={t(texts.feedbackComments)}
        maxLength={COMMENTS_MAX_LENGTH}
        multiline
        onChangeText={text => setForm(current => ({ ...current, comments: text || undefined }))}
        style={styles.comments}
        testID="appreview_comments"
        value={form.comments ?? ''}
      />
    </ScrollableModalScreenView>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', padding: Spacing.ScreenSide },
  question: { alignItems: 'center', paddingBottom: Spacing.ElementPaddingVerticalTall },
  improve: { fontSize: 18, paddingBottom: Spacing.ElementPaddingVerticalTall },
  comments: { height: 100 },
});
