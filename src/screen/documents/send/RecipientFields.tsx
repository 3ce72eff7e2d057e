/*
 * Draws the name, company, e-mail and fax inputs of a recipient that the parent owns. Each input
 * shows its value from the form, and a change is cleaned and handed up through onChange, to come
 * back with the next form. Errors stay hidden until the user has filled the field once or tried to
 * send. E-mail and fax are judged by each other, so the inputs are validated again when either
 * turns empty or filled.
 */
import { useEffect, useRef, useState } from 'react';
import {
  type ValidatedInputRef,
  ValidatedTextInput,
  type ValidatedTextInputProps,
} from '@/component/ui/input/ValidatedTextInput';
import { T, t } from '@/i18n/t';
import type { SendDocumentsForm } from '@/store/documents/types';
import { formatPhoneNumber, typedPhoneDigits } from '@/util/number/phone';
import { type RecipientField, recipientRules } from './recipients';

const NAME_MAX_LENGTH = 40;
const EMAIL_MAX_LENGTH = 50;
/**
 * Counts digits, not displayed characters: the fax field cuts to it after cleaning, since the
 * formatted text can be longer.
 */
const PHONE_MAX_LENGTH = 10;

const texts = T.common.myDocuments.sendDocuments;

type Props = {
  form: SendDocumentsForm;
  /** The partner's own names cannot be changed, and it needs no address. */
  isFixed: boolean;
  isDisabled: boolean;
  /** The user has tried to send. */
  showsAll: boolean;
  onChange: (field: RecipientField, value: string) => void;
};

export const RecipientFields = ({ form, isFixed, isDisabled, showsAll, onChange }: Props) => {
  const rules = recipientRules(form);
  // A name stays in the set once its field has held typed text, so a field that is emptied again
  // shows its error.
  const [filled, setFilled] = useState<ReadonlySet<RecipientField>>(new Set());
  const inputs = useRef(new Map<RecipientField, ValidatedInputRef | null>());
  const hasEmail = Boolean(form.recipientEmail);
  const hasFax = Boolean(form.recipientFax);
  // Depends on whether there is text, not on the text itself. When the e-mail goes from empty to
  // "a", hasEmail flips and the fax field is judged again, losing its error for being missing;
  // typing "ab" next does not run this.
  useEffect(() => {
    const isJudged = showsAll || filled.has('recipientEmail') || filled.has('recipientFax');
    if (isJudged) inputs.current.forEach(input => input?.performValidation());
    // eslint-disable-next-line react-hooks/exhaustive-deps -- each of the two is required only without the other
  }, [hasEmail, hasFax, showsAll]);

  // Called as a plain function. A component defined inside the render would be a new type each
  // time, and its input would remount and lose focus.
  const field = (
    name: RecipientField,
    label: string,
    more: Partial<ValidatedTextInputProps> = {},
    clean: (text: string) => string = text => text,
  ) => (
    <ValidatedTextInput
      accessibilityLabel={label}
      changeParameterState={({ value }) => {
        const text = clean(value);
        // An undefined value counts as empty here, so an input that merely reports what it already
        // shows neither marks the field as filled nor calls the parent.
        if (isFixed || text === (form[name] ?? '')) return;
        if (text) setFilled(known => new Set(known).add(name));
        onChange(name, text);
      }}
      disabled={isDisabled || isFixed}
      ignoreValidation={isFixed || !(showsAll || filled.has(name))}
      label={label}
      ref={input => {
        // React passes null when the input goes away, hence the null in the map and the optional
        // call in the effect.
        inputs.current.set(name, input);
      }}
      testID={name}
      validate={rules[name]}
      value={form[name] ?? ''}
      {...more}
    />
  );
  return (
    <>
      {field('recipientName', t(texts.recipient), { maxLength: NAME_MAX_LENGTH, textContentType: 'name' })}
      {field('recipientCompanyName', t(texts.company), {
        maxLength: NAME_MAX_LENGTH,
        textContentType: 'organizationName',
      })}
      {!isFixed &&
        field('recipientEmail', t(texts.emailTitle), {
          autoCapitalize: 'none',
          keyboardType: 'email-address',
          maxLength: EMAIL_MAX_LENGTH,
        })}
      {!isFixed &&
        field(
          'recipientFax',
          t(texts.fax),
          { formatter: text => formatPhoneNumber(text) ?? '', keyboardType: 'phone-pad' },
          // What came with the load may end in an extension; it stays as it is until somebody types.
          text => (text === form.recipientFax ? text : typedPhoneDigits(text).slice(0, PHONE_MAX_LENGTH)),
        )}
    </>
  );
};
