/*
 * Plays the details feature against a service whose answers the test holds back, so requests can
 * overlap and finish in a chosen order. The numbers given to `answer` count requests in the order
 * they were sent, including those that effects start by themselves. The tests ask which answer may
 * change the open load, which marks wait for the service to agree, and what the user is told.
 */
import { Subject } from 'rxjs';
import { ApiErrorCode, AppErrorCode } from '@/network/http/errorCodes';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import { sync } from '@/store/sync';
import { createTestStore } from '@/store/testStore';
import { toast } from '@/store/toast';
import type { Load } from '@/util/domain/load';
import { LoadProgress } from '@/util/domain/load';
import { getLoadProgress } from '@/util/load/status';
import { addNote, addNoteFulfilled, fetchCreditRatings, hideLoad, saveLoad } from './actions';
import { generateLoadFeedbackRequest, LOAD_FEEDBACK_CATEGORY, sendLoadFeedback } from './feedback';
import { loadDetails } from './index';
import { fetchRouteMap } from './routeMap';
import { loadInfoOf } from './selectors';
import { loadDetailsActions, loadDetailsCompanySearchActions } from './shownLoad';
import { LoadDetailsStatus } from './types';

/**
 * Starts out unsaved; `more` replaces whole top-level fields, so a given metadata takes the place
 * of this one.
 */
const load = (id: string, more: Partial<Load> = {}): Load => ({
  id,
  metadata: { userdata: { isSaved: false } },
  ...more,
});
/**
 * The service knows that the load no longer exists, whereas `offline` says nothing about the load.
 */
const gone = new ApiError(404, ApiErrorCode.LOAD_NOT_FOUND);
const offline = new ApiError(-1);

/** Each request waits until the test answers it. */
const open = () => {
  const asked: { path: string; answer: (result: ApiResult) => void }[] = [];
  const { store, actions, requests } = createTestStore([loadDetails, sync, toast], ({ path }) => {
    const result$ = new Subject<ApiResult>();
    asked.push({
      path,
      // Completes after its one value, as a single HTTP request does.
      answer: result => {
        result$.next(result);
        result$.complete();
      },
    });
    return result$;
  });
  return {
    store,
    actions,
    requests,
    // A plain load is recognised by its id and wrapped as a success with status 200; anything else
    // is passed on as it is.
    answer: (index: number, result: ApiResult | Load) =>
      asked[index]?.answer('id' in result ? new ApiResponseSuccess(200, result) : (result as ApiResult)),
    shown: () => store.getState().loadDetails,
  };
};

test('an answer about a load that the user has left changes nothing but its own flag', () => {
  const { store, answer, shown } = open();
  store.dispatch(loadDetailsActions.fetchLoadDetails('A'));
  store.dispatch(loadDetailsActions.willShowLoadDetails(load('B', { commodity: 'Paper' })));
  store.dispatch(loadDetailsActions.fetchLoadDetails('B'));
  // Request 0 was for A, which is no longer open. Its answer takes A off loadingIDs and leaves B
  // both shown and loading.
  answer(0, load('A', { commodity: 'Steel' }));
  expect(shown()).toMatchObject({ currentLoad: { id: 'B' }, loadingIDs: ['B'] });
  expect(shown().responseState.status).toBe(LoadDetailsStatus.Loading);
  // Clearing names the load it means, so a late call for A cannot close B.
  store.dispatch(loadDetailsActions.clearCurrentLoad('A'));
  expect(shown().currentLoad?.id).toBe('B');
  store.dispatch(loadDetailsActions.clearCurrentLoad('B'));
  // Once B is cleared, its own answer must not bring it back.
  answer(1, load('B'));
  expect(shown().currentLoad).toBeUndefined();
});

