/*
 * Draws the steps of a load from available over booked and picked up to delivered, with what can
 * be done at each. The current step is worked out from the load in the props and kept nowhere
 * here: a press on a check box only dispatches feedback, and the stepper moves once a changed load
 * comes in. Booking and unbooking ask in a dialog first, while the later steps are sent at once. A
 * call from the first step goes through `useAfterCall`, whose dialog is drawn beside the stepper.
 */
import { View } from 'react-native';
import { onLoadEmail, onLoadMessage } from '@/component/loadDetails/actions/openForms';
import { useVhubBooking } from '@/component/loadDetails/actions/vHub';
import { useAfterCall } from '@/component/loadDetails/feedback/useAfterCall';
import { PREFILLED_FIELDS } from '@/component/truckPosts/params';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useScreenLocation } from '@/component/ui/hooks/useTracking';
import { TextWithAction, TextWithActions } from '@/component/ui/layout/stepContents';
import { BaseStepper } from '@/component/ui/layout/Stepper';
import { previousKey, type StepperRow } from '@/component/ui/layout/stepperRows';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextBody, TextBodyBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { createLoadActionTrackData, LoadActionName, track } from '@/reporting/tracking';
import { callNumber } from '@/store/appActions/callNumber';
import {
  generateLoadFeedbackRequest,
  LOAD_FEEDBACK_CATEGORY,
  sendLoadFeedback,
} from '@/store/loadDetails/feedback';
import { getPostTruckBackhaulInfo } from '@/store/loadDetails/selectors';
import { type Load, LoadProgress } from '@/util/domain/load';
import { getLoadProgress, isLoadCalled, isLoadSaved } from '@/util/load/status';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { navigateToAnotherStack } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { showDidYouBookDialog, showUnbookDialog } from './progressDialogs';
import { type StepRowProps, stepRows } from './stepRows';

const texts = T.loadDetails.loadStatusScreen;
/**
 * These values are also the keys of the rows, which is what lets the answer of `previousKey` be
 * used as a progress.
 */
const { LoadAvailable, Booked, PickupComplete, Delivered } = LoadProgress;

/**
 * An empty `value` gets the symbol just as an absent one does, because of `||`.
 */
const ContactLine = ({ name, value }: { name: string; value?: string }) => (
  <TextBody color={ColorGroup.SUBTEXT_GRAY}>
    {`${name}: `}
    <TextBodyBold>{value || NO_INFORMATION_SYMBOL}</TextBodyBold>
  </TextBody>
);

type CallProps = { load: Load; onCalled: (wasPlaced: boolean) => void };

/** What comes before the booking. */
const GetStarted = ({ load, onCalled }: CallProps) => {
  const { vHub, conversation, dispatchEmail, dispatchName, dispatchPhone, postReference } = load;
  // Called for a load without `vHub` too, since a hook has to run on every render; the result is
  // then left unused.
  const book = useVhubBooking(load);
  const call = t(isLoadCalled(load) ? T.loadDetails.callAgain : T.loadDetails.call);
  // The first action is either booking through `vHub` or calling, not both. Messaging and email
  // join only when the load allows them: without `vHub` and `dispatchEmail`, but with a
  // conversation that can be started, the list is call, then message.
  const actions = [
    vHub
      ? { title: t(T.common.vHub.vHubBookWithButtonLabel), onPress: book }
      : { title: call, onPress: callNumber('LoadDetails_stepper', dispatchPhone, onCalled) },
    ...(conversation?.canInitiateConversation
      ? [{ title: t(T.common.conversations.button), onPress: () => onLoadMessage(load.id) }]
      : []),
    ...(dispatchEmail ? [{ title: t(T.common.email), onPress: () => onLoadEmail(load) }] : []),
  ];
  return (
    <TextWithActions
      actions={actions}
      renderInfo={() => (
        <View>
          <ContactLine name={t(T.loadDetails.moreInfo.contact)} value={dispatchName} />
          <ContactLine name={t(T.loadDetails.moreInfo.refNumber)} value={postReference} />
        </View>
      )}
      testID="contact_actions"
      text={t(texts.callToVerifyAndConfirmDetails)}
    />
  );
};

/** Changes how far the user is with the load. The step moves when the service has taken it. */
const useChangeProgress = (load: Load) => {
  const dispatch = useDispatch();
  // The function is bound to the load of this render, so whether the load is saved is judged on
  // that copy.
  return (progress: LoadProgress) =>
    dispatch(
      sendLoadFeedback(load.id, generateLoadFeedbackRequest(LOAD_FEEDBACK_CATEGORY.PROGRESS, progress), {
        tellsSuccess: true,
        takesSavedMark: isLoadSaved(load),
      }),
    );
};

