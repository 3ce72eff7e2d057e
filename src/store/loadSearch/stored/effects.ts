import { exhaustMap, filter, map, merge, type Observable, switchMap } from 'rxjs';
import { T, t, type TextKey } from '@/i18n/t';
import type { LoadsClient } from '@/network/clients/loadsClient';
import type { CompleteAction } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic } from '@/store/core/types';
import { displayToast } from '@/store/toast/actions';
import { INITIAL_LOAD_SEARCH_LIMIT } from '@/util/domain/searchRequest';
import * as actions from './actions';

const {
  recentSearches,
  moreRecentSearches,
  savedSearches,
  moreSavedSearches,
  clearRecentSearches,
  saveSearch,
  deleteSearch,
  saveAlert,
  deleteAlert,
  loadAlerts,
} = actions;

const complain = (text: TextKey) => displayToast(t(text), Date.now());

const FIRST_PAGE = { offset: 0, limit: INITIAL_LOAD_SEARCH_LIMIT };

export const createStoredSearchesEpic =
  (client: LoadsClient): Epic =>
  (action$, state$) => {
    const outcomeOf = (success: boolean, ...pairs: { responseType: string }[]) =>
      action$.pipe(
        ofType<CompleteAction>(...pairs.map(({ responseType }) => responseType)),
        filter(({ response }) => response.success === success),
      );

    const pages: Observable<AppAction>[] = [
      action$.pipe(
        ofType(recentSearches.fetchType),
        switchMap(() => client.getRecentSearches$(FIRST_PAGE)),
        map(result => ({
          ...recentSearches.responseAction(result),
          isFormEdited: state$.value.loadSearchForm.isEdited,
        })),
      ),
      action$.pipe(
        ofType(moreRecentSearches.fetchType),
        exhaustMap(() => {
          const { offset, limit } = state$.value.loadSearch.recentSearches;
          return client.getRecentSearches$({ offset, limit });
        }),
        map(moreRecentSearches.responseAction),
      ),
      merge(
        action$.pipe(ofType(savedSearches.fetchType)),
        outcomeOf(true, saveSearch, deleteSearch, saveAlert),
      ).pipe(
        switchMap(() => client.getSavedSearches$(FIRST_PAGE)),
        map(savedSearches.responseAction),
      ),
      action$.pipe(
        ofType(moreSavedSearches.fetchType),
        exhaustMap(() => {
          const { offset, limit } = state$.value.loadSearch.savedSearches;
          return client.getSavedSearches$({ offset, limit });
        }),
        map(moreSavedSearches.responseAction),
      ),
    ];

    return merge(
      clearRecentSearches.createEpic$(action$, () => client.clearRecentSearches$()),
      saveSearch.createEpic$(action$, ({ id }) => client.saveSearch$(id)),
      deleteSearch.createEpic$(action$, ({ id }) => client.deleteSearch$(id)),
      saveAlert.createEpic$(action$, ({ id }) => client.addAlertToSearch$(id)),
      deleteAlert.createEpic$(action$, ({ id }) => client.removeAlertFromSearch$(id)),
      ...pages,
      outcomeOf(true, deleteSearch, saveAlert, deleteAlert).pipe(
        switchMap(() => client.getSearchAlerts$()),
        map(loadAlerts.responseAction),
      ),
      outcomeOf(true, clearRecentSearches, saveSearch, deleteSearch).pipe(
        map(() => actions.fetchRecentSearches()),
      ),
      // Whoever asked may have left the screen.
      outcomeOf(false, saveSearch, saveAlert).pipe(map(() => complain(T.common.savedSearches.unableToSave))),
      outcomeOf(false, deleteSearch, deleteAlert, clearRecentSearches).pipe(
        map(() => complain(T.loadSearch.errorFetchingResults.title)),
      ),
    );
  };
