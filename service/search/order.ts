/*
 * Puts posted loads in the order a request asks for. The requested field picks a function from one
 * table, which gives each load a list of keys; these are compared in turn until two differ, and
 * the load id settles what is left. The criteria are needed too, because deadheads are measured
 * from the searched points. A sort from a request should pass readSortBy first, since sortLoads
 * treats an unknown field as having no keys.
 */
import { type Load, PayRateUnit } from '../../src/util/domain/load';
import { LoadSortCategory, LoadSortDirection } from '../../src/util/domain/searchRequest';
import { milesBetween } from '../../src/util/location/distance';
import type { PostedLoad } from '../data/loads';
import { badRequest } from '../http/errors';
import { type Fields, isRecord } from '../http/fields';
import type { Criteria } from './criteria';

export type SortBy = { field: string; direction: string };

/** A missing number comes last whatever the direction. */
type Key = number | string | undefined;

/**
 * A rate per mile is multiplied out, with the posted mileage before the computed one: 2.5 a mile
 * over 800 miles makes 2000. Other rates are the total already.
 */
const totalPay = ({ rate, mileage, computedMileage }: Load) => {
  if (!rate?.amount) return undefined;
  if (rate.type !== PayRateUnit.PerMile) return rate.amount;
  // Without any mileage the product is 0, which would rank as the lowest pay. Undefined sends the
  // load to the end instead.
  return rate.amount * (mileage || computedMileage || 0) || undefined;
};

/**
 * The posted price per mile goes first, then a rate that is per mile already. Otherwise the amount
 * is spread over the computed miles: 2000 over 800 gives 2.5. No miles gives undefined, which
 * avoids dividing by zero.
 */
const perMile = ({ rate, computedMileage, pricePerMile }: Load) => {
  if (pricePerMile) return pricePerMile;
  if (!rate?.amount) return undefined;
  if (rate.type === PayRateUnit.PerMile) return rate.amount;
  return computedMileage ? rate.amount / computedMileage : undefined;
};

type KeysOf = (posted: PostedLoad, criteria: Criteria) => Key[];

/**
 * Without a searched point the key is undefined for every load, so all tie and the next key
 * decides. Whole miles make near distances tie too: 12.3 and 12.4 both become 12.
 */
const originDeadhead: KeysOf = ({ from }, { origin }) => [
  origin.point && Math.round(milesBetween(origin.point, from)),
];
const destinationDeadhead: KeysOf = ({ to }, { destination }) => [
  destination.point && Math.round(milesBetween(destination.point, to)),
];
const score: KeysOf = ({ broker }) => [broker.credit.score];
const daysToPay: KeysOf = ({ broker }) => [broker.credit.daysToPay];

/**
 * Serves also as the list of permitted fields, as readSortBy accepts only names found here. A new
 * sort category needs an entry before it can be requested.
 */
