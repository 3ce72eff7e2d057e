/*
 * Takes a miles-per-gallon figure, checks it as it is typed and saves it with the route settings.
 * The input reports text and validity together, and the button is enabled only for a valid figure
 * with no save running. The outcome of the save, matched by request key, either shows an error
 * toast or marks the task as completed and moves on to the success screen.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { ValidatedTextInput } from '@/component/ui/input/ValidatedTextInput';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { updateRoutesSettings } from '@/store/settings/actions';
import { displayToast } from '@/store/toast/actions';
import { updateVerificationPointsTaskStatuses } from '@/store/verificationPoints/actions';
import { VerificationPointsTask, VerificationPointsTaskStatus } from '@/util/domain/verification';
import { PROFIT_CALCULATOR_DEFAULT_MAX_VALUE } from '@/util/profit/calculator';
import { validateIsGreaterThan, validateIsNumberAndLessThan } from '@/util/validation/fields';
import { blocking, combineValidators } from '@/util/validation/validator';
import { navigateReplace } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { VerificationPointsSubmissionLayout } from './layouts';

const texts = T.verificationPoints.mpg;

/**
 * The figure must lie between two bounds: below the calculator's maximum and above 0, with 0
 * itself refused. The number check stands first because comparing with 0 means little for text
 * that is not a number.
 */
const validateMpg = combineValidators(
  blocking(validateIsNumberAndLessThan(PROFIT_CALCULATOR_DEFAULT_MAX_VALUE)),
  validateIsGreaterThan(0),
);

/**
 * Drops everything but digits and dots, so '6.5 mpg' becomes '6.5'. Text such as '6.5.1' passes
 * unchanged, so the validator still has to check that the result is a number.
 */
const keepFigures = (text: string) => text.replace(/[^\d.]/g, '');

/** Asks how far a gallon takes the truck. */
export const ManageMpgScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const key = useRequestKey();
  const saved = useSelector(({ settings }) => settings.routesSaved);
  const isSaving = saved?.isRunning === true;
  // Text and validity sit in one state so that the button never judges new text by an old result.
  // The field starts empty and not with a stored figure.
  const [mpg, setMpg] = useState({ value: '', isValid: false });

  useOutcome(saved, key, ({ isSuccess, time }) => {
    if (!isSuccess) {
      // The screen stays open and the typed figure is kept, so the user can submit again.
      dispatch(displayToast(t(T.general.apiErrors.genericErrorTitle), time));
      return;
    }
    const { MPG } = VerificationPointsTask;
    // Marks the task as completed in the store before the success screen replaces this one.
    dispatch(updateVerificationPointsTaskStatuses({ [MPG]: VerificationPointsTaskStatus.COMPLETED }));
    navigateReplace(navigation, NavigationRoutes.ManageMpgSuccessScreen);
  });

  const label = t(T.moreScreen.manageMPG.mpg);
  return (
    <VerificationPointsSubmissionLayout
      containerProps={{
        buttonProps: {
          title: t(T.common.submit),
          accessibilityLabel: t(T.common.submit),
          disabled: !mpg.isValid || isSaving,
          isLoading: isSaving,
          // The text becomes a number only here, '6.5' turning into 6.5; the disabled state keeps
          // unchecked text from getting this far.
          onPress: () => dispatch(updateRoutesSettings({ mpg: Number(mpg.value) }, key)),
          testID: 'submit_button',
        },
        testID: 'manage_mpg',
      }}
      content={t(texts.detailedContent)}
      title={t(texts.subTitle)}
    >
      <ValidatedTextInput
        accessibilityLabel={label}
        changeParameterState={({ value = '', isValid = false }) => setMpg({ value, isValid })}
        disabled={isSaving}
        displayErrorMessageWhileTyping
        keyboardType="decimal-pad"
        label={label}
        maxLength={6}
        returnKeyType="done"
        sanitizer={keepFigures}
        showAsterisk
        testID="mpg_input"
        validate={validateMpg}
        value={mpg.value}
      />
    </VerificationPointsSubmissionLayout>
  );
};
