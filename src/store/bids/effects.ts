/*
 * Connects bid actions and hub events to the service and turns the answers into further actions.
 * Most requests simply end in their matching done action; offers and prices take a longer way,
 * because a lost answer is checked against what the service holds before the user hears anything.
 * The follow-ups then refresh counts, offers and histories and raise toasts or dialogs. Hub events
 * carry little more than ids, so the offers they name are read from the service, and just while a
 * bid screen is open.
 */
import { mergeMap, switchMap } from 'rxjs';
import { T, t } from '@/i18n/t';
import type { BidsClient } from '@/network/clients/bidsClient';
import { CommunicationTopic } from '@/network/hub/topics';
import type { Services } from '@/network/services';
import { toActionResponse } from '@/store/core/actions';
import { answer, follow, onlyIf } from '@/store/core/effects';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { createOkButton } from '@/store/dialog/buttons';
import { catchUp, hear } from '@/store/hub/live';
import { bidOnParadeLoad, bidPlacedOnParadeLoad } from '@/store/loadDetails/actions';
import {
  generateLoadFeedbackRequest,
  LOAD_FEEDBACK_CATEGORY,
  sendLoadFeedback,
} from '@/store/loadDetails/feedback';
import { displayToast } from '@/store/toast/actions';
import { isBidAck } from '@/util/bids/bid';
import { BidAction, BiddingRole, BidStatus, UpdateBidEventType } from '@/util/domain/business';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import {
  actOnBid,
  addParadeBid,
  bidPosted,
  fetchBiddingSummaryList,
  fetchBidSummaries,
  fetchLoadBids,
  fetchParadeBids,
  getBid,
  getBidCarrierInfo,
  getBiddingSummary,
  getBidLoadDetails,
  getBidLoadIsOnline,
  postBid,
  receivedBidUpdateEvent,
} from './actions';
import { sendOffer$, sendParadeQuote$ } from './placing';
import { isBiddingOn } from './selectors';

const { NewBids, UpdatedBids } = UpdateBidEventType;

/** Where an offer stands once an answer has reached the service, and where the other side may have taken it since. */
const taken: Partial<Record<BidAction, readonly BidStatus[]>> = {
  [BidAction.Accept]: [BidStatus.Pending, BidStatus.Confirmed, BidStatus.Assigned],
  [BidAction.Confirm]: [BidStatus.Confirmed, BidStatus.Assigned],
  [BidAction.Reject]: [BidStatus.Rejected],
  [BidAction.Withdraw]: [BidStatus.Withdrawn],
  [BidAction.WithdrawAcceptance]: [BidStatus.AcceptanceWithdrawn],
  [BidAction.Cancel]: [BidStatus.Canceled],
};

/** An offer that does not come back with the answer is read anew before the user hears how it went. */
const act$ = (bids: BidsClient, { data }: ReturnType<typeof actOnBid>) => {
  // The request data goes on into the done action, where the follow-up needs the action to tell an
  // acknowledgement from a real answer.
  const { bidId, action } = data;
  return bids.actOnBid$(bidId, action, isBidAck(action)).pipe(
    mergeMap(result => {
      // An acknowledgement ends here whatever its result. A real answer ends here when the offer
      // came back with it, so there is nothing left to find out.
      if (isBidAck(action) || (result.success && result.data))
        return [actOnBid.done(toActionResponse(result), { data })];
      return bids.getBid$(bidId, true).pipe(
        mergeMap(read => {
          // The offer read now decides. After Accept with a lost answer, Confirmed is in the list
          // for Accept, so the action succeeded; Withdrawn is not, so the first failure stands. If
          // the read fails too, the first result is kept.
          const isTaken = read.success && read.data.status && taken[action]?.includes(read.data.status);
          // The offer goes first, so that the store already holds its present state when the
          // action ends and a toast may follow.
          return [
            getBid.done(toActionResponse(read), { data: { bidId, isSilent: true, isUpdate: true } }),
            actOnBid.done(toActionResponse(isTaken ? read : result), { data }),
          ];
        }),
      );
    }),
  );
};

/**
 * Requests with switchMap drop the previous one when a new one starts. Reads of single offers do
 * without it, because several offers can be asked for at once and each answer is needed.
 */
