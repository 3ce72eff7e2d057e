/*
 * Checks which company filter a load's poster turns into, and that a poster without id and name
 * gives no request at all.
 */
import type { Company } from '@/util/domain/company';
import { LocationType } from '@/util/domain/region';
import { convertLoadToCompanySearchRequest } from './requests';

test.each<[string, Company | undefined, object | undefined]>([
  ['a known company', { id: '7', name: 'Acme' }, { name: 'Acme', companyIds: ['7'] }],
  ['a company without id', { name: 'Acme' }, { name: 'Acme', companyIds: undefined }],
  ['a hidden company', {}, undefined],
  ['nobody', undefined, undefined],
])('loads of %s', (_name, poster, company) => {
  const request = convertLoadToCompanySearchRequest({ id: '1', poster });
  // `toEqual` treats a key that is undefined like a missing one.
  expect(request?.company).toEqual(company && { types: 'All', ...company });
  expect(request?.origin?.type).toBe(company && LocationType.ANY);
});
