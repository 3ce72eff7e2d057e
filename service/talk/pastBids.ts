/*
 * Sample negotiations and single-price quotes, each dated by its age instead of a fixed time, so
 * the data stays fresh whenever the service starts. The negotiations come from two lists: the
 * recent ones are written out in full, while the older ones are short rows that are expanded to
 * the same shape and appended. The quotes are separate and count their age in hours, not minutes.
 */
import { BidStatus } from '../../src/util/domain/business';
import { sampleLoadIds } from '../data/sampleLoads';

type Offer = readonly [who: 'carrier' | 'broker', price: number, status: BidStatus];

type PastNegotiation = {
  loadId: string;
  minutesAgo: number;
  /** The newest last. */
  offers: readonly Offer[];
  isUnread?: boolean;
};

const { ActionRequired, Pending, Rejected, Withdrawn, Confirmed, AcceptanceWithdrawn, Canceled, Assigned } =
  BidStatus;

/**
 * Ages have to rise from entry to entry and stay below 1200 minutes, where the older rows begin;
 * otherwise the joined list is no longer newest first.
 */
const recent: readonly PastNegotiation[] = [
  {
    loadId: '48200062',
    minutesAgo: 12,
    isUnread: true,
    offers: [
      ['carrier', 2300, Rejected],
      ['broker', 2150, ActionRequired],
    ],
  },
  { loadId: '48200038', minutesAgo: 41, isUnread: true, offers: [['carrier', 950, ActionRequired]] },
  {
    loadId: sampleLoadIds.withTwoBids,
    minutesAgo: 65,
    offers: [
      ['carrier', 675, Withdrawn],
      ['carrier', 610.5, Pending],
    ],
  },
  {
    loadId: '48200085',
    minutesAgo: 170,
    offers: [
      ['carrier', 3600, Rejected],
      ['broker', 3200, Pending],
    ],
  },
  { loadId: '48200048', minutesAgo: 320, offers: [['carrier', 1300, Confirmed]] },
  { loadId: '48200022', minutesAgo: 700, offers: [['carrier', 2900, Rejected]] },
];

/**
 * A row's position sets its age: the first is 20 hours old (1200 minutes), the second 37 hours
 * (2220), the thirteenth 224 hours. Inserting a row therefore ages all those below it by 17 hours.
 */
const older: readonly (readonly [loadId: string, ...Offer])[] = [
  ['48200079', 'carrier', 4350, Assigned],
  ['48200045', 'broker', 2850, Rejected],
  ['48200063', 'broker', 2600, Withdrawn],
  ['48200097', 'carrier', 3500, Canceled],
  ['48200301', 'carrier', 1400, Withdrawn],
  ['48200305', 'carrier', 1150, Rejected],
  ['48200313', 'carrier', 2450, AcceptanceWithdrawn],
  ['48200324', 'carrier', 2300, Assigned],
  ['48200336', 'carrier', 1900, Rejected],
  ['48200346', 'carrier', 700, Confirmed],
  ['48200349', 'carrier', 5600, Rejected],
  ['48200376', 'broker', 2500, Rejected],
  ['48200390', 'carrier', 1850, Withdrawn],
];

/** The newest first. */
export const pastNegotiations: readonly PastNegotiation[] = [
  ...recent,
  ...older.map(([loadId, ...offer], index) => ({
    loadId,
    minutesAgo: (20 + index * 17) * 60,
    offers: [offer],
  })),
];

/** Prices that were named once. */
export const pastQuotes: readonly (readonly [loadId: string, amount: number, hoursAgo: number])[] = [
  ['48200407', 2200, 3],
  ['48200423', 925.5, 27],
  ['48200417', 1900, 75],
  ['48200380', 1500, 140],
];
