/*
 * Keeps the summaries, the lists of ids and the history of one load in step when an offer arrives
 * from the hub, from an own action or from a freshly read history. The entry functions first find
 * the summary of the same negotiation, then either move it to the new offer's id or add one. They
 * change the state they are given in place. Times of last activity decide what is newer, so that
 * late answers do no harm.
 */
import {
  type Bid,
  type BidDetails,
  type BidSummary,
  convertBidDetailsToBid,
  convertBidDetailsToBidSummary,
} from '@/util/bids/bid';
import type { BidList, BidsState } from './types';

// A negotiation has one summary, in one place of each list, under the id of its newest offer. Answers about offers
// come in any order; an older one takes nothing back.

const timeOf = ({ mostRecentActivity }: Bid) => Date.parse(mostRecentActivity ?? '');

/**
 * Equal times do not count as older, and neither does a missing or unreadable date, since
 * comparing with NaN is false. An offer at 08:05 is older than one known at 08:09; without a known
 * one, nothing is.
 */
export const isOlder = (bid: Bid, known: Bid | undefined): boolean =>
  known !== undefined && timeOf(bid) < timeOf(known);

/**
 * Swaps the id where it stands, so the entry keeps its position in the list.
 */
export const updateIdsInNormalizedStates = (oldId: string, newId: string, lists: readonly BidList[]) => {
  for (const list of lists) list.ids = list.ids.map(id => (id === oldId ? newId : id));
};

/**
 * Deletes from the record passed in and returns that same record.
 */
export const clearUnreferencedEntities = <Entity>(
  ids: readonly string[],
  entities: Record<string, Entity>,
): Record<string, Entity> => {
  const referenced = new Set(ids);
  for (const id of Object.keys(entities)) if (!referenced.has(id)) delete entities[id];
  return entities;
};

const summaryMaps = ({ bidSummaries, biddingSummary }: BidsState) => [
  bidSummaries.summaries,
  biddingSummary.summaries,
];

const summaryLists = ({ bidSummaries, biddingSummary }: BidsState) => [
  bidSummaries.listAll,
  biddingSummary.listAll,
  bidSummaries.listPerLoad,
];

/**
 * Both ids must be present. Otherwise two summaries that lack a load or a contact would match each
 * other, undefined being equal to undefined.
 */
const summaryOfSameNegotiation = ({ bidSummaries }: BidsState, { load, otherParty }: BidDetails) =>
  Object.values(bidSummaries.summaries).find(
    known =>
      !!known.load?.id &&
      known.load.id === load?.id &&
      !!known.otherParty?.contactId &&
      known.otherParty.contactId === otherParty?.contactId,
  );

/**
 * The offer named as previous is the surest link; load and contact are the way back when it is not
 * in the list.
 */
const predecessorOf = (state: BidsState, details: BidDetails) =>
  state.bidSummaries.summaries[details.previousBidId ?? ''] ?? summaryOfSameNegotiation(state, details);

export const addBidSummaryFromBidDetails = (state: BidsState, details: BidDetails) => {
  for (const summaries of summaryMaps(state))
    summaries[details.bidId] = convertBidDetailsToBidSummary(details);
};

export const updateBidSummaryFromBidDetails = (
  state: BidsState,
  summary: BidSummary,
  details: BidDetails,
  isViewed = details.isViewed,
) => {
  // What the new offer does not carry stays from the old summary. The seen mark comes last, so
  // that a caller can overrule the offer's own.
  const updated = { ...summary, ...convertBidDetailsToBid(details), isViewed };
  // Left behind, the replaced summary would still be found as one of the same negotiation.
  if (summary.bidId !== details.bidId) delete state.bidSummaries.summaries[summary.bidId];
  for (const summaries of summaryMaps(state)) summaries[details.bidId] = updated;
};

