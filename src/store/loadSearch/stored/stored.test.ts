/*
 * Runs the stored-search reducer and effects together against a scripted service. Each test
 * dispatches actions, then answers or refuses the requests by their position in the order sent,
 * and compares the state, the requests or the toast. Requests that the effects send by themselves,
 * such as the list reads after a save, take positions too, so a new follow-up request shifts the
 * numbers in the tests.
 */
import { loadSearch } from '@/store/loadSearch';
import { setSelectedSearch, updateLastSearch } from '@/store/loadSearch/actions';
import { searchToSave } from '@/store/loadSearch/core/storedSearches';
import type { PersistentSearch } from '@/store/loadSearch/core/types';
import { createScriptedStore } from '@/store/scriptedStore';
import { searchForm } from '@/store/searchForm';
import { loadSearchFormActions } from '@/store/searchForm/actions';
import { toast } from '@/store/toast';
import { LoadSize } from '@/util/domain/load';
import { createDefaultLoadSearchRequest } from '@/util/domain/searchRequest';
import * as stored from './actions';

const setUp = () => {
  const test = createScriptedStore([loadSearch, searchForm, toast]);
  return { ...test, state: () => test.store.getState().loadSearch };
};

/**
 * Ids run upwards from first, so records(7, 3) has 7 at the head of the list.
 */
const records = (first: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: first + index, status: 'Saved' }));

const searchOf = (id: number): PersistentSearch => ({
  id,
  search: createDefaultLoadSearchRequest(),
  isSaved: false,
  isAlert: false,
});

test('pages follow each other, however often the end of the list asks for more', () => {
  const { store, reply, fail, requests, state } = setUp();
  store.dispatch(stored.fetchSavedSearches());
  reply(0, { searches: records(1, 20) });
  store.dispatch(stored.fetchMoreSavedSearches());
  // Sent while the first request is still open, and must not lead to a second one; the next
  // position, 2, belongs to the dispatch further down.
  store.dispatch(stored.fetchMoreSavedSearches());
  // One of the first page has moved down.
  reply(1, { searches: records(20, 10) });
  store.dispatch(stored.fetchMoreSavedSearches());
  fail(2);
  // The failed page did not move the offset: 20 + 10 from the page before still holds, and the
  // request after this asks for offset 30 again.
  expect(state().savedSearches).toMatchObject({ isLoading: false, offset: 30, isLastResult: false });
  store.dispatch(stored.fetchMoreSavedSearches());
  // Four rows against a limit of 10 mark the end of the list.
  reply(3, { searches: records(30, 4) });
  expect(requests.map(({ data }) => data)).toEqual([
    { offset: 0, limit: 20 },
    { offset: 20, limit: 10 },
    { offset: 30, limit: 10 },
    { offset: 30, limit: 10 },
  ]);
  expect(state().savedSearches.isLastResult).toBe(true);
  // Id 20 came twice but is listed once: 1 to 20, then 21 to 29, then 30 to 33.
  expect(state().savedSearches.ui).toEqual(records(1, 33).map(({ id }) => id));
});

test('a search that was run elsewhere is taken over once, and never over the own last one', () => {
  const { store, reply, state } = setUp();
  let answers = 0;
  // Each fetch is answered at the next position, and the newest search has the given id. What
  // comes back is the id of the last search afterwards, which shows whether it was replaced.
  const fetchWithNewest = (id: number) => {
    store.dispatch(stored.fetchRecentSearches());
    reply(answers++, { searches: records(id, 3) });
    return state().lastSearchRequest.id;
  };
  expect(fetchWithNewest(7)).toBe(7);
  const own = createDefaultLoadSearchRequest();
  store.dispatch(updateLastSearch(own));
  // The user's own request has no id. Search 7 already headed the list before this fetch, so it
  // does not come back over it.
  expect(fetchWithNewest(7)).toBeUndefined();
  store.dispatch(setSelectedSearch(searchOf(8)));
  // Search 8 is new at the head but is the selected one, so the own request stays.
  expect(fetchWithNewest(8)).toBeUndefined();
  // Search 9 is neither the previous head nor selected, so it is taken over.
  expect(fetchWithNewest(9)).toBe(9);
  // The form would be filled with it under the user's hands.
  store.dispatch(loadSearchFormActions.updateFormFields({ loadSize: LoadSize.TL }));
  expect(fetchWithNewest(10)).toBe(9);
});

test('a saved search shows as saved at once, and the lists are read again', () => {
  const { store, reply, requests, state } = setUp();
  store.dispatch(setSelectedSearch(searchOf(12)));
  store.dispatch(stored.saveSearch(searchOf(12)));
  // The flag changes when the service has answered, not when the user asks.
  expect(state().selectedSearch).toMatchObject({ isSaved: false, isLoading: true });
  reply(0, { id: 12, status: 'Saved' });
  expect(state()).toMatchObject({
    selectedSearch: { isSaved: true, isLoading: false },
    lastSavedSearchID: 12,
    lastSaveChange: { id: '12', isSuccess: true },
  });
  // The accepted save sets off both reads without a further dispatch: first the saved list, then
  // the recent one.
  expect(requests.slice(1).map(({ path }) => path)).toEqual([
    '/loads/searches?status=saved',
    '/loads/searches?status=recent',
  ]);
});

