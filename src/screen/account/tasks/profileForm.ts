/*
 * Turns the user's and the company's records into the texts of a form, and the edited texts back
 * into what is to be saved. Both comparisons return undefined when nothing differs, which the
 * caller takes as no request to send.
 */
import type { UserInfo } from '@/store/user/types';
import type { UserProfile } from '@/util/domain/application';
import { CompanyInfoFields as Field } from '@/util/domain/business';
import type { Company } from '@/util/domain/company';

/** What the user sees and types, by the key of its field. */
export type ProfileForm = Record<
  'firstName' | 'lastName' | typeof Field.NAME | typeof Field.DOT | typeof Field.MC,
  string
>;

/**
 * 318 becomes '318'. Undefined and 0 both become an empty field.
 */
const numberText = (value?: number) => (value ? String(value) : '');
/**
 * '902114' becomes 902114. Empty text, letters and '0' all become undefined, since 0 and NaN are
 * falsy.
 */
const numberOf = (text: string) => Number(text) || undefined;

export const profileFormOf = (profile: UserProfile, company?: Company): ProfileForm => ({
  firstName: profile.firstName ?? '',
  lastName: profile.lastName ?? '',
  [Field.NAME]: company?.name ?? '',
  [Field.DOT]: numberText(company?.usdotNumber),
  [Field.MC]: numberText(company?.mcNumber),
});

/** Nothing when the form has no news. */
export const changedUser = (form: ProfileForm, profile: UserProfile): UserInfo | undefined => {
  const firstName = form.firstName.trim();
  const lastName = form.lastName.trim();
  if (firstName === (profile.firstName ?? '') && lastName === (profile.lastName ?? '')) return undefined;
  // Both names go along even if just one was edited.
  return { firstName, lastName };
};

export const changedCompany = (form: ProfileForm, company?: Company): Company | undefined => {
  const name = form[Field.NAME].trim();
  // Numbers are compared as text, so '0318' counts as a change from 318 although it is saved as
  // 318.
  const isSame =
    name === (company?.name ?? '') &&
    form[Field.DOT] === numberText(company?.usdotNumber) &&
    form[Field.MC] === numberText(company?.mcNumber);
  if (isSame) return undefined;
  // The spread comes first, so the id and phone survive while the three form fields replace the
  // old values. A cleared number overrides the old one with undefined.
  return {
    ...company,
    name,
    usdotNumber: numberOf(form[Field.DOT]),
    mcNumber: numberOf(form[Field.MC]),
  };
};
