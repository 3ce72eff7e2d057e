import { Subject } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import { createTestHub } from '@/network/hub/testHub';
import { CommunicationTopic } from '@/network/hub/topics';
import { dialog } from '@/store/dialog';
import { hub } from '@/store/hub';
import { loadDetails } from '@/store/loadDetails';
import { bidOnParadeLoad } from '@/store/loadDetails/actions';
import { settings } from '@/store/settings';
import { getSystemStatus } from '@/store/settings/actions';
import { createTestStore } from '@/store/testStore';
import { toast } from '@/store/toast';
import type { BidDetails } from '@/util/bids/bid';
import { isDOTValid } from '@/util/bids/parade';
import { ToggleableSystem } from '@/util/domain/application';
import { BidAction, BidStatus } from '@/util/domain/business';
import { bids } from '.';
import {
  ackBid,
  actOnBid,
  fetchBidSummaries,
  fetchLoadBids,
  fetchParadeBids,
  type NewBid,
  postBid,
  setIsViewingBids,
} from './actions';

/** An offer about load A or B, changed at that minute. */
const offer = (
  bidId: string,
  minute: number,
  status: BidStatus,
  price: number,
  more?: Partial<BidDetails>,
): BidDetails => ({
  bidId,
  status,
  price,
  offerMadeByMe: true,
  isViewed: true,
  isMostRecentOffer: true,
  mostRecentActivity: new Date(Date.UTC(2026, 0, 1, 8, minute)).toISOString(),
  load: { id: 'A' },
  otherParty: { contactId: 'poster', company: { name: 'Elm Hollow' } },
  ...more,
});

/**
 * Builds a fresh store for one test and brings it to the usual starting point: the setting has
 * been answered and the user is looking at bids. The helpers returned here all work on that one
 * store and its open requests.
 */
const setUp = () => {
  const line = createTestHub();
  // The requests still waiting for an answer, oldest first. The store gets the subject itself, so
  // nothing reaches it before answer() emits.
  const open: { request: string; subject: Subject<ApiResult> }[] = [];
  const { store, requests } = createTestStore(
    [hub, settings, dialog, toast, loadDetails, bids],
    ({ verb, path }) => {
      const subject = new Subject<ApiResult>();
      open.push({ request: `${verb} ${path}`, subject });
      return subject;
    },
    { hub: line.hub },
  );
  /** The newest open request for it. */
  const answer = (request: string, result: object) => {
    // With two equal requests open, the later one is answered and the earlier one stays open.
    const index = open.findLastIndex(entry => entry.request === request);
    const [found] = index === -1 ? [] : open.splice(index, 1);
    // A test thus fails at once when the store did not send the request it was expected to send;
    // the message lists what is open instead.
    if (!found) throw new Error(`Nobody asked for ${request}, but for ${open.map(entry => entry.request)}`);
    // A failure is emitted as a value too, not as a stream error: the effects look at the result's
    // success. Completing afterwards ends the request as a finished HTTP call would.
    found.subject.next(result instanceof ApiError ? result : new ApiResponseSuccess(200, result));
    found.subject.complete();
  };
  // Answered here so that no request for the setting is left open when a test starts.
  store.dispatch(getSystemStatus(ToggleableSystem.BiddingDisabled));
  answer('GET /settings/self/byname/client.biddingdisabled', { value: false });
  // Hub events lead to reads of single offers just while somebody is viewing; the test where
  // nobody looks turns this off again.
  store.dispatch(setIsViewingBids(true));
  const state = () => store.getState().bids;
  const openHistory = (loadId: string, ...page: BidDetails[]) => {
    store.dispatch(fetchLoadBids({ loadId }));
    answer(`GET /loads/${loadId}/bids/history/self`, { bids: page });
  };
  // The history in its order on screen, newest first, as in "2 ActionRequired, 1 Rejected". An id
  // without its entity would show as undefined, so a mismatch between the two is visible.
  const history = () =>
    state()
      .loadBids.listAll.ids.map(id => `${id} ${state().loadBids.entities[id]?.status}`)
      .join(', ');
  // One entry per negotiation as id, load, price and status. A star marks what the user has not
  // seen: "2 A 800 ActionRequired*".
  const list = () =>
    state()
      .bidSummaries.listAll.ids.map(id => {
        const { price, status, load, isViewed } = state().bidSummaries.summaries[id] ?? {};
        return `${id} ${load?.id} ${price} ${status}${isViewed ? '' : '*'}`;
      })
      .join(', ');
  const openList = (...page: BidDetails[]) => {
    store.dispatch(fetchBidSummaries());
    answer('GET /bids?roles=Carrier', { bids: page });
  };
  return { ...line, store, requests, answer, state, openHistory, history, list, openList };
};