export const bidEffects = ({ clients: { bids }, hub }: Services) => [
  onlyIf(
    getBiddingSummary,
    (_, state) => isBiddingOn(state),
    answer(
      getBiddingSummary,
      ({ data: role }) => bids.getBiddingSummary$(role ?? BiddingRole.Carrier),
      getBiddingSummary.done,
    ),
  ),
  // Of each list the newest request counts: a page of what the user has left or refreshed would not fit.
  answer(
    fetchBidSummaries,
    ({ data }) => bids.getBidSummaries$(data ?? {}),
    fetchBidSummaries.done,
    switchMap,
  ),
  answer(
    fetchBiddingSummaryList,
    ({ data: { loadId, token } }) => bids.getBiddingSummaryList$(loadId, { token }),
    fetchBiddingSummaryList.done,
    switchMap,
  ),
  answer(
    fetchLoadBids,
    ({ data: { loadId, carrierId, token, isSilent } }) =>
      bids.getBidSummary$(loadId, carrierId, { token }, isSilent),
    fetchLoadBids.done,
    switchMap,
  ),
  answer(getBid, ({ data: { bidId, isSilent } }) => bids.getBid$(bidId, isSilent), getBid.done),
  follow(actOnBid, asked => act$(bids, asked)),
  answer(postBid, ({ data }) => sendOffer$(bids, data), bidPosted),
  answer(
    getBidLoadIsOnline,
    ({ data: loadId }) => bids.getLoadIsOnline$(loadId),
    getBidLoadIsOnline.done,
    switchMap,
  ),
  answer(
    getBidLoadDetails,
    ({ data: loadId }) => bids.getBidLoadDetails$(loadId),
    getBidLoadDetails.done,
    switchMap,
  ),
  answer(getBidCarrierInfo, ({ data: { bidId } }) => bids.getCarrierInfo$(bidId), getBidCarrierInfo.done),

  follow(actOnBid.done, ({ response, fetchData: { action }, outcome }) => {
    // Something seen lowers the number of unread bids, so the count is read again. A failed
    // acknowledgement is passed over in silence.
    if (isBidAck(action)) return response.success && getBiddingSummary();
    // Success shows in the lists; a toast is for failure alone.
    return !response.success && displayToast(t(T.general.genericErrorPage.title), outcome.time);
  }),
  follow(bidPosted, ({ response, fetchData: { previousBidId } }) =>
    response.success && previousBidId
      ? getBid({ bidId: previousBidId, isSilent: false, isUpdate: true })
      : undefined,
  ),
  // The form may be gone before the answer comes.
  follow(bidPosted, ({ response, outcome, fetchData }, { bids: { loadBids } }) => {
    const { loadId, price, isChange } = fetchData;
    // A success may still bring another offer than the one sent, or none at all.
    const standing = response.success ? response.payload : undefined;
    // Nothing to tell when the standing price is the one sent. If 950 was sent and an offer of 900
    // stands, the user has to know, although the response is a success.
    if (response.success && (standing?.price ?? price) === price) return undefined;
    const text = isChange ? T.common.bids.error.failedToPlaceBid : T.general.apiErrors.genericErrorTitle;
    // The history is read again just when it is still that of the same load. Otherwise the request
    // would replace the history the user has opened since. Being silent, it leaves the present
    // entries in view until the answer.
    return [
      displayToast(t(text), outcome.time),
      ...(loadBids.listAll.loadId === loadId ? [fetchLoadBids({ loadId, isSilent: true })] : []),
    ];
  }),

  hear(hub, CommunicationTopic.NewBids, event => receivedBidUpdateEvent(NewBids, event), isBiddingOn),
  hear(hub, CommunicationTopic.UpdatedBids, event => receivedBidUpdateEvent(UpdatedBids, event), isBiddingOn),
  catchUp(() => getBiddingSummary(), isBiddingOn),
  follow(receivedBidUpdateEvent, ({ data: { eventType, event, role } }, { bids: state }) => {
    const isUpdate = eventType === UpdatedBids;
    // With no screen open, no offers are read; the count below is still refreshed.
    const changed = state.viewingScreens > 0 ? (event.bids ?? []) : [];
    // True for an offer that already heads the history, such as an own one whose POST was answered
    // before the event came. For another role than the carrier it must head the load's summary
    // list as well, or that list would miss it.
    const isKnown = (bidId: string) =>
      state.loadBids.listAll.ids[0] === bidId &&
      (role === BiddingRole.Carrier || state.biddingSummary.listAll.ids[0] === bidId);
    // An update is read even for a known offer, since its content has changed. Entries without an
    // id are skipped.
    return [
      getBiddingSummary(role),
      ...changed
        .filter(({ bidId }) => bidId && (isUpdate || !isKnown(bidId)))
        .map(({ bidId }) => getBid({ bidId, isSilent: true, isUpdate })),
    ];
  }),
];

const { bidPlaced, failedToPlaceBid } = T.common.parade;

/** Told here, since the form may be gone before the answer comes. */
const paradeBidDialog = (isPlaced: boolean) => {
  // Runs when the user presses the button, long after the effect has returned its actions, so it
  // dispatches to the store directly.
  const close = () => ReduxRegistry.dispatch(dismissDialog());
  const ok = createOkButton(close);
  const label = t(bidPlaced.button);
  return showDialog({
    ...(isPlaced
      ? { title: t(bidPlaced.title), content: `${t(bidPlaced.part1)}\n\n${t(bidPlaced.part2)}` }
      : { title: t(failedToPlaceBid.title), content: t(failedToPlaceBid.content) }),
    buttons: [isPlaced ? { ...ok, label, accessibilityLabel: label } : ok],
    dismissable: true,
    hasCloseButton: true,
  });
};

/**
 * Naming a price for a load ends in a dialog, not a toast. The price is sent with the one named
 * before, so that a lost answer can be checked without mistaking the old price for the new.
 */
export const paradeBidEffects = ({ clients: { loads, paradeBids } }: Services) => [
  answer(
    bidOnParadeLoad,
    ({ loadID, bidInfo, previous }) =>
      sendParadeQuote$({ loads, paradeBids }, loadID, bidInfo.rate.amount, previous),
    bidPlacedOnParadeLoad,
  ),
  answer(
    fetchParadeBids,
    ({ data }) => paradeBids.getParadeBids$(data?.token),
    fetchParadeBids.done,
    switchMap,
  ),
  follow(bidPlacedOnParadeLoad, ({ response, loadID, bidInfo }) => {
    // The order matters: dismissing second would close the very dialog that tells the outcome.
    const told = [dismissDialog(), paradeBidDialog(response.success)];
    // A price that was not placed must neither enter the list nor mark the load as called.
    if (!response.success) return told;
    return [
      ...told,
      addParadeBid({ ...bidInfo, loadId: loadID, createdOn: response.payload?.dateTime ?? '' }),
      // The price opens the company's phone number: the load counts as called in every list.
      sendLoadFeedback(loadID, generateLoadFeedbackRequest(LOAD_FEEDBACK_CATEGORY.CALLED)),
    ];
  }),
];
