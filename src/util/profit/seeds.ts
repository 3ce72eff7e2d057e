import { type Load, PayRateUnit } from '@/util/domain/load';
import type { RateCheckResult } from '@/util/rateCheck/types';

/** What is known about a load's trip. Dollars and miles. */
export type TripSeeds = {
  miles?: number;
  /** For the whole trip. */
  rate?: number;
  ratePerMile?: number;
  costPerGallon?: number;
  tollCost?: number;
};

type Known = { rateCheck?: RateCheckResult; fuelPrice?: number; toll?: number };

/** What the poster pays goes before what the market does. */
const ratesOf = ({ rate, computedMileage, rateCheck: own }: Load, market?: RateCheckResult): TripSeeds => {
  if (rate?.amount) {
    return rate.type === PayRateUnit.PerMile ? { ratePerMile: rate.amount } : { rate: rate.amount };
  }
  return {
    rate: computedMileage ? market?.linehaulRevenue : undefined,
    ratePerMile: own?.avgRatePerMile ?? market?.avgRatePerMile,
  };
};

export const tripSeedsOf = (load: Load, { rateCheck, fuelPrice, toll }: Known): TripSeeds => {
  const miles = load.computedMileage ?? undefined;
  const { fuelCost, mpg } = rateCheck ?? {};
  return {
    miles,
    ...ratesOf(load, rateCheck),
    costPerGallon: miles && fuelCost && mpg ? (fuelCost * mpg) / miles : fuelPrice,
    tollCost: toll,
  };
};