const { Pending, Rejected, ActionRequired, Withdrawn, Confirmed } = BidStatus;
/**
 * An offer for another load. It stands in the list beside those for load A to show that they
 * change without moving or touching it.
 */
const other = offer('9', 1, Pending, 700, { load: { id: 'B' } });

test('a counteroffer takes the place of the offer before it, and the answers show live', () => {
  const { push, answer, openList, openHistory, history, list, state } = setUp();
  openList(other, offer('1', 2, Pending, 900));
  openHistory('A', offer('1', 2, Pending, 900));

  // The other side's answer to offer 1, three minutes after it was made and not yet seen.
  const counter = offer('2', 5, ActionRequired, 800, {
    offerMadeByMe: false,
    isViewed: false,
    previousBidId: '1',
  });
  // Both events make the store read an offer, so two requests are open from here on and can be
  // answered in the opposite order.
  push(CommunicationTopic.UpdatedBids, { bids: [{ bidId: '1' }] });
  push(CommunicationTopic.NewBids, { bids: [{ bidId: '2' }] });
  answer('GET /bids/2', counter);
  // What was asked for first comes last.
  answer('GET /bids/1', offer('1', 4, Rejected, 900, { isMostRecentOffer: false }));
  // Offer 2 has taken the place of offer 1, still behind the one for load B. The late answer about
  // offer 1 changes its status in the history but not the list, since it is no longer the most
  // recent offer.
  expect(list()).toBe('9 B 700 Pending, 2 A 800 ActionRequired*');
  expect(history()).toBe('2 ActionRequired, 1 Rejected');
  expect(state().bidSummaries.summaries['2']?.otherParty?.company?.name).toBe('Elm Hollow');

  push(CommunicationTopic.UpdatedBids, { bids: [{ bidId: '2' }] });
  answer('GET /bids/2', { ...counter, status: Confirmed, mostRecentActivity: '2026-01-01T08:09:00Z' });
  expect(list()).toBe('9 B 700 Pending, 2 A 800 Confirmed*');
  // The second read answers with the state of 08:05, which is older than the 08:09 already known,
  // so Confirmed must stay in both list and history.
  push(CommunicationTopic.UpdatedBids, { bids: [{ bidId: '2' }] });
  answer('GET /bids/2', counter);
  expect([list(), history()]).toEqual(['9 B 700 Pending, 2 A 800 Confirmed*', '2 Confirmed, 1 Rejected']);
});

test('an own offer stands once, whether the hub or the answer is first', () => {
  const mine = offer('2', 5, Pending, 950, { previousBidId: '1' });
  // Plays the same events in either order on a store of its own and returns the end state, so that
  // the two runs can be compared.
  const run = (isHubFirst: boolean) => {
    const { store, push, answer, openList, openHistory, history, list, requests } = setUp();
    openList(offer('1', 2, Pending, 900));
    openHistory('A', offer('1', 2, Pending, 900));
    store.dispatch(postBid({ loadId: 'A', price: 950, previousBidId: '1' }));
    expect(requests.at(-1)?.data).toEqual({ price: 950, previousBidId: '1' });
    // Kept as functions, because the order is chosen below and nothing may happen before that.
    const steps = [
      () => answer('POST /loads/A/bids', mine),
      () => push(CommunicationTopic.NewBids, { bids: [{ bidId: '2' }] }),
    ];
    for (const step of isHubFirst ? steps.reverse() : steps) step();
    // With the hub first, the history does not begin with offer 2 yet, so the event asks for it.
    // That read is answered after the POST and must not add the offer a second time.
    if (isHubFirst) answer('GET /bids/2', mine);
    // A successful offer that replaces another makes the store read the replaced one again. Its
    // answer has the same minute as the new offer, but it is not the most recent, so it changes
    // the history alone.
    answer('GET /bids/1', offer('1', 5, Withdrawn, 900, { isMostRecentOffer: false }));
    return [list(), history()];
  };
  expect(run(false)).toEqual(['2 A 950 Pending', '2 Pending, 1 Withdrawn']);
  expect(run(true)).toEqual(run(false));
});

