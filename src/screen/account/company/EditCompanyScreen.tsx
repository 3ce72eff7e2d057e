/*
 * Loads the user's company and lets them edit and save it. EditCompanyScreen requests the record
 * and mounts CompanyForm once it has arrived. The form edits a local copy, compares it with the
 * stored record to enable reset and save, and sends the whole copy. The state of the address takes
 * a detour: the picker screen writes it to the store under PICKER_KEY, and the form copies it from
 * there.
 */
import equal from 'fast-deep-equal';
import { useState } from 'react';
import {
  companyAddressUpdateFor,
  companyUpdateFor,
  formatDotOrMCNumberApiError,
} from '@/component/account/companyForm/companyChanges';
import { companyFields } from '@/component/account/companyForm/companyFields';
import { createStatePickerNavigationParameters } from '@/component/account/companyForm/statePicker';
import { InputForm } from '@/component/ui/form/InputForm';
import { useDidUpdate, useOnOpen } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useHeaderAction } from '@/component/ui/navigation/useHeaderAction';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { getCompanyInfo, updateCompanyInfo } from '@/store/company/actions';
import { carrierNumberProblem } from '@/store/company/reducer';
import { displayToast } from '@/store/toast/actions';
import { CompanyInfoFields as Field } from '@/util/domain/business';
import type { Company } from '@/util/domain/company';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { companyAddressFields } from './companyAddressFields';
import { CompanyLogo } from './CompanyLogo';

const { toast } = T.moreScreen.editCompany;
/**
 * The form reads the picker's selection under the same key it passes when opening it, so both uses
 * must match.
 */
const PICKER_KEY = 'CompanyInfoScreen';
const NEW_COMPANY: Company = {};

const CompanyForm = ({ stored = NEW_COMPANY }: { stored?: Company }) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // The same key goes into updateCompanyInfo and useOutcome; the two have to agree for this form
  // to follow its own request.
  const key = useRequestKey();
  const saved = useSelector(({ company }) => company.saved);
  const chosenState = useSelector(({ statePicker }) => statePicker.statesMap[PICKER_KEY]?.[0]);
  const isSaving = saved?.isRunning === true;
  // `stored` is taken as the starting value once. A later change of the prop does not touch the
  // edits, but isChanged and reset compare with and return to the new record.
  const [company, setCompany] = useState(stored);
  const [isValid, setIsValid] = useState(false);
  const isChanged = !equal(company, stored);

  useHeaderAction(
    isChanged && !isSaving
      ? { title: t(T.general.reset), testID: 'reset_company', onPress: () => setCompany(stored) }
      : undefined,
  );
  // On opening, the picker writes the form's present state back to the store. That selection
  // equals current.address.state, so the same object is returned and nothing counts as an edit. An
  // empty selection is ignored.
  useDidUpdate(() => {
    if (!chosenState) return;
    setCompany(current =>
      current.address?.state === chosenState
        ? current
        : { ...current, address: companyAddressUpdateFor(Field.STATE, chosenState, current.address) },
    );
  }, [chosenState]);
  useOutcome(saved, key, outcome => {
    // When the carrier number check yields no text, the general update error is shown. On success
    // the reason goes unused.
    const reason = formatDotOrMCNumberApiError(carrierNumberProblem(outcome)) || t(toast.updateError);
    dispatch(displayToast(outcome.isSuccess ? t(toast.updateSuccess) : reason, outcome.time));
    if (outcome.isSuccess) navigatePop(navigation);
  });

  const openStatePicker = () => {
    const state = company.address?.state;
    // A maximum of 1 makes the picker replace the selection and close at the first tap.
    const params = createStatePickerNavigationParameters(PICKER_KEY, state ? [state] : [], 1);
    navigatePush(navigation, NavigationRoutes.StatePicker, params);
  };
  const { name, phone, dot, mc } = companyFields(company);
  const fields = [name, phone, dot, mc, ...companyAddressFields(company.address, openStatePicker)];
  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: t(T.general.save),
        accessibilityLabel: t(T.general.save),
        disabled: !isValid || !isChanged || isSaving,
        isLoading: isSaving,
        onPress: () => dispatch(updateCompanyInfo(company, key)),
        testID: 'save_company',
      }}
      testID="edit_company"
    >
      <CompanyLogo />
      <InputForm
        disableInputs={isSaving}
        fields={fields.map(field => ({ ...field, isLoading: isSaving }))}
        onFieldChange={(areAllValid, changed, value) => {
          // Validity is stored before the early return below, so the form knows it from the
          // reports at opening, before anything is edited.
          setIsValid(areAllValid);
          // Fields also tell what they hold when the form opens and when they are left.
          const shown = fields.find(field => field.key === changed)?.value ?? '';
          // Without this check a missing city, shown as an empty string, could be written into the
          // copy as one and make an untouched form look changed.
          if (value === shown) return;
          setCompany(current => ({ ...current, ...companyUpdateFor(changed as Field, value, current) }));
        }}
        style={{ padding: Spacing.ScreenSide }}
      />
    </ScrollableModalScreenView>
  );
};

/** The user's own company, as brokers see it. */
export const EditCompanyScreen = () => {
  const dispatch = useDispatch();
  const { company, isLoadingCompany, didRetrieveCompanyDetailsSuccessfully } = useSelector(
    state => state.company,
  );
  // On the first render the request has not started, so isLoadingCompany may still be false and
  // the success flag may date from an earlier visit. This flag keeps the loading page up until the
  // screen has opened.
  const [hasAsked, setHasAsked] = useState(false);
  const load = () => dispatch(getCompanyInfo());
  useNeeds(() => [getCompanyInfo()], []);
  useOnOpen(() => setHasAsked(true));

  // The form begins with the record as it is now, and is not changed under the user's hands.
  const isLoading = !hasAsked || isLoadingCompany;
  const [isReady, setIsReady] = useState(false);
  // Set during rendering, which React allows under a condition that turns false afterwards. It is
  // never set back, so a later reload does not replace the form and lose the edits.
  if (!isReady && !isLoading && didRetrieveCompanyDetailsSuccessfully) setIsReady(true);

  if (isReady) return <CompanyForm stored={company} />;
  return isLoading ? <LoadingPage /> : <FullScreenMaintenanceMessage onButtonPress={load} />;
};
