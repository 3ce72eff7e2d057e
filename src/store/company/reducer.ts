import { ApiErrorCode } from '@/network/http/errorCodes';
import { type Outcome, running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import type { Company } from '@/util/domain/company';
import { phoneNumberWithoutAreaCode } from '@/util/number/phone';
import {
  changeCompanyInfo,
  companyInfoLoaded,
  companyInfoUpdated,
  getCompanyInfo,
  updateCompanyInfo,
} from './actions';
import type { CompanyState } from './types';

/** The service does not know this USDOT or MC number; its message says which. */
const UNKNOWN_CARRIER_NUMBER = 4040092;

const initialState: CompanyState = { isLoadingCompany: false };

const withPlainPhone = (company: Company): Company =>
  company.phone?.number
    ? { ...company, phone: { ...company.phone, number: phoneNumberWithoutAreaCode(company.phone) } }
    : company;

/** The service's words about a USDOT or MC number that it does not know; else empty. */
export const carrierNumberProblem = (saved?: Outcome): string =>
  (saved?.error?.code === UNKNOWN_CARRIER_NUMBER && saved.error.message) || '';

export const companyReducer = createReducer<CompanyState>(initialState, on => {
  on(getCompanyInfo, state => {
    state.isLoadingCompany = true;
  });
  on(companyInfoLoaded, (state, { response }) => {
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
  });
  on(changeCompanyInfo, (state, { updateInfo }) => {
    state.company = { ...state.company, ...updateInfo, id: state.company?.id };
  });
  on(updateCompanyInfo, (state, { key }) => {
    state.saved = running(key);
  });
  on(companyInfoUpdated, (state, { response, outcome }) => {
    if (state.saved?.id === outcome.id) state.saved = outcome;
    if (response.success && response.payload) state.company = withPlainPhone(response.payload);
    // Saved, but under an id that is still to be asked for.
    if (response.success && !state.company?.id) state.didRetrieveCompanyDetailsSuccessfully = undefined;
  });
});
