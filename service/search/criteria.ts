/*
 * Turns a raw search request into typed criteria and tells how a posted load compares with them.
 * The request is read once, and what cannot be used is refused with a bad request before any load
 * is looked at. A comparison has two stages: hard conditions put a load out of the question, then
 * the softer ones it misses are listed. A match is a load with nothing in that list, so exact and
 * similar searches share the same rules. Marks and load data are looked up per user at comparison
 * time, so the same criteria can give two users different loads.
 */
import { CompanyCategory } from '../../src/util/domain/business';
import { EquipmentType } from '../../src/util/domain/equipment';
import { LoadFields, LoadRateNegotiationsStatus, LoadSize, LoadStatus } from '../../src/util/domain/load';
import { CA_PROVINCES, type Geolocation, LocationType, STATES } from '../../src/util/domain/region';
import { CompanyFilterType } from '../../src/util/domain/searchRequest';
import { milesBetween } from '../../src/util/location/distance';
import { DEFAULT_LOAD_SEARCH_RADIUS } from '../../src/util/location/types';
import type { User } from '../data/accounts';
import { isoDay } from '../data/dates';
import type { PostedLoad } from '../data/loads';
import { cityOf, type Place, zipOf } from '../data/places';
import { badRequest } from '../http/errors';
import {
  type Fields,
  flag,
  isRecord,
  number,
  optionalNumber,
  optionalText,
  text,
  texts,
} from '../http/fields';
import { loadDataOf, marksOn } from './userData';

/** Where a search looks: within some miles of a point, in some states, or everywhere. */
export type Area = { point?: Geolocation; radius: number; states?: readonly string[] };

/**
 * An empty list of states fits no place, while a missing list fits every place. isWithin depends
 * on that difference.
 */
const NOWHERE: Area = { radius: 0, states: [] };

/**
 * Each kind of location ends in one of three shapes: a point with a radius, a list of states, or
 * neither, which means everywhere. The name is only used in the error messages.
 */
const readArea = (value: unknown, name: string): Area => {
  // No location is no restriction. Without a point the radius is not looked at, so 0 does not
  // narrow anything.
  if (value == null) return { radius: 0 };
  if (!isRecord(value)) throw badRequest(`"${name}" must be a location.`);
  // With `||` a radius of 0 takes the default too, not just a missing one.
  const radius = optionalNumber(value, 'radius') || DEFAULT_LOAD_SEARCH_RADIUS;
  const states = texts(value, 'states');
  // A city or zip code that is not found gives an area without any place, not an error. Falling
  // back to no point and no states would mean everywhere instead.
  const around = (point: Place | undefined): Area => (point ? { point, radius } : NOWHERE);
  switch (value.type) {
    case LocationType.ANY:
    case LocationType.NONE:
      return { radius: 0 };
    case LocationType.ANY_US:
      return { radius: 0, states: STATES };
    case LocationType.ANY_CA:
      return { radius: 0, states: CA_PROVINCES };
    case LocationType.STATE:
      // Without this check the empty list would quietly fit no load at all.
      if (states.length === 0) throw badRequest(`"${name}" names no state.`);
      return { radius: 0, states };
    case LocationType.CITY:
      return around(cityOf(text(value, 'city'), states[0] ?? ''));
    case LocationType.ZIP:
      // The zip code decides. City and first state are only tried when the zip code is not found.
      return around(
        zipOf(text(value, 'zipCode')) ?? cityOf(optionalText(value, 'city') ?? '', states[0] ?? ''),
      );
    case LocationType.GEOLOCATION:
      // The coordinates are used as given, with no lookup, so this kind cannot end in NOWHERE.
      return {
        point: { latitude: number(value, 'latitude'), longitude: number(value, 'longitude') },
        radius,
      };
    default:
      throw badRequest(`"${name}" has an unknown kind.`);
  }
};

/**
 * A point takes precedence over states, and the radius is inclusive: at a radius of 100, a place
 * exactly 100 miles away is still within.
 */
const isWithin = ({ point, radius, states }: Area, place: Place) =>
  point ? milesBetween(point, place) <= radius : !states || states.includes(place.state);

/** Close enough for a similar load. */
const isNear = (area: Area, place: Place) =>
  isWithin(area.point ? { ...area, radius: area.radius * 1.5 + 50 } : area, place);

/**
 * Low and high end, both inclusive. An undefined end is open.
 */
type Range = readonly [number | undefined, number | undefined];

/**
 * A high end of 0 counts as not given, whereas a low end of 0 stays. A request with "minWeight" 0
 * and "weight" 0 therefore accepts 0 and everything above it.
 */
const readRange = (fields: Fields, low: string, high: string): Range => [
  optionalNumber(fields, low),
  optionalNumber(fields, high) || undefined,
];

