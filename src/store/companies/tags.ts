import type { Company, CompanyMarks } from '@/util/domain/company';
import type { TagName } from './actions';

/** Nobody is a favorite and blocked at once: the newer tag counts. */
export const withTag = (company: Company, tag: TagName, value: boolean): Company => {
  const metaData: Partial<CompanyMarks> = { ...company.metaData, [tag]: value };
  if (value && tag === 'favoriteBroker') metaData.hiddenBroker = false;
  if (value && tag === 'hiddenBroker') metaData.favoriteBroker = false;
  return { ...company, metaData };
};
