/*
 * Creates the actions for a lane's rate, its count of loads, its history, the feedback on it and
 * the search form. Lanes are known by their serialized request and loads by their own id. An
 * action that answers is built from the response and the action that asked, which is how the id
 * and time of the question reach the reducer. The time is read here, so that the reducer can judge
 * the age of entries without a clock of its own.
 */
import type { ApiResult } from '@/network/http/types';
import { action, type ActionResponse } from '@/store/core/actions';
import type { Focus } from '@/store/searchForm/types';
import type { EquipmentType } from '@/util/domain/equipment';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import type { LoadLocation } from '@/util/location/types';
import { parseRateCheckHistory } from '@/util/rateCheck/history';
import { serializeRequest } from '@/util/rateCheck/requests';
import type { RateCheckHistoryPoint, RateCheckRequest, RateCheckResult } from '@/util/rateCheck/types';
import type { RateCheckFeedbackEntry } from './types';

export const fetchRateCheck = action('FETCH_RATE_CHECK', (request: RateCheckRequest) => ({
  request,
  time: Date.now(),
}));
/**
 * The id is made from the request that was sent, so that the reducer can tell an overtaken answer
 * from the awaited one.
 */
export const rateCheckFetched = action(
  'RATE_CHECK_FETCHED',
  (response: ActionResponse<RateCheckResult>, { request }: { request: RateCheckRequest }) => ({
    response,
    id: serializeRequest(request),
  }),
);
export const clearRateCheck = action('CLEAR_RATE_CHECK');

/** How many loads are posted on the lane of that rate. */
export const countLaneLoads = action('COUNT_LANE_LOADS', (id: string, search: LoadSearchRequest) => ({
  id,
  search,
}));
/**
 * The id is the one the caller gave when asking. It has to be the serialized request of the lane
 * on show, or the reducer ignores the count.
 */
export const laneLoadsCounted = action(
  'LANE_LOADS_COUNTED',
  (response: ActionResponse<{ totalResultCount?: number }>, { id }: { id: string }) => ({ response, id }),
);

/** `current` becomes the point of this month. */
export const fetchRateCheckHistory = action(
  'FETCH_RATE_CHECK_HISTORY',
  (request: RateCheckRequest, current?: RateCheckResult) => ({
    request,
    current,
    id: serializeRequest(request),
    time: Date.now(),
  }),
);
/**
 * Load ids and serialized lanes are keys in the same record of histories.
 */
export const fetchLoadRateCheckHistory = action(
  'FETCH_LOAD_RATE_CHECK_HISTORY',
  (loadID: string, current?: RateCheckResult, archivingFlowID?: string) => ({
    id: loadID,
    current,
    archivingFlowID,
    time: Date.now(),
  }),
);
/**
 * `time` is when the history was asked for, not when it came. Missing `data` marks a failure; a
 * successful answer without revenues still goes through the parser, which can add the current
 * rate.
 */
export const rateCheckHistoryFetched = action(
  'RATE_CHECK_HISTORY_FETCHED',
  (
    response: ActionResponse<{ revenues?: RateCheckHistoryPoint[] } | undefined>,
    { id, current, time }: { id: string; current?: RateCheckResult; time: number },
  ) => ({
    id,
    time,
    data: response.success ? parseRateCheckHistory(response.payload?.revenues, current) : undefined,
  }),
);

/**
 * Partial, because the answers are gathered one at a time.
 */
export type Feedback = Partial<RateCheckFeedbackEntry>;

/**
 * The time counts only if there is no entry for that id yet; an existing one keeps its own.
 */
export const updateRateCheckFeedback = action(
  'UPDATE_RATE_CHECK_FEEDBACK',
  (newFeedback: Feedback, rateCheckID: string) => ({ newFeedback, rateCheckID, time: Date.now() }),
);
export const clearRateCheckFeedback = action('CLEAR_RATE_CHECK_FEEDBACK', (rateCheckID: string) => ({
  rateCheckID,
}));

/** Another load is looked at: what was answered long ago, or never sent, is asked again. */
export const dropOldFeedback = action('DROP_OLD_RATE_CHECK_FEEDBACK', () => ({ time: Date.now() }));

/**
 * Shared by both ways of sending, so that the reducer can handle them alike.
 */
const sent = (rateCheckID: string, feedback: Feedback, response: RateCheckResult) => ({
  rateCheckID,
  feedback,
  response,
  time: Date.now(),
});
export const sendRateCheckFeedback = action('SEND_RATE_CHECK_FEEDBACK', sent);
/** The rate check of a load goes by the load's id. */
export const sendLoadRateCheckFeedback = action(
  'SEND_LOAD_RATE_CHECK_FEEDBACK',
  (loadID: string, feedback: Feedback, response: RateCheckResult, archivingFlowID?: string) => ({
    ...sent(loadID, feedback, response),
    archivingFlowID,
  }),
);
/**
 * Whether it worked is read from the raw result, the third argument; the content of the response
 * does not matter.
 */
export const rateCheckFeedbackResponse = action(
  'RATE_CHECK_FEEDBACK_RESPONSE',
  (
    _response: ActionResponse,
    { rateCheckID, time }: { rateCheckID: string; time: number },
    result: ApiResult,
  ) => ({
    rateCheckID,
    time,
    isSuccess: result.success,
  }),
);

export const setLocation = action('SET_LOCATION_RATE_CHECK', (field: Focus, location: LoadLocation) => ({
  field,
  location,
}));
export const setSelectedEquipmentType = action(
  'SET_EQUIPMENT_TYPE_RATE_CHECK',
  (equipmentType: EquipmentType) => ({ equipmentType }),
);
export const swapLocations = action('SWAP_LOCATION_RATE_CHECK');
export const resetForm = action('RESET_RATE_CHECK');
