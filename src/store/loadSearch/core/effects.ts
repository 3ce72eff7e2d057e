/*
 * Turns the actions of one list of found loads into requests to the load service, and each result
 * back into an answer action. Searches run on their own; whatever concerns loads already shown
 * (pages, similar loads, counts, automatic refresh) is wrapped so that the next search cuts it
 * off. Most requests are built from the list's state rather than from the action, so the reducer
 * has to have taken the action first. Answers carry the search number of the moment of asking,
 * which lets the reducer drop those that come too late.
 */
import { distinctUntilChanged, map, startWith, switchMap } from 'rxjs';
import { getFlowIDFrom } from '@/network/http/requestConfig';
import type { ApiResult, ApiResult$ } from '@/network/http/types';
import type { Services } from '@/network/services';
import { type ActionCreator, type ActionResponse, toActionResponse } from '@/store/core/actions';
import { afterQuiet, answer, follow, onlyIf } from '@/store/core/effects';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic, RootState } from '@/store/core/types';
import { SearchMetadataType } from '@/util/domain/searchRequest';
import type { Answered, LoadSearchActions } from './actions';
import {
  addLoadSearchFields,
  forNextPage,
  isValidSearch,
  nextPageOf,
  shouldFetchSimilarLoadsOnShow,
} from './requests';
import type { ListKey, LoadSearchState } from './types';

/** The user has stopped changing the search. */
const COUNT_QUIET_TIME = 300;

type Tell<T> = (response: ActionResponse<T | undefined>, flowID?: string) => Answered<T> & AppAction;