test('a refresh takes the load away only when the service says that it is gone', () => {
  const { store, answer, shown } = open();
  store.dispatch(loadDetailsActions.fetchLoadDetails('A'));
  answer(0, load('A'));
  store.dispatch(loadDetailsActions.refreshLoadDetails('A'));
  // The connection failed, which is no reason to take away a load that was already shown.
  answer(1, offline);
  expect(shown()).toMatchObject({ currentLoad: { id: 'A' }, showRetry: false });
  expect(shown().responseState.status).toBe(LoadDetailsStatus.Loaded);
  store.dispatch(loadDetailsActions.refreshLoadDetails('A'));
  // The same kind of refresh, but now the service itself says that the load is gone.
  answer(2, gone);
  expect(shown().currentLoad).toBeUndefined();
  expect(shown().responseState.status).toBe(LoadDetailsStatus.Unavailable);
});

test('details complete what the list knew; what the poster took back goes', () => {
  const { store, answer, shown } = open();
  // The list knows an age, a rate and a web site, and the details below lack all three.
  const listed = load('A', {
    age: 60,
    rate: { amount: 900 },
    poster: { id: 'P', name: 'Broker', webSite: 'broker.example' },
  });
  store.dispatch(loadDetailsActions.willShowLoadDetails(listed, 'flow'));
  store.dispatch(loadDetailsActions.fetchLoadDetails('A'));
  answer(0, load('A', { poster: { id: 'P', name: 'Broker Inc' } }));
  // Age and web site survive from the list, while the newer name wins. The rate is different: its
  // absence means that the poster withdrew it.
  expect(shown().currentLoad).toMatchObject({
    age: 60,
    poster: { name: 'Broker Inc', webSite: 'broker.example' },
  });
  expect(shown().currentLoad?.rate).toBeUndefined();
});

test('a refresh that was asked for before a save does not take the mark away', () => {
  const { store, answer, shown } = open();
  store.dispatch(loadDetailsActions.fetchLoadDetails('A'));
  answer(0, load('A'));
  store.dispatch(loadDetailsActions.refreshLoadDetails('A'));
  store.dispatch(saveLoad('A', true));
  // The save is request 2 and is answered before refresh 1, whose data is older and still says
  // unsaved. The mark has to survive that.
  answer(2, new ApiResponseSuccess(200, undefined));
  answer(1, load('A'));
  expect(shown().currentLoad?.metadata?.userdata?.isSaved).toBe(true);
});

test('a load is hidden, saved or under way only once the service has agreed', () => {
  const { store, answer, shown } = open();
  const userdata = () => shown().currentLoad?.metadata?.userdata;
  const message = () => store.getState().toast.messageToDisplay;
  store.dispatch(loadDetailsActions.fetchLoadDetails('A'));
  answer(0, load('A'));
  store.dispatch(hideLoad('A'));
  // Nothing is marked ahead of the answer.
  expect(userdata()?.isHidden).toBeFalsy();
  answer(1, new ApiError(500));
  expect(userdata()?.isHidden).toBeFalsy();
  expect(message()).toBe('Status is not updated');

  const booked = generateLoadFeedbackRequest(LOAD_FEEDBACK_CATEGORY.PROGRESS, LoadProgress.Booked);
  // Both wishes are set, but the first attempt fails, so neither the progress nor the saved mark
  // may change.
  store.dispatch(sendLoadFeedback('A', booked, { tellsSuccess: true, takesSavedMark: true }));
  answer(2, new ApiError(500));
  expect(userdata()?.progress).toBeUndefined();
  store.dispatch(sendLoadFeedback('A', booked, { tellsSuccess: true, takesSavedMark: true }));
  answer(3, new ApiResponseSuccess(200, undefined));
  expect(userdata()?.progress).toBe(LoadProgress.Booked);
  // Request 4 was not sent by the test: it is the quiet save with which the effect removes the
  // saved mark after a change of progress. The last message is therefore still the one about the
  // status.
  answer(4, new ApiResponseSuccess(200, undefined));
  expect(userdata()?.isSaved).toBe(false);
  expect(message()).toBe('Status updated');
});