/** The offer takes the place of the one before it in every list. */
const moveSummary = (state: BidsState, summary: BidSummary, details: BidDetails, isViewed?: boolean) => {
  updateIdsInNormalizedStates(summary.bidId, details.bidId, summaryLists(state));
  updateBidSummaryFromBidDetails(state, summary, details, isViewed);
};

/** A list that was never loaded will begin with the newest anyway. */
const putInFront = (list: BidList, id: string) => {
  if (list.ids.length > 0 && !list.ids.includes(id)) list.ids.unshift(id);
};

const updateHistory = ({ loadBids: { entities } }: BidsState, details: BidDetails) => {
  if (!isOlder(details, entities[details.bidId])) entities[details.bidId] = convertBidDetailsToBid(details);
};

const addToHistory = (state: BidsState, details: BidDetails) => {
  const { listAll, entities } = state.loadBids;
  // A history of another load, or one still empty, is left alone; its own request will bring the
  // offer.
  if (listAll.loadId !== details.load?.id || listAll.ids.length === 0) return;
  updateHistory(state, details);
  if (listAll.ids.includes(details.bidId)) return;
  // The history runs newest first. With entries from 08:05 and 08:02, an offer from 08:04 goes to
  // index 1; one older than all goes to the end.
  const place = listAll.ids.findIndex(id => !isOlder(details, entities[id]));
  listAll.ids.splice(place === -1 ? listAll.ids.length : place, 0, details.bidId);
};

export const processNewBid = (state: BidsState, details: BidDetails) => {
  addToHistory(state, details);
  const known = predecessorOf(state, details);
  // The history above takes in older offers too, but the lists show just the newest. A missing
  // flag does not stop the offer; an explicit false does.
  if (details.isMostRecentOffer === false || isOlder(details, known)) return;
  if (known) moveSummary(state, known, details);
  else addBidSummaryFromBidDetails(state, details);
  const { bidSummaries, biddingSummary } = state;
  putInFront(bidSummaries.listAll, details.bidId);
  for (const list of [biddingSummary.listAll, bidSummaries.listPerLoad])
    if (list.loadId === details.load?.id) putInFront(list, details.bidId);
};

export const processBidUpdate = (state: BidsState, details: BidDetails) => {
  // Updates an entry that is there but adds none.
  if (state.loadBids.entities[details.bidId]) updateHistory(state, details);
  const own = state.bidSummaries.summaries[details.bidId];
  // If offer 2 has replaced offer 1, a late update of 1 finds the summary of 2 here. It then
  // changes nothing below, unless it is marked as the most recent offer.
  const known = own ?? summaryOfSameNegotiation(state, details);
  if (!known) processNewBid(state, details);
  else if ((own || details.isMostRecentOffer) && !isOlder(details, known)) moveSummary(state, known, details);
};

/** The user's own offer in place of an earlier one. The hub may have told of it before the answer came. */
export const handleBidEditOrCounterOffer = (state: BidsState, previousBidId: string, details: BidDetails) => {
  addToHistory(state, details);
  const { summaries } = state.bidSummaries;
  // If the hub was first, the summary already stands under the new id and the previous one is
  // gone. Moving it onto itself adds no second entry.
  const known = summaries[previousBidId] ?? summaries[details.bidId];
  if (known && !isOlder(details, known)) moveSummary(state, known, details, true);
};

/** What a history begins with is where the negotiation stands, whatever a list said before. */
export const takeNewestOfHistory = (state: BidsState, newest: BidDetails) => {
  const known = predecessorOf(state, newest);
  const own = state.bidSummaries.summaries[newest.bidId];
  if (own) {
    // With the status unchanged, the summary and its seen mark stay as they are. A new status is
    // news to the user, so the summary is marked as not seen.
    if (own.status !== newest.status && !isOlder(newest, own)) moveSummary(state, own, newest, false);
  } else if (known && !isOlder(newest, known)) moveSummary(state, known, newest, false);
  else addBidSummaryFromBidDetails(state, { ...newest, isViewed: false });
};
