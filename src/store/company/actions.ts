import type { ActionResponse } from '@/store/core/actions';
import type { Company } from '@/util/domain/company';

export enum CompanyAction {
  Load = 'LOAD_COMPANY_INFO',
  Loaded = 'COMPANY_INFO_LOADED',
  Update = 'UPDATE_COMPANY_INFO',
  Updated = 'COMPANY_INFO_UPDATED',
  Change = 'CHANGE_COMPANY_INFO',
}

export const getCompanyInfo = () => ({ type: CompanyAction.Load });

export const companyInfoLoaded = (response: ActionResponse<Company | undefined>) => ({
  type: CompanyAction.Loaded,
  response,
});

/** Saves the whole record. */
export const updateCompanyInfo = (updateInfo: Company) => ({ type: CompanyAction.Update, updateInfo });

export const companyInfoUpdated = (response: ActionResponse<Company | undefined>) => ({
  type: CompanyAction.Updated,
  response,
});

/** Edits the record in the app only. */
export const changeCompanyInfo = (updateInfo: Partial<Company>) => ({
  type: CompanyAction.Change,
  updateInfo,
});
