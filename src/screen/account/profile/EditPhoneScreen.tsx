/*
 * Edits the phone number and its extension, saves them and leads on to verification. What is typed
 * lives in local state and is compared with a snapshot from the first render; that comparison
 * decides whether reset is offered and whether the button saves or goes straight to verification.
 * A save goes out under this screen's request key, and its outcome shows a toast and, on success,
 * resets the phone task before the verification screen takes over.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { InputForm, type InputFormField } from '@/component/ui/form/InputForm';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { useHeaderAction } from '@/component/ui/navigation/useHeaderAction';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { displayToast } from '@/store/toast/actions';
import { updateUserInfo } from '@/store/user/actions';
import { updateVerificationPointsTaskStatuses } from '@/store/verificationPoints/actions';
import { selectIsPhoneVerified } from '@/store/verificationPoints/selectors';
import { PHONE_EXT_MAX_LENGTH, PHONE_MAX_LENGTH } from '@/util/domain/links';
import { VerificationPointsTask, VerificationPointsTaskStatus } from '@/util/domain/verification';
import { formatPhoneNumber, typedPhoneDigits } from '@/util/number/phone';
import { validatePhone, validateStringLengthNotZero } from '@/util/validation/fields';
import { cleanPhoneNumber } from '@/util/validation/predicates';
import { blocking, combineValidators } from '@/util/validation/validator';
import { navigateReplace } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

const { fields, toast } = T.moreScreen.editProfile;

const validate = combineValidators(blocking(validateStringLengthNotZero), validatePhone);

/** The number that brokers call; a new one is verified at once. */
export const EditPhoneScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // FullNameScreen watches the same user.updated, so this key, given both to the update and to
  // useOutcome, ties an outcome to the save that was started here.
  const key = useRequestKey();
  const updated = useSelector(({ user }) => user.updated);
  const profile = useSelector(({ user }) => user.profile?.payload);
  // Anything but true, an unknown state included, counts as not verified.
  const isKnownAsVerified = useSelector(selectIsPhoneVerified) === true;
  const isSaving = updated?.isRunning === true;
  // Without a setter the snapshot stays as it was on the first render, even when the profile in
  // the store changes. Missing values become '' so that they compare cleanly with the text of an
  // empty field.
  const [stored] = useState({ phone: profile?.phone ?? '', phoneExt: profile?.phoneExt ?? '' });
  const [typed, setTyped] = useState(stored);
  // Stays false until the form first reports through onFieldChange, which keeps the button
  // disabled until then.
  const [isValid, setIsValid] = useState(false);
  const isChanged = typed.phone !== stored.phone || typed.phoneExt !== stored.phoneExt;
  // Verification belongs to the stored number. Adding extension 12 to a verified number makes
  // isChanged true, so the status turns red and the button can save; taking it out again restores
  // the verified state.
  const isVerified = isKnownAsVerified && !isChanged;

  useHeaderAction(
    isChanged && !isSaving
      ? { title: t(T.general.reset), testID: 'reset_phone', onPress: () => setTyped(stored) }
      : undefined,
    t(T.routing.editPhone),
  );
  // Replaces this screen rather than stacking on it, so going back from verification does not
  // return to the form.
  const verify = () => navigateReplace(navigation, NavigationRoutes.PhoneVerificationCreation);
  useOutcome(updated, key, ({ isSuccess, time }) => {
    dispatch(displayToast(t(isSuccess ? toast.updatePhone.success : toast.updatePhone.error), time));
    // After a failure the screen stays open with the typed values, ready for another try.
    if (!isSuccess) return;
    const { PRIMARY_PHONE } = VerificationPointsTask;
    // A save is started only when the number or extension differs, so an earlier verification no
    // longer covers it. The task is set back before the verification screen opens.
    dispatch(
      updateVerificationPointsTaskStatuses({ [PRIMARY_PHONE]: VerificationPointsTaskStatus.NOT_STARTED }),
    );
    verify();
  });
  const update = () => {
    if (!profile) return;
    const { firstName, lastName, email, mobile } = profile;
    // The update carries the name, email and mobile along with the phone, so these are taken
    // unchanged from the current profile. The spread of typed adds exactly phone and phoneExt.
    dispatch(updateUserInfo({ firstName, lastName, email, mobile, ...typed }, key));
  };

  // The field's own settings are spread last, so they win over the shared defaults.
  const field = (own: InputFormField): InputFormField => ({
    keyboardType: 'phone-pad',
    returnKeyType: 'done',
    isLoading: isSaving,
    ...own,
  });
  // Verify appears only for an unchanged number that is not known as verified, the one case where
  // pressing skips the save. A verified, unchanged number reads update, but its button is
  // disabled.
  const button = t(isKnownAsVerified || isChanged ? T.common.update : T.common.verify);
  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: button,
        accessibilityLabel: button,
        disabled: !profile || !isValid || isVerified || isSaving,
        isLoading: isSaving,
        onPress: isChanged ? update : verify,
        testID: 'save_phone',
      }}
      testID="edit_phone"
    >
      <InputForm
        disableInputs={isSaving}
        fields={[
          field({
            key: 'phone',
            name: t(fields.phone),
            value: typed.phone,
            required: true,
            validate,
            maxLength: PHONE_MAX_LENGTH,
            // A pasted number may come with its country, which would push the last digit out.
            sanitizer: typedPhoneDigits,
            formatter: formatPhoneNumber,
            textContentType: 'telephoneNumber',
          }),
          field({
            key: 'phoneExt',
            name: t(fields.ext),
            value: typed.phoneExt,
            maxLength: PHONE_EXT_MAX_LENGTH,
            sanitizer: cleanPhoneNumber,
          }),
        ]}
        onFieldChange={(areAllValid, changed, value) => {
          setIsValid(areAllValid);
          // The field keys double as property names of typed, so phone and phoneExt must match in
          // both places. Building on the current state keeps the other field's latest text.
          setTyped(current => ({ ...current, [changed]: value }));
        }}
        style={styles.form}
      />
      <TextContentDetail
        color={isVerified ? ColorGroup.MAIN_GREEN : ColorGroup.ERROR_RED}
        style={styles.status}
        testID="phone_status"
      >
        {t(isVerified ? T.common.verified : T.common.notVerified)}
      </TextContentDetail>
    </ScrollableModalScreenView>
  );
};

const styles = StyleSheet.create({
  form: { paddingHorizontal: Spacing.ScreenSide, paddingTop: Spacing.ScreenSide },
  status: { paddingHorizontal: Spacing.ScreenSide },
});
