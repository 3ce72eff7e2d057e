import { T, t } from '@/i18n/t';
import { CompanyInfoFields as Field } from '@/util/domain/business';
import type { Company } from '@/util/domain/company';

type Address = NonNullable<Company['address']>;

const memberOf: Partial<Record<Field, keyof Address>> = {
  [Field.ADDRESS1]: 'addressLine1',
  [Field.ADDRESS2]: 'addressLine2',
  [Field.CITY]: 'city',
  [Field.STATE]: 'state',
  [Field.ZIP]: 'zipCode',
};

export const companyAddressUpdateFor = (
  field: Field,
  value: string,
  address: Address = { city: '', state: '' },
): Address => {
  const member = memberOf[field];
  return member ? { ...address, [member]: value } : address;
};

/** No register knows a number 0, so it stands for none. */
const registerNumber = (text: string) => Number(text) || undefined;

/** What a change in the form means for the company's record. */
export const companyUpdateFor = (field: Field, value: string, company?: Company): Partial<Company> => {
  switch (field) {
    case Field.NAME:
      return { name: value };
    case Field.PHONE:
      return { phone: { ...company?.phone, number: value } };
    case Field.DOT:
      return { usdotNumber: registerNumber(value) };
    case Field.MC:
      return { mcNumber: registerNumber(value) };
    default:
      return { address: companyAddressUpdateFor(field, value, company?.address) };
  }
};

/** The service names the number it does not know by the words of its register. */
export const formatDotOrMCNumberApiError = (message: string): string => {
  const { updateErrorDotNumber, updateErrorMCNumber } = T.moreScreen.editCompany.toast;
  if (message.includes('USDOT')) return t(updateErrorDotNumber);
  return message.includes('Docket') ? t(updateErrorMCNumber) : message;
};