/**
 * The other side's counteroffer, newer than any own offer in the cases below.
 */
const countered = offer('3', 6, ActionRequired, 800, { offerMadeByMe: false });
/**
 * An own offer of the same price as the one sent, but from an earlier round. It must not be taken
 * for the new one.
 */
const before = offer('1', 2, Rejected, 950);

// The columns are the case, the history that is read after the lost answer, what is added to the
// offer sent, whether it counts as placed, and the toast. In the fifth case the history is cut at
// offer 1, which leaves the counteroffer alone and no own offer to find. In the last one an own
// offer of 900 stands and is no longer pending: the attempt ends well, yet the user is told,
// because he sent 950.
test.each<[string, BidDetails[], Partial<NewBid>, boolean, string]>([
  ['stands', [offer('2', 3, Pending, 950)], {}, true, ''],
  ['has been accepted since', [offer('2', 3, ActionRequired, 950), before], { previousBidId: '1' }, true, ''],
  ['has been countered since', [countered, offer('2', 3, Rejected, 950)], {}, true, ''],
  ['never arrived', [], {}, false, 'Oops, something went wrong'],
  [
    'never arrived, as one of that price had before',
    [countered, before],
    { previousBidId: '1', isChange: true },
    false,
    'Failed to place bid',
  ],
  [
    'comes after one that the other side has accepted',
    [offer('2', 3, ActionRequired, 900)],
    {},
    true,
    'Oops, something went wrong',
  ],
])('an offer without an answer %s', (_, history, more, isSuccess, told) => {
  const { store, answer, state } = setUp();
  store.dispatch(postBid({ loadId: 'A', price: 950, ...more }));
  answer('POST /loads/A/bids', new ApiError(0));
  // A lost answer does not end the attempt. It runs on until the history has shown whether the
  // offer arrived.
  expect(state().postBid?.isRunning).toBe(true);
  answer('GET /loads/A/bids/history/self', { bids: history });
  expect(state().postBid).toMatchObject({ isRunning: false, isSuccess });
  expect(store.getState().toast.messageToDisplay ?? '').toBe(told);
});

// The status decides whether the newest offer or the newest own one is looked at. Here both are
// the same withdrawn offer, so either way nothing is found that stands.
test.each([-1, 400])(
  'a first offer that ends with %i is not placed because an earlier one was withdrawn',
  status => {
    const { store, answer, state } = setUp();
    store.dispatch(postBid({ loadId: 'A', price: 950 }));
    answer('POST /loads/A/bids', new ApiError(status));
    answer('GET /loads/A/bids/history/self', { bids: [offer('2', 3, Withdrawn, 950)] });
    expect(state().postBid).toMatchObject({ isRunning: false, isSuccess: false });
  },
);

test('another price takes the place of one that stands unheard', () => {
  const { store, answer, requests, state } = setUp();
  store.dispatch(postBid({ loadId: 'A', price: 950 }));
  answer('POST /loads/A/bids', new ApiError(409));
  answer('GET /loads/A/bids/history/self', { bids: [offer('2', 3, Pending, 900)] });
  // The pending offer of 900 is the newest and has another price, so 950 is sent again, this time
  // naming offer 2 as the one it replaces. The user does not have to do anything.
  expect(requests.at(-1)?.data).toEqual({ price: 950, previousBidId: '2' });
  answer('POST /loads/A/bids', offer('3', 4, Pending, 950));
  expect(state().postBid).toMatchObject({ isSuccess: true, createdId: '3' });
});