const keysOf: Record<string, KeysOf> = {
  // City and state decide between loads at the same rounded distance, and do all the work when the
  // search has no point.
  [LoadSortCategory.ORIGIN]: (posted, criteria) => [
    ...originDeadhead(posted, criteria),
    posted.from.city,
    posted.from.state,
  ],
  [LoadSortCategory.ORIGIN_RADIUS]: originDeadhead,
  [LoadSortCategory.DEADHEAD]: originDeadhead,
  [LoadSortCategory.ORIGIN_CITY]: ({ from }) => [from.city],
  [LoadSortCategory.ORIGIN_STATE]: ({ from }) => [from.state],
  [LoadSortCategory.ORIGIN_STATE_CITY]: ({ from }) => [from.state, from.city],
  [LoadSortCategory.ORIGIN_ZIPCODE]: ({ from }) => [from.zipCode],
  [LoadSortCategory.DESTINATION]: (posted, criteria) => [
    ...destinationDeadhead(posted, criteria),
    posted.to.city,
    posted.to.state,
  ],
  [LoadSortCategory.DESTINATION_RADIUS]: destinationDeadhead,
  [LoadSortCategory.DESTINATION_CITY]: ({ to }) => [to.city],
  [LoadSortCategory.DESTINATION_STATE]: ({ to }) => [to.state],
  [LoadSortCategory.DESTINATION_STATE_CITY]: ({ to }) => [to.state, to.city],
  [LoadSortCategory.DESTINATION_ZIPCODE]: ({ to }) => [to.zipCode],
  // A missing or unreadable date parses to NaN, which would upset the comparison; undefined puts
  // it last.
  [LoadSortCategory.PICKUP_DATE]: ({ load }) => [Date.parse(load.pickupDateTime ?? '') || undefined],
  [LoadSortCategory.EQUIPMENT]: ({ load }) => [load.sortEquipCode],
  // Negated, so that ascending means ascending age: the latest post comes first.
  [LoadSortCategory.AGE]: ({ postedAt }) => [-postedAt],
  [LoadSortCategory.ID]: ({ load }) => [load.id],
  // A missing size is an empty text, not undefined, so its place turns with the direction.
  [LoadSortCategory.SIZE]: ({ load }) => [load.loadSize ?? ''],
  [LoadSortCategory.LENGTH]: ({ load }) => [load.length],
  [LoadSortCategory.WEIGHT]: ({ load }) => [load.weight],
  [LoadSortCategory.COMPANY]: ({ broker }) => [broker.name],
  [LoadSortCategory.MILEAGE]: ({ load }) => [load.computedMileage],
  [LoadSortCategory.AMOUNT]: ({ load }) => [totalPay(load)],
  [LoadSortCategory.PRICE_PER_MILE]: ({ load }) => [perMile(load)],
  [LoadSortCategory.CREDIT_RATING]: score,
  [LoadSortCategory.TRANS_CREDIT_RATING]: score,
  [LoadSortCategory.DAYS_TO_PAY]: daysToPay,
  [LoadSortCategory.TRANS_CREDIT_DAYS_TO_PAY]: daysToPay,
  // No keys: the order is by load id, in either direction.
  [LoadSortCategory.MESSAGES_SENT]: () => [],
};

export const readSortBy = (metadata: Fields): SortBy => {
  const { sortBy } = metadata;
  // No sort given means by origin, ascending. One that is given but malformed is refused below.
  if (sortBy == null) return { field: LoadSortCategory.ORIGIN, direction: LoadSortDirection.Asc };
  const { field, direction } = isRecord(sortBy) ? sortBy : {};
  // Inherited names such as "constructor" must not pass as fields, hence `Object.hasOwn`.
  if (typeof field !== 'string' || !Object.hasOwn(keysOf, field))
    throw badRequest(`Loads have no order "${field}".`);
  if (direction !== LoadSortDirection.Asc && direction !== LoadSortDirection.Desc) {
    throw badRequest(`"${direction}" is no direction.`);
  }
  return { field, direction };
};

/**
 * Negative when a comes first. The sign is 1 for ascending and -1 for descending.
 */
const compareKeys = (a: Key, b: Key, sign: number): number => {
  if (a === b) return 0;
  // Returned without the sign, so that descending order does not bring missing values to the
  // front.
  if (a === undefined) return 1;
  if (b === undefined) return -1;
  if (typeof a === 'number' && typeof b === 'number') return (a - b) * sign;
  // Texts, or a text against a number, are compared as text without regard to case.
  const [left, right] = [String(a).toLowerCase(), String(b).toLowerCase()];
  return left === right ? 0 : left > right ? sign : -sign;
};

export const sortLoads = (loads: PostedLoad[], sortBy: SortBy, criteria: Criteria): PostedLoad[] => {
  const sign = sortBy.direction === LoadSortDirection.Desc ? -1 : 1;
  // Keys are worked out once per load, not in each comparison, since some need a distance. The new
  // array also leaves the caller's order untouched.
  const keyed = loads.map(posted => ({ posted, keys: keysOf[sortBy.field]?.(posted, criteria) ?? [] }));
  keyed.sort((a, b) => {
    for (const [index, key] of a.keys.entries()) {
      const order = compareKeys(key, b.keys[index], sign);
      if (order !== 0) return order;
    }
    // Full ties go by ascending id whatever the direction, so the order does not depend on the
    // board's. Ids are compared as numbers.
    return Number(a.posted.load.id) - Number(b.posted.load.id);
  });
  return keyed.map(({ posted }) => posted);
};
