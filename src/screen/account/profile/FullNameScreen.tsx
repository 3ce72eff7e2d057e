/*
 * Edits the first and last name and closes itself once they are saved. As on the phone screen,
 * typed text is held beside a snapshot from the first render, and the difference between them
 * enables saving and the reset action. The save runs under a request key; its outcome shows a
 * toast and, on success, pops the screen, while a failure leaves the form as it was.
 */
import { useState } from 'react';
import { InputForm, type InputFormField } from '@/component/ui/form/InputForm';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { useHeaderAction } from '@/component/ui/navigation/useHeaderAction';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { displayToast } from '@/store/toast/actions';
import { updateUserInfo } from '@/store/user/actions';
import { NAME_MAX_LENGTH } from '@/util/domain/links';
import { validateStringLengthNotZero } from '@/util/validation/fields';
import { navigatePop } from '@/wiring/navigateUtil';

const { fields, toast } = T.moreScreen.editProfile;

export const FullNameScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const key = useRequestKey();
  const updated = useSelector(({ user }) => user.updated);
  const profile = useSelector(({ user }) => user.profile?.payload);
  const isSaving = updated?.isRunning === true;
  // Kept from the first render as the state to compare with and to reset to; a missing name is
  // treated as ''.
  const [stored] = useState({ first: profile?.firstName ?? '', last: profile?.lastName ?? '' });
  const [typed, setTyped] = useState(stored);
  const [isValid, setIsValid] = useState(false);
  const isChanged = typed.first !== stored.first || typed.last !== stored.last;

  useHeaderAction(
    isChanged && !isSaving
      ? { title: t(T.general.reset), testID: 'reset_name', onPress: () => setTyped(stored) }
      : undefined,
  );
  useOutcome(updated, key, ({ isSuccess, time }) => {
    dispatch(displayToast(t(isSuccess ? toast.updateName.success : toast.updateName.error), time));
    if (isSuccess) navigatePop(navigation);
  });

  // Builds both inputs with the same rules. The name is limited to the keys of typed because it
  // serves as the field key, and onFieldChange hands that key back as the property to set.
  const field = (
    name: keyof typeof typed,
    label: string,
    textContentType: InputFormField['textContentType'],
  ): InputFormField => ({
    key: name,
    name: label,
    value: typed[name],
    required: true,
    validate: validateStringLengthNotZero,
    maxLength: NAME_MAX_LENGTH,
    returnKeyType: 'done',
    textContentType,
    isLoading: isSaving,
    // Leaving either field trims both names. If 'Ann' was stored and 'Ann ' typed, the blur turns
    // it back into 'Ann' and isChanged is false again.
    onBlur: () => setTyped(({ first, last }) => ({ first: first.trim(), last: last.trim() })),
  });
  const save = () => {
    // Without a loaded profile there are no contact details to send along, so nothing is
    // dispatched.
    if (!profile) return;
    const { email, phone, phoneExt, mobile } = profile;
    // Trimmed here once more so that the request does not depend on a blur having come before the
    // press.
    const names = { firstName: typed.first.trim(), lastName: typed.last.trim() };
    // Email, phone, extension and mobile travel with the names and are sent as the profile holds
    // them.
    dispatch(updateUserInfo({ ...names, email, phone, phoneExt, mobile }, key));
  };

  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: t(T.general.save),
        accessibilityLabel: t(T.general.save),
        disabled: !isValid || !isChanged || isSaving,
        isLoading: isSaving,
        onPress: save,
        testID: 'save_name',
      }}
      testID="edit_name"
    >
      <InputForm
        disableInputs={isSaving}
        fields={[
          field('first', t(fields.firstName), 'givenName'),
          field('last', t(fields.lastName), 'familyName'),
        ]}
        onFieldChange={(areAllValid, changed, value) => {
          setIsValid(areAllValid);
          // Only the reported field is overwritten; the other name is kept from the latest state.
          setTyped(current => ({ ...current, [changed]: value }));
        }}
        style={{ padding: Spacing.ScreenSide }}
      />
    </ScrollableModalScreenView>
  );
};
