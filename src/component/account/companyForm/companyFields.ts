/*
 * Describes the inputs for a company's name, phone and register numbers as data for a form: value,
 * limits, keyboard and checks. The descriptions are built anew in each call from the company
 * given, with empty texts where it has no value, so a call without a company works too. Nothing is
 * saved here: the key of a field is what companyUpdateFor uses to find the part of the record that
 * a changed text belongs to.
 */
import type { InputFormField } from '@/component/ui/form/InputForm';
import { T, t } from '@/i18n/t';
import { CompanyInfoFields as Field } from '@/util/domain/business';
import type { Company } from '@/util/domain/company';
import { MC_DOT_LENGTH, NAME_MAX_LENGTH, PHONE_MAX_LENGTH } from '@/util/domain/links';
import { cleanNumberOnlyInput } from '@/util/number/input';
import { formatPhoneNumber, phoneNumberWithoutAreaCode } from '@/util/number/phone';
import { validatePhone, validateStringLengthNotZero } from '@/util/validation/fields';
import { cleanPhoneNumber } from '@/util/validation/predicates';
import { blocking, combineValidators } from '@/util/validation/validator';

const { fields } = T.moreScreen.editCompany;

/**
 * The test for an empty text stands before the test of the number itself.
 */
const validateCompanyPhone = combineValidators(blocking(validateStringLengthNotZero), validatePhone);

/**
 * Has no validator and is not marked as required. A stored 0 or undefined is shown as an empty
 * text, the reverse of registerNumber, which turns an empty text or "0" into undefined.
 */
const registerField = (key: Field.DOT | Field.MC, name: string, value?: number): InputFormField => ({
  key,
  name,
  value: value ? String(value) : '',
  maxLength: MC_DOT_LENGTH,
  keyboardType: 'number-pad',
  returnKeyType: 'done',
  sanitizer: cleanNumberOnlyInput,
});

/** Name, phone and register numbers of the user's own company. */
export const companyFields = (company?: Company) => ({
  name: {
    key: Field.NAME,
    name: t(fields.company),
    value: company?.name ?? '',
    required: true,
    validate: validateStringLengthNotZero,
    maxLength: NAME_MAX_LENGTH,
    returnKeyType: 'done',
    textContentType: 'organizationName',
  } satisfies InputFormField,
  phone: {
    key: Field.PHONE,
    name: t(fields.phone),
    value: company?.phone?.number ?? '',
    required: true,
    validate: validateCompanyPhone,
    maxLength: PHONE_MAX_LENGTH,
    keyboardType: 'phone-pad',
    returnKeyType: 'done',
    textContentType: 'telephoneNumber',
    // A pasted number may come with its country, which would push the last digit out.
    sanitizer: text => phoneNumberWithoutAreaCode({ number: cleanPhoneNumber(text) }),
    formatter: formatPhoneNumber,
  } satisfies InputFormField,
  dot: registerField(Field.DOT, t(fields.dot), company?.usdotNumber),
  mc: registerField(Field.MC, t(fields.mc), company?.mcNumber),
});
