/*
 * Lets the user complete his names and his company's data, and saves only the parts that changed.
 * The screen component waits until both the profile and the company are known, then mounts the
 * form with them as starting values. The form sends up to two requests under one key and counts
 * the answers down. The task is marked as completed, and the screen replaced, once no answer is
 * left and none was a refusal, or at once when there was nothing to save.
 */
import { useRef, useState } from 'react';
import { formatDotOrMCNumberApiError } from '@/component/account/companyForm/companyChanges';
import { companyFields } from '@/component/account/companyForm/companyFields';
import { InputForm, type InputFormField } from '@/component/ui/form/InputForm';
import { useOnOpen } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t, type TextKey } from '@/i18n/t';
import { getCompanyInfo, updateCompanyInfo } from '@/store/company/actions';
import { carrierNumberProblem } from '@/store/company/reducer';
import type { FinishedOutcome } from '@/store/core/outcome';
import { displayToast } from '@/store/toast/actions';
import { fetchUser, updateUserInfo } from '@/store/user/actions';
import { updateVerificationPointsTaskStatuses } from '@/store/verificationPoints/actions';
import type { UserProfile } from '@/util/domain/application';
import type { Company } from '@/util/domain/company';
import { NAME_MAX_LENGTH } from '@/util/domain/links';
import { VerificationPointsTask, VerificationPointsTaskStatus } from '@/util/domain/verification';
import {
  validateStringLengthNotZero,
  validateStringLengthNotZeroAndNumberOnly,
} from '@/util/validation/fields';
import { navigateReplace } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { VerificationPointsSubmissionLayout } from './layouts';
import { changedCompany, changedUser, type ProfileForm, profileFormOf } from './profileForm';

const texts = T.verificationPoints.profile;
const { firstName, lastName } = T.moreScreen.editProfile.fields;

/**
 * The two names share one limit, each getting half of it. The value given here is set again from
 * the form's state by the field helper below.
 */
const nameField = (key: string, name: TextKey, value: string): InputFormField => ({
  key,
  name: t(name),
  value,
  required: true,
  validate: validateStringLengthNotZero,
  maxLength: NAME_MAX_LENGTH / 2,
  returnKeyType: 'done',
});

/**
 * The company is absent for a user who has none. What he types then makes a new one.
 */
type FormProps = { profile: UserProfile; company?: Company };

