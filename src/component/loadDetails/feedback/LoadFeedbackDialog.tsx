/*
 * Walks the user through the questions that follow a call, one dialog at a time. A single step
 * state decides which of the five dialogs is visible, and button presses or request outcomes move
 * it on. Answering no leads to a list of reasons, while answering yes saves the load and either
 * closes or offers a fuel advance. The advance is posted to the store under a request key, and its
 * outcome leads to the phone prompt, the confirmation or a close. Paths end in close, which tells
 * the parent whether the user acted and rewinds to the first question.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseDialog, BaseDialogTextContent } from '@/component/ui/dialog/BaseDialog';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { useScreenLocation } from '@/component/ui/hooks/useTracking';
import type { Drawing } from '@/component/ui/icon/drawing';
import { UnhappyFaceIcon } from '@/component/ui/icon/faces';
import { ClockIcon, NoteIcon } from '@/component/ui/icon/loads';
import { DollarIcon } from '@/component/ui/icon/money';
import { BlockSignIcon } from '@/component/ui/icon/people';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ListItem } from '@/component/ui/list/ListItem';
import { TextContent, TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t, type TextKey } from '@/i18n/t';
import { AnalyticsEvent, logEvent } from '@/reporting/analytics';
import { createLoadActionTrackData, LoadActionName, track } from '@/reporting/tracking';
import { saveLoad } from '@/store/loadDetails/actions';
import {
  generateLoadFeedbackRequest,
  LOAD_FEEDBACK_CATEGORY,
  sendLoadFeedback,
} from '@/store/loadDetails/feedback';
import { fuelAdvanceQuote } from '@/store/partners/contactRequests';
import { fetchUser } from '@/store/user/actions';
import { type Load, LoadProgress } from '@/util/domain/load';
import { MISSING_PHONENUMBER } from '@/util/domain/partnerQuote';
import { getProgressWithoutExcludedStatuses } from '@/util/load/status';
import { NO_PHONE, PhoneDialog } from './PhoneDialog';

/**
 * Steps are compared for equality only, so their numeric order has no meaning. The step names the
 * one dialog whose frame may be visible.
 */
enum Step {
  IS_LOAD_BOOKED,
  DID_NOT_BOOK_LOAD,
  PROMPT_FUEL_ADVANCE,
  PROMPT_PHONE_NUMBER,
  FUEL_ADVANCE_REQUEST_SUBMITTED,
}

const { didBook, loadNotBooked, wantFuelAdvance, needPhone, fuelAdvanceSubmitted, howToTurnOff } =
  T.loadFeedback;
const { cost1, cost2, cost3 } = wantFuelAdvance.costs;

/**
 * An entry without an answer is not feedback: giveReason then sends nothing to the store and
 * tracks a retry instead. Its test ID falls back to reason_later.
 */
const reasons: readonly { text: TextKey; Icon: Drawing; answer?: LOAD_FEEDBACK_CATEGORY }[] = [
  { text: loadNotBooked.nothing, Icon: ClockIcon },
  {
    text: loadNotBooked.notInterested,
    Icon: UnhappyFaceIcon,
    answer: LOAD_FEEDBACK_CATEGORY.NOT_INTERESTED,
  },
  {
    text: loadNotBooked.noLongerAvailable,
    Icon: BlockSignIcon,
    answer: LOAD_FEEDBACK_CATEGORY.NO_LONGER_AVAILABLE,
  },
  { text: loadNotBooked.payTooLow, Icon: DollarIcon, answer: LOAD_FEEDBACK_CATEGORY.PAY_TOO_LOW },
  {
    text: loadNotBooked.detailsIncorrect,
    Icon: NoteIcon,
    answer: LOAD_FEEDBACK_CATEGORY.DETAILS_INCORRECT,
  },
];

/**
 * The metadata may be undefined, in which case booking still saves the load but sends no progress
 * feedback.
 */
type Props = {
  loadID: string;
  loadMetadata: Load['metadata'];
  isVisible: boolean;
  shouldPromptForFuelAdvance: boolean;
  /** Told whether the user has answered. */
  onClose: (didPerformAction: boolean) => void;
};

/**
 * The title is translated here, so callers pass the text key and not the finished string.
 */
const button = (title: TextKey, onPress: () => void, testID: string) => ({
  title: t(title),
  color: ColorGroup.MAIN_ORANGE,
  onPress,
  testID,
});

