import type { SearchAlertsAnswer, StoredSearch } from '@/network/clients/loadAnswers';
import { createApiAction, createApiActionWithFetchData } from '@/store/core/actions';
import type { PersistentSearch } from '@/store/loadSearch/core/types';

type Page = { searches?: StoredSearch[] };

export const recentSearches = createApiAction<Page>('FETCH_RECENT_SEARCHES');
export const moreRecentSearches = createApiAction<Page>('FETCH_MORE_RECENT_SEARCHES');
export const savedSearches = createApiAction<Page>('FETCH_SAVED_SEARCHES');
export const moreSavedSearches = createApiAction<Page>('FETCH_MORE_SAVED_SEARCHES');

export const fetchRecentSearches = () => recentSearches.fetchAction();
export const fetchMoreRecentSearches = () => moreRecentSearches.fetchAction();
export const fetchSavedSearches = () => savedSearches.fetchAction();
export const fetchMoreSavedSearches = () => moreSavedSearches.fetchAction();

export const clearRecentSearches = createApiAction('DELETE_ALL_RECENT_SEARCHES');

type Changed = StoredSearch | undefined;

export const saveSearch = createApiActionWithFetchData<Changed, PersistentSearch>('SAVE_SEARCH');
/** Takes the search's alert with it. */
export const deleteSearch = createApiActionWithFetchData<Changed, PersistentSearch>('DELETE_SEARCH');
/** Saves the search as well. */
export const saveAlert = createApiActionWithFetchData<Changed, PersistentSearch>('SAVE_ALERT');
export const deleteAlert = createApiActionWithFetchData<Changed, PersistentSearch>('DELETE_ALERT');

/** The counts of new loads; nobody asks for them but the effects. */
export const loadAlerts = createApiAction<SearchAlertsAnswer>('FETCH_LOAD_ALERTS');

export const QUEUE_NEXT_LOAD_ALERTS_POLL = 'QUEUE_NEXT_LOAD_ALERTS_POLL';
export const STOP_LOAD_ALERT_POLLING = 'STOP_LOAD_ALERT_POLLING';

/** Asks for the counts after `time` milliseconds, and from then on; at once also when the last answer is fresh. */
export const startLoadAlertPolling = (time: number, forceImmediate = false) => ({
  type: QUEUE_NEXT_LOAD_ALERTS_POLL,
  time,
  forceImmediate,
});

export const stopLoadAlertPolling = () => ({ type: STOP_LOAD_ALERT_POLLING });
