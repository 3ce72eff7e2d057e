import type { SearchAlertsAnswer, StoredSearch } from '@/network/clients/loadAnswers';
import { action, type ActionResponse, apiAction } from '@/store/core/actions';
import { outcomeOf } from '@/store/core/outcome';
import type { PersistentSearch } from '@/store/loadSearch/core/types';

type Page = { searches?: StoredSearch[] };

export const fetchRecentSearches = apiAction<Page>('FETCH_RECENT_SEARCHES');
export const fetchMoreRecentSearches = apiAction<Page>('FETCH_MORE_RECENT_SEARCHES');
export const fetchSavedSearches = apiAction<Page>('FETCH_SAVED_SEARCHES');
export const fetchMoreSavedSearches = apiAction<Page>('FETCH_MORE_SAVED_SEARCHES');

export const clearRecentSearches = apiAction('DELETE_ALL_RECENT_SEARCHES');

/** The outcome is told under the search's id. */
const searchChange = (name: string) =>
  Object.assign(
    action(`INITIATE.${name}`, (data: PersistentSearch) => ({ data })),
    {
      done: action(
        `COMPLETE.${name}`,
        (response: ActionResponse<StoredSearch | undefined>, { data }: { data: PersistentSearch }) => ({
          response,
          fetchData: data,
          outcome: outcomeOf(response, String(data.id)),
        }),
      ),
    },
  );

export const saveSearch = searchChange('SAVE_SEARCH');
/** Takes the search's alert with it. */
export const deleteSearch = searchChange('DELETE_SEARCH');
/** Saves the search as well. */
export const saveAlert = searchChange('SAVE_ALERT');
export const deleteAlert = searchChange('DELETE_ALERT');

/** The counts of new loads; nobody asks for them but the effects. */
export const loadAlerts = apiAction<SearchAlertsAnswer>('FETCH_LOAD_ALERTS');

/** Asks for the counts after `time` milliseconds, and from then on; at once also when the last answer is fresh. */
export const startLoadAlertPolling = action(
  'QUEUE_NEXT_LOAD_ALERTS_POLL',
  (time: number, forceImmediate = false) => ({ time, forceImmediate }),
);

export const stopLoadAlertPolling = action('STOP_LOAD_ALERT_POLLING');
