import { type Load, PayRateUnit } from '@/util/domain/load';

// A zero stands for a value that is not given.

/** The total pay. */
export const getFlatRateAmount = ({ rate, mileage, computedMileage }: Load): number | undefined => {
  if (!rate?.amount) return undefined;
  if (rate.type !== PayRateUnit.PerMile) return rate.amount;
  const miles = mileage || computedMileage;
  return miles ? rate.amount * miles : undefined;
};

/** Goes by the computed miles alone, so that loads compare. */
export const getPricePerMileRate = ({ pricePerMile, rate, computedMileage }: Load): number | undefined => {
  if (pricePerMile) return pricePerMile;
  if (!rate?.amount) return undefined;
  if (rate.type === PayRateUnit.PerMile) return rate.amount;
  return computedMileage ? rate.amount / computedMileage : undefined;
};

const orZero = (value: number): number => (Number.isNaN(value) ? 0 : value);

export const calculateLinehaulRevenue = (linehaulMileage: number, avgRate: number): number =>
  orZero(linehaulMileage * avgRate);

export const calculateFuelCosts = (fuelMileage = 0, mpgRate = 0, perGal = 0, discount = 0): number => {
  const cost = (fuelMileage / mpgRate) * (perGal - discount);
  return Number.isFinite(cost) ? cost : 0;
};

/** The dispatch fee is an amount, or a percentage of the revenue. */
export const calculateAdditionalCosts = (
  {
    tollCost = 0,
    otherFee = 0,
    dispatchFee = 0,
  }: { tollCost?: number; otherFee?: number; dispatchFee?: number },
  revenue = 0,
  isFeePercentage = false,
): number => orZero(tollCost + otherFee + (isFeePercentage ? (revenue * dispatchFee) / 100 : dispatchFee));
