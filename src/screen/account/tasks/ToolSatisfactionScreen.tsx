/*
 * Asks the user for one opinion out of a fixed list and sends it as feedback. The choice lives in
 * local state until ChoiceTask submits it. The request's progress comes back through the store:
 * while it runs the task is shown as sending, and its outcome either raises a toast or marks the
 * task as completed and leads on to the success screen.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { requestFeedback } from '@/store/feedback/actions';
import { displayToast } from '@/store/toast/actions';
import { updateVerificationPointsTaskStatuses } from '@/store/verificationPoints/actions';
import { VerificationPointsTask, VerificationPointsTaskStatus } from '@/util/domain/verification';
import { navigateReplace } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { ChoiceTask } from './ChoiceTask';

const texts = T.verificationPoints.satisfaction;

/** The service knows the task by this. */
const TOPIC = 'Document tool review';

const options = [
  ['pleased', texts.optionPleased],
  ['satisfied', texts.optionSatisfier],
  ['neutral', texts.optionNeutral],
  // Spelt as the service spells it.
  ['disatisfied', texts.optionDissatisfied],
  ['unhappy', texts.optionUnhappy],
  ['not using', texts.optionNotUsing],
] as const;

export const ToolSatisfactionScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const sent = useSelector(({ feedbackState }) => feedbackState.feedback);
  const [choice, setChoice] = useState<string>();

  useOutcome(sent, undefined, ({ isSuccess, time }) => {
    if (!isSuccess) {
      dispatch(displayToast(t(T.general.apiErrors.genericErrorTitle), time));
      // The screen and the choice stay as they are after a failure, so the same answer can be sent
      // again.
      return;
    }
    const { DOCUMENT_TOOL_REVIEW } = VerificationPointsTask;
    // The map names this one task only. The status is set before the screen goes, from the outcome
    // and not from the press.
    dispatch(
      updateVerificationPointsTaskStatuses({
        [DOCUMENT_TOOL_REVIEW]: VerificationPointsTaskStatus.COMPLETED,
      }),
    );
    // Replaced and not pushed, so that going back does not lead to the question just answered.
    navigateReplace(navigation, NavigationRoutes.ToolSatisfactionSuccessScreen);
  });

  return (
    <ChoiceTask
      choice={choice}
      content={t(texts.detailedContent)}
      isSending={sent?.isRunning === true}
      onChoose={setChoice}
      onSubmit={content => dispatch(requestFeedback({ topic: TOPIC, content }))}
      options={options}
      testID="tool_satisfaction"
      title={t(texts.subTitle)}
    />
  );
};
