/*
 * Connects the rate check's actions with the services. Each `answer` names the asking action, the
 * call to make and the action that takes the result to the reducer. Nothing is stored here.
 */
import { switchMap } from 'rxjs';
import type { Services } from '@/network/services';
import { afterQuiet, answer, follow } from '@/store/core/effects';
import { loadRateCheckFetched } from '@/store/loadDetails/actions';
import { createLoadRateCheckHistoryRequest, createRateCheckHistoryRequest } from '@/util/rateCheck/requests';
import type { RateCheckHistoryPoint, RateCheckResult } from '@/util/rateCheck/types';
import * as actions from './actions';
import { createFeedback } from './feedback';

/**
 * An answer may come without a body or without revenues; both reach the history parser as
 * undefined.
 */
type History = { revenues?: RateCheckHistoryPoint[] } | undefined;

/**
 * A new lane cancels the rate request still under way, as its answer would be out of date.
 * Counting waits for 300 ms of quiet, so quick changes do not each cost a request. When a load's
 * rate check arrives, old feedback is dropped.
 */
export const rateCheckEffects = ({ clients: { rateCheck, loads } }: Services) => [
  answer(
    actions.fetchRateCheck,
    ({ request }) => rateCheck.fetchRateCheck$<RateCheckResult>(request),
    actions.rateCheckFetched,
    switchMap,
  ),
  answer(
    actions.countLaneLoads,
    ({ search }) => loads.fetchLoadCount$(search),
    actions.laneLoadsCounted,
    afterQuiet(300),
  ),
  answer(
    actions.fetchRateCheckHistory,
    ({ request }) => rateCheck.getRateCheckHistory<History>(createRateCheckHistoryRequest(request)),
    actions.rateCheckHistoryFetched,
  ),
  answer(
    actions.fetchLoadRateCheckHistory,
    ({ id, archivingFlowID }) =>
      rateCheck.getLoadRateCheckHistory<History>(createLoadRateCheckHistoryRequest(), id, archivingFlowID),
    actions.rateCheckHistoryFetched,
  ),
  answer(
    actions.sendRateCheckFeedback,
    ({ feedback, response }) => rateCheck.postRateCheckFeedback$(createFeedback(feedback, response)),
    actions.rateCheckFeedbackResponse,
  ),
  answer(
    actions.sendLoadRateCheckFeedback,
    ({ rateCheckID, feedback, response, archivingFlowID }) =>
      rateCheck.postLoadRateCheckFeedback$(createFeedback(feedback, response), rateCheckID, archivingFlowID),
    actions.rateCheckFeedbackResponse,
  ),
  follow(loadRateCheckFetched, () => actions.dropOldFeedback()),
];
