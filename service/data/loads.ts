/*
 * Makes up loads and keeps them on a board. createLoad settles the route first, since the miles
 * decide the dates, the rate and team driving, then picks the kind of freight, the broker and one
 * of the broker's contacts. A wish fixes single choices and leaves the rest to chance. The result
 * has no revision yet: the board's put gives it one on storing it, and change goes through put
 * again, so the number tells which loads changed later.
 */
import { EquipmentCode, type EquipmentType } from '../../src/util/domain/equipment';
import {
  ExtraStopLocationType,
  type Load,
  LoadRateNegotiationsStatus,
  LoadSize,
  LoadStatus,
  PayRateUnit,
} from '../../src/util/domain/load';
import { LocationType } from '../../src/util/domain/region';
import { milesBetween } from '../../src/util/location/distance';
import type { Broker } from './companies';
import { dayFromToday, serverDate } from './dates';
import { freight, hubs, loadNotes, marketRate } from './freight';
import { type Place, placeNamed, roadMiles } from './places';
import type { Random } from './random';

export type PostedLoad = {
  /** Without what depends on who asks and when. */
  load: Load;
  broker: Broker;
  from: Place;
  to: Place;
  /** Milliseconds. */
  postedAt: number;
  /** The board's count of changes when this load last changed. */
  revision: number;
};

export type LoadWish = {
  from?: string;
  to?: string;
  equipment?: EquipmentType;
  /** Seconds since posting. */
  age?: number;
  /** Members that replace the made-up ones. */
  load?: Partial<Load>;
};

const baseLocation = (place: Place) => ({
  type: LocationType.CITY,
  address: { city: place.city, state: place.state, zipCode: place.zipCode },
});

const pickHub = (random: Random) => placeNamed(random.weighted(hubs));

/**
 * Draws again until the two lie at least 60 miles apart, which also rules out the same hub and
 * pairs such as Dallas and Fort Worth.
 */
const pickDestination = (random: Random, from: Place): Place => {
  const to = pickHub(random);
  return milesBetween(from, to) < 60 ? pickDestination(random, from) : to;
};

/** In thousands of pounds; a part of them is exact to the hundred. */
const weightWithin = (random: Random, [low, high]: readonly [number, number]) =>
  Math.min(
    random.between(low, high) * 1000 + (random.chance(0.3) ? random.between(0, 9) * 100 : 0),
    high * 1000,
  );

const rateOf = (random: Random, equipment: string, miles: number): Pick<Load, 'rate' | 'pricePerMile'> => {
  // Some loads name no price; the empty object leaves both members out.
  if (random.chance(0.22)) return {};
  const perMile = marketRate(equipment, miles) * (0.82 + random.next() * 0.4);
  if (random.chance(0.15)) {
    // Rounds to 5 cents: 2.33 * 20 = 46.6, rounded to 47, gives 2.35.
    const amount = Math.round(perMile * 20) / 20;
    return { rate: { amount, type: PayRateUnit.PerMile }, pricePerMile: amount };
  }
  // Rounds to 25 dollars: 2.33 * 600 = 1398 becomes 1400. The price per mile is then worked out
  // from the rounded amount, so the two agree.
  const amount = Math.round((perMile * miles) / 25) * 25;
  return {
    rate: { amount, type: PayRateUnit.Flat },
    pricePerMile: Math.round((amount / miles) * 100) / 100,
  };
};

const datesOf = (random: Random, miles: number) => {
  const first = random.weighted([[0, 5], [1, 7], [2, 5], [3, 3], [4, 2], [6, 1], [9, 1]] as const); // prettier-ignore
  const minutes = random.chance(0.4) ? random.between(12, 30) * 30 : 0;
  const count = random.chance(0.15) ? random.between(2, 3) : 1;
  const pickups = Array.from({ length: count }, (_, day) => serverDate(dayFromToday(first + day, minutes)));
  // 550 miles a day, counted from the first pickup and at least one day: 1200 miles take 3 days.
  const arrival = first + Math.max(1, Math.ceil(miles / 550));
  return {
    pickupDateTime: pickups[0],
    pickupDateTimes: pickups,
    ...(random.chance(0.7) && {
      deliveryDateTime: serverDate(dayFromToday(arrival, random.between(14, 31) * 30)),
    }),
  };
};

/**
 * Four in ten loads take bids, and about half of those have none yet.
 */
const bidsOf = (random: Random): Load['rateNegotiations'] =>
  random.chance(0.4)
    ? {
        status: LoadRateNegotiationsStatus.Enabled,
        numberOfBids: random.chance(0.5) ? 0 : random.between(1, 6),
      }
    : { status: LoadRateNegotiationsStatus.Disabled, numberOfBids: 0 };