/** Everything that one list of found loads asks the service. */
export const createLoadSearchEffects = (key: ListKey, actions: LoadSearchActions) => {
  const listOf = (state: RootState): LoadSearchState => state[key];

  /** Names the search that was on when the question was asked. */
  const tell =
    <T>(done: Tell<T>, isNextPage?: boolean) =>
    (response: ActionResponse<T | undefined>, _: unknown, result: ApiResult<T>, state: RootState) => ({
      ...done(response, getFlowIDFrom(result)),
      searchNumber: listOf(state).searchNumber,
      isNextPage,
    });

  // The `follow` effects choose their request by branch and so build the answer here, in the same
  // shape as `tell` gives to `answer`. `state` is the one from before the request, so the search
  // number stays that of the asking.
  const ask$ = <T>(result$: ApiResult$<T>, done: Tell<T>, state: RootState, isNextPage?: boolean) =>
    result$.pipe(map(result => tell(done, isNextPage)(toActionResponse(result), undefined, result, state)));

  // The reducer sets `isFetchingCount` by the same check; if the two differed, the flag could wait
  // for a count that is not asked for.
  const isValid = ({ request }: { request: Parameters<typeof isValidSearch>[0] }) => isValidSearch(request);

  /** A new search overtakes them: what they still wait for is about loads that are gone. */
  const untilNextSearch =
    (effect: Epic): Epic =>
    (action$, state$) =>
      action$.pipe(
        ofType<ActionCreator>(actions.searchLoads, actions.searchLoadsById),
        startWith(undefined),
        switchMap(() => effect(action$, state$)),
      );

  // These stay outside `untilNextSearch`, which starts its effects anew on the very actions that
  // these answer.
  const searches = ({ clients: { loads } }: Services): readonly Epic[] => [
    answer(
      actions.searchLoads,
      ({ cancelGroup, originatedAppLocation }, state) => {
        // A refresh comes without criteria, and for a new search the reducer has already settled
        // order and first page, so both read the request from the state.
        const { listSearchRequest, archivingFlowID } = listOf(state);
        const request = addLoadSearchFields(listSearchRequest);
        return loads.searchLoads$(request, false, archivingFlowID, cancelGroup, originatedAppLocation);
      },
      tell(actions.loadsSearchResponse),
      switchMap,
    ),
    answer(
      actions.searchLoadsById,
      ({ id }, state) => loads.searchLoadsById$(id, addLoadSearchFields(listOf(state).listSearchRequest)),
      tell(actions.loadsSearchResponse),
    ),
  ];

  // Next-page actions that follow each other directly count as one. Any other action between them,
  // such as a failed answer, lets the next one through, so a lost page can be asked for again.
  const aboutShownLoads = ({ clients: { loads } }: Services): readonly Epic[] => [
    (action$, state$) =>
      follow(actions.getNextSearchLoads, (_, state) => {
        const { listSearchRequest, archivingFlowID, ...list } = listOf(state);
        const page = nextPageOf(list);
        // Ends the queue entry that this action opened, although no request was sent.
        if (!page) return actions.lastResult();
        if (page === 'similar') {
          const request = forNextPage(listSearchRequest, list.nextTokenSimilarLoads);
          return ask$(
            loads.searchSimilarLoads$(request, archivingFlowID),
            actions.similarLoadsResponse,
            state,
          );
        }
        // The final `true` marks the answer as a further page: the reducer then merges its loads
        // into the list instead of replacing it.
        const request = addLoadSearchFields(forNextPage(listSearchRequest, list.nextToken));
        return ask$(
          loads.searchLoads$(request, false, archivingFlowID),
          actions.loadsSearchResponse,
          state,
          true,
        );
      })(
        action$.pipe(
          distinctUntilChanged(
            (before, { type }) => type === before.type && type === actions.getNextSearchLoads.type,
          ),
        ),
        state$,
      ),
    onlyIf(
      actions.showSimilarLoads,
      ({ show }, state) => shouldFetchSimilarLoadsOnShow(show, listOf(state).similarLoads),
      answer(
        actions.showSimilarLoads,
        (_, state) => {
          const { listSearchRequest, archivingFlowID } = listOf(state);
          return loads.searchSimilarLoads$(addLoadSearchFields(listSearchRequest), archivingFlowID);
        },
        tell(actions.similarLoadsResponse),
      ),
    ),
    onlyIf(
      actions.fetchLoadCount,
      isValid,
      answer(
        actions.fetchLoadCount,
        ({ request }) => loads.fetchLoadCount$(request),
        tell(actions.loadCountFetched),
        afterQuiet(COUNT_QUIET_TIME),
      ),
    ),
    onlyIf(
      actions.refreshLoadCount,
      isValid,
      answer(
        actions.refreshLoadCount,
        ({ request }) => loads.fetchLoadCount$(request),
        tell(actions.loadCountRefreshed),
        switchMap,
      ),
    ),
    follow(actions.performAutoRefresh, (_, state) => {
      // The reducer has handled this action already: the flag is unset when a search is running or
      // the last one left no loads.
      const { listSearchRequest, nextToken, selectedSearch, archivingFlowID, isAutoRefreshing } =
        listOf(state);
      // There is no list to refresh, but a refresh that starts has to end.
      if (!isAutoRefreshing) return actions.autoRefreshed({ success: true, payload: undefined });
      // The refresh goes out without a page limit, but with the token of the latest answer; the
      // answer may bring a newer token for the next round.
      const { limit: _limit, ...metadata } = listSearchRequest.metadata;
      const request = addLoadSearchFields({
        ...listSearchRequest,
        metadata: { ...metadata, type: SearchMetadataType.Refresh, nextToken },
      });
      // A selected search with id 42 is refreshed under that id. With id -1, or with
      // `saveAsRecentSearch` set to false, the criteria are sent as a plain search; leaving that
      // field undefined counts as stored.
      const isStored = selectedSearch && selectedSearch.id !== -1 && request.saveAsRecentSearch !== false;
      return ask$(
        isStored
          ? loads.searchLoadsById$(selectedSearch.id, request, true, archivingFlowID)
          : loads.searchLoads$(request, true, archivingFlowID),
        actions.autoRefreshed,
        state,
      );
    }),
  ];
  return (services: Services): readonly Epic[] => [
    ...searches(services),
    ...aboutShownLoads(services).map(untilNextSearch),
  ];
};
