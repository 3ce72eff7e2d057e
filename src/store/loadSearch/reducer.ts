/*
 * Holds the search tab's state: the criteria last searched for, the request behind the result
 * list, the loads near a chosen search and the searches stored for the user. Groups of cases write
 * to one shared state, while reduceList passes actions on to the list instance's own reducer. The
 * criteria belong to the user recorded in searchedBy, which is why the reset helper carries both
 * fields over together. In the nearby slice the user's settings are laid over a request whichever
 * way it arrives, from a screen or from an answer.
 */
import { type Cases, createReducer } from '@/store/core/reducer';
import type { AppAction } from '@/store/core/types';
import { fetchUserFulfilled } from '@/store/user/actions';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { addFetchedTime } from '@/util/load/match';
import * as actions from './actions';
import { initialState } from './core/initialState';
import { asListRequest, settleSort } from './core/requests';
import { storedSearchCases } from './stored/reducer';
import type { MainLoadSearchState, NearbyLoadsDraft } from './types';

const initialLoadSearchState: MainLoadSearchState = {
  ...initialState,
  nearbyLoads: { isLoading: false, loads: [] },
  searchedBy: '',
};

/** After a sign-out the next search still starts from the last criteria, if it is the same user's. */
export const defaultSearchStateWithLastRequest = ({
  lastSearchRequest,
  searchedBy,
}: MainLoadSearchState): MainLoadSearchState => ({
  ...initialLoadSearchState,
  lastSearchRequest,
  searchedBy,
});

const ownerCases: Cases<MainLoadSearchState> = on => {
  on(fetchUserFulfilled, (state, { profile }) => {
    const id = profile.success ? profile.payload.id : undefined;
    // A failed profile request says nothing about who is signed in, so the criteria and their
    // owner stay as they are.
    if (!id || id === state.searchedBy) return;
    // With no owner recorded, the criteria stay and pass to the user who has just been fetched.
    // With owner "a" recorded and "b" arriving, they go back to the initial ones before "b"
    // becomes the owner.
    if (state.searchedBy) state.lastSearchRequest = initialLoadSearchState.lastSearchRequest;
    state.searchedBy = id;
  });
};

const criteriaCases: Cases<MainLoadSearchState> = on => {
  on(actions.updateLastSearch, (state, { lastSearch }) => {
    // The sort order is settled while the state still holds the previous criteria, so this has to
    // come before the assignments below.
    const request = {
      ...lastSearch,
      metadata: { ...lastSearch.metadata, sortBy: settleSort(state, lastSearch) },
    };
    state.lastSearchRequest = request;
    state.listSearchRequest = asListRequest(state, request);
  });
  // Changes what the list shows and leaves lastSearchRequest alone.
  on(actions.updateListSearch, (state, { listSearch }) => {
    state.listSearchRequest = listSearch;
  });
  on(actions.setSearchReferrer, (state, { referrer }) => {
    state.searchReferrer = referrer;
  });
  on(actions.setSavedSearchID, (state, { searchID }) => {
    state.lastSavedSearchID = searchID;
  });
};

/**
 * Takes loadSize out and turns missing minimums into 0, so that requests from a screen and queries
 * from an answer have the same form.
 */
const normalizeNearbyRequest = ({ loadSize: _, ...request }: LoadSearchRequest): LoadSearchRequest => ({
  ...request,
  minLength: request.minLength ?? 0,
  minWeight: request.minWeight ?? 0,
});

/**
 * Length and weight are taken over even when the settings leave them undefined, which lifts a
 * limit that the request had. Equipment types fall back to those of the request instead.
 */
const withSettings = (request: LoadSearchRequest, settings?: NearbyLoadsDraft): LoadSearchRequest =>
  settings
    ? {
        ...request,
        equipmentTypes: settings.equipmentTypes ?? request.equipmentTypes,
        length: settings.length,
        weight: settings.weight,
      }
    : request;

const nearbyCases: Cases<MainLoadSearchState> = on => {
  on(actions.setNearbyLoadsRequest, ({ nearbyLoads }, { data }) => {
    nearbyLoads.searchRequest = withSettings(normalizeNearbyRequest(data), nearbyLoads.settings);
  });
  on(actions.saveNearbyLoadsSettings, ({ nearbyLoads }, { settings }) => {
    nearbyLoads.settings = settings;
    // Without a request the settings just wait here; the next request or answer has them laid over
    // it.
    if (nearbyLoads.searchRequest)
      nearbyLoads.searchRequest = withSettings(nearbyLoads.searchRequest, settings);
  });
  on(actions.setNearbyLoadsDraft, ({ nearbyLoads }, { data }) => {
    nearbyLoads.nearbyLoadsDraft = { ...nearbyLoads.nearbyLoadsDraft, ...data };
  });
  on([actions.getNearbyLoads, actions.fetchNearbyLoadsCount], ({ nearbyLoads }) => {
    nearbyLoads.isLoading = true;
  });
  on(actions.getNearbyLoads.done, ({ nearbyLoads }, { response, outcome }) => {
    nearbyLoads.isLoading = false;
    // After a failure the previous loads, request and count stay.
    if (!response.success) return;
    const { loads = [], query, metadata } = response.payload;
    nearbyLoads.loads = addFetchedTime(loads);
    // The query in the answer replaces the whole request, so the settings must be laid over it
    // again or they would be lost. An answer without a query leaves no request.
    nearbyLoads.searchRequest = query && withSettings(normalizeNearbyRequest(query), nearbyLoads.settings);
    nearbyLoads.answeredAt = outcome.time;
    // With settings of the user's own another count follows.
    if (!nearbyLoads.settings) nearbyLoads.totalCount = metadata?.totalCount;
  });
  on(actions.fetchNearbyLoadsCount.done, ({ nearbyLoads }, { response }) => {
    nearbyLoads.isLoading = false;
    if (response.success) nearbyLoads.totalCount = response.payload.totalResultCount;
  });
};

/** The screen that led to a search is told with that search only. */
const reduceList = (state: MainLoadSearchState, action: AppAction): MainLoadSearchState => {
  // The list reducer sees the response while the referrer is still set; it is cleared afterwards,
  // and without a referrer the same state object is passed on.
  const next = actions.loadSearchInstance.reducer(state, action);
  return action.type === actions.loadSearchInstance.actions.loadsSearchResponse.type && next.searchReferrer
    ? { ...next, searchReferrer: undefined }
    : next;
};

export const loadSearchReducer = createReducer<MainLoadSearchState>(
  initialLoadSearchState,
  on => {
    ownerCases(on);
    criteriaCases(on);
    nearbyCases(on);
    storedSearchCases(on);
  },
  reduceList,
);
