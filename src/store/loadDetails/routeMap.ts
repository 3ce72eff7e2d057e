/*
 * A request puts its load ID into the slice, the effect asks the loads client, and the answer is
 * taken only if that ID still stands there. An answer for a load asked about earlier therefore
 * changes nothing.
 */
import type { Services } from '@/network/services';
import { action, type ActionResponse } from '@/store/core/actions';
import { answer } from '@/store/core/effects';
import { createReducer } from '@/store/core/reducer';
import { AspectRatio } from '@/util/domain/load';
import type { LoadDetailsMapState } from './types';

/**
 * The flow ID goes to the client but not into `question`, so two requests that differ only in it
 * carry the same question.
 */
export const fetchRouteMap = action(
  'FETCH_LOAD_DETAILS_MAP',
  (loadID: string, archivingFlowID?: string, aspectRatio: AspectRatio = AspectRatio.Ratio3_1) => ({
    loadID,
    archivingFlowID,
    aspectRatio,
    question: [loadID, aspectRatio],
  }),
);

const routeMapFetched = action(
  'LOAD_DETAILS_MAP_FETCHED',
  (response: ActionResponse<string>, { loadID }: { loadID: string }) => ({ response, loadID }),
);

/** One picture at a time: only the one asked for last is taken. */
export const loadDetailsMapReducer = createReducer<LoadDetailsMapState>({ isLoading: false }, on => {
  // Replaces the whole state, so the former picture goes at once, even when the same load is asked
  // for again.
  on(fetchRouteMap, (_, { loadID }) => ({ loadID, isLoading: true }));
  on(routeMapFetched, (state, { response, loadID }) =>
    loadID === state.loadID
      ? { loadID, isLoading: false, map: (response.success && response.payload) || '' }
      : undefined,
  );
});

export const routeMapEffects = ({ clients: { loads } }: Services) => [
  answer(
    fetchRouteMap,
    ({ loadID, archivingFlowID, aspectRatio }) =>
      loads.fetchRouteMap$(loadID, true, aspectRatio, archivingFlowID),
    routeMapFetched,
  ),
];
