import { T, t } from '@/i18n/t';
import type { RootState } from '@/store/core/types';
import { RecipientType, type SendDocumentsForm } from '@/store/documents/types';
import { loadDetailsSlices } from '@/store/loadDetails/shownLoad';
import type { Load } from '@/util/domain/load';
import { typedPhoneDigits } from '@/util/number/phone';
import { validateEmail, validatePhone, validateStringLengthNotZero } from '@/util/validation/fields';
import type { Validator } from '@/util/validation/validator';

const texts = T.common.myDocuments.sendDocuments;

export type Recipient = Omit<SendDocumentsForm, 'documents' | 'loadID'>;

/** The load that the user came from, if its details are still there. */
export const selectLoad =
  (loadID?: string) =>
  (state: RootState): Load | undefined =>
    loadID === undefined
      ? undefined
      : loadDetailsSlices.map(({ key }) => state[key].currentLoad).find(load => load?.id === loadID);

/** By fax only where the poster takes no e-mails. */
export const posterOf = ({ dispatchName = '', dispatchEmail = '', poster }: Load): Recipient => {
  const { number = '', extension } = poster?.fax ?? {};
  const fax = number && extension ? `${number} ${extension}` : number;
  return {
    recipientName: dispatchName,
    recipientCompanyName: poster?.name ?? '',
    recipientEmail: dispatchEmail,
    recipientFax: dispatchEmail ? '' : fax,
    selectedRecipient: RecipientType.Company,
  };
};

/** The factoring partner knows itself where to. */
export const vavoravFunding = (): Recipient => ({
  recipientName: t(texts.accountManager),
  recipientCompanyName: t(texts.vavoravFunding),
  recipientEmail: undefined,
  recipientFax: '',
  selectedRecipient: RecipientType.VavoravFunding,
});

export const someoneElse: Recipient = {
  recipientName: '',
  recipientCompanyName: '',
  recipientEmail: '',
  recipientFax: '',
  selectedRecipient: RecipientType.Other,
};

/** Whoever the user named for papers of the same load and did not send them to yet. */
export const typedBefore = (
  { documents: _, loadID: ofLoad, ...recipient }: SendDocumentsForm,
  loadID?: string,
  poster?: Recipient,
): Recipient | undefined => {
  const { recipientName, recipientCompanyName, recipientEmail, recipientFax, selectedRecipient } = recipient;
  const isOffered =
    selectedRecipient === RecipientType.Other || (selectedRecipient === RecipientType.Company && poster);
  const isTyped = recipientName || recipientCompanyName || recipientEmail || recipientFax;
  return ofLoad === loadID && isOffered && isTyped ? recipient : undefined;
};

/** An extension after the number is no part of it. */
const validateFax: Validator = (fax = '') => validatePhone(typedPhoneDigits(fax.split(/ (?=\d+$)/)[0] ?? ''));

/** One of the two ways is enough; an empty one is missing only while the other is empty too. */
const eitherWay =
  (validate: Validator, other: string | undefined): Validator =>
  (value = '') =>
    value.trim()
      ? validate(value)
      : { isValid: Boolean(other?.trim()), error: [t(texts.error.emailFaxEmpty)] };

export const recipientRules = ({ recipientEmail, recipientFax }: SendDocumentsForm) => ({
  recipientName: validateStringLengthNotZero,
  recipientCompanyName: validateStringLengthNotZero,
  recipientEmail: eitherWay(validateEmail, recipientFax),
  recipientFax: eitherWay(validateFax, recipientEmail),
});

export type RecipientField = keyof ReturnType<typeof recipientRules>;

export const isRecipientValid = (form: SendDocumentsForm) =>
  Object.entries(recipientRules(form)).every(
    ([field, validate]) => validate(form[field as RecipientField]).isValid,
  );