const stopsOf = (random: Random, from: Place, to: Place): Pick<Load, 'extraStops' | 'numberOfStops'> => {
  if (!random.chance(0.08)) return { numberOfStops: 0, extraStops: [] };
  const stop = hubs
    .map(([name]) => placeNamed(name))
    .find(place => {
      // 200 miles to the stop and 250 onward against 400 direct make a detour of 50, which fits.
      // The first hub in list order that fits is taken.
      const detour = milesBetween(from, place) + milesBetween(place, to) - milesBetween(from, to);
      return place !== from && place !== to && detour < 80;
    });
  if (!stop) return { numberOfStops: 0, extraStops: [] };
  const address = { city: stop.city, state: stop.state, zipCode: stop.zipCode };
  return { numberOfStops: 1, extraStops: [{ type: ExtraStopLocationType.CityState, address }] };
};

export const createLoad = (
  random: Random,
  id: string,
  brokers: readonly Broker[],
  wish: LoadWish = {},
): Omit<PostedLoad, 'revision'> => {
  const from = wish.from ? placeNamed(wish.from) : pickHub(random);
  const to = wish.to ? placeNamed(wish.to) : pickDestination(random, from);
  // At least 1, because rateOf divides by the miles.
  const miles = Math.max(roadMiles(from, to), 1);
  // A wish for equipment that no row has falls back to the weighted draw, as does no wish.
  const kind =
    freight.find(({ equipment }) => equipment === wish.equipment) ??
    random.weighted(freight.map(entry => [entry, entry.share] as const));
  const broker = random.pick(brokers);
  const contact = random.pick(broker.contacts);
  const specification =
    kind.specifications && random.chance(0.25) ? random.pick(kind.specifications) : 'None';
  // The cube favours fresh loads: a draw of 0.5 gives 60 + 0.125 * 259,200 = 32,460 seconds, about
  // 9 hours, where a plain draw would give 36.
  const age = wish.age ?? Math.round(60 + random.next() ** 3 * 3 * 86_400);
  // wish.load has to stay the last spread, so that it overrides the made-up members.
  const load: Load = {
    id,
    postReference: `${broker.name.slice(0, 2).toUpperCase()}-${random.between(10_000, 99_999)}`,
    status: LoadStatus.Online,
    dispatchName: contact.name,
    dispatchPhone: { number: contact.phone },
    ...(random.chance(0.8) && { dispatchEmail: contact.email }),
    originLocation: baseLocation(from),
    destinationLocation: baseLocation(to),
    ...datesOf(random, miles),
    ...stopsOf(random, from, to),
    equipments: [{ equipmentType: kind.equipment, equipmentSpecifications: specification }],
    sortEquipCode: EquipmentCode[kind.equipment],
    loadSize: random.chance(kind.length[1] && kind.length[1] < 30 ? 0.7 : 0.1) ? LoadSize.LTL : LoadSize.TL,
    ...(kind.length[1] > 0 && random.chance(0.85) && { length: random.between(...kind.length) }),
    ...(random.chance(0.9) && { weight: weightWithin(random, kind.weight) }),
    computedMileage: miles,
    ...(random.chance(0.5) && { mileage: miles + random.between(-12, 25) }),
    ...rateOf(random, kind.equipment, miles),
    ...(random.chance(0.75) && { commodity: random.pick(kind.commodities) }),
    ...(random.chance(0.35) && { notes: random.pick(loadNotes) }),
    numberOfLoads: random.chance(0.1) ? random.between(2, 8) : 1,
    teamDriving: miles > 900 && random.chance(0.12),
    rateNegotiations: bidsOf(random),
    rateCheck: { avgRatePerMile: marketRate(kind.equipment, miles), totalMileage: miles },
    conversation: { canInitiateConversation: random.chance(0.75) },
    ...wish.load,
  };
  return { load, broker, from, to, postedAt: Date.now() - age * 1000 };
};

export class LoadBoard {
  private readonly loads = new Map<string, PostedLoad>();
  revision = 0;

  /**
   * A Map iterator can be walked once; each read of this getter gives a new one.
   */
  get all(): Iterable<PostedLoad> {
    return this.loads.values();
  }

  find(id: string): PostedLoad | undefined {
    return this.loads.get(id);
  }

  /**
   * Stores a copy under the load's own id and replaces what was there. The count rises with each
   * call, so no two stored loads have the same revision.
   */
  put(posted: Omit<PostedLoad, 'revision'>): PostedLoad {
    const kept = { ...posted, revision: ++this.revision };
    this.loads.set(posted.load.id, kept);
    return kept;
  }

  /**
   * An unknown id gives undefined and leaves the count as it is. postedAt is kept, so a changed
   * load does not look newly posted. The changes must keep the id, because put stores under the
   * merged one.
   */
  change(id: string, changes: Partial<Load>): PostedLoad | undefined {
    const posted = this.loads.get(id);
    return posted && this.put({ ...posted, load: { ...posted.load, ...changes } });
  }
}
