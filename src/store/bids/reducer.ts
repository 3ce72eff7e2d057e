/*
 * Keeps the bidding part of the store: unread counts, lists of negotiations and offers, the load
 * and carrier being looked at, and the progress of offers under way. A list holds ids only, and
 * its records lie beside it in a map, so both must change together. A paged read takes two steps:
 * the request goes through startPage, its answer through endPage and keepPage. A request without a
 * token means the first page, which replaces the list and lets records outside it go. Single
 * offers pass with the whole state to the processing functions.
 */
import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import { convertBidDetailsToBid, isBidAck } from '@/util/bids/bid';
import { BiddingRole } from '@/util/domain/business';
import { LoadStatus } from '@/util/domain/load';
import {
  actOnBid,
  bidPosted,
  fetchBiddingSummaryList,
  fetchBidSummaries,
  fetchLoadBids,
  getBid,
  getBidCarrierInfo,
  getBiddingSummary,
  getBidLoadDetails,
  getBidLoadIsOnline,
  postBid,
  setIsViewingBids,
} from './actions';
import { endPage, noBids, type PageRequest, startPage } from './pages';
import {
  addBidSummaryFromBidDetails,
  clearUnreferencedEntities,
  handleBidEditOrCounterOffer,
  isOlder,
  processBidUpdate,
  processNewBid,
  takeNewestOfHistory,
  updateBidSummaryFromBidDetails,
} from './processing';
import { type BidList, type BidsState, FetchStatus } from './types';

/**
 * noBids itself stands in bidSummaries.listAll, and keepPage assigns to the ids of that list, so
 * the handlers count on createReducer to keep their writes away from this constant.
 */
const initialState: BidsState = {
  viewingScreens: 0,
  summary: { carrierUnreadBids: 0, brokerUnreadBids: 0 },
  bidSummaries: { listAll: noBids, listPerLoad: { ...noBids, loadId: '' }, summaries: {} },
  biddingSummary: { listAll: { ...noBids, loadId: '' }, summaries: {} },
  loadBids: { listAll: { ...noBids, loadId: '', carrierId: '' }, entities: {}, fetchingBids: {} },
  bidLoadDetails: { loadId: '', isLoading: false },
  bidActions: { actionsInProgress: {} },
  bidsCarrierInfo: { isLoading: false },
};

/** Of a signed-in user's own history. */
const SELF = 'self';

/**
 * One negotiation can have a summary in both maps, and the two must agree. A map without the bid
 * is passed over.
 */
const setViewed = ({ bidSummaries, biddingSummary }: BidsState, bidId: string, isViewed: boolean) => {
  for (const { summaries } of [bidSummaries, biddingSummary]) {
    const summary = summaries[bidId];
    if (summary) summary.isViewed = isViewed;
  }
};

/**
 * Expects the request that brought the page, since its token decides between adding and replacing.
 */
const keepPage = <Entity extends { bidId: string }>(
  list: BidList,
  entities: Record<string, Entity>,
  page: readonly Entity[],
  { token }: PageRequest,
) => {
  for (const bid of page) entities[bid.bidId] = bid;
  // The Set drops repeats and leaves an id at its first place. With ids a, b and a page b, c, a
  // request with a token gives a, b, c; one without gives b, c.
  list.ids = [...new Set([...(token ? list.ids : []), ...page.map(({ bidId }) => bidId)])];
};