/**
 * A missing low end becomes 0, not minus infinity, so negative values only fit where a low end is
 * given, as for the longitudes of the box.
 */
const isInRange = ([low = 0, high = Infinity]: Range, value: number) => value >= low && value <= high;

/**
 * Anything but an object means no box. Once there is an object, all four edges are read as
 * required numbers.
 */
const readBox = (value: unknown) =>
  isRecord(value)
    ? {
        latitude: [number(value, 'minLatitude'), number(value, 'maxLatitude')] as const,
        longitude: [number(value, 'minLongitude'), number(value, 'maxLongitude')] as const,
      }
    : undefined;

/**
 * An empty result means any equipment, which is how differencesOf reads it.
 */
const readEquipment = (request: Fields): string[] => {
  const types = texts(request, 'equipmentTypes');
  // `Object.hasOwn` keeps inherited names such as "toString" from passing as equipment types.
  const unknown = types.find(type => !Object.hasOwn(EquipmentType, type));
  if (unknown) throw badRequest(`There is no equipment type "${unknown}".`);
  // The type for all lifts the restriction even when it stands beside others.
  return types.includes(EquipmentType.All) ? [] : types;
};

/**
 * Undefined stands for every company. The name is lower-cased here because isNameIn only lowers
 * the broker's side.
 */
const readCompany = (value: unknown) =>
  isRecord(value)
    ? {
        kind: optionalText(value, 'types'),
        name: optionalText(value, 'name')?.toLowerCase(),
        ids: texts(value, 'companyIds'),
        isOnboarded: flag(value, 'isOnboarded'),
      }
    : undefined;

/**
 * Loads without a length or weight are let in unless the request says false. Size and pickup dates
 * are not checked here: an unknown one raises no error and simply fits no load. Stored searches
 * are read through this function again for each alert, so a stored request must stay readable by
 * it.
 */
export const readCriteria = (request: Fields) => ({
  origin: readArea(request.origin, 'origin'),
  destination: readArea(request.destination, 'destination'),
  box: readBox(request.originLatLongBounds),
  pickupDates: texts(request, 'pickupDates'),
  equipment: readEquipment(request),
  specifications: texts(request, 'equipmentSpecifications'),
  size: optionalText(request, 'loadSize'),
  length: readRange(request, 'minLength', 'length'),
  weight: readRange(request, 'minWeight', 'weight'),
  withoutLength: flag(request, 'includeLoadsWithoutLength') ?? true,
  withoutWeight: flag(request, 'includeLoadsWithoutWeight') ?? true,
  mileage: readRange(request, 'minMileage', 'maxMileage'),
  age: readRange(request, 'minAge', 'maxAge'),
  creditScore: readRange(request, 'minTransCreditRating', 'maxTransCreditRating'),
  daysToPay: readRange(request, 'minTransCreditDaysToPay', 'maxTransCreditDaysToPay'),
  company: readCompany(request.company),
  isOnboarded: flag(request, 'isOnboarded'),
  isFavorite: flag(request, 'isFavoriteBroker'),
  hasCommodity: flag(request, 'hasCommodity'),
  hasRate: flag(request, 'hasRate'),
  hasTeam: flag(request, 'hasTeam'),
  hasBidding: flag(request, 'hasBidding'),
  hasMessaging: flag(request, 'hasMessaging'),
});

export type Criteria = ReturnType<typeof readCriteria>;

/**
 * A broker that is also a carrier counts as a carrier here and still passes the filter for
 * brokers.
 */
const carriers = [CompanyCategory.BrokerCarrier, CompanyCategory.CarrierTL, CompanyCategory.CarrierLTL];

/**
 * A company without a category passes as a broker, but neither as a shipper nor as a carrier.
 */
const isOfKind = (kind: string | undefined, category: CompanyCategory | undefined) => {
  if (kind === CompanyFilterType.Shipper) return category === CompanyCategory.ShipperManufacturer;
  if (kind === CompanyFilterType.Carrier) return category !== undefined && carriers.includes(category);
  // True for no kind or an unknown kind. For brokers only shippers are turned away, so plain
  // carriers pass as well.
  return kind !== CompanyFilterType.Broker || category !== CompanyCategory.ShipperManufacturer;
};

const isFromWantedCompany = ({ company }: Criteria, { broker }: PostedLoad, isOnboarded: boolean) => {
  if (!company) return true;
  // Ids take precedence: when there are some, the name is ignored, even if it would fit.
  const isNamed =
    company.ids.length > 0 ? company.ids.includes(broker.id) : isNameIn(company.name, broker.name);
  // The flag only asks for something when it is true; false does not ask for companies that are
  // not onboarded.
  return isNamed && isOfKind(company.kind, broker.category) && (!company.isOnboarded || isOnboarded);
};

