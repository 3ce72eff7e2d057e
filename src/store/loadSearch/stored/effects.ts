/*
 * Turns the actions for stored searches and their alerts into calls to the loads client, and the
 * answers into the matching done actions. Changes that the service accepted set off fresh reads of
 * the lists and alert counts they affect; refused ones end in a toast. Saving a search or an alert
 * goes through keep, which may first have to run the search to get an id for it. The reducer
 * beside these effects relies on the page sizes asked for here and on the order in which keep
 * sends its actions.
 */
import { exhaustMap, mergeMap, of, switchMap } from 'rxjs';
import { T, t, type TextKey } from '@/i18n/t';
import type { StoredSearch } from '@/network/clients/loadAnswers';
import { ApiError, type ApiResult$ } from '@/network/http/types';
import type { Services } from '@/network/services';
import { answer, follow, onlyIf } from '@/store/core/effects';
import type { AppAction, Epic } from '@/store/core/types';
import { setSelectedSearch } from '@/store/loadSearch/actions';
import { addLoadSearchFields, fromFirstPage } from '@/store/loadSearch/core/requests';
import { canBeStored } from '@/store/loadSearch/core/storedSearches';
import type { PersistentSearch } from '@/store/loadSearch/core/types';
import { displayToast } from '@/store/toast/actions';
import { INITIAL_LOAD_SEARCH_LIMIT } from '@/util/domain/searchRequest';
import {
  clearRecentSearches,
  deleteAlert,
  deleteSearch,
  fetchMoreRecentSearches,
  fetchMoreSavedSearches,
  fetchRecentSearches,
  fetchSavedSearches,
  loadAlerts,
  saveAlert,
  saveSearch,
} from './actions';

/**
 * After a first page the reducer sets the next offset to INITIAL_LOAD_SEARCH_LIMIT, so the limit
 * asked for here has to be that same constant; otherwise rows would be skipped or read twice.
 */
const FIRST_PAGE = { offset: 0, limit: INITIAL_LOAD_SEARCH_LIMIT };

type Answered = AppAction & { response: { success: boolean } };

const wasTaken = ({ response }: Answered) => response.success;

/** Whoever asked may have left the screen. */
const complain = (text: TextKey) => (answered: Answered) =>
  !wasTaken(answered) && displayToast(t(text), Date.now());

/** Keeps a search. One that the service has not stored yet is run once more for that, and then shown as the stored one. */
const keep =
  (
    { clients: { loads } }: Services,
    change: typeof saveSearch | typeof saveAlert,
    keep$: (id: number) => ApiResult$<StoredSearch>,
  ): Epic =>
  (action$, state$) => {
    // Runs the search from its first page with saveAsRecentSearch forced on, whatever the search
    // itself says, because the answer's id is what keep$ needs. A successful answer without an id
    // becomes a 404 error, so that the change is reported as refused.
    const store$ = ({ search }: PersistentSearch) =>
      loads
        .searchLoads$(addLoadSearchFields(fromFirstPage({ ...search, saveAsRecentSearch: true })))
        .pipe(
          mergeMap(result =>
            result.success ? (result.data?.id ? keep$(result.data.id) : of(new ApiError(404))) : of(result),
          ),
        );
    return answer(
      change,
      ({ data }) => (canBeStored(data) ? store$(data) : keep$(data.id)),
      (response, asked, _, before) => {
        const done = change.done(response, asked);
        const id = response.success ? response.payload?.id : undefined;
        // Compared by reference: a list request that was replaced in the meantime counts as
        // another search, even with equal criteria, and the selection is then left alone.
        const isStillShown =
          state$.value.loadSearch.listSearchRequest === before.loadSearch.listSearchRequest;
        // The selection goes out ahead of done. The reducer marks a selected search as saved when
        // its id matches the stored one, so with the order reversed the search on screen would
        // keep its old flags.
        return canBeStored(asked.data) && id && isStillShown
          ? [setSelectedSearch({ ...asked.data, id }), done]
          : done;
      },
    )(action$, state$);
  };

export const storedSearchEffects = (services: Services): readonly Epic[] => {
  const { loads } = services.clients;
  // deleteSearch and saveAlert stand in both lists, because a deleted search loses its alert and a
  // new alert also saves its search. deleteAlert leaves the saved list as it is, and saveSearch
  // leaves the counts.
  const askAlerts = [deleteSearch.done, saveAlert.done, deleteAlert.done];
  const askSaved = [saveSearch.done, deleteSearch.done, saveAlert.done];
  const fetchSaved = () => loads.getSavedSearches$(FIRST_PAGE);
  // These reads also follow other actions, whose data does not belong to a fetch, so done gets an
  // empty request in its place.
  const savedFetched = (response: Parameters<typeof fetchSavedSearches.done>[0]) =>
    fetchSavedSearches.done(response, { data: undefined });

  // First pages use switchMap, so a newer request drops the older answer. Further pages use
  // exhaustMap: offset and limit come from the state, and a second request before the answer would
  // ask for the same page and advance the offset twice. For recent searches, isFormEdited is read
  // when the answer arrives, so that edits made while waiting still count.
  return [
    keep(services, saveSearch, id => loads.saveSearch$(id)),
    answer(deleteSearch, ({ data: { id } }) => loads.deleteSearch$(id), deleteSearch.done),
    keep(services, saveAlert, id => loads.addAlertToSearch$(id)),
    answer(deleteAlert, ({ data: { id } }) => loads.removeAlertFromSearch$(id), deleteAlert.done),
    answer(clearRecentSearches, () => loads.clearRecentSearches$(), clearRecentSearches.done),
    (action$, state$) =>
      answer(
        fetchRecentSearches,
        () => loads.getRecentSearches$(FIRST_PAGE),
        (response, asked) => ({
          ...fetchRecentSearches.done(response, asked),
          isFormEdited: state$.value.loadSearchForm.isEdited,
        }),
        switchMap,
      )(action$, state$),
    answer(
      fetchMoreRecentSearches,
      (_, { loadSearch: { recentSearches } }) =>
        loads.getRecentSearches$({ offset: recentSearches.offset, limit: recentSearches.limit }),
      fetchMoreRecentSearches.done,
      exhaustMap,
    ),
    answer(
      fetchMoreSavedSearches,
      (_, { loadSearch: { savedSearches } }) =>
        loads.getSavedSearches$({ offset: savedSearches.offset, limit: savedSearches.limit }),
      fetchMoreSavedSearches.done,
      exhaustMap,
    ),
    answer(fetchSavedSearches, fetchSaved, savedFetched, switchMap),
    onlyIf(askSaved, wasTaken, answer(askSaved, fetchSaved, savedFetched, switchMap)),
    onlyIf(
      askAlerts,
      wasTaken,
      answer(
        askAlerts,
        () => loads.getSearchAlerts$(),
        response => loadAlerts.done(response, { data: undefined }),
        switchMap,
      ),
    ),
    follow(
      [clearRecentSearches.done, saveSearch.done, deleteSearch.done],
      answered => wasTaken(answered) && fetchRecentSearches(),
    ),
    follow([saveSearch.done, saveAlert.done], complain(T.common.savedSearches.unableToSave)),
    follow(
      [deleteSearch.done, deleteAlert.done, clearRecentSearches.done],
      complain(T.loadSearch.errorFetchingResults.title),
    ),
  ];
};
