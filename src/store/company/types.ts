import type { Outcome } from '@/store/core/outcome';
import type { Company } from '@/util/domain/company';

export type CompanyState = {
  /** The user's own company; stays while it is loaded again. */
  company?: Company;
  isLoadingCompany: boolean;
  /** Also true when the service said that there is none yet. */
  didRetrieveCompanyDetailsSuccessfully?: boolean;
  /** The last save of the record. */
  saved?: Outcome;
};

declare module '@/store/core/types' {
  interface RootState {
    company: CompanyState;
  }
}
