/*
 * Checks which starting values a trip gets from its load, the market, the fuel price and the
 * tolls, and which source wins when several are known. Each row lists the complete result, so an
 * extra value fails too.
 */
import { type Load, PayRateUnit } from '@/util/domain/load';
import { type TripSeeds, tripSeedsOf } from './seeds';

/**
 * The expected price per gallon follows from these: 400 miles at 6 mpg cost 240, and 240 × 6 / 400
 * is 3.6.
 */
const market = { avgRatePerMile: 2, linehaulRevenue: 810, fuelCost: 240, mpg: 6 };
const posted = (amount: number, type: PayRateUnit) => ({ computedMileage: 400, rate: { amount, type } });

test.each<[string, Partial<Load>, object, TripSeeds]>([
  ['the posted rate goes before the market', posted(1200, PayRateUnit.Flat), { rateCheck: market }, { miles: 400, rate: 1200, costPerGallon: 3.6 }],
  ['a posted rate for each mile stays one', posted(2.5, PayRateUnit.PerMile), { rateCheck: market }, { miles: 400, ratePerMile: 2.5, costPerGallon: 3.6 }],
  ['without one the market counts', { computedMileage: 400 }, { rateCheck: market }, { miles: 400, rate: 810, ratePerMile: 2, costPerGallon: 3.6 }],
  ['its revenue is that of a trip of known miles', {}, { rateCheck: market, fuelPrice: 3.9 }, { ratePerMile: 2, costPerGallon: 3.9 }],
  ['nothing but tolls and fuel is known', { computedMileage: 400 }, { fuelPrice: 3.9, toll: 12 }, { miles: 400, costPerGallon: 3.9, tollCost: 12 }],
])('%s', (_, load, known, seeds) => {
  expect(tripSeedsOf({ id: '1', ...load }, known)).toEqual(seeds);
}); // prettier-ignore