test('the offers of one load never show for another, however late or lost the answers are', () => {
  const { store, answer, openHistory, history, state } = setUp();
  openHistory('A', offer('1', 2, ActionRequired, 900));
  store.dispatch(postBid({ loadId: 'A', price: 950, previousBidId: '1' }));
  // This request is overtaken by the one for load B before it is answered.
  store.dispatch(fetchLoadBids({ loadId: 'A' }));
  store.dispatch(fetchLoadBids({ loadId: 'B' }));
  // Asking for another load empties the history at once, before any answer.
  expect(history()).toBe('');
  // The newest history request has replaced this one, so its answer goes nowhere.
  answer('GET /loads/A/bids/history/self', { bids: [offer('1', 2, ActionRequired, 900)] });
  // The offer itself is still placed, but the history on show belongs to load B and must not take
  // it in.
  answer('POST /loads/A/bids', offer('2', 3, Pending, 950, { previousBidId: '1' }));
  expect(history()).toBe('');
  // After a failure the list stays empty and bound to load B, instead of falling back to what load
  // A had.
  answer('GET /loads/B/bids/history/self', new ApiError(500));
  expect(state().loadBids.listAll).toMatchObject({ loadId: 'B', ids: [], didFailToLoad: true });
});

test('what the user has seen is told quietly and lowers the count; a refused answer is told to him', () => {
  const { store, answer, openList, list, state } = setUp();
  const received = offer('1', 2, ActionRequired, 900, { offerMadeByMe: false, isViewed: false });
  openList(received);
  const acknowledge = ackBid(received);
  if (acknowledge) store.dispatch(acknowledge);
  // The star is gone before the service has answered, and no action shows as in progress.
  expect([list(), state().bidActions.actionsInProgress]).toEqual(['1 A 900 ActionRequired', {}]);
  answer('POST /bids/1/updates', new ApiError(500));
  // A failed acknowledgement brings the star back without a toast, as the user did not ask for
  // anything himself.
  expect(list()).toBe('1 A 900 ActionRequired*');
  expect(store.getState().toast.messageToDisplay).toBeFalsy();
  expect(ackBid(other)).toBeUndefined();

  store.dispatch(actOnBid({ bidId: '1', action: BidAction.Accept }));
  expect(state().bidActions.actionsInProgress).toEqual({ 1: 'Accept' });
  answer('POST /bids/1/updates', new ApiError(409));
  // A refusal without an offer makes the store read the offer first, so nothing is told until that
  // read is answered.
  expect(store.getState().toast.messageToDisplay).toBeFalsy();
  // Withdrawn is not a status that accepting can lead to, so the refusal holds. The list takes
  // over the new status all the same, with a star because it has not been seen.
  answer('GET /bids/1', { ...received, status: Withdrawn, mostRecentActivity: '2026-01-01T08:09:00Z' });
  expect(state().bidActions.actionsInProgress).toEqual({});
  expect(store.getState().toast.messageToDisplay).toBe('Unable to process your request');
  expect(list()).toBe('1 A 900 Withdrawn*');

  const again = ackBid(offer('1', 9, Withdrawn, 900));
  if (again) store.dispatch(again);
  answer('POST /bids/1/updates', offer('1', 9, Withdrawn, 900));
  // A successful acknowledgement asks for the count anew. This line would throw if that request
  // had not been sent.
  answer('GET /bids/summary', { offerUpdatesCount: 0 });
  expect(list()).toBe('1 A 900 Withdrawn');
});

test('an accepted offer is accepted, though the answer was lost and the other side has gone on', () => {
  const { store, answer, openList, openHistory, list } = setUp();
  const received = offer('1', 2, ActionRequired, 900, { offerMadeByMe: false });
  openList(received);
  openHistory('A', received);
  store.dispatch(actOnBid({ bidId: '1', action: BidAction.Accept }));
  // The answer is lost, but the offer that is read next is Confirmed, a step that can only follow
  // an acceptance. The action therefore counts as done and no toast appears.
  answer('POST /bids/1/updates', new ApiError(-1));
  answer('GET /bids/1', { ...received, status: Confirmed, mostRecentActivity: '2026-01-01T08:09:00Z' });
  expect(store.getState().toast.messageToDisplay).toBeFalsy();
  expect(list()).toBe('1 A 900 Confirmed');
});

