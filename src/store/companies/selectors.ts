/*
 * Reads one company from the store by id and turns its optional tags into plain booleans.
 */
import type { RootState } from '@/store/core/types';
import type { Company } from '@/util/domain/company';

export const selectCompany = (state: RootState, id: string | undefined): Company | undefined =>
  id === undefined ? undefined : state.companies.records[id];

/** Each false when missing. */
export const getCompanyMetaData = (company: Company | undefined) => {
  // Works for an unknown company too: the empty object lets the three defaults apply.
  const { onboarded = false, favoriteBroker = false, hiddenBroker = false } = company?.metaData ?? {};
  return { onboarded, favoriteBroker, hiddenBroker };
};
