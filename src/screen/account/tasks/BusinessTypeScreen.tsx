/*
 * Asks what kind of business the user runs and sends the answer for review. The choice is held
 * here while ChoiceTask draws the question and calls back with the submitted value. Success
 * replaces this screen with the completed one; a failure shows a toast and keeps the choice for
 * another try.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { displayToast } from '@/store/toast/actions';
import { updateVerificationPointsReviewStatus } from '@/store/verificationPoints/actions';
import { navigateReplace } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { ChoiceTask } from './ChoiceTask';

const texts = T.verificationPoints.describeYourSelf;

/**
 * The first item of each pair is sent as companyType and must not be translated; the second is the
 * text key for its label.
 */
const options = [
  ['owner', texts.optionOwner],
  ['company', texts.optionCompany],
  ['broker', texts.optionBroker],
  ['shipper', texts.optionShipper],
  ['carrier/broker', texts.optionCarrier],
  ['broker/shipper', texts.optionBrokerShipper],
  ['other', texts.optionOther],
] as const;

export const BusinessTypeScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const key = useRequestKey();
  const reviewed = useSelector(({ verificationPoints }) => verificationPoints.reviewed);
  // Undefined until an option is picked, which keeps the submit button disabled.
  const [choice, setChoice] = useState<string>();

  useOutcome(reviewed, key, ({ isSuccess, time }) => {
    if (isSuccess) navigateReplace(navigation, NavigationRoutes.BusinessTypeCompletedScreen);
    else dispatch(displayToast(t(T.general.apiErrors.genericErrorTitle), time));
  });

  return (
    <ChoiceTask
      choice={choice}
      content={t(texts.detailedContent)}
      isSending={reviewed?.isRunning === true}
      onChoose={setChoice}
      onSubmit={companyType => dispatch(updateVerificationPointsReviewStatus({ companyType }, key))}
      options={options}
      testID="business_type"
      title={t(texts.subTitle)}
    />
  );
};
