/*
 * Carries a truck post between three shapes: the truck or stored post it starts from, the values a
 * form edits, and the record for the service. Values begin as initialValues or come from valuesOf,
 * and withTruck lays a chosen truck over them; placesOf and upcomingDates recover the trip, which
 * is kept apart from the values. Ask areFieldsValid before updateFrom or newPostFrom, because
 * those two convert without checking and fill gaps with defaults such as an empty truckId.
 */
import { T, t } from '@/i18n/t';
import { getDeviceId } from '@/platform/deviceId';
import type { OriginAndDestination } from '@/store/searchForm/types';
import { filterPastDates } from '@/util/date/fromNow';
import { serverRFCDateToYYYYMMDDAndSortChronologically } from '@/util/date/serverDates';
import { EquipmentType } from '@/util/domain/equipment';
import { LoadSize } from '@/util/domain/load';
import { supportsRadius } from '@/util/domain/searchRequest';
import {
  MAX_PLUS_TRUCK_LENGTH,
  MAX_PLUS_TRUCK_WEIGHT,
  type Truck,
  type TruckAvailability,
  TruckAvailabilityStatus,
  TruckAvailabilityType,
} from '@/util/domain/truck';
import {
  convertBaseLocationToLoadLocation,
  convertBaseLocationToServerBaseLocation,
  convertLoadLocationToBaseLocation,
  convertOriginLocationToBaseLocation,
} from '@/util/location/convert';
import { ANYWHERE_LOCATION, type LoadLocation } from '@/util/location/types';
import { blocking, combineValidators, validator } from '@/util/validation/validator';

/** What the user says about the truck; where it stands and goes lies beside it. */
export type TruckPostValues = {
  truckId?: string;
  equipmentType?: EquipmentType;
  /**
   * Stays with the form: updateFrom takes it out of the record.
   */
  displayName?: string;
  /** Pounds and feet; the last stop of the slider means "more than". */
  weight: number;
  length: number;
  size: LoadSize;
  anonymous: boolean;
  /** Dollars per mile, as typed. */
  minRate: string;
};

/**
 * Inclusive: 99.99 passes validateDesiredRate, 100 gets the message.
 */
export const MAX_DESIRED_RATE = 99.99;

/**
 * Names no truck, so a fresh form is not valid until withTruck supplies a truckId.
 */
export const initialValues: TruckPostValues = {
  weight: MAX_PLUS_TRUCK_WEIGHT,
  length: MAX_PLUS_TRUCK_LENGTH,
  size: LoadSize.TL,
  anonymous: false,
  minRate: '',
};

/**
 * Replaces what depends on the truck and leaves size, anonymous and minRate as they were. With ||,
 * a stored size of 0 counts as missing, like undefined, and becomes the "more than" stop.
 */
export const withTruck = (values: TruckPostValues, truck: Truck): TruckPostValues => ({
  ...values,
  truckId: truck.id,
  equipmentType: truck.equipmentType,
  displayName: truck.displayName,
  weight: truck.defaultWeight || MAX_PLUS_TRUCK_WEIGHT,
  length: truck.defaultLength || MAX_PLUS_TRUCK_LENGTH,
});

/** A post holds all that its form needs. */
export const valuesOf = (post: TruckAvailability): TruckPostValues => ({
  truckId: post.truckId,
  equipmentType: post.equipmentType,
  displayName: post.displayName,
  weight: post.weight || MAX_PLUS_TRUCK_WEIGHT,
  length: post.length || MAX_PLUS_TRUCK_LENGTH,
  size: post.size ?? LoadSize.TL,
  anonymous: post.anonymous ?? false,
  minRate: post.minRate ? String(post.minRate) : '',
});

/** "YYYY-MM-DD", from today on: a post that is over needs new days. */
export const upcomingDates = (dates: readonly string[] = []): string[] =>
  filterPastDates(serverRFCDateToYYYYMMDDAndSortChronologically(dates));

/**
 * Reads the first destination only, matching updateFrom, which writes a list of one. A post
 * without an origin, as updateFrom builds for real time, keeps it undefined.
 */
export const placesOf = ({
  originLocation,
  destinationLocations,
}: TruckAvailability): OriginAndDestination => ({
  origin: originLocation && convertBaseLocationToLoadLocation(originLocation),
  destination: convertBaseLocationToLoadLocation(destinationLocations?.[0]) ?? ANYWHERE_LOCATION,
});

const { minRate: rateTexts } = T.common.postTruck;

/** Nothing is fine: the rate is a wish. */
export const validateDesiredRate = combineValidators(
  blocking(
    validator(
      text => text.trim() === '' || (/^(\d+\.?\d*|\.\d+)$/.test(text.trim()) && Number(text) > 0),
      () => t(T.common.errors.requiredPrice),
    ),
  ),
  validator(
    text => Number(text) <= MAX_DESIRED_RATE,
    () => t(rateTexts.maxError, { max: MAX_DESIRED_RATE }),
  ),
);

/** A truck stands at one place: in a state or anywhere no broker would find it. */
export const canStandAt = (location?: LoadLocation) => Boolean(location) && supportsRadius(location);

export type PostedTrip = OriginAndDestination & { dates: readonly string[] };

export const areFieldsValid = (
  { truckId, minRate }: TruckPostValues,
  { origin, destination, dates }: PostedTrip,
  isRealTime: boolean,
) => {
  // A real-time post passes without an origin, which updateFrom leaves out anyway, and without
  // dates. An empty minRate meets both rate checks: the first allows it, and Number('') is 0,
  // below the maximum.
  const fields = {
    origin: isRealTime || canStandAt(origin),
    destination: Boolean(destination),
    dates: isRealTime || dates.length > 0,
    truckId: Boolean(truckId),
    minRate: validateDesiredRate(minRate).isValid,
  };
  // Each flag counts here, so a check added to fields also holds back allValid.
  return { fields, allValid: Object.values(fields).every(Boolean) };
};

/** What a new post and a change have in common on their way to the service. */
export const updateFrom = (
  { truckId = '', displayName: _, equipmentType = EquipmentType.None, minRate, ...values }: TruckPostValues,
  { origin, destination, dates }: PostedTrip,
  isRealTime: boolean,
) => ({
  ...values,
  truckId,
  equipmentType,
  dates: [...dates],
  originLocation: isRealTime
    ? undefined
    : convertBaseLocationToServerBaseLocation(convertOriginLocationToBaseLocation(origin)),
  destinationLocations: [
    convertBaseLocationToServerBaseLocation(convertLoadLocationToBaseLocation(destination)),
  ],
  minRate: minRate.trim() === '' ? null : Number(minRate),
  status: TruckAvailabilityStatus.Active,
});

/**
 * Adds to updateFrom what is fixed when a post is created. With isRealTime the post is Dynamic,
 * has no origin and carries this device's id; otherwise it is Static and trackingDeviceId is
 * undefined.
 */
export const newPostFrom = (
  values: TruckPostValues,
  trip: PostedTrip,
  isRealTime: boolean,
): TruckAvailability => ({
  ...updateFrom(values, trip, isRealTime),
  type: isRealTime ? TruckAvailabilityType.Dynamic : TruckAvailabilityType.Static,
  trackingDeviceId: isRealTime ? getDeviceId() : undefined,
});