test('a filtered search is saved with its filters, not the one that they were laid over', () => {
  const { store, reply, requests, state } = setUp();
  store.dispatch(setSelectedSearch(searchOf(12)));
  // saveAsRecentSearch is off here, yet the request below must carry true, because the effect
  // forces it on to have the search stored.
  const filtered = { ...createDefaultLoadSearchRequest(), hasRate: true, saveAsRecentSearch: false };
  store.dispatch(updateLastSearch(filtered));
  const shown = searchToSave(state().listSearchRequest, state().selectedSearch);
  store.dispatch(stored.saveSearch(shown));
  expect(requests[0]).toMatchObject({
    path: 'loads/search',
    data: { hasRate: true, saveAsRecentSearch: true },
  });
  // The run gives the search its id, 13, and the save that follows is addressed to that id.
  reply(0, { id: 13 });
  reply(1, { id: 13, status: 'Saved' });
  expect(requests[1]?.path).toBe('/loads/searches/13');
  // The selection has moved from 12 to 13 and holds the filters. It is marked as saved because it
  // was selected before the done action reached the reducer.
  expect(state()).toMatchObject({
    selectedSearch: { id: 13, isSaved: true, search: { hasRate: true } },
    lastSavedSearchID: 13,
    lastSaveChange: { isSuccess: true },
  });
});

test('an alert counts from the moment that it is set, and goes with its search', () => {
  const { store, reply, state } = setUp();
  store.dispatch(setSelectedSearch(searchOf(12)));
  store.dispatch(stored.saveAlert(searchOf(12)));
  // There is no count while the answer is awaited; a refusal would remove this entry again.
  expect(state().loadSearchAlerts.entities).toEqual({ 12: { isLoading: true } });
  reply(0, { id: 12, status: 'Saved,Alert' });
  // The new alert starts at 0 and gets its real count from the read that follows.
  expect(state().loadSearchAlerts.entities).toEqual({ 12: { count: 0, isLoading: false } });
  expect(state().selectedSearch).toMatchObject({ isSaved: true, isAlert: true });
  // The saved searches, then the counts.
  reply(2, { totalAlertCount: 3, alertSearches: [{ searchId: 12, alertCount: 3 }] });
  expect(state().loadSearchAlerts.totalCount).toBe(3);
  store.dispatch(stored.deleteSearch(searchOf(12)));
  // Position 3 is the deletion, after the alert, the saved list and the counts. The total drops by
  // the alert's own count, 3 - 3 = 0.
  reply(3, { id: 12, status: '' });
  expect(state()).toMatchObject({
    selectedSearch: { isSaved: false, isAlert: false },
    loadSearchAlerts: { totalCount: 0, entities: {} },
  });
});

test.each([
  ['save', stored.saveSearch, 'Unable to save'],
  ['alert', stored.saveAlert, 'Unable to save'],
  ['removal', stored.deleteSearch, 'Unable to process your request'],
  ['removal of an alert', stored.deleteAlert, 'Unable to process your request'],
])('a refused %s changes nothing but says so', (_, change, message) => {
  const { store, reply, fail, requests, state } = setUp();
  // This save and the two list reads it sets off take positions 0 to 2, so the change under test
  // is request 3.
  store.dispatch(stored.saveSearch(searchOf(5)));
  reply(0, { id: 5, status: 'Saved' });
  reply(1, { searches: records(5, 1) });
  reply(2, { searches: records(5, 1) });
  store.dispatch(setSelectedSearch({ ...searchOf(5), isSaved: true }));
  // Taken before the change, so that the alert entries can be compared after the refusal. For
  // saveAlert this shows that its loading entry is gone again.
  const before = state();
  store.dispatch(change(searchOf(5)));
  fail(3);
  const { savedSearches, loadSearchAlerts, selectedSearch, lastSavedSearchID } = state();
  expect(savedSearches.ui).toEqual([5]);
  expect(savedSearches.entities[5]?.isSaved).toBe(true);
  expect(loadSearchAlerts.entities).toEqual(before.loadSearchAlerts.entities);
  expect(selectedSearch).toMatchObject({ isSaved: true, isAlert: false });
  expect(lastSavedSearchID).toBe(5);
  expect(store.getState().toast.messageToDisplay).toBe(message);
  // A refused change must not set off further reads, so the count stays at the three requests of
  // the preparation and the change itself.
  expect(requests).toHaveLength(4);
});

test('recent searches that the service keeps stay in the list', () => {
  const { store, reply, fail, state } = setUp();
  store.dispatch(stored.fetchRecentSearches());
  reply(0, { searches: records(1, 3) });
  store.dispatch(stored.clearRecentSearches());
  fail(1);
  // The refusal must also end the loading state, or the list would look busy for good.
  expect(state().recentSearches).toMatchObject({ ui: [1, 2, 3], isLoading: false });
  store.dispatch(stored.clearRecentSearches());
  // The answer has no body; success alone empties the list. The read that follows is left
  // unanswered, so the list stays empty.
  reply(2, undefined);
  expect(state().recentSearches.ui).toEqual([]);
});
