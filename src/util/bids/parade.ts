import { T, t } from '@/i18n/t';
import { type LoadParade, type LoadRate, ParadeActions, type ParadeQuote } from '@/util/domain/load';
import type { BaseLocation } from '@/util/location/types';
import { formatFloat } from '@/util/number/format';
import { readBidAmount } from '@/util/validation/bid';
import { validator } from '@/util/validation/validator';
import { MAX_BID_AMOUNT, MIN_BID_AMOUNT } from './limits';

/** A flat price that the carrier has named once, without a negotiation. */
export type ParadeBid = {
  loadId: string;
  createdOn: string;
  rate: LoadRate;
  loadCompanyName?: string;
  originLocation?: BaseLocation;
  destinationLocation?: BaseLocation;
  referenceNumber?: string;
};

const MAX_DOT_NUMBER = 99_999_999;

export const getIsBidAllowed = (parade?: LoadParade): boolean =>
  parade?.actions?.includes(ParadeActions.Bid) === true;

/** The user has named a price for this load before. */
export const getWillResubmitQuote = (quote?: ParadeQuote): boolean => quote !== undefined;

export const getBidButtonAndTitledText = (willResubmit: boolean): string =>
  t(willResubmit ? T.common.parade.placeBid.reSubmitBid : T.common.parade.placeBid.submit);

// Filters for what is typed: nothing means that the field keeps its text.

export const isDOTValid = (text: string): string | undefined => {
  if (text === '') return text;
  const digits = /^(\d+)(\.\d*)?$/.exec(text)?.[1];
  return digits && Number(digits) > 0 && Number(digits) <= MAX_DOT_NUMBER ? digits : undefined;
};

export const isBidValid = (text: string): string | undefined => {
  const cut = formatFloat(text, 2);
  return text === '' || (Number(cut) > 0 && Number(cut) <= MAX_BID_AMOUNT) ? cut : undefined;
};

export const validateBidTooLow = validator(
  text => (readBidAmount(text) ?? 0) > MIN_BID_AMOUNT,
  () => t(T.common.errors.tooLow, { value: MIN_BID_AMOUNT }),
);
