/*
 * Turns a load and its optional route info into the texts of the first card, without touching the
 * store. Missing values end as a dash or, for rates per mile, as an empty string.
 */
import { T, t } from '@/i18n/t';
import type { RouteInfo } from '@/store/loadDetails/types';
import { formatSecondsToDuration } from '@/util/date/duration';
import type { Load } from '@/util/domain/load';
import { mapEquipmentsToCode } from '@/util/equipment/text';
import { getFlatRateAmount, getPricePerMileRate } from '@/util/load/rate';
import { formatNumberOrDash } from '@/util/load/text';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { displayCurrencyOrDash } from '@/util/number/currency';

/**
 * Gives an empty string for no rate, where the other figures show a dash.
 */
const perMile = (rate?: number) =>
  rate ? displayCurrencyOrDash(rate, true, { suffix: t(T.common.per_miles_short) }) : '';

/** The figures of a load as its first card shows them. A zero stands for a value that is not given. */
export const figuresOf = (load: Load, routeInfo?: RouteInfo) => {
  const { rateCheck, computedMileage, equipments, loadSize, length, weight } = load;
  // A total of 0 falls through to the computed mileage, which a nullish check would not do.
  const miles = rateCheck?.totalMileage || computedMileage;
  const averageRate = rateCheck?.avgRatePerMile;
  const postedPerMile = getPricePerMileRate(load);
  // The revenue needs both miles and a rate: 1234 miles at 2 give $2,468.00. hasRate follows the
  // rate per mile, so it can be true while postedRate is a dash. Distance keeps its unit beside a
  // dash, but length and weight drop theirs.
  return {
    postedRate: displayCurrencyOrDash(getFlatRateAmount(load), false),
    postedPerMile: perMile(postedPerMile),
    hasRate: Boolean(postedPerMile),
    averageRevenue: displayCurrencyOrDash(miles && averageRate ? miles * averageRate : undefined),
    averagePerMile: perMile(averageRate),
    distance: `${formatNumberOrDash(computedMileage || undefined)} ${t(T.common.miles_short)}`,
    drivingTime: routeInfo?.driveTime ? formatSecondsToDuration(routeInfo.driveTime) : NO_INFORMATION_SYMBOL,
    trailer: (equipments?.length && mapEquipmentsToCode(equipments)) || NO_INFORMATION_SYMBOL,
    loadSize: loadSize || NO_INFORMATION_SYMBOL,
    length: formatNumberOrDash(length || undefined, ` ${t(T.common.feet)}`),
    weight: formatNumberOrDash(weight || undefined, ` ${t(T.common.lbs)}`),
  };
};
