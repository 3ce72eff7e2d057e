import type { Company } from '@/util/domain/company';

export type CompanyUpdate = {
  isLoading: boolean;
  updatedSuccessfully?: boolean;
  /** The service's words about a USDOT or MC number that it does not know; else empty. */
  errorMessage: string;
  /** Milliseconds; a new time is a new outcome. */
  updateTime?: number;
};

export type CompanyState = {
  /** The user's own company; stays while it is loaded again. */
  company?: Company;
  isLoadingCompany: boolean;
  /** Also true when the service said that there is none yet. */
  didRetrieveCompanyDetailsSuccessfully?: boolean;
  updateCompany: CompanyUpdate;
};

declare module '@/store/core/types' {
  interface RootState {
    company: CompanyState;
  }
}