// The connection broke, so the step may or may not have reached the service. The load as it comes
// back afterwards decides which message is right.
test.each([
  ['stands', LoadProgress.Booked, 'Status updated'],
  ['never arrived', LoadProgress.LoadAvailable, 'Status is not updated'],
])('after a lost answer the load tells whether its new step %s', (_, progress, message) => {
  const { store, answer, shown } = open();
  store.dispatch(loadDetailsActions.fetchLoadDetails('A'));
  answer(0, load('A'));
  const booked = generateLoadFeedbackRequest(LOAD_FEEDBACK_CATEGORY.PROGRESS, LoadProgress.Booked);
  store.dispatch(sendLoadFeedback('A', booked, { tellsSuccess: true }));
  answer(1, new ApiError(-1, AppErrorCode.CONNECTION_ERROR));
  // Nothing is claimed yet, neither success nor failure.
  expect(store.getState().toast.messageToDisplay).toBeFalsy();
  // Request 2 follows by itself and fetches the load, whose progress settles the matter.
  answer(2, load('A', { metadata: { userdata: { progress } } }));
  expect(store.getState().toast.messageToDisplay).toBe(message);
  expect(getLoadProgress(shown().currentLoad)).toBe(progress);
});

test('details that belong to no load are a failure', () => {
  const { store, answer, shown } = open();
  store.dispatch(loadDetailsActions.fetchLoadDetails('A'));
  // The request succeeds, but a payload without an id cannot be shown as a load.
  answer(0, new ApiResponseSuccess(200, { commodity: 'Steel' }));
  expect(shown().responseState.status).toBe(LoadDetailsStatus.Error);
});

test('a note that could not be saved is told and kept for the next try, wherever the user is', () => {
  const { store, answer } = open();
  store.dispatch(addNote('A', 'Call at nine'));
  answer(0, new ApiError(500));
  expect(store.getState().toast.messageToDisplay).toBe('Error saving note');
  // The entry exists although load A was never opened, since info is kept by id.
  expect(loadInfoOf('A')(store.getState())).toMatchObject({ unsavedNote: 'Call at nine' });
  // Sent straight to the store, without a request, to play the success of a later try. The note
  // has to equal the kept one for it to be cleared.
  store.dispatch(
    addNoteFulfilled({ success: true, payload: undefined }, { loadID: 'A', note: 'Call at nine' }),
  );
  expect(loadInfoOf('A')(store.getState()).unsavedNote).toBeUndefined();
});

test.each([
  ['nobody rates the poster', 4040010, []],
  ['the ratings could not be had', 5000001, undefined],
])('%s', (_, code, expected) => {
  const { store, answer } = open();
  store.dispatch(fetchCreditRatings('A'));
  // The status is 404 both times, so the code alone makes the difference between an empty list and
  // no answer.
  answer(0, new ApiError(404, code));
  expect(loadInfoOf('A')(store.getState()).creditRatings).toEqual(expected);
});

test('the map of the load that was asked for last is the one that shows', () => {
  const { store, answer } = open();
  store.dispatch(fetchRouteMap('A'));
  store.dispatch(fetchRouteMap('B'));
  // The late map of A is ignored, and B goes on loading.
  answer(0, new ApiResponseSuccess(200, 'map of A'));
  expect(store.getState().loadDetailsMap).toEqual({ loadID: 'B', isLoading: true });
  answer(1, new ApiResponseSuccess(200, 'map of B'));
  expect(store.getState().loadDetailsMap.map).toBe('map of B');
});

test('a load opened from a company search goes with the flow of the search before it', () => {
  const { store, requests } = open();
  store.dispatch(loadDetailsActions.willShowLoadDetails(load('A'), 'flow'));
  // The flow was given to one slice and the fetch goes through another, yet the header still has
  // to carry it.
  store.dispatch(loadDetailsCompanySearchActions.fetchLoadDetails('C'));
  expect(requests[0]?.headers).toMatchObject({ 'TVX-FD': 'flow' });
});
