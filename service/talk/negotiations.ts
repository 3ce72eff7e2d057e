/*
 * Runs the bidding between a user as carrier and the brokers of loads. Each load has a list of
 * offers, newest first, and what either side may do depends on the status of the newest one. Two
 * tables of steps say which moves are allowed, and each move goes through the same functions that
 * update the offer and tell the user's apps. When the service is lively, a timer is set after a
 * move for what the broker does next, and its result can lead to the next timer.
 */
import { randomUUID } from 'node:crypto';
import type { BidDetails } from '../../src/util/bids/bid';
import { BidAction, BidStatus } from '../../src/util/domain/business';
import type { Load } from '../../src/util/domain/load';
import { getFlatRateAmount } from '../../src/util/load/rate';
import type { User } from '../data/accounts';
import type { PostedLoad } from '../data/loads';
import { badRequest, notFound, ServiceError } from '../http/errors';
import { later } from '../later';
import { dataOf, type World } from '../world';
import { pastNegotiations } from './pastBids';

/**
 * One price named by one side. It is changed in place when answered, while a new price makes a new
 * offer.
 */
export type Offer = {
  id: string;
  loadId: string;
  price: number;
  /**
   * Who named the price. It stays the same when the other side accepts.
   */
  isByCarrier: boolean;
  /**
   * Seen from the carrier: ActionRequired waits for him, Pending waits for the broker.
   */
  status: BidStatus;
  changedAt: number;
  /**
   * The offer that was the newest on this load before this one.
   */
  previousId?: string;
  /**
   * Whether the carrier has seen the latest change. Moves by the broker set it to false.
   */
  isViewed: boolean;
  /** What the broker is about to do with it. */
  forgetPlan?: () => void;
};

const { ActionRequired, Pending, Rejected, Withdrawn, Confirmed, AcceptanceWithdrawn, Canceled, Assigned } =
  BidStatus;

/**
 * Offers are written oldest first, 9 minutes apart, and reversed at the end. Three of them with
 * the last 10 minutes ago date from 28, 19 and 10 minutes ago. Only the last one of an unread
 * negotiation counts as not viewed.
 */
const createPastOffers = () =>
  pastNegotiations.flatMap(({ loadId, minutesAgo, offers, isUnread = false }) =>
    offers
      .map(([who, price, status], index): Offer => ({
        id: `${loadId}-${index + 1}`,
        loadId,
        price,
        isByCarrier: who === 'carrier',
        status,
        changedAt: Date.now() - (minutesAgo + (offers.length - 1 - index) * 9) * 60_000,
        ...(index > 0 && { previousId: `${loadId}-${index}` }),
        isViewed: !isUnread || index < offers.length - 1,
      }))
      .reverse(),
  );

/** By load, the newest first. */
const negotiationsOf = dataOf((user: User) => {
  const byLoad = new Map<string, Offer[]>();
  // Offers arrive newest first within a load, so appending keeps that order.
  for (const offer of user.hasHistory ? createPastOffers() : [])
    byLoad.set(offer.loadId, [...(byLoad.get(offer.loadId) ?? []), offer]);
  return byLoad;
});

export const offersAbout = (user: User, loadId: string): readonly Offer[] =>
  negotiationsOf(user).get(loadId) ?? [];

/** Where each negotiation stands; the one with the latest news first. */
export const newestOffersOf = (user: User): Offer[] =>
  [...negotiationsOf(user).values()]
    .flatMap(([newest]) => newest ?? [])
    .sort((a, b) => b.changedAt - a.changedAt);

/**
 * Searches older offers too, not just the newest of each load. The result is the stored object,
 * which callers change directly and compare by identity.
 */
export const offerNamed = (user: User, id: string): Offer => {
  const offer = [...negotiationsOf(user).values()].flat().find(candidate => candidate.id === id);
  if (!offer) throw notFound('No such bid.');
  return offer;
};

const loadInfoOf = ({ id, postReference, rate, originLocation, destinationLocation }: Load) => ({
  id,
  postReference,
  rate,
  originLocation,
  destinationLocation,
});

/**
 * Throws when the load is no longer on the board, so a record cannot be made for an offer on it.
 */
const postedFor = ({ board }: World, loadId: string): PostedLoad => {
  const posted = board.find(loadId);
  if (!posted) throw notFound('This load is gone.');
  return posted;
};

