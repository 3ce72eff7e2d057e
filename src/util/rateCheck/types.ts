import type { EquipmentType } from '@/util/domain/equipment';
import type { LocationAddress } from '@/util/location/types';

/** What a lane pays on the market. Dollars; rates are for each mile. */
export type RateCheckResult = {
  avgRatePerMile?: number;
  ratePerMileMin?: number;
  ratePerMileMax?: number;
  linehaulRevenue?: number;
  totalMileage?: number;
  tollCosts?: number;
  fuelCost?: number;
  /** What the fuel cost was worked out with. */
  mpg?: number;
  rateIncludesFuelSurcharge?: boolean;
  /** From 0. */
  month?: number;
};

export type RateCheckAddress = LocationAddress & {
  addressLine1?: string;
  addressLine2?: string;
  country?: string;
};

export type RateCheckRequest = { from: RateCheckAddress; to: RateCheckAddress; equipment: EquipmentType };

export type RateCheckHistoryPoint = {
  avgRatePerMile: number;
  ratePerMileMax?: number;
  ratePerMileMin?: number;
  endDate: string | number;
};

/** Dollars for each mile, and the end of the month in milliseconds. */
export type RatePoint = { rate: number; date: number };

/** Three lines over the same months. */
export type RateCheckHistoryData = {
  averageRatePerMileData: RatePoint[];
  ratePerMileMaxData: RatePoint[];
  ratePerMileMinData: RatePoint[];
  /** The highest of all. */
  maxRatePerMile: number;
};
