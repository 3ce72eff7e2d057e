import { map, of, switchMap } from 'rxjs';
import { T, t } from '@/i18n/t';
import { CommunicationTopic } from '@/network/hub/topics';
import type { BidsClient } from '@/network/clients/bidsClient';
import { ApiResponseSuccess } from '@/network/http/types';
import type { Services } from '@/network/services';
import { answer, follow, onlyIf } from '@/store/core/effects';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { createOkButton } from '@/store/dialog/buttons';
import { catchUp, hear } from '@/store/hub/live';
import { bidPlacedOnParadeLoad } from '@/store/loadDetails/actions';
import {
  generateLoadFeedbackRequest,
  LOAD_FEEDBACK_CATEGORY,
  sendLoadFeedback,
} from '@/store/loadDetails/feedback';
import { displayToast } from '@/store/toast/actions';
import { hasBidEnded, isBidAck } from '@/util/bids/bid';
import { BiddingRole, BidStatus, UpdateBidEventType } from '@/util/domain/business';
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
  type NewBid,
  postBid,
  receivedBidUpdateEvent,
} from './actions';
import { isBiddingOn } from './selectors';

const { NewBids, UpdatedBids } = UpdateBidEventType;

/** An offer stands once the service has it, also when its answer was lost: nobody is to bid without knowing it. */
const sendOffer$ = (bids: BidsClient, { loadId, price, previousBidId }: NewBid) =>
  bids.postBid$(loadId, price, previousBidId || undefined).pipe(
    switchMap(result => {
      if (result.success) return of(result);
      return bids.getBidSummary$(loadId, undefined, undefined, true).pipe(
        map(history => {
          const newest = history.success ? history.data.bids?.[0] : undefined;
          const isStanding =
            newest?.offerMadeByMe && newest.status === BidStatus.Pending && newest.price === price;
          return isStanding && newest.bidId !== previousBidId ? new ApiResponseSuccess(200, newest) : result;
        }),
      );
    }),
  );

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
  answer(
    actOnBid,
    ({ data: { bidId, action } }) => bids.actOnBid$(bidId, action, isBidAck(action)),
    actOnBid.done,
  ),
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

  follow(actOnBid.done, ({ response, fetchData: { bidId, action }, outcome }) => {
    if (isBidAck(action)) return response.success && getBiddingSummary();
    const failure = displayToast(t(T.general.genericErrorPage.title), outcome.time);
    // Only the answer may have been lost, or the other side was faster.
    const readAnew = getBid({ bidId, isSilent: true, isUpdate: true });
    if (!response.success) return [failure, readAnew];
    return !response.payload && readAnew;
  }),
  follow(bidPosted, ({ response, fetchData: { previousBidId } }) =>
    response.success && previousBidId
      ? getBid({ bidId: previousBidId, isSilent: false, isUpdate: true })
      : undefined,
  ),
  // The form may be gone before the answer comes.
  follow(bidPosted, ({ response, outcome, fetchData: { loadId, previousBidId } }, { bids: { loadBids } }) => {
    if (response.success) return undefined;
    const previous = previousBidId ? loadBids.entities[previousBidId] : undefined;
    const isChange = previous && !hasBidEnded(previous);
    const { error } = T.common.bids;
    const text = isChange ? error.failedToPlaceBid : T.general.apiErrors.genericErrorTitle;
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
    const changed = state.viewingScreens > 0 ? (event.bids ?? []) : [];
    const isKnown = (bidId: string) =>
      state.loadBids.listAll.ids[0] === bidId &&
      (role === BiddingRole.Carrier || state.biddingSummary.listAll.ids[0] === bidId);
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

export const paradeBidEffects = ({ clients: { paradeBids } }: Services) => [
  answer(
    fetchParadeBids,
    ({ data }) => paradeBids.getParadeBids$(data?.token),
    fetchParadeBids.done,
    switchMap,
  ),
  follow(bidPlacedOnParadeLoad, ({ response, loadID, bidInfo }) => {
    const told = [dismissDialog(), paradeBidDialog(response.success)];
    if (!response.success) return told;
    return [
      ...told,
      addParadeBid({ ...bidInfo, loadId: loadID, createdOn: response.payload?.dateTime ?? '' }),
      // The price opens the company's phone number: the load counts as called in every list.
      sendLoadFeedback(loadID, generateLoadFeedbackRequest(LOAD_FEEDBACK_CATEGORY.CALLED)),
    ];
  }),
];