const ProfileTaskForm = ({ profile, company }: FormProps) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // The same key goes with both requests and into both outcome hooks, which ties the answers to
  // this form.
  const key = useRequestKey();
  const userSaved = useSelector(({ user }) => user.updated);
  const companySaved = useSelector(state => state.company.saved);
  // The initializer runs on mounting only, so a later change of the record does not overwrite what
  // is typed. The comparison on saving does use the record of the current render.
  const [form, setForm] = useState<ProfileForm>(() => profileFormOf(profile, company));
  // The button stays disabled until the fields have reported themselves valid through
  // onFieldChange.
  const [isValid, setIsValid] = useState(false);
  const isSaving = userSaved?.isRunning === true || companySaved?.isRunning === true;
  /** How many answers are awaited, and whether one of them was a refusal. */
  const round = useRef({ left: 0, hasFailed: false });

  // Reached from two places: after the last good answer, and directly from the button when nothing
  // has changed.
  const finish = () => {
    const { PROFILE } = VerificationPointsTask;
    dispatch(updateVerificationPointsTaskStatuses({ [PROFILE]: VerificationPointsTaskStatus.COMPLETED }));
    navigateReplace(navigation, NavigationRoutes.VerifyProfileTaskCompleted);
  };
  // Say both parts were sent, so two answers are left. The user's succeeds: one left, nothing
  // happens. The company's is refused: none left, but hasFailed is set, so a toast shows and the
  // form stays. The other order ends the same way, because the refusal is remembered. The count
  // lives in a ref, so each handler sees the other's change at once, without a render between.
  const takeAnswer = ({ isSuccess, time }: FinishedOutcome, problem: string) => {
    round.current.left--;
    if (!isSuccess) {
      round.current.hasFailed = true;
      dispatch(displayToast(problem, time));
    }
    if (round.current.left === 0 && !round.current.hasFailed) finish();
  };
  useOutcome(userSaved, key, outcome =>
    takeAnswer(outcome, t(T.moreScreen.editProfile.toast.updateProfile.error)),
  );
  // The carrier number problem is worked out for good answers too, but used only for a refusal. An
  // empty reason falls back to the general message, hence || and not ??.
  useOutcome(companySaved, key, outcome => {
    const reason = formatDotOrMCNumberApiError(carrierNumberProblem(outcome));
    takeAnswer(outcome, reason || t(T.moreScreen.editCompany.toast.updateError));
  });

  const complete = () => {
    const userInfo = changedUser(form, profile);
    const companyInfo = changedCompany(form, company);
    // Set before anything is sent, so that no answer can meet an old count. Each part adds 1 if it
    // is there and 0 if not, and a refusal from an earlier try is forgotten.
    round.current = { left: Number(!!userInfo) + Number(!!companyInfo), hasFailed: false };
    if (userInfo) dispatch(updateUserInfo(userInfo, key));
    if (companyInfo) dispatch(updateCompanyInfo(companyInfo, key));
    // With no request there is no answer to wait for, and takeAnswer would not run.
    if (!userInfo && !companyInfo) finish();
  };

  const { name, dot, mc } = companyFields();
  // Lays the form's state over a field's own description. The key must be one of ProfileForm's:
  // the cast silences the compiler, and another key would give an undefined value.
  const field = (own: InputFormField): InputFormField => ({
    ...own,
    isLoading: isSaving,
    value: form[own.key as keyof ProfileForm],
  });
  const button = t(T.general.complete);
  return (
    <VerificationPointsSubmissionLayout
      containerProps={{
        buttonProps: {
          title: button,
          accessibilityLabel: button,
          disabled: !isValid || isSaving,
          isLoading: isSaving,
          onPress: complete,
          testID: 'complete_button',
        },
        testID: 'verify_profile',
      }}
      content={t(texts.content)}
      title={t(texts.title)}
    >
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1}>
        {t(T.general.completeForm)}
      </TextContentDetail>
      <InputForm
        backgroundColor={ColorGroup.TRANSPARENT}
        disableInputs={isSaving}
        fields={[
          field(nameField('firstName', firstName, form.firstName)),
          field(nameField('lastName', lastName, form.lastName)),
          field(name),
          [
            field({
              ...dot,
              required: true,
              validate: validateStringLengthNotZeroAndNumberOnly,
              marginRight: Spacing.InterSection,
            }),
            field(mc),
          ],
        ]}
        onFieldChange={(areAllValid, changed, value) => {
          setIsValid(areAllValid);
          // Built on the current state and not on the rendered one, so two changes in quick
          // succession do not undo each other.
          setForm(current => ({ ...current, [changed]: value }));
        }}
      />
    </VerificationPointsSubmissionLayout>
  );
};

/** Who the user is and for whom he drives. */
export const VerifyProfileTaskScreen = () => {
  const dispatch = useDispatch();
  const user = useSelector(state => state.user);
  const { company, isLoadingCompany, didRetrieveCompanyDetailsSuccessfully } = useSelector(
    state => state.company,
  );
  const profile = user.profile?.payload;
  // Having no company is an answer too: a successful load without one counts as known, so such a
  // user still gets the form.
  const isCompanyKnown = company?.id !== undefined || didRetrieveCompanyDetailsSuccessfully === true;

  // For the retry button. It asks again only for the part that is still lacking.
  const load = () => {
    if (!profile) dispatch(fetchUser());
    if (!isCompanyKnown) dispatch(getCompanyInfo());
  };
  // On the first render nothing may be loading yet. Without this flag that moment would look like
  // a failure and show the message instead of the loading page.
  const [hasAsked, setHasAsked] = useState(false);
  useNeeds(() => [fetchUser(), getCompanyInfo()], []);
  useOnOpen(() => setHasAsked(true));

  // The form begins with the record as it is now, and is not changed under the user's hands.
  const isLoading = !hasAsked || isLoadingCompany || user.isLoading;
  // Once true it stays true, so a later load cannot unmount the form and lose what was typed.
  const [isReady, setIsReady] = useState(false);
  // Setting state while rendering is allowed here because the isReady check lets it happen only
  // once.
  if (!isReady && !isLoading && profile && isCompanyKnown) setIsReady(true);

  if (isReady && profile) return <ProfileTaskForm company={company} profile={profile} />;
  // Neither ready nor loading means that something needed did not arrive, so the user is offered
  // another try.
  return isLoading ? <LoadingPage /> : <FullScreenMaintenanceMessage onButtonPress={load} />;
};
