/*
 * Turns a company address into the field descriptions that the edit form renders, in display
 * order.
 */
import type { InputFormField } from '@/component/ui/form/InputForm';
import { T, t } from '@/i18n/t';
import { CompanyInfoFields as Field } from '@/util/domain/business';
import type { Company } from '@/util/domain/company';
import { ADDRESS_LENGTH } from '@/util/domain/links';
import { validateStringLengthNotZero } from '@/util/validation/fields';

const { fields } = T.moreScreen.editCompany;

/**
 * The default turns a missing part of the address into an empty string, so the field has a text
 * value from the start.
 */
const line = (key: Field, name: string, value = ''): InputFormField => ({
  key,
  name,
  value,
  maxLength: ADDRESS_LENGTH,
  returnKeyType: 'done',
});

/**
 * Shared by the fields that are typed and must not be empty.
 */
const required = { required: true, validate: validateStringLengthNotZero };

/**
 * The state is required but has no validator here, as pressing it opens the picker instead of
 * taking typed text. The second address line may stay empty.
 */
export const companyAddressFields = (
  { addressLine1, addressLine2, city, state, zipCode }: NonNullable<Company['address']> = {},
  openStatePicker: () => void,
): InputFormField[] => [
  { ...line(Field.ADDRESS1, t(fields.address), addressLine1), ...required },
  line(Field.ADDRESS2, t(fields.address2), addressLine2),
  { ...line(Field.CITY, t(fields.city), city), ...required, textContentType: 'addressCity' },
  { ...line(Field.STATE, t(fields.state), state), required: true, overrideInteraction: openStatePicker },
  { ...line(Field.ZIP, t(fields.zip), zipCode), ...required, textContentType: 'postalCode' },
];
