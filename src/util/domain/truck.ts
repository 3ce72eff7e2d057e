import type { ServerBaseLocation } from '@/util/location/types';
import type { EquipmentType } from './equipment';
import type { LoadSize } from './load';

// Feet.
export const MIN_TRUCK_LENGTH = 10;
export const MAX_TRUCK_LENGTH = 53;
export const lengthDomain: [number, number] = [MIN_TRUCK_LENGTH, MAX_TRUCK_LENGTH];
/** More than 53: never sent to the service. */
export const MAX_PLUS_TRUCK_LENGTH = 54;
export const MIN_LOADSEARCH_TRUCK_LENGTH = 0;

// Pounds.
export const MIN_TRUCK_WEIGHT = 1_000;
export const MAX_TRUCK_WEIGHT = 48_000;
export const weightDomain: [number, number] = [MIN_TRUCK_WEIGHT, MAX_TRUCK_WEIGHT];
/** More than 48,000 on trucks and truck posts: never sent to the service. */
export const MAX_PLUS_TRUCK_WEIGHT = 49_000;
export const MIN_LOADSEARCH_TRUCK_WEIGHT = 0;
/** More than 48,000 in a load search, which counts by the pound. */
export const MAX_LOADSEARCH_TRUCK_WEIGHT = 48_001;

export const MAX_TRUCK_NAME_LENGTH = 30;

export const INITIAL_TRUCK_AVAILABILITY_LIMIT = 20;
export const TRUCK_AVAILABILITY_LIMIT_APPENDING = 10;

export enum InternalTruckStatus {
  Online = 'Online',
  Offline = 'Offline',
}

export enum TruckAvailabilityType {
  /** For given dates. */
  Static = 'Static',
  /** Follows the phone. */
  Dynamic = 'Dynamic',
}

export enum TruckAvailabilityStatus {
  Inactive = 'Inactive',
  Active = 'Active',
  Deleted = 'Deleted',
  Expired = 'Expired',
  UIR = 'UIR',
}

/** Values of the query key `types` of the post list. */
export enum Types {
  Static = 'Static',
  Dynamic = 'Dynamic',
}

/** Values of the query key `statuses` of the post list. */
export enum Statuses {
  Expired = 'Expired',
  Active = 'Active',
}

export enum PostsFilter {
  RealTimePosts = 'real-time',
  ScheduledPosts = 'scheduled',
  ExpiredPosts = 'expired',
}

export enum FMCSAAuthorityStatus {
  Active = 'Active',
  Inactive = 'Inactive',
  None = 'None',
}

/** Service error codes. */
export enum SaveTruckError {
  DuplicateName = 4090036,
}
export enum UpdateTruckError {
  DuplicateName = 4090036,
}

/** Bare HTTP statuses. */
export enum DeleteTruckError {
  TruckInUse = 409,
}
export enum PostTruckAvailabilityError {
  TruckInUse = 409,
}

export type Truck = {
  /** Absent before the first save. */
  id?: string;
  displayName: string;
  equipmentType: EquipmentType;
  /** Feet. */
  defaultLength?: number;
  /** Pounds. */
  defaultWeight?: number;
  status?: InternalTruckStatus;
  /** Chosen by the user, also when the choice is "more than", which the service keeps as no value. */
  lengthIsSet?: boolean;
  weightIsSet?: boolean;
};

export type TruckAvailability = {
  id?: string;
  /** Empty when no truck is chosen. */
  truckId: string;
  displayName?: string;
  equipmentType: EquipmentType;
  /** Absent on a real-time post. */
  originLocation?: ServerBaseLocation;
  destinationLocations: ServerBaseLocation[];
  dates: string[];
  length?: number;
  weight?: number;
  size?: LoadSize;
  type: TruckAvailabilityType;
  status: TruckAvailabilityStatus;
  /** Only on a real-time post. */
  trackingDeviceId?: string;
  anonymous?: boolean;
  /** Dollars per mile; null when the user gave none. */
  minRate?: number | null;
};
