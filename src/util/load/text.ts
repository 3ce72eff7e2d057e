/*
 * Turns the values of loads and searches into short labels: places, equipment, numbers, ranges,
 * ages and driving times. The functions are pure and mostly stand alone; length and weight share
 * formatBounds, and the rate label takes its number from getPricePerMileRate. Missing input gives
 * a fallback, but which one differs by function: an empty text, a symbol, a zero or a word such as
 * "Any". Pick the formatter by the fallback that the place of display needs.
 */
import { T, t } from '@/i18n/t';
import { secondsToTimeObject } from '@/util/date/duration';
import type { EquipmentType } from '@/util/domain/equipment';
import type { Load } from '@/util/domain/load';
import { LocationType } from '@/util/domain/region';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import {
  MAX_LOADSEARCH_TRUCK_WEIGHT,
  MAX_PLUS_TRUCK_LENGTH,
  MAX_TRUCK_LENGTH,
  MAX_TRUCK_WEIGHT,
} from '@/util/domain/truck';
import { equipmentTypeName, mapEquipmentsTypeToCode } from '@/util/equipment/text';
import type { LoadLocation } from '@/util/location/types';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { displayCurrencyOrNothing } from '@/util/number/currency';
import { formatNumber } from '@/util/number/format';
import { getPricePerMileRate } from './rate';

/**
 * Translated once, when the module loads, and kept as a constant from then on.
 */
export const CURRENT_LOCATION_TEXT = t(T.loadGeneric.currentLocation);

/**
 * City and state win over the formatted address, and the fixed text is the last resort. Only the
 * first state is used.
 */
const geolocationText = ({ city, states, formattedAddress }: LoadLocation): string => {
  const state = states?.[0] ?? '';
  const place = city ? `${city}, ${state}` : state;
  return place || formattedAddress || CURRENT_LOCATION_TEXT;
};

/** The one-line label of a place in a search; a text is its own label. */
export const getLoadLocationString = (location?: LoadLocation | string): string => {
  // Handles undefined and plain text together, so the switch below deals with location objects
  // alone.
  if (!location || typeof location === 'string') return location ?? '';
  const { type, city, states, zipCode } = location;
  switch (type) {
    case LocationType.STATE:
      return (states ?? []).join(', ');
    case LocationType.ANY:
      return 'Anywhere';
    case LocationType.ANY_CA:
      return 'Anywhere Canada';
    case LocationType.ANY_US:
      return 'Anywhere USA';
    case LocationType.GEOLOCATION:
      return geolocationText(location);
    case LocationType.CITY:
      return `${city ?? ''}, ${states?.[0] ?? ''}`;
    case LocationType.ZIP:
      // Dropping the missing parts first keeps a lone zip code free of a trailing space.
      return [zipCode, city].filter(Boolean).join(' ');
    default:
      return '';
  }
};

/** Keeps a city without state and an empty choice of states out of a search. */
export const valueForOriginLocation = (location?: LoadLocation): LoadLocation | undefined => {
  // Other types pass through as the same object, even without states, because their meaning does
  // not depend on one.
  const needsState = location?.type === LocationType.CITY || location?.type === LocationType.STATE;
  return needsState && !location.states?.length ? undefined : location;
};

export const valueForDestLocation = valueForOriginLocation;

/**
 * An empty list means no restriction and reads as any type. One type is shown by name; two or more
 * are shortened to codes.
 */
export const formatEquipmentTypes = (types: readonly EquipmentType[]): string => {
  const [first, second] = types;
  if (!first) return t(T.common.load.anyEquipmentType);
  return second ? mapEquipmentsTypeToCode(types) : equipmentTypeName(first);
};

/**
 * Zero is a real number here and is printed with its suffix; the symbol for a missing value gets
 * no suffix.
 */
export const formatNumberOrDash = (number?: number | null, suffix = ''): string =>
  number == null ? NO_INFORMATION_SYMBOL : `${formatNumber(number)}${suffix}`;

/**
 * Unlike formatNumberOrDash, treats zero as missing, since `|| undefined` turns it into undefined
 * first.
 */
