/*
 * Holds what each user has done with loads and companies, and mixes it into what that user is
 * shown. Load data and company marks are maps kept per user, filled with examples for users who
 * have a history. The search filters read them to leave out hidden loads and brokers, and loadFor
 * reads them to build the user's view. A posted load is shared between users, so the view is a new
 * object and the personal data stays outside the posted one.
 */
import type { CompanyMarks } from '../../src/util/domain/company';
import { type Load, LoadProgress, type LoadUserData, ParadeActions } from '../../src/util/domain/load';
import type { Geolocation } from '../../src/util/domain/region';
import { milesBetween } from '../../src/util/location/distance';
import type { User } from '../data/accounts';
import type { Broker } from '../data/companies';
import type { PostedLoad } from '../data/loads';
import { sampleLoadIds } from '../data/sampleLoads';
import { offersAbout } from '../talk/negotiations';
import { quotesOf } from '../talk/quotes';
import { dataOf } from '../world';

/** `touchedAt` orders the user's own lists, the newest first. */
type Kept = LoadUserData & { touchedAt: number };

/**
 * Newest first: loadDataOf makes each entry an hour older than the one before.
 */
const history: readonly (readonly [string, LoadUserData])[] = [
  ['48200021', { isSaved: true }],
  ['48200034', { isSaved: true, note: 'Ask for the Tuesday slot' }],
  ['48200047', { isSaved: true }],
  ['48200052', { isCalled: true, isContacted: true }],
  ['48200066', { isEmailed: true, isContacted: true }],
  ['48200071', { isHidden: true }],
  ['48200083', { progress: LoadProgress.Booked }],
  ['48200095', { progress: LoadProgress.PickupComplete }],
  ['48200102', { progress: LoadProgress.Delivered }],
  [sampleLoadIds.flatRate, {}],
];

/**
 * The fourth example counts as touched three hours ago, and all of them count as viewed. Changes
 * are written into this same map, so it must stay the one kept for the user.
 */
export const loadDataOf = dataOf((user: User) => {
  const entries = user.hasHistory ? history : [];
  return new Map<string, Kept>(
    entries.map(([id, data], index) => [
      id,
      { ...data, isViewed: true, touchedAt: Date.now() - index * 3_600_000 },
    ]),
  );
});

/**
 * Fields not named in the changes keep their values. Each change renews `touchedAt`, which moves
 * the load to the front of the user's lists.
 */
export const changeLoadData = (user: User, id: string, changes: LoadUserData) => {
  const known = loadDataOf(user);
  known.set(id, { ...known.get(id), ...changes, touchedAt: Date.now() });
};

/**
 * Handed out itself by marksOn for companies without marks, so callers must not change it.
 */
const noMarks: CompanyMarks = {
  favoriteBroker: false,
  favoriteCarrier: false,
  hiddenBroker: false,
  hiddenCarrier: false,
  onboarded: false,
};

export const companyMarksOf = dataOf((user: User) => {
  const marks: [string, Partial<CompanyMarks>][] = user.hasHistory
    ? [
        ['71003', { favoriteBroker: true, onboarded: true }],
        ['71008', { favoriteBroker: true }],
        ['71015', { onboarded: true }],
        ['71040', { hiddenBroker: true }],
      ]
    : [];
  // Each entry is a full set of marks in an object of its own, so changing one does not reach the
  // shared defaults.
  return new Map(marks.map(([id, mark]) => [id, { ...noMarks, ...mark }]));
});

export const marksOn = (user: User, companyId: string): CompanyMarks =>
  companyMarksOf(user).get(companyId) ?? noMarks;

/**
 * Contacts and credit are taken out; the rest goes to the user with their own marks.
 */
export const companyFor = (user: User, { contacts: _, credit: __, ...company }: Broker) => ({
  ...company,
  metaData: marksOn(user, company.id),
});

type Ends = { origin?: Geolocation; destination?: Geolocation };

/**
 * In whole miles. Without a searched point there is no deadhead at all, which is different from 0
 * miles.
 */
const deadhead = (from: Geolocation | undefined, to: Geolocation) =>
  from && { value: Math.round(milesBetween(from, to)) };

/** What this user has offered for the load. */
const biddingOn = (user: User, { id, rateNegotiations, parade }: Load): Partial<Load> => {
  const quote = quotesOf(user).find(({ loadId }) => loadId === id);
  // The number of bids covers this user's offers only. The load's own parade is spread after the
  // default action and so keeps its actions if it has any, while the quote comes last and replaces
  // an older one.
  return {
    rateNegotiations: { ...rateNegotiations, numberOfBids: offersAbout(user, id).length },
    ...(quote && {
      parade: {
        actions: [ParadeActions.Bid],
        ...parade,
        quote: { amount: quote.amount, dateTime: quote.dateTime },
      },
    }),
  };
};

/** The load as this user sees it now. */
export const loadFor = (user: User, posted: PostedLoad, ends: Ends = {}): Load => {
  const { load, broker, from, to, postedAt } = posted;
  const { touchedAt: _, ...data } = loadDataOf(user).get(load.id) ?? { touchedAt: 0 };
  const { id, name, category } = broker;
  // Order matters in these spreads: the bidding overrides the load's own fields, and stored
  // progress overrides the default of an available load. Age is in whole seconds, so 90.5 seconds
  // after posting gives 90.
  return {
    poster: { id, name, category, metaData: marksOn(user, id) },
    ...load,
    ...biddingOn(user, load),
    age: Math.floor((Date.now() - postedAt) / 1000),
    metadata: {
      userdata: {
        progress: LoadProgress.LoadAvailable,
        ...data,
        originDeadhead: deadhead(ends.origin, from),
        destinationDeadhead: deadhead(ends.destination, to),
      },
      messagesSentCounter: 0,
    },
  };
};
