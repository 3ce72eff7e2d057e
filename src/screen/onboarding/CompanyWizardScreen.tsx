/*
 * First of the two onboarding steps: loads the company, lets the user edit it and saves it. What
 * is typed goes straight into the company in the store, so the save sends that object and the
 * screen keeps only whether the form is valid. A successful save notes in the settings that there
 * is a company and moves on to the truck step; a failed one shows a toast and leaves the form as
 * it is.
 */
import { useCallback, useState } from 'react';
import {
  companyUpdateFor,
  formatDotOrMCNumberApiError,
} from '@/component/account/companyForm/companyChanges';
import { companyFields } from '@/component/account/companyForm/companyFields';
import { InputForm, type InputFormField } from '@/component/ui/form/InputForm';
import { useOnOpen } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContent } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { changeCompanyInfo, getCompanyInfo, updateCompanyInfo } from '@/store/company/actions';
import { carrierNumberProblem } from '@/store/company/reducer';
import type { CompanyState } from '@/store/company/types';
import { updateWizardSettings } from '@/store/settings/actions';
import { displayToast } from '@/store/toast/actions';
import type { CompanyInfoFields } from '@/util/domain/business';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { WizardContainer, WizardContainerStatus, WizardTitle } from './WizardContainer';

const statusOf = ({ isLoadingCompany, didRetrieveCompanyDetailsSuccessfully }: CompanyState) => {
  if (isLoadingCompany) return WizardContainerStatus.LOADING;
  // Only an explicit false is an error. While the flag is undefined the form is displayed, which
  // is why the screen waits for hasAsked before it relies on this result.
  return didRetrieveCompanyDetailsSuccessfully === false
    ? WizardContainerStatus.ERROR
    : WizardContainerStatus.DISPLAY;
};

export const CompanyWizardScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const state = useSelector(({ company }) => company);
  const { company, saved } = state;
  const isSaving = saved?.isRunning ?? false;
  // Sent along with the save and given to useOutcome as well, so that the outcome handled here is
  // that of this screen's own request.
  const key = useRequestKey();
  // Holds the loading state until the company has been asked for; otherwise the form could flash
  // up before isLoadingCompany is set.
  const [hasAsked, setHasAsked] = useState(false);
  const [isFormValid, setIsFormValid] = useState(false);

  const load = useCallback(() => void dispatch(getCompanyInfo()), [dispatch]);
  useNeeds(() => [getCompanyInfo()], []);
  useOnOpen(() => setHasAsked(true));

  useOutcome(saved, key, outcome => {
    if (outcome.isSuccess) {
      // Set before the push, so the settings already know of the company when the next step opens.
      dispatch(updateWizardSettings({ hasCompany: true }));
      navigatePush(navigation, NavigationRoutes.TruckDetailsWizard);
      return;
    }
    // The message about the carrier number comes first. When there is none, the general update
    // error is shown in its place.
    const reason = formatDotOrMCNumberApiError(carrierNumberProblem(outcome));
    dispatch(displayToast(reason || t(T.moreScreen.editCompany.toast.updateError), outcome.time));
  });

  const { name, phone, dot, mc } = companyFields(company);
  // Shows each field as loading during a save, while disableInputs on the form keeps the values
  // from being changed under the running request.
  const whileSaving = (field: InputFormField) => ({ ...field, isLoading: isSaving });

  return (
    <WizardContainer
      buttonProps={{
        accessibilityLabel: t(T.general.save),
        disabled: !isFormValid,
        isLoading: isSaving,
        onPress: () => {
          // Without a company there is nothing to send, and a second press during a save must not
          // start another one.
          if (company && !isSaving) dispatch(updateCompanyInfo(company, key));
        },
        testID: 'next_button',
        title: t(T.general.next),
      }}
      currentStep={1}
      errorScreenTitle={t(T.companyWizard.error.title)}
      onPressTryAgain={load}
      status={hasAsked ? statusOf(state) : WizardContainerStatus.LOADING}
      testID="company_wizard"
      totalNumberOfSteps={2}
    >
      <WizardTitle>{t(T.companyWizard.title)}</WizardTitle>
      <TextContent>{t(T.companyWizard.subtitle)}</TextContent>
      <InputForm
        disableInputs={isSaving}
        fields={[
          whileSaving({ ...name, helperText: t(T.moreScreen.editCompany.fields.companyHelper) }),
          whileSaving(phone),
          [whileSaving({ ...dot, marginRight: Spacing.InterElementHorizontal }), whileSaving(mc)],
        ]}
        onFieldChange={(isAllValid, key, value) => {
          // Validity is that of the whole form, not just of the field that changed, as it alone
          // enables the button.
          setIsFormValid(isAllValid);
          // This key is the name of the changed field and hides the request key of the same name
          // outside. The update is worked out from the company of the current render.
          dispatch(changeCompanyInfo(companyUpdateFor(key as CompanyInfoFields, value, company)));
        }}
      />
    </WizardContainer>
  );
};