export const stringifyNumber = (number?: number | null): string => formatNumberOrDash(number || undefined);
export const formatNumberOrEmptyString = (number?: number | null): string => String(number || '');
export const formatNumberOrZero = (number?: number | null): number => number ?? 0;

/**
 * With the defaults 2.5 gives "2.50"; passing 0 as the minimum gives "2.5".
 */
export const hideInsignificantZeros = (
  number: number,
  minimumFractionDigits = 2,
  maximumFractionDigits = 2,
): string => number.toLocaleString('en-US', { minimumFractionDigits, maximumFractionDigits });

type Bounds = { min?: number; max?: number };

/** From the first value past the scale on, a bound restricts nothing. */
const formatBounds = (
  { min, max }: Bounds,
  scale: { end: number; open: number },
  unit: typeof T.common.feet | typeof T.common.lbs,
  range: typeof T.common.truck.spec.length | typeof T.common.truck.spec.weight,
): string => {
  // A maximum that is missing, zero or at least `scale.open` counts as no limit. `open` is where
  // the limit ends, `end` is the figure shown in its place.
  const isOpen = !max || max >= scale.open;
  // Without a minimum only the maximum is shown, so a length up to 40 reads "40 ft".
  if (!min) return `${isOpen ? t(T.common.any) : formatNumber(max)} ${t(unit)}`;
  const text = t(range, { min: formatNumber(min), max: formatNumber(isOpen ? scale.end : max) });
  return isOpen ? `${text}+` : text;
};

export const formatLength = ({
  minLength,
  length,
}: Pick<LoadSearchRequest, 'minLength' | 'length'>): string =>
  formatBounds(
    { min: minLength, max: length },
    { end: MAX_TRUCK_LENGTH, open: MAX_PLUS_TRUCK_LENGTH },
    T.common.feet,
    T.common.truck.spec.length,
  );

export const formatWeight = ({
  minWeight,
  weight,
}: Pick<LoadSearchRequest, 'minWeight' | 'weight'>): string =>
  formatBounds(
    { min: minWeight, max: weight },
    { end: MAX_TRUCK_WEIGHT, open: MAX_LOADSEARCH_TRUCK_WEIGHT },
    T.common.lbs,
    T.common.truck.spec.weight,
  );

export const MINUTE = 60;
export const HOUR = 3600;

/** The age of a load at a glance: nobody minds the minutes after an hour. */
export const shortStringifyAge = (seconds: number): string => {
  // The checks run from the largest unit down, so each one can assume that the age is below the
  // one before: 7,300 seconds stop at "2h".
  if (seconds >= 8 * HOUR) return '8h+';
  if (seconds >= HOUR) return `${Math.floor(seconds / HOUR)}h`;
  return seconds >= MINUTE ? `${Math.floor(seconds / MINUTE)}m` : `${seconds}s`;
};

export const ratePerMileFormatted = (load: Load): string =>
  displayCurrencyOrNothing(getPricePerMileRate(load), true, { suffix: t(T.common.per_miles_short) });

/**
 * The three dots count towards the length: at 10, seven characters are kept. The length must be at
 * least 3, as a negative end makes slice count from the back of the text.
 */
export const truncString = (text: string, length: number): string => `${text.trim().slice(0, length - 3)}...`;

export const truncStringIfNeeded = (text: string, length: number): string =>
  text.length > length ? truncString(text, length) : text;

/** "1d 2h 5m", "2h 5m", "5m 10s" or "10s", from the largest unit that is not zero. */
export const stringifyDrivingTime = (totalSeconds: number): string => {
  const { days, hours, minutes, seconds } = secondsToTimeObject(totalSeconds);
  // Units below the largest are printed even at zero, so a day and five minutes read "1d 0h 5m".
  // Seconds are left out from an hour on.
  if (days) return `${days}d ${hours}h ${minutes}m`;
  if (hours) return `${hours}h ${minutes}m`;
  return minutes ? `${minutes}m ${seconds}s` : `${seconds}s`;
};
