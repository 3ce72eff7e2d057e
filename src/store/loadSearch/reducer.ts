import type { ActionOf } from '@/store/core/actions';
import { type CaseMap, createMergedReducer } from '@/store/core/reducer';
import type { AppAction } from '@/store/core/types';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { addFetchedTime } from '@/util/load/match';
import * as actions from './actions';
import { initialState } from './core/initialState';
import { asListRequest, settleSort } from './core/requests';
import { storedSearchCases } from './stored/reducer';
import type { MainLoadSearchState } from './types';

const initialLoadSearchState: MainLoadSearchState = {
  ...initialState,
  nearbyLoads: { isLoading: false, loads: [] },
};

/** After a sign-out the next search still starts from the last criteria. */
export const defaultSearchStateWithLastRequest = ({
  lastSearchRequest,
}: MainLoadSearchState): MainLoadSearchState => ({ ...initialLoadSearchState, lastSearchRequest });

const criteriaCases: CaseMap<MainLoadSearchState> = {
  [actions.UPDATE_LAST_SEARCH]: (state, { lastSearch }: ActionOf<typeof actions.updateLastSearch>) => {
    const request = {
      ...lastSearch,
      metadata: { ...lastSearch.metadata, sortBy: settleSort(state, lastSearch) },
    };
    state.lastSearchRequest = request;
    state.listSearchRequest = asListRequest(state, request);
  },
  [actions.UPDATE_LIST_SEARCH]: (state, { listSearch }: ActionOf<typeof actions.updateListSearch>) => {
    state.listSearchRequest = listSearch;
  },
  [actions.SET_SEARCH_REFERRER]: (state, { referrer }: ActionOf<typeof actions.setSearchReferrer>) => {
    state.searchReferrer = referrer;
  },
  [actions.SET_SAVED_SEARCH_ID]: (state, { searchID }: ActionOf<typeof actions.setSavedSearchID>) => {
    state.lastSavedSearchID = searchID;
  },
};

const normalizeNearbyRequest = ({ loadSize: _, ...request }: LoadSearchRequest): LoadSearchRequest => ({
  ...request,
  minLength: request.minLength ?? 0,
  minWeight: request.minWeight ?? 0,
});

const startNearby = ({ nearbyLoads }: MainLoadSearchState) => {
  nearbyLoads.isLoading = true;
};

const nearbyCases: CaseMap<MainLoadSearchState> = {
  [actions.SET_NEARBY_LOADS_REQUEST]: (
    { nearbyLoads },
    { data }: ActionOf<typeof actions.setNearbyLoadsRequest>,
  ) => {
    nearbyLoads.searchRequest = normalizeNearbyRequest(data);
  },
  [actions.SET_NEARBY_LOADS_DRAFT]: (
    { nearbyLoads },
    { data }: ActionOf<typeof actions.setNearbyLoadsDraft>,
  ) => {
    nearbyLoads.nearbyLoadsDraft = { ...nearbyLoads.nearbyLoadsDraft, ...data };
  },
  ...actions.nearbyLoads.initiateCase<MainLoadSearchState>(startNearby),
  ...actions.nearbyLoads.completeCase(({ nearbyLoads }: MainLoadSearchState, { response }) => {
    nearbyLoads.isLoading = false;
    if (!response.success) return;
    const { loads = [], query, metadata } = response.payload;
    nearbyLoads.loads = addFetchedTime(loads);
    nearbyLoads.searchRequest = query && normalizeNearbyRequest(query);
    nearbyLoads.totalCount = metadata?.totalCount;
  }),
  ...actions.nearbyLoadsCount.initiateCase<MainLoadSearchState>(startNearby),
  ...actions.nearbyLoadsCount.completeCase(({ nearbyLoads }: MainLoadSearchState, { response }) => {
    nearbyLoads.isLoading = false;
    if (response.success) nearbyLoads.totalCount = response.payload.totalResultCount;
  }),
};

/** The screen that led to a search is told with that search only. */
const reduceList = (state: MainLoadSearchState, action: AppAction): MainLoadSearchState => {
  const next = actions.loadSearchInstance.reducer(state, action);
  return action.type === actions.loadSearchInstance.actionTypes.LOADS_FETCHED && next.searchReferrer
    ? { ...next, searchReferrer: undefined }
    : next;
};

export const loadSearchReducer = createMergedReducer<MainLoadSearchState>(
  initialLoadSearchState,
  [criteriaCases, nearbyCases, ...storedSearchCases],
  reduceList,
);
