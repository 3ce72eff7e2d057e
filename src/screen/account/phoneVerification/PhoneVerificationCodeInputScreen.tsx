/*
 * Takes the code sent to the primary phone and has it checked. The typed code is local state,
 * while the running check and the expiry time come from the `verifyPhone` store. A press
 * dispatches the check, and `useOutcome` turns its result into a completed task and the success
 * screen, a dialog, or a toast.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { CodeField } from '@/component/ui/input/CodeField';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { VerificationPointsSubmissionLayout } from '@/screen/account/tasks/layouts';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { createOkButton } from '@/store/dialog/buttons';
import { displayToast } from '@/store/toast/actions';
import { updateVerificationPointsTaskStatuses } from '@/store/verificationPoints/actions';
import { createCodeVerification } from '@/store/verifyPhone/actions';
import {
  NumberCategory,
  VerificationPointsTask,
  VerificationPointsTaskStatus,
} from '@/util/domain/verification';
import { navigateReplace } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { useMinutesLeft } from './useMinutesLeft';
import { usePrimaryPhone } from './usePrimaryPhone';

const texts = T.common.phoneVerification.codeInput;
/**
 * Shared by the field and the button, so the button opens up exactly when the field is full.
 */
const CODE_LENGTH = 6;

export const PhoneVerificationCodeInputScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const phone = usePrimaryPhone();
  const checked = useSelector(({ verifyPhone }) => verifyPhone.createCodeVerification);
  // Undefined when the store holds no expiry time: the expiry line is then hidden and the button
  // is not blocked. Only a true 0 means expired, which is why the checks below compare with 0 and
  // undefined separately.
  const minutesLeft = useMinutesLeft(useSelector(({ verifyPhone }) => verifyPhone.phoneVerificationExpire));
  const isChecking = checked?.isRunning === true;
  const [code, setCode] = useState('');

  // The outcome is matched by `phone.id`, the same value that `onPress` sends as `guid`; the two
  // have to stay equal.
  useOutcome(checked, phone.id, ({ isSuccess, error, time }) => {
    if (isSuccess) {
      const { PRIMARY_PHONE } = VerificationPointsTask;
      // The task is marked as completed in the store before leaving, so its new status is already
      // there when the success screen appears.
      dispatch(
        updateVerificationPointsTaskStatuses({ [PRIMARY_PHONE]: VerificationPointsTaskStatus.COMPLETED }),
      );
      navigateReplace(navigation, NavigationRoutes.PhoneVerificationSuccess);
    } else if (error?.code === ApiErrorCode.INVALID_VALIDATION_CODE) {
      // A wrong code gets a dialog. The typed code is left in the field, so the user can correct a
      // digit instead of starting over.
      dispatch(
        showDialog({
          title: t(texts.invalidCode.title),
          content: t(texts.invalidCode.content),
          dismissable: true,
          buttons: [createOkButton(() => dispatch(dismissDialog()))],
        }),
      );
    } else {
      // An expired code has a text of its own; other failures, also those without an error code,
      // share the generic one.
      const hasExpired = error?.code === ApiErrorCode.EXPIRED_VALIDATION_CODE;
      const reason = hasExpired ? texts.toast.expiredCode : T.general.apiErrors.genericErrorTitle;
      dispatch(displayToast(t(reason), time));
    }
  });

  const button = t(texts.verify);
  return (
    <VerificationPointsSubmissionLayout
      containerProps={{
        buttonProps: {
          title: button,
          accessibilityLabel: button,
          disabled: code.length !== CODE_LENGTH || minutesLeft === 0 || isChecking,
          isLoading: isChecking,
          // The length check behind `disabled` guards this call; the handler itself does not look
          // at the code again.
          onPress: () =>
            dispatch(createCodeVerification({ guid: phone.id, code, category: NumberCategory.Primary })),
          testID: 'verify_button',
        },
        testID: 'phone_code',
      }}
      content={phone.text && t(texts.content, { phone: phone.text })}
      title={t(texts.title)}
    >
      <CodeField
        accessibilityLabel={t(texts.verificationCode)}
        length={CODE_LENGTH}
        onChange={setCode}
        value={code}
      />
      {minutesLeft !== undefined && (
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.expiry} testID="expiry">
          {minutesLeft ? t(texts.expiresIn, { countdown: minutesLeft }) : t(texts.expired)}
        </TextContentDetail>
      )}
    </VerificationPointsSubmissionLayout>
  );
};

const styles = StyleSheet.create({ expiry: { marginTop: Spacing.InterElementVertical } });