/**
 * Part of the name is enough, and no wanted name fits every broker.
 */
const isNameIn = (wanted: string | undefined, name: string) => !wanted || name.toLowerCase().includes(wanted);

/** What no similar load may miss either. */
const isPossible = (user: User, criteria: Criteria, posted: PostedLoad): boolean => {
  const { load, broker, from, postedAt } = posted;
  const { box } = criteria;
  const marks = marksOn(user, broker.id);
  // One entry can carry several specifications in one text, split at comma and space. Those of all
  // entries are pooled, so it does not matter which equipment has the wanted one.
  const specifications = (load.equipments ?? []).flatMap(
    entry => entry.equipmentSpecifications?.split(', ') ?? [],
  );
  // Each flag restricts only when true, so false for "hasRate" does not ask for loads without a
  // rate. One wanted specification is enough. Age is in seconds and taken from the clock at each
  // call: a load posted two hours ago has 7200, and it can leave the range between two pages.
  return (
    load.status === LoadStatus.Online &&
    !loadDataOf(user).get(load.id)?.isHidden &&
    !marks.hiddenBroker &&
    (!box || (isInRange(box.latitude, from.latitude) && isInRange(box.longitude, from.longitude))) &&
    isFromWantedCompany(criteria, posted, marks.onboarded) &&
    (!criteria.isOnboarded || marks.onboarded) &&
    (!criteria.isFavorite || marks.favoriteBroker) &&
    (!criteria.hasCommodity || Boolean(load.commodity)) &&
    (!criteria.hasRate || Boolean(load.rate?.amount)) &&
    (!criteria.hasTeam || load.teamDriving === true) &&
    (!criteria.hasBidding || load.rateNegotiations?.status === LoadRateNegotiationsStatus.Enabled) &&
    (!criteria.hasMessaging || load.conversation?.canInitiateConversation === true) &&
    (criteria.specifications.length === 0 ||
      criteria.specifications.some(name => specifications.includes(name))) &&
    isInRange(criteria.age, (Date.now() - postedAt) / 1000) &&
    isInRange(criteria.creditScore, broker.credit.score) &&
    isInRange(criteria.daysToPay, broker.credit.daysToPay)
  );
};

/**
 * The fields the load misses, and the load's own equipment types if none of them was wanted.
 */
export type Differences = { fields: LoadFields[]; equipments: string[] };

/** In what a load differs from the search: nothing for a match; undefined when it is out of the question. */
export const differencesOf = (
  user: User,
  criteria: Criteria,
  posted: PostedLoad,
): Differences | undefined => {
  // The origin is a hard limit as well, only wider: with a radius of 100 miles, loads up to 100 *
  // 1.5 + 50 = 200 miles away go on, and those beyond 100 get Origin as a miss. A list of states
  // is not widened.
  if (!isPossible(user, criteria, posted) || !isNear(criteria.origin, posted.from)) return undefined;
  const { load, from, to } = posted;
  // A value of 0 counts as missing, so the flag for loads without a value decides, not the range.
  const fits = (range: Range, value: number | undefined, withoutValue: boolean) =>
    value ? isInRange(range, value) : withoutValue;
  // The record type demands an entry for every load field, so a new field does not compile until
  // it is handled here. The destination has no outer limit as the origin has. A load without
  // pickup dates misses as soon as dates are wanted, and a missing mileage counts as 0.
  const misses: Record<LoadFields, boolean> = {
    Origin: !isWithin(criteria.origin, from),
    Destination: !isWithin(criteria.destination, to),
    PickupDate:
      criteria.pickupDates.length > 0 &&
      !load.pickupDateTimes?.some(date => criteria.pickupDates.includes(isoDay(date))),
    Length: !fits(criteria.length, load.length, criteria.withoutLength),
    Weight: !fits(criteria.weight, load.weight, criteria.withoutWeight),
    Mileage: !isInRange(criteria.mileage, load.computedMileage ?? 0),
    Size: Boolean(criteria.size) && criteria.size !== LoadSize.None && criteria.size !== load.loadSize,
  };
  const types = (load.equipments ?? []).flatMap(entry => entry.equipmentType ?? []);
  // One wanted type among all entries of the load is enough.
  const isEquipped = criteria.equipment.length === 0 || types.some(type => criteria.equipment.includes(type));
  return {
    fields: Object.values(LoadFields).filter(field => misses[field]),
    equipments: isEquipped ? [] : types,
  };
};

/**
 * Undefined must not be taken for an empty list of differences: the first is out of the question,
 * the second is a match.
 */
export const isMatch = (user: User, criteria: Criteria, posted: PostedLoad): boolean => {
  const differences = differencesOf(user, criteria, posted);
  return differences !== undefined && differences.fields.length + differences.equipments.length === 0;
};
