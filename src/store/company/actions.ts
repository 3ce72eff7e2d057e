import { action, type ActionResponse } from '@/store/core/actions';
import { outcomeOf } from '@/store/core/outcome';
import type { Company } from '@/util/domain/company';

type CompanyAnswer = ActionResponse<Company | undefined>;

export const getCompanyInfo = action('LOAD_COMPANY_INFO');
export const companyInfoLoaded = action('COMPANY_INFO_LOADED', (response: CompanyAnswer) => ({ response }));

/** Saves the whole record; `key` names the screen that saves. */
export const updateCompanyInfo = action('UPDATE_COMPANY_INFO', (updateInfo: Company, key?: string) => ({
  updateInfo,
  key,
}));
export const companyInfoUpdated = action(
  'COMPANY_INFO_UPDATED',
  (response: CompanyAnswer, { key }: { key?: string }) => ({ response, outcome: outcomeOf(response, key) }),
);

/** Edits the record in the app only. */
export const changeCompanyInfo = action('CHANGE_COMPANY_INFO', (updateInfo: Partial<Company>) => ({
  updateInfo,
}));
