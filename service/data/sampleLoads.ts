/*
 * Defines loads that each show one unusual state, and gives each a fixed id. A sample holds only
 * what sets it apart; `sampleLoads` adds the shared origin and equipment. The ids and the list
 * both follow the key order of `samples`, so a sample inserted in the middle renumbers all that
 * come after it. Pickup dates are worked out once, when the module loads.
 */
import { EquipmentType } from '../../src/util/domain/equipment';
import {
  ExtraStopLocationType,
  LoadRateNegotiationsStatus,
  LoadSize,
  ParadeActions,
  PayRateUnit,
} from '../../src/util/domain/load';
import { dayFromToday, serverDate } from './dates';
import type { LoadWish } from './loads';

const stop = (city: string, state: string) => ({
  type: ExtraStopLocationType.CityState,
  address: { city, state, zipCode: '' },
});

/** One load of each odd kind, all out of Dallas, for whoever builds or tests a screen. */
const samples = {
  flatRate: {
    to: 'Memphis, TN',
    load: { rate: { amount: 1250, type: PayRateUnit.Flat }, pricePerMile: undefined },
  },
  perMileRate: {
    to: 'Atlanta, GA',
    load: { rate: { amount: 2.4, type: PayRateUnit.PerMile }, pricePerMile: undefined, mileage: 0 },
  },
  withoutRate: { to: 'Denver, CO', load: { rate: undefined, pricePerMile: undefined } },
  severalPickupDays: {
    to: 'Chicago, IL',
    load: {
      pickupDateTime: serverDate(dayFromToday(1, 8 * 60)),
      pickupDateTimes: [1, 2, 4].map(day => serverDate(dayFromToday(day, 8 * 60))),
    },
  },
  moreStopsThanListed: {
    to: 'Nashville, TN',
    load: { numberOfStops: 3, extraStops: [stop('Texarkana', 'AR'), stop('Little Rock', 'AR')] },
  },
  parade: { to: 'Houston, TX', load: { parade: { actions: [ParadeActions.Bid] } } },
  bookOnline: {
    to: 'Tulsa, OK',
    load: { vHub: { url: 'https://booking.example/loads/4821' }, dispatchPhone: undefined },
  },
  team: { to: 'Seattle, WA', load: { teamDriving: true } },
  withoutPhone: { to: 'San Antonio, TX', load: { dispatchPhone: undefined } },
  withoutPoster: { to: 'El Paso, TX', load: { poster: undefined, dispatchName: undefined } },
  openForBids: {
    to: 'Kansas City, MO',
    load: { rateNegotiations: { status: LoadRateNegotiationsStatus.Enabled, numberOfBids: 0 } },
  },
  withTwoBids: {
    to: 'Oklahoma City, OK',
    load: { rateNegotiations: { status: LoadRateNegotiationsStatus.Enabled, numberOfBids: 2 } },
  },
  /** Found by a search, but its details are refused. */
  forbidden: { to: 'Lubbock, TX' },
  partial: { to: 'Laredo, TX', load: { loadSize: LoadSize.LTL, length: 12, weight: 4200 } },
} satisfies Record<string, LoadWish>;

/**
 * `satisfies` keeps the exact keys of `samples`, so a misspelt name in `sampleLoadIds` fails to
 * compile.
 */
type SampleName = keyof typeof samples;

const names = Object.keys(samples) as SampleName[];

/**
 * Numbers run on from the first: `flatRate` is "48100001" and `parade`, the sixth, is "48100006".
 */
export const sampleLoadIds = Object.fromEntries(
  names.map((name, index) => [name, String(48_100_001 + index)]),
) as Record<SampleName, string>;

export const sampleLoads: readonly (readonly [string, LoadWish])[] = names.map(name => {
  // The wish is spread last, so a sample may replace the origin or the equipment. The spread is
  // shallow: `load` passes through as it stands, with its explicit `undefined` members.
  const wish: LoadWish = samples[name];
  return [sampleLoadIds[name], { from: 'Dallas, TX', equipment: EquipmentType.Van, ...wish }];
});
