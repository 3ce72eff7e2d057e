/*
 * Builds the requests for a year of monthly rates, for a load or for a lane, and the text ID that
 * tells one rate check from another. Both requests share the same span and level of detail, and
 * their dates are worked out anew at each call.
 */
import { now } from '@/util/date/dateTime';
import { formatMomentYYYYMMDD } from '@/util/date/format';
import type { RateCheckAddress, RateCheckRequest } from './types';

/**
 * Coordinates leave only a mark that they are there; their values don't enter the text. Missing
 * optional parts add nothing.
 */
const textOf = ({
  city,
  state,
  addressLine1 = '',
  addressLine2 = '',
  country = '',
  geolocation,
  zipCode = '',
}: RateCheckAddress) =>
  [city, state, addressLine1, addressLine2, country, geolocation ? '@' : '', zipCode].join('');

/** "DallasTX-DenverCO-Flatbed" */
export const serializeRequest = ({ from, to, equipment }: RateCheckRequest): string =>
  [textOf(from), textOf(to), equipment].join('-');

/** Whose rate it is: that of a load, or of a lane in the tool. */
export const getRateCheckID = (loadID?: string, request?: RateCheckRequest): string =>
  loadID || (request ? serializeRequest(request) : 'unknown');

const pastYear = () => ({
  startDate: formatMomentYYYYMMDD(now().subtract(1, 'year')),
  endDate: formatMomentYYYYMMDD(now()),
});
const expansionLevel = 'CityToCity';
const timeSpan = 'Monthly';

export const createLoadRateCheckHistoryRequest = () => ({ expansionLevel, ...pastYear(), timeSpan });

export const createRateCheckHistoryRequest = ({ from, to, equipment }: RateCheckRequest) => ({
  request: { timeSpan, expansionLevel, destination: to, origin: from, equipment, ...pastYear() },
});