export const bidsReducer = createReducer<BidsState>(initialState, on => {
  on(getBiddingSummary.done, ({ summary }, { response, fetchData: role }) => {
    if (!response.success) return;
    // An answer without a count sets 0, while a failed one has already returned and leaves the old
    // count.
    const count = response.payload?.offerUpdatesCount ?? 0;
    if (role === BiddingRole.Broker) summary.brokerUnreadBids = count;
    else summary.carrierUnreadBids = count;
  });
  // A count and not a flag, since screens can overlap: two opened and one closed leave 1, and live
  // events still reach the lists.
  on(setIsViewingBids, (state, { data: isViewing }) => {
    // The sign-out may have cleared the count before the screen went away.
    state.viewingScreens = Math.max(0, state.viewingScreens + (isViewing ? 1 : -1));
  });

  on(fetchBidSummaries, ({ bidSummaries: { listAll } }, { data }) => {
    startPage(listAll, data ?? {}, listAll.ids.length === 0);
  });
  on(fetchBidSummaries.done, ({ bidSummaries, loadBids }, { response, fetchData }) => {
    const { listAll, listPerLoad, summaries } = bidSummaries;
    const request = fetchData ?? {};
    const page = endPage(listAll, response, request, listAll.ids.length === 0);
    // Without a page to store, the ids and records stay as they were.
    if (!page) return;
    keepPage(listAll, summaries, page, request);
    // The history in view takes the name of the other side from its summary.
    if (!request.token)
      clearUnreferencedEntities([...listAll.ids, ...listPerLoad.ids, ...loadBids.listAll.ids], summaries);
  });

  on(fetchBiddingSummaryList, ({ biddingSummary }, { data }) => {
    const { loadId } = data;
    // Another load starts from an empty list. The old summaries stay until the first page arrives
    // and the clean-up runs.
    if (loadId !== biddingSummary.listAll.loadId) biddingSummary.listAll = { ...noBids, loadId };
    startPage(biddingSummary.listAll, data, biddingSummary.listAll.ids.length === 0);
  });
  on(fetchBiddingSummaryList.done, ({ biddingSummary: { listAll, summaries } }, { response, fetchData }) => {
    const page = endPage(listAll, response, fetchData, listAll.ids.length === 0);
    if (!page) return;
    keepPage(listAll, summaries, page, fetchData);
    if (!fetchData.token) clearUnreferencedEntities(listAll.ids, summaries);
  });

  on(fetchLoadBids, (state, { data }) => {
    // Without a carrier the history is the user's own, and SELF keeps it apart from that of a
    // named carrier.
    const { loadId, carrierId = SELF } = data;
    const { listAll } = state.loadBids;
    // Nobody answers the offers of one load below the name of another.
    if (loadId !== listAll.loadId || carrierId !== listAll.carrierId)
      state.loadBids = { listAll: { ...noBids, loadId, carrierId }, entities: {}, fetchingBids: {} };
    // Read from the state again, because listAll above may be the list that was just replaced.
    startPage(state.loadBids.listAll, data, state.loadBids.listAll.ids.length === 0);
  });
  on(fetchLoadBids.done, (state, { response, fetchData }) => {
    const { listAll, entities } = state.loadBids;
    const page = endPage(listAll, response, fetchData, listAll.ids.length === 0);
    if (!page) return;
    // The page brings details, while the map holds bids, hence the conversion. The details
    // themselves are still needed for takeNewestOfHistory below.
    keepPage(listAll, entities, page.map(convertBidDetailsToBid), fetchData);
    if (fetchData.token) return;
    clearUnreferencedEntities(listAll.ids, entities);
    // The first page has just brought fresh offers, so marks of single reads, loading or failed,
    // are dropped.
    state.loadBids.fetchingBids = {};
    // The list runs from the newest, so the first entry is the latest offer. An empty page has
    // none.
    if (page[0]) takeNewestOfHistory(state, page[0]);
  });

  on(getBid, ({ loadBids }, { data: { bidId, isSilent } }) => {
    if (!isSilent) loadBids.fetchingBids[bidId] = FetchStatus.Loading;
  });
  on(getBid.done, (state, { response, fetchData: { bidId, isSilent, isUpdate } }) => {
    const { fetchingBids } = state.loadBids;
    // Success removes the mark and failure turns it into Failed. A silent read neither sets nor
    // clears one, so it cannot disturb a read that the user is watching.
    if (!isSilent && response.success) delete fetchingBids[bidId];
    if (!isSilent && !response.success) fetchingBids[bidId] = FetchStatus.Failed;
    if (response.success) (isUpdate ? processBidUpdate : processNewBid)(state, response.payload);
  });

  on(actOnBid, (state, { data: { bidId, action } }) => {
    // An acknowledgement shows at once, before the service answers; other actions are only noted
    // as in progress.
    if (isBidAck(action)) setViewed(state, bidId, true);
    else state.bidActions.actionsInProgress[bidId] = action;
  });
  on(actOnBid.done, (state, { response, fetchData: { bidId, action } }) => {
    // The service refused the acknowledgement, so the early mark from the request is taken back.
    if (!isBidAck(action)) delete state.bidActions.actionsInProgress[bidId];
    else if (!response.success) setViewed(state, bidId, false);
    const details = response.success ? response.payload : undefined;
    const { entities } = state.loadBids;
    // Details older than the stored offer must not overwrite it. The progress mark is cleared
    // above this line, so it goes even then.
    if (!details || isOlder(details, entities[bidId])) return;
    // Replaced but not added: the map belongs to the load in view, and this offer may be about
    // another.
    if (entities[bidId]) entities[bidId] = convertBidDetailsToBid(details);
    const summary = state.bidSummaries.summaries[bidId];
    if (summary) updateBidSummaryFromBidDetails(state, summary, details, true);
  });

  on(postBid, (state, { data: { key } }) => {
    state.postBid = running(key);
  });
  on(bidPosted, (state, { response, outcome, fetchData: { previousBidId } }) => {
    // Only the latest posting reports here. If B is sent while A is under way, the answer to A
    // leaves postBid alone, yet its details still enter the lists below.
    if (state.postBid?.id === outcome.id) state.postBid = outcome;
    const details = response.success ? response.payload : undefined;
    if (details && previousBidId) handleBidEditOrCounterOffer(state, previousBidId, details);
    else if (details) addBidSummaryFromBidDetails(state, details);
  });

  on(getBidLoadIsOnline.done, ({ bidLoadDetails }, { response, fetchData: loadId }) => {
    // A load kept from an earlier look must not appear beside the status of this one.
    if (bidLoadDetails.load?.id !== loadId) bidLoadDetails.load = undefined;
    bidLoadDetails.loadId = loadId;
    // After a failure the status is undefined, meaning unknown, not offline.
    bidLoadDetails.isOnline = response.success ? response.payload.status === LoadStatus.Online : undefined;
  });
  on(getBidLoadDetails, ({ bidLoadDetails }) => {
    bidLoadDetails.isLoading = true;
  });
  on(getBidLoadDetails.done, ({ bidLoadDetails }, { response, fetchData: loadId }) => {
    bidLoadDetails.isLoading = false;
    if (!response.success) return;
    // The status belongs to the former load. This must come before loadId is overwritten, or the
    // difference could no longer be seen.
    if (bidLoadDetails.loadId !== loadId) bidLoadDetails.isOnline = undefined;
    bidLoadDetails.loadId = loadId;
    // The id asked for wins over the one in the answer, so the comparison in
    // getBidLoadIsOnline.done holds.
    bidLoadDetails.load = { ...response.payload, id: loadId };
  });

  on(getBidCarrierInfo, ({ bidsCarrierInfo }) => {
    bidsCarrierInfo.isLoading = true;
  });
  on(getBidCarrierInfo.done, (state, { response }) => {
    // A success replaces the former fields altogether; a failure keeps them and only ends the
    // loading.
    state.bidsCarrierInfo = {
      ...(response.success ? response.payload : state.bidsCarrierInfo),
      isLoading: false,
    };
  });
});
