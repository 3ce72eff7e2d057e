/*
 * Provides a text field for a price and the state a form starts it with. The caller owns the text
 * and its validity: changes go out through changeParameterState and come back as value. Text stays
 * as typed until the field loses focus, when a valid price is rewritten in the app's number
 * format.
 */
import type { Ref } from 'react';
import type { ValidatedInputState } from '@/component/ui/input/fieldValidity';
import {
  type ValidatedInputRef,
  ValidatedTextInput,
  type ValidatedTextInputProps,
} from '@/component/ui/input/ValidatedTextInput';
import type { Load } from '@/util/domain/load';
import { getFlatRateAmount } from '@/util/load/rate';
import { formatNumber } from '@/util/number/format';
import { readBidAmount, validateBid, validateInteractiveBid } from '@/util/validation/bid';
import type { Validator } from '@/util/validation/validator';

/** What the user has typed so far. */
export type BidInputState = ValidatedInputState;

/** The posted rate is where most bids begin. */
export const getInitialBidInputState = (load?: Load): BidInputState => {
  // Without a load, or with a flat amount that is missing or 0, the field starts empty. The
  // validity is taken from validateBid in either case, so a form can rely on it before anything is
  // typed.
  const amount = load && getFlatRateAmount(load);
  const value = amount ? formatNumber(amount, true) : '';
  return { value, isValid: validateBid(value).isValid };
};

type Props = Omit<ValidatedTextInputProps, 'validate' | 'changeParameterState' | 'value'> & {
  value: string;
  changeParameterState: (state: BidInputState) => void;
  isRequired?: boolean;
  /** The other side answers, so the price must also differ from the one on the table. */
  isInteractiveBid?: boolean;
  previousBidValue?: number;
  ref?: Ref<ValidatedInputRef>;
};

/** A price in dollars. */
export const BidInput = ({
  changeParameterState,
  isInteractiveBid,
  isRequired,
  onBlur,
  previousBidValue,
  value,
  ...rest
}: Props) => {
  // Made anew on each render, so an interactive bid is compared with the latest previousBidValue.
  const check = isInteractiveBid ? validateInteractiveBid(previousBidValue) : validateBid;
  // An optional field accepts an empty text before the check sees it; a required one leaves the
  // verdict to the check.
  const validate: Validator = (text = '') =>
    !isRequired && text === '' ? { isValid: true, error: [] } : check(text);
  return (
    <ValidatedTextInput
      returnKeyType="done"
      {...rest}
      changeParameterState={changeParameterState}
      keyboardType="decimal-pad"
      onBlur={event => {
        // A text that does not read as an amount or fails the check is left as typed, for the user
        // to correct. The caller's own handler runs in both cases, after the rewrite.
        const amount = readBidAmount(value);
        if (amount !== undefined && validate(value).isValid)
          changeParameterState({ value: formatNumber(amount, true), isValid: true, errors: [] });
        onBlur?.(event);
      }}
      validate={validate}
      value={value}
    />
  );
};