export const recordOf = (world: World, user: User, offer: Offer): BidDetails => {
  const { load, broker } = postedFor(world, offer.loadId);
  return {
    bidId: offer.id,
    fromCarrier: offer.isByCarrier,
    offerMadeByMe: offer.isByCarrier,
    status: offer.status,
    price: offer.price,
    mostRecentActivity: new Date(offer.changedAt).toISOString(),
    isViewed: offer.isViewed,
    load: loadInfoOf(load),
    otherParty: { contactId: `${broker.id}-1`, company: { name: broker.name } },
    previousBidId: offer.previousId,
    isMostRecentOffer: offersAbout(user, offer.loadId)[0] === offer,
  };
};

/**
 * Sends the id alone; the app has to fetch the rest. That is why callers update the store first.
 */
const tell = (world: World, user: User, topic: 'NewBids' | 'UpdatedBids', { id }: Offer) =>
  world.hub.push(topic, { bids: [{ bidId: id }] }, user.id);

const change = (world: World, user: User, offer: Offer, status: BidStatus, isViewed: boolean) => {
  // Drops what the broker had planned. Otherwise his timer would still act on an offer that has
  // just been answered.
  offer.forgetPlan?.();
  Object.assign(offer, { status, isViewed, changedAt: Date.now(), forgetPlan: undefined });
  tell(world, user, 'UpdatedBids', offer);
  return offer;
};

/**
 * A carrier's bid starts as Pending and viewed, a broker's as ActionRequired and not viewed.
 */
const add = (world: World, user: User, loadId: string, price: number, isByCarrier: boolean) => {
  const known = offersAbout(user, loadId);
  const offer: Offer = {
    id: randomUUID(),
    loadId,
    price,
    isByCarrier,
    status: isByCarrier ? Pending : ActionRequired,
    changedAt: Date.now(),
    previousId: known[0]?.id,
    isViewed: isByCarrier,
  };
  // A new array takes the place of the old one, so a list fetched earlier does not contain this
  // offer.
  negotiationsOf(user).set(loadId, [offer, ...known]);
  tell(world, user, 'NewBids', offer);
  return offer;
};

/**
 * Without isByCarrier the step fits offers of either side.
 */
type Step = { from: BidStatus; isByCarrier?: boolean; to: BidStatus };

/**
 * Accepting does not close a deal; the side that named the price must still confirm. A bid goes
 * from Pending to ActionRequired when the broker accepts, to Confirmed when the carrier confirms,
 * and then to Assigned.
 */
const carrierSteps: Partial<Record<BidAction, Step>> = {
  [BidAction.Accept]: { from: ActionRequired, isByCarrier: false, to: Pending },
  [BidAction.Reject]: { from: ActionRequired, isByCarrier: false, to: Rejected },
  [BidAction.Confirm]: { from: ActionRequired, isByCarrier: true, to: Confirmed },
  [BidAction.Cancel]: { from: ActionRequired, isByCarrier: true, to: Canceled },
  [BidAction.Withdraw]: { from: Pending, isByCarrier: true, to: Withdrawn },
  [BidAction.WithdrawAcceptance]: { from: Pending, isByCarrier: false, to: AcceptanceWithdrawn },
};

/**
 * The same moves from the other side of the table, so the statuses are mirrored: the broker acts
 * where the carrier sees Pending.
 */
const brokerSteps = {
  Accept: { from: Pending, isByCarrier: true, to: ActionRequired },
  Reject: { from: Pending, isByCarrier: true, to: Rejected },
  Withdraw: { from: ActionRequired, isByCarrier: false, to: Withdrawn },
  WithdrawAcceptance: { from: ActionRequired, isByCarrier: true, to: AcceptanceWithdrawn },
  Confirm: { from: Pending, isByCarrier: false, to: Confirmed },
  Assign: { from: Confirmed, to: Assigned },
} satisfies Record<string, Step>;

/**
 * If the step names no side, the offer's own is compared with itself and passes, as with Assign.
 */
const fits = ({ status, isByCarrier }: Offer, step: Step) =>
  status === step.from && (step.isByCarrier ?? isByCarrier) === isByCarrier;

/** Accept, Reject, Withdraw, WithdrawAcceptance, Confirm, Assign; Expire; Counter with a price. */
export const actAsBroker = (world: World, user: User, loadId: string, action: string, price = 0): Offer => {
  const [newest] = offersAbout(user, loadId);
  if (!newest) throw notFound('Nobody has bid on this load.');
  if (action === 'Expire') return change(world, user, newest, Canceled, false);
  if (action === 'Counter') {
    // Counts as viewed, because the news for the carrier is the broker's new offer that follows.
    change(world, user, newest, Rejected, true);
    return add(world, user, loadId, price, false);
  }
  // The action is free text. Searching the entries gives undefined for an unknown name, and also
  // for names that every object inherits.
  const step = Object.entries(brokerSteps).find(([name]) => name === action)?.[1];
  if (!step || !fits(newest, step)) throw badRequest(`The broker cannot ${action} now.`);
  return change(world, user, newest, step.to, false);
};