type Props = Omit<StepRowProps, 'isDisabled'>;

/** The user's own way with a load, from the first call to the delivery. */
export const LoadStatusStepper = (props: Props) => {
  const { load } = props;
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const screenLocation = useScreenLocation();
  const loadInfo = useSelector(state => state.loadInfo);
  const change = useChangeProgress(load);
  const { onLoadCalled, dialog } = useAfterCall(load, () =>
    dispatch(sendLoadFeedback(load.id, generateLoadFeedbackRequest(LOAD_FEEDBACK_CATEGORY.CALLED))),
  );
  const progress = getLoadProgress(load);
  const tell = (name: LoadActionName) =>
    track(createLoadActionTrackData(load.id, name, screenLocation, 'StepperPrompt'));

  // Only a load that stands exactly at `Booked` gets the unbook question. From `LoadAvailable`,
  // and also from a later step, the press asks whether the user booked, and yes sends `Booked`.
  // Nothing is sent or tracked before yes is pressed, and tracking does not wait for the answer of
  // the service. The `true` lets the user dismiss the question, which is off by default.
  const changeBooked = () => {
    const book = () => {
      change(Booked);
      tell(LoadActionName.Booked);
    };
    const unbook = () => {
      change(LoadAvailable);
      tell(LoadActionName.Unbooked);
    };
    dispatch(progress === Booked ? showUnbookDialog(unbook) : showDidYouBookDialog(book, true));
  };
  /** Taking back the step that is on leads to the one before. */
  const check = (step: LoadProgress) => () =>
    change(progress === step ? ((previousKey(rows, step) as LoadProgress | undefined) ?? step) : step);
  const postTruck = () =>
    navigateToAnotherStack(navigation, NavigationRoutes.PostTruckFromLoadStack, {
      [PREFILLED_FIELDS]: getPostTruckBackhaulInfo(loadInfo, load.id),
    });

  // One step may own several rows, drawn in the order of `stepRows`: `PickupComplete` gets its
  // documents row and then the fuel advance. Rows of other steps give `false`, which React skips.
  // The index can serve as key because the list is a constant.
  const renderRows = (step: LoadProgress, isDisabled: boolean) =>
    stepRows.map(
      ({ step: own, Row }, index) => own === step && <Row {...props} isDisabled={isDisabled} key={index} />,
    );

  // The order matters, as `check` steps back through this array. At `Delivered`, a press on that
  // same step sends `PickupComplete`; at `Booked`, a press on `Delivered` sends `Delivered`
  // directly. `check` may name `rows` before this line because it reads it only when pressed,
  // after the array exists.
  const rows: StepperRow[] = [
    {
      key: LoadAvailable,
      title: t(T.common.getStarted),
      testID: 'step_get_started',
      // This row has no `onPressCheck`: the way back to it is to unbook.
      renderContent: () => <GetStarted load={load} onCalled={onLoadCalled} />,
    },
    {
      key: Booked,
      title: t(T.common.loadProgress.booked),
      subTitle: t(texts.didYouBookThisLoad),
      onPressCheck: changeBooked,
      testID: 'step_booked',
      renderContent: ({ isDisabled }) => (
        <>
          <TextWithAction
            actionTitle={t(T.common.postTruck.postForm.post)}
            onPress={postTruck}
            testID="post_truck"
            text={t(T.common.postTruck.loadDetails.action)}
          />
          {renderRows(Booked, isDisabled)}
        </>
      ),
    },
    {
      key: PickupComplete,
      title: t(T.common.loadProgress.pickupComplete),
      subTitle: t(texts.didYouPickupTheLoad),
      onPressCheck: check(PickupComplete),
      testID: 'step_pickup_complete',
      renderContent: ({ isDisabled }) => renderRows(PickupComplete, isDisabled),
    },
    {
      key: Delivered,
      title: t(T.common.loadProgress.delivered),
      subTitle: t(texts.didYouDeliverTheLoad),
      onPressCheck: check(Delivered),
      testID: 'step_delivered',
      renderContent: ({ isDisabled }) => renderRows(Delivered, isDisabled),
    },
  ];
  return (
    <>
      <BaseStepper data={rows} selectedProgress={progress} />
      {dialog}
    </>
  );
};