/** After a call: was the load booked, and if not, why? */
export const LoadFeedbackDialog = ({
  loadID,
  loadMetadata,
  isVisible,
  shouldPromptForFuelAdvance,
  onClose,
}: Props) => {
  const dispatch = useDispatch();
  const screenLocation = useScreenLocation();
  // This state outlives a closing, because the component merely returns null while invisible.
  // Without the reset in close, the next call would open on the step where the last one ended.
  const [step, setStep] = useState(Step.IS_LOAD_BOOKED);
  // Held here and not in PhoneDialog, so that the outcome handler can clear it before the prompt
  // opens and the submit handler can read it.
  const [phone, setPhone] = useState(NO_PHONE);
  // Ties a posted quote to this dialog. The store holds one posted request, so its id must match
  // the key before its running state counts as ours.
  const key = useRequestKey();
  const posted = useSelector(state => state.fuelAdvanceQuote.posted);
  const isPosting = posted?.id === key && posted.isRunning;
  // Undefined until the user has been loaded, and then no advance can be requested.
  const profile = useSelector(({ user }) => user.profile?.payload);

  // Tells the parent first, then rewinds. The parent owns the visibility, so the dialog disappears
  // only when onClose makes it do so.
  const close = (didPerformAction: boolean) => {
    onClose(didPerformAction);
    setStep(Step.IS_LOAD_BOOKED);
  };
  const dismiss = () => close(false);
  // Nobody advances money for a load that was not booked after all.
  const feedback = useSelector(({ loadFeedback }) => loadFeedback.response);
  // A response with success false while the advance is being offered withdraws the offer. The
  // strict comparison ignores a response that is still undefined. It closes with true because the
  // user did answer the booking question.
  useDidUpdate(() => {
    if (feedback?.success === false && step === Step.PROMPT_FUEL_ADVANCE) close(true);
  }, [feedback]);
  const tell = (action: LoadActionName, source: string) =>
    track(createLoadActionTrackData(loadID, action, screenLocation, source));
  // Spread this first in a dialog: the fuel advance prompt sets its own dismissable after it, to
  // stay open while a request is running, and the later prop wins.
  const frameOf = (shown: Step) => ({
    visible: isVisible && step === shown,
    dismissable: true,
    onDismiss: dismiss,
  });

  // Saving and logging happen whether or not an advance is offered. With the offer the dialog
  // stays open and a later step closes it; without it the parent hears at once.
  const book = () => {
    if (shouldPromptForFuelAdvance) setStep(Step.PROMPT_FUEL_ADVANCE);
    else close(true);
    dispatch(saveLoad(loadID, true));
    const userdata = loadMetadata?.userdata;
    // Undefined when there is no metadata, no userdata or no progress in it, so the comparison
    // below is then false.
    const progress = userdata?.progress && getProgressWithoutExcludedStatuses(userdata.progress);
    // Booked is reported only for a load whose remaining progress is still LoadAvailable. A load
    // at another status is saved, but its progress is not overwritten by this answer.
    const didSendFeedback = progress === LoadProgress.LoadAvailable;
    if (didSendFeedback) {
      const booked = generateLoadFeedbackRequest(LOAD_FEEDBACK_CATEGORY.PROGRESS, LoadProgress.Booked);
      dispatch(sendLoadFeedback(loadID, booked));
    }
    // Logged even when no feedback went out. The two flags show whether missing metadata or
    // userdata was the cause.
    logEvent('LoadFeedback', 'LoadBooked', AnalyticsEvent.ButtonClick, {
      didSendFeedback,
      hasMetadata: Boolean(loadMetadata),
      hasUserData: Boolean(userdata),
      progress,
    });
    tell(LoadActionName.Booked, 'callButton');
  };

  // Closes with true even for the entry without an answer, since choosing it is an action too. Pay
  // too low, for example, sends a request with the path /isLowPayRate and is tracked as NotBooked,
  // whereas the first entry sends nothing and is tracked as TryAgain.
  const giveReason = (answer?: LOAD_FEEDBACK_CATEGORY) => {
    close(true);
    if (answer) dispatch(sendLoadFeedback(loadID, generateLoadFeedbackRequest(answer)));
    if (answer) tell(LoadActionName.NotBooked, 'callButton');
    else tell(LoadActionName.TryAgain, 'FeedbackDialog');
  };

  // Does nothing without a profile, whose names and email make up the request, or while an earlier
  // request runs, so a second press cannot post twice.
  const askForAdvance = (number?: string, extension?: string) => {
    if (!profile || isPosting) return;
    const { firstName, lastName, email, companyName } = profile;
    const request = { firstName, lastName, email, companyName, loadId: loadID };
    // Spreading an undefined or empty number adds no keys, so the request then has no phone field
    // at all, rather than one with an empty number.
    dispatch(
      fuelAdvanceQuote.postQuote({ ...request, ...(number && { phone: { number, extension } }) }, key),
    );
  };
  // Tries the number on the profile first. An empty extension becomes undefined. The profile is
  // checked again before tracking because askForAdvance returns silently without one.
  const wantAdvance = () => {
    askForAdvance(profile?.phone, profile?.phoneExt || undefined);
    if (profile) tell(LoadActionName.FueldAdvance, 'fuelAdvancePrompt');
  };
  // A failure ends the flow with true, as the user has answered. A success may still report a
  // missing phone number; the input is then emptied and asked for, and submitting it posts again
  // under the same key and comes back here.
  useOutcome(posted, key, ({ isSuccess }) => {
    if (!isSuccess) {
      close(true);
    } else if (posted?.missingInfo?.includes(MISSING_PHONENUMBER)) {
      setPhone(NO_PHONE);
      setStep(Step.PROMPT_PHONE_NUMBER);
    } else {
      // Fetches the user again only when the known profile has no phone; one that already has a
      // number is left alone.
      if (profile && !profile.phone) dispatch(fetchUser(true));
      setStep(Step.FUEL_ADVANCE_REQUEST_SUBMITTED);
    }
  });

  // Must stay below the hooks, which have to run in the same order on each render. It also covers
  // PhoneDialog, whose visibility below depends on the step alone.
  if (!isVisible) return null;
  return (
    <>
      <BaseDialog
        {...frameOf(Step.IS_LOAD_BOOKED)}
        buttons={[
          button(T.general.notNow, () => setStep(Step.DID_NOT_BOOK_LOAD), 'not_booked'),
          button(didBook.yes, book, 'booked'),
        ]}
        subtitle={t(didBook.description)}
        title={t(didBook.title)}
      >
        <BaseDialogTextContent>{t(howToTurnOff)}</BaseDialogTextContent>
      </BaseDialog>

      <BaseDialog {...frameOf(Step.DID_NOT_BOOK_LOAD)} title={t(loadNotBooked.title)}>
        <View style={styles.reasons}>
          {reasons.map(({ text, Icon, answer }) => (
            <ListItem
              key={text}
              leftIcon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={Icon} />}
              onPress={() => giveReason(answer)}
              testID={`reason_${answer ?? 'later'}`}
              title={t(text)}
              titleLines={2}
            />
          ))}
        </View>
      </BaseDialog>

      <BaseDialog
        {...frameOf(Step.PROMPT_FUEL_ADVANCE)}
        buttons={[
          { ...button(wantFuelAdvance.no, dismiss, 'no_advance'), disabled: isPosting },
          { ...button(wantFuelAdvance.yes, wantAdvance, 'want_advance'), isLoading: isPosting },
        ]}
        dismissable={!isPosting}
        subtitle={t(wantFuelAdvance.text)}
        title={t(wantFuelAdvance.title)}
      >
        <View style={styles.costs}>
          {[cost1, cost2, cost3].map(({ amount, description }) => (
            <TextContent key={amount}>
              <TextContentBold color={ColorGroup.MAIN_GREEN}>{t(amount)}</TextContentBold>
              {` - ${t(description)}`}
            </TextContent>
          ))}
        </View>
        <BaseDialogTextContent>{t(wantFuelAdvance.warning)}</BaseDialogTextContent>
      </BaseDialog>

      <PhoneDialog
        changePhoneState={setPhone}
        isLoading={isPosting}
        isVisible={step === Step.PROMPT_PHONE_NUMBER}
        onDismiss={dismiss}
        onSubmit={() => askForAdvance(phone.value)}
        phone={phone}
        subtitle={t(T.quotes.missingPhoneNumber)}
        title={t(needPhone.title)}
      />

      <BaseDialog
        {...frameOf(Step.FUEL_ADVANCE_REQUEST_SUBMITTED)}
        buttons={[button(T.common.ok, () => close(true), 'advance_submitted')]}
        subtitle={t(fuelAdvanceSubmitted.text)}
        title={t(fuelAdvanceSubmitted.title)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  reasons: { paddingHorizontal: Spacing.ScreenSide, paddingBottom: Spacing.InterSection },
  costs: { marginHorizontal: Spacing.ScreenSideWide, marginBottom: Spacing.InterSection },
});