/**
 * Seconds, so a quarter of an hour.
 */
const EXPIRES_AFTER = 900;

/** The broker thinks about what has just happened, and answers. Nobody waits for ever. */
const planNext = (world: World, user: User, offer: Offer) => {
  // When not lively, brokers move only when actAsBroker is called directly.
  if (!world.switches.isLively) return;
  const { loadId, status, isByCarrier, price } = offer;
  const plan = (seconds: number, action: string, newPrice?: number) => {
    // Kept on the offer so that a later change can cancel it. After acting, the next plan is made
    // from the result, and the chain ends at a status for which nothing is planned, such as
    // Rejected.
    offer.forgetPlan = later(world, seconds, () => {
      const changed = actAsBroker(world, user, loadId, action, newPrice);
      planNext(world, user, changed);
    });
  };
  // When it is the carrier's turn, the broker waits and then ends it: a bid he had accepted
  // expires, and a price of his own is withdrawn.
  if (status === Confirmed) plan(20, 'Assign');
  else if (status === ActionRequired) plan(EXPIRES_AFTER, isByCarrier ? 'Expire' : 'Withdraw');
  else if (status === Pending && !isByCarrier) plan(6, 'Confirm');
  else if (status === Pending) {
    const { load } = postedFor(world, loadId);
    // The load's flat rate, or else 2.3 a mile: 1,000 miles make 2,300.
    const worth = getFlatRateAmount(load) ?? (load.computedMileage ?? 0) * 2.3;
    // With a worth of 2,300, bids up to about 2,438 are accepted, up to about 3,105 countered, and
    // higher ones rejected. The counter lies halfway, rounded to 25: a bid of 2,600 gives 4,900 /
    // 50 = 98, times 25 = 2,450.
    if (price <= worth * 1.06) plan(6, 'Accept');
    else if (price <= worth * 1.35) plan(6, 'Counter', Math.round((price + worth) / 50) * 25);
    else plan(6, 'Reject');
  }
};

/** The brokers go on where they were when the user signed in. */
export const resumeNegotiations = (world: World, user: User) =>
  newestOffersOf(user).forEach(offer => planNext(world, user, offer));

export const answerAsCarrier = (world: World, user: User, offer: Offer, action: BidAction) => {
  // An acknowledgement only marks the offer as seen. Its status stays, nothing is pushed and the
  // broker's plan goes on.
  if (action.endsWith('Ack')) {
    offer.isViewed = true;
    return;
  }
  const step = carrierSteps[action];
  if (!step) throw badRequest(`Nobody can ${action} a bid.`);
  // Asked again because the answer was lost.
  if (offer.status === step.to) return;
  const isNewest = offersAbout(user, offer.loadId)[0] === offer;
  // Both conditions are needed: an older offer may still have a fitting status, and the newest may
  // have been changed by the broker in the meantime.
  if (!isNewest || !fits(offer, step))
    throw new ServiceError(409, 1, 'The other side was faster: this offer has changed.');
  // The change runs first and cancels the old plan; the new one is then made from the new status.
  planNext(world, user, change(world, user, offer, step.to, true));
};

export const bidAsCarrier = (
  world: World,
  user: User,
  { load }: PostedLoad,
  price: number,
  previousId: string | undefined,
): Offer => {
  const [newest] = offersAbout(user, load.id);
  // Asked again because the answer was lost.
  const isSame = newest?.isByCarrier && newest.price === price && newest.previousId === previousId;
  // Returns the bid already made, so a repeated request does not add a second one. The previousId
  // must match too.
  if (isSame && newest.status === Pending) return newest;
  const isOpen = newest?.status === Pending || newest?.status === ActionRequired;
  // A carrier may replace his own bid while the broker has not answered, or counter a broker's
  // price that waits for him. A bid that the broker has accepted is open but cannot be replaced,
  // and the next check answers 409.
  const mayReplace = newest?.isByCarrier ? newest.status === Pending : newest?.status === ActionRequired;
  if (newest && isOpen && !(previousId === newest.id && mayReplace))
    throw new ServiceError(409, 1, 'This offer has been answered already.');
  // Closes the offer being replaced before the new one is added, so that two are not open at once.
  // His own bid becomes Withdrawn, the broker's Rejected. After a closed negotiation this is
  // skipped and no previousId is needed.
  if (newest && isOpen) change(world, user, newest, newest.isByCarrier ? Withdrawn : Rejected, true);
  const offer = add(world, user, load.id, price, true);
  planNext(world, user, offer);
  return offer;
};
