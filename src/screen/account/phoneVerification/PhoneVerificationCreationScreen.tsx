/*
 * Lets the user choose between text message and voice call, then requests a verification code for
 * the primary phone. The request goes through `ask`, and its state comes back from the store to
 * `useOutcome`. From there the flow moves on to the code input, offers a call for a landline, or
 * shows a toast with the reason. The channels on offer depend on whether the phone takes calls
 * only.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { RadioList } from '@/component/ui/selection/selectLists';
import { T, t } from '@/i18n/t';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { VerificationPointsSubmissionLayout } from '@/screen/account/tasks/layouts';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { createCancelButton, createYesButton } from '@/store/dialog/buttons';
import { displayToast } from '@/store/toast/actions';
import { updateVerificationPointsTaskStatuses } from '@/store/verificationPoints/actions';
import { createPhoneVerification } from '@/store/verifyPhone/actions';
import { CreateVerificationError } from '@/store/verifyPhone/types';
import {
  NumberCategory,
  PhoneVerificationMethod as Method,
  VerificationPointsTask,
  VerificationPointsTaskStatus,
} from '@/util/domain/verification';
import { navigateReplace } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { usePrimaryPhone } from './usePrimaryPhone';

const texts = T.common.phoneVerification.creation;

/**
 * The order matters: the screen drops the first entry for phones that take calls only and falls
 * back to the second, so text must stay first and voice second.
 */
const channels = [
  { key: 'text_message', value: Method.TextMessage, title: texts.textMessage, word: texts.messageTypes.text },
  {
    key: 'voice_message',
    value: Method.VoiceMessage,
    title: texts.voiceMessage,
    word: texts.messageTypes.voice,
  },
] as const;

/**
 * Picks the toast text for a failed request. A missing code lands in the default, so there is a
 * text for each failure.
 */
const reasonOf = (code?: number) => {
  switch (code) {
    case CreateVerificationError.TOO_MANY_ATTEMPTS_DIFFERENT_PHONE:
      return texts.error.tooManyAttempts;
    case ApiErrorCode.PHONENUMBER_BLACKLISTED:
    case ApiErrorCode.PHONENUMBER_INVALID:
      return texts.error.wrongNumber;
    default:
      return texts.error.other;
  }
};

/** Asks how the code may reach the phone. */
export const PhoneVerificationCreationScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const phone = usePrimaryPhone();
  const requested = useSelector(({ verifyPhone }) => verifyPhone.createPhoneVerification);
  // A running update of the user blocks the button too, since the phone and its id are read from
  // that user's profile.
  const isBusy = useSelector(({ user }) => user.updated?.isRunning === true) || requested?.isRunning === true;
  // Holds the wish, not the final choice; `channel` below checks it against what is on offer.
  const [wanted, setWanted] = useState(Method.TextMessage);
  const offered = phone.takesCallsOnly ? channels.slice(1) : channels;
  // The wish starts as text message, which is not on offer for a phone that takes calls only. The
  // search then finds nothing and voice is used, so the selected radio, the button text and the
  // request agree.
  const channel = offered.find(({ value }) => value === wanted) ?? channels[1];

  // Takes the method as an argument because the landline dialog has to ask for a call whatever is
  // selected in the list.
  const ask = (verificationMethod: Method) =>
    dispatch(
      createPhoneVerification({ guid: phone.id, verificationMethod, category: NumberCategory.Primary }),
    );
  const closeDialog = () => dispatch(dismissDialog());
  // The landline was only discovered by the request, so the user decides here whether a call
  // should replace the message. Cancelling sends nothing.
  const offerCall = () =>
    dispatch(
      showDialog({
        title: t(texts.error.landline.title),
        content: t(texts.error.landline.content),
        dismissable: true,
        buttons: [
          createYesButton(() => {
            // The dialog goes first, so that it no longer covers the screen when the new request
            // reports back.
            closeDialog();
            ask(Method.VoiceMessage);
          }),
          createCancelButton(closeDialog),
        ],
      }),
    );

  useOutcome(requested, phone.id, ({ isSuccess, error, time }) => {
    // The code that went to this phone before is still good.
    if (isSuccess || error?.code === ApiErrorCode.PHONEVERIFICATION_TOO_MANY_ATTEMPTS) {
      const { PRIMARY_PHONE } = VerificationPointsTask;
      // A code may be on its way, but the phone is unproven until it is entered, hence
      // `NOT_COMPLETED` at this point.
      dispatch(
        updateVerificationPointsTaskStatuses({ [PRIMARY_PHONE]: VerificationPointsTaskStatus.NOT_COMPLETED }),
      );
      navigateReplace(navigation, NavigationRoutes.PhoneVerificationCodeInput);
    } else if (error?.code === ApiErrorCode.PHONE_IS_LANDLINE) offerCall();
    else dispatch(displayToast(t(reasonOf(error?.code)), time));
  });

  // The button names the channel in use, so it changes along with the radio list.
  const button = t(texts.sendMessage, { type: t(channel.word) });
  return (
    <VerificationPointsSubmissionLayout
      containerProps={{
        buttonProps: {
          title: button,
          accessibilityLabel: button,
          disabled: !phone.id || isBusy,
          isLoading: isBusy,
          onPress: () => ask(channel.value),
          testID: 'send_button',
        },
        testID: 'phone_verification',
      }}
      content={phone.text && t(texts.content, { phone: phone.text })}
      title={t(texts.title)}
    >
      <RadioList
        isTextOnTheRight
        onSelectionChange={setWanted}
        options={offered.map(({ key, value, title }) => ({ key, value, displayValue: t(title) }))}
        selectedKey={channel.key}
      />
    </VerificationPointsSubmissionLayout>
  );
};
