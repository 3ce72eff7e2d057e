/*
 * Asks for an overall rating and routes the user according to the answer. A tap on a face creates
 * a review, or updates the one whose id the appReview slice already holds. When the request ends,
 * the slice's shouldPromptForFeedback chooses between opening the feedback form and closing the
 * screen. Leaving without a rating goes through dismissReview, which reports an empty review if
 * the profile asks for a prompt.
 */
import { StyleSheet, View } from 'react-native';
import { TextOnlyButton } from '@/component/ui/button/Button';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { HappyFaceIcon, NeutralFaceIcon, UnhappyFaceIcon } from '@/component/ui/icon/faces';
import { FeedbackIcon } from '@/component/ui/icon/illustration/badges';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { ModalCustomPressCloseButton } from '@/component/ui/navigation/HeaderButtons';
import { useNavigation, useNavigationOptions } from '@/component/ui/navigation/useNavigation';
import { TextContent, TextTitleBold } from '@/component/ui/text/texts';
import { Color, ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { AppReviewOption } from '@/network/clients/appReviewClient';
import { askForStoreReview } from '@/platform/storeReview';
import { createAppReview, updateAppReview } from '@/store/appReview/actions';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { NavigationRoutes } from '@/wiring/routes';

const texts = T.appReview;

/**
 * Shown in this order. The testID is a stem: `rating_meh` becomes `rating_meh_button` on the
 * touchable and `rating_meh_label` on its text.
 */
const ratingChoices = [
  {
    value: AppReviewOption.Meh,
    testID: 'rating_meh',
    label: texts.ratingMeh,
    Icon: UnhappyFaceIcon,
    ripple: Color.RED_APPLE,
    color: ColorGroup.ERROR_RED,
  },
  {
    value: AppReviewOption.ItsOkay,
    testID: 'rating_okay',
    label: texts.ratingOkay,
    Icon: NeutralFaceIcon,
    ripple: Color.MAIN_ORANGE,
    color: ColorGroup.MAIN_ORANGE,
  },
  {
    value: AppReviewOption.LoveIt,
    testID: 'rating_loveit',
    label: texts.ratingLoveIt,
    Icon: HappyFaceIcon,
    ripple: Color.GREEN_MAIN,
    color: ColorGroup.MAIN_GREEN,
  },
] as const;

/** Keeps the service from asking again at once; a rating that is on its way does so, too. */
const dismissReview = () => {
  // Reads the registry instead of hooks, because the header options that use this function are
  // built outside any component. With no state yet both slices are undefined and nothing is
  // dispatched.
  const { user, appReview } = ReduxRegistry.getState() ?? {};
  const isAsked = user?.profile?.payload?.appReviewPromptRequired;
  // An empty body records that the user was asked but gave no rating. While another request runs
  // it is held back, so a rating just tapped is not followed by a second, empty review.
  if (isAsked && !appReview?.sent?.isRunning) ReduxRegistry.dispatch(createAppReview({}));
};

const headerOptions = { headerLeft: () => <ModalCustomPressCloseButton onPress={dismissReview} /> };

/** Asks how the user likes the app. */
export const AppReviewScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // The same slice serves the feedback form, so `sent` may describe a request made there.
  const { sent, reviewId, shouldPromptForFeedback } = useSelector(({ appReview }) => appReview);
  const isSending = sent?.isRunning === true;
  useNavigationOptions(headerOptions);

  // Runs for failures as well as successes: the outcome is not inspected, so a failed rating shows
  // no error here.
  useOutcome(sent, undefined, () => {
    // The answer to the form is the form's.
    if (!isFocused) return;
    // This screen stays mounted under the form it pushes. Without the focus check above, the
    // answer to the form would make it navigate a second time.
    if (shouldPromptForFeedback) navigatePush(navigation, NavigationRoutes.AppReviewFeedback);
    else navigatePop(navigation);
  });

  // A second rating is possible when the user comes back from the form. The review then has an id,
  // and updating it avoids creating another.
  const rate = (rating: AppReviewOption) => {
    dispatch(
      reviewId
        ? updateAppReview({ id: reviewId, review: { rating }, shouldSendSupportEmail: false })
        : createAppReview({ rating }),
    );
    // The store prompt does not wait for the service to accept the rating. A rejection is
    // swallowed, since the rating itself does not depend on the prompt.
    if (rating === AppReviewOption.LoveIt) askForStoreReview().catch(() => undefined);
  };
  return (
    <ScreenView testID="app_review">
      <FullScreenMessage
        customSubtitle={
          <>
            <TextContent style={styles.subtitle}>{t(texts.reviewSubtitle)}</TextContent>
            <View style={styles.choices}>
              {ratingChoices.map(({ value, testID, label, Icon, ripple, color }) => (
                <Touchable
                  accessibilityLabel={t(label)}
                  disabled={isSending}
                  key={value}
                  onPress={() => rate(value)}
                  rippleColor={ripple}
                  style={styles.choice}
                  testID={`${testID}_button`}
                >
                  <SvgWrapper height={56} stroke={color} Svg={Icon} width={56} />
                  <TextTitleBold color={color} testID={`${testID}_label`}>
                    {t(label)}
                  </TextTitleBold>
                </Touchable>
              ))}
            </View>
          </>
        }
        image={<FeedbackIcon />}
        title={t(texts.reviewTitle)}
      />
      <View style={styles.later}>
        <TextOnlyButton
          accessibilityLabel={t(texts.later)}
          onPress={() => {
            // The answer is not awaited before leaving. If it arrives once the screen has lost
            // focus, the outcome handler above ignores it and does not pop again.
            dismissReview();
            navigatePop(navigation);
          }}
          testID="later_button"
          title={t(texts.later)}
        />
      </View>
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  subtitle: { textAlign: 'center' },
  choices: { flexDirection: 'row', justifyContent: 'center', marginTop: Spacing.InterSection },
  choice: { alignItems: 'center', paddingHorizontal: 12, paddingVertical: Spacing.InterElementVertical },
  later: { alignItems: 'center', marginBottom: Spacing.DoubleInterSection },
});
