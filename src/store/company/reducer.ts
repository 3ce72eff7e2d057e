import { ApiErrorCode } from '@/network/http/errorCodes';
import type { ActionOf } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import type { Company } from '@/util/domain/company';
import { phoneNumberWithoutAreaCode } from '@/util/number/phone';
import {
  type changeCompanyInfo,
  CompanyAction as Action,
  type companyInfoLoaded,
  type companyInfoUpdated,
} from './actions';
import type { CompanyState } from './types';

/** The service does not know this USDOT or MC number; its message says which. */
const UNKNOWN_CARRIER_NUMBER = 4040092;

const initialState: CompanyState = {
  isLoadingCompany: false,
  updateCompany: { isLoading: false, errorMessage: '' },
};

const withPlainPhone = (company: Company): Company =>
  company.phone?.number
    ? { ...company, phone: { ...company.phone, number: phoneNumberWithoutAreaCode(company.phone) } }
    : company;

export const companyReducer = createReducer<CompanyState>(initialState, {
  [Action.Load]: state => {
    state.isLoadingCompany = true;
    state.updateCompany = initialState.updateCompany;
  },
  [Action.Loaded]: (state, { response }: ActionOf<typeof companyInfoLoaded>) => {
    state.isLoadingCompany = false;
    if (response.success) {
      if (response.payload) state.company = withPlainPhone(response.payload);
      state.didRetrieveCompanyDetailsSuccessfully = response.payload !== undefined;
      return;
    }
    const hasNone = response.error.code === ApiErrorCode.USER_DOES_NOT_HAVE_COMPANY;
    // What the user has typed for a first company stays.
    if (hasNone && state.company?.id) state.company = undefined;
    state.didRetrieveCompanyDetailsSuccessfully = hasNone;
  },
  [Action.Change]: (state, { updateInfo }: ActionOf<typeof changeCompanyInfo>) => {
    const id = state.company?.id;
    state.company = { ...state.company, ...updateInfo, id };
  },
  [Action.Update]: state => {
    state.updateCompany = { isLoading: true, errorMessage: '' };
  },
  [Action.Updated]: (state, { response }: ActionOf<typeof companyInfoUpdated>) => {
    const error = response.success ? undefined : response.error;
    state.updateCompany = {
      isLoading: false,
      updatedSuccessfully: response.success,
      errorMessage: (error?.code === UNKNOWN_CARRIER_NUMBER && error.message) || '',
      updateTime: Date.now(),
    };
    if (response.success && response.payload) state.company = withPlainPhone(response.payload);
    // Saved, but under an id that is still to be asked for.
    if (response.success && !state.company?.id) state.didRetrieveCompanyDetailsSuccessfully = undefined;
  },
});