test('nobody looks: an event brings the count and nothing else', () => {
  const { store, push, requests, answer, state } = setUp();
  store.dispatch(setIsViewingBids(false));
  // Requests from the setup are left out of the comparison below.
  const sent = requests.length;
  push(CommunicationTopic.NewBids, { bids: [{ bidId: '2' }] });
  expect(requests.slice(sent).map(({ path }) => path)).toEqual(['/bids/summary']);
  answer('GET /bids/summary', { offerUpdatesCount: 3 });
  expect(state().summary.carrierUnreadBids).toBe(3);
});

test('a price named once comes on top of the list and counts as a call; both outcomes are told', () => {
  const { store, answer, requests } = setUp();
  const send = () =>
    store.dispatch(bidOnParadeLoad('A', { rate: { amount: 800 }, loadCompanyName: 'Elm Hollow' }));
  const told = () => store.getState().dialog.title;
  store.dispatch(fetchParadeBids());
  // The list has to hold something first: a new price is not put into an empty list, which may not
  // have been loaded yet.
  answer('GET /parade/bids', { bids: [{ loadId: 'B' }] });
  send();
  answer('POST /loads/A/parade-quote', new ApiError(500));
  // The list names 700 for load A while 800 was sent, so this is not the price in question and the
  // attempt has failed. This read serves the check alone and leaves the stored list as it was.
  answer('GET /parade/bids', { bids: [{ loadId: 'A', rate: { amount: 700 } }] });
  expect(told()).toBe('Failed to place bid');
  expect(store.getState().paradeBids.bids).toHaveLength(1);
  send();
  answer('POST /loads/A/parade-quote', { amount: 800, dateTime: '2026-01-01T08:00:00Z' });
  expect(told()).toBe('Bid placed');
  // The new price stands before the one for load B.
  expect(store.getState().paradeBids.bids[0]).toMatchObject({ loadId: 'A', loadCompanyName: 'Elm Hollow' });
  expect(requests.at(-1)?.data).toMatchObject([{ path: '/isCalled', value: true }]);
});

// The columns are the case, the time of the price named before, the time of the one found in the
// list, and the title of the dialog. Amounts are equal throughout, so the time alone tells a new
// price from yesterday's: it has to be later, not merely the same.
test.each([
  ['arrived', undefined, '2026-01-01T08:00:00Z', 'Bid placed'],
  ['arrived after the same one of yesterday', '2025-12-31T08:00:00Z', '2026-01-01T08:00:00Z', 'Bid placed'],
  [
    'was refused; only that of yesterday stands',
    '2025-12-31T08:00:00Z',
    '2025-12-31T08:00:00Z',
    'Failed to place bid',
  ],
])('a price without an answer %s', (_, dateTime, createdOn, told) => {
  const { store, answer } = setUp();
  const rate = { amount: 800 };
  const previous = dateTime ? { ...rate, dateTime } : undefined;
  store.dispatch(bidOnParadeLoad('A', { rate }, previous));
  answer('POST /loads/A/parade-quote', new ApiError(400));
  answer('GET /parade/bids', { bids: [{ loadId: 'A', rate, createdOn }] });
  expect(store.getState().dialog.title).toBe(told);
});

// The result is the text to keep, and undefined refuses the input. An empty field is allowed,
// eight digits are the longest number, and a decimal part is cut off rather than refused.
test.each([
  ['', ''],
  ['0', undefined],
  ['12a', undefined],
  ['99999999', '99999999'],
  ['123456789', undefined],
  ['123.45', '123'],
])('a DOT field takes %j as %j', (typed, kept) => expect(isDOTValid(typed)).toBe(kept));
