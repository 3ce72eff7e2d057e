import { type DateTime, readDate, SERVER_DATE_PATTERN } from '@/util/date/dateTime';
import {
  extractTimeFromDateTimeIfPresent,
  isTimePresentInDate,
  stripTimeIfMidnight,
} from '@/util/date/serverDates';
import type { Load } from '@/util/domain/load';

const SHIFTED_HOUR = '16:';
const SHIFT_HOURS = 4;

/** In UTC, where no clock change can bend the hours. */
const readServerDate = (text: string): DateTime =>
  readDate(isTimePresentInDate(text) ? text : `${text} 00:00:00 GMT`).utc();

const writeServerDate = (date: DateTime): string => date.format(`${SERVER_DATE_PATTERN}:[00 GMT]`);

const shiftedBack = (text: string): string => {
  const date = readServerDate(text);
  return date.isValid() ? writeServerDate(date.subtract(SHIFT_HOURS, 'hours')) : text;
};

/** The service sends some loads four hours late; a pickup between 16:00 and 17:00 gives them away. */
export const withoutTimeShift = (load: Load): Load => {
  const { pickupDateTime, pickupDateTimes, deliveryDateTime } = load;
  if (!pickupDateTime || !extractTimeFromDateTimeIfPresent(pickupDateTime)?.startsWith(SHIFTED_HOUR))
    return load;
  return {
    ...load,
    pickupDateTime: shiftedBack(pickupDateTime),
    pickupDateTimes: (pickupDateTimes ?? []).map(shiftedBack),
    ...(deliveryDateTime && { deliveryDateTime: shiftedBack(deliveryDateTime) }),
  };
};

export const removeLoadDatesTimesIfMidnight = (load: Load): Load => ({
  ...load,
  pickupDateTime: stripTimeIfMidnight(load.pickupDateTime),
  pickupDateTimes: (load.pickupDateTimes ?? []).map(text => stripTimeIfMidnight(text)).filter(Boolean),
  deliveryDateTime: stripTimeIfMidnight(load.deliveryDateTime),
});

/** The month and day of another date, at the old time of the old year. */
export const movedToDay = (text: string, day: string): string => {
  const target = readServerDate(day);
  return writeServerDate(readServerDate(text).set({ month: target.month(), date: target.date() }));
};
