/*
 * Connects the actions about a load with the service, and the answers with what the user gets to
 * see. The first part pairs each request with the action that carries its answer; the second
 * reacts to answers with toasts, a prompt or further requests. Because these reactions live here
 * and not on a screen, they still happen when the user has moved on. Opening a load from any of
 * the three slices also sets whether its info counts as a backhaul.
 */
import { T, t } from '@/i18n/t';
import type { Services } from '@/network/services';
import { answer, follow } from '@/store/core/effects';
import { showSimplePrompt } from '@/store/dialog/actions';
import { displayToast } from '@/store/toast/actions';
import type { RateCheckResult } from '@/util/rateCheck/types';
import * as actions from './actions';
import { generateLoadFeedbackRequest, LOAD_FEEDBACK_CATEGORY, sendLoadFeedback } from './feedback';
import { currentFlowID } from './selectors';
import {
  loadDetailsActions,
  loadDetailsBackhaulsActions,
  loadDetailsCompanySearchActions,
} from './shownLoad';
import type { BackhaulSearch, FuelPrice, LoadCreditRating, RouteInfo } from './types';

const { toast } = T.loadDetails;

type CreditRatings = { creditors?: LoadCreditRating[] };

/**
 * The flow id is read from the state when a request goes out and is passed with each call but the
 * email to the broker. fromSearchId may be a number, so 42 is sent as '42', and a missing one
 * stays undefined. Hiding load A while B is open fetches the backhauls of B anew, as A may have
 * been among them; hiding B itself fetches nothing. A sent email leads on to feedback that marks
 * the load as emailed, and a failed one to a prompt.
 */
export const loadInfoEffects = ({ clients: { loads } }: Services) => [
  answer(
    actions.fetchLoadBackhauls,
    ({ loadID, fromSearchId }, state) =>
      loads.fetchLoadBackhauls$<BackhaulSearch[]>(loadID, fromSearchId?.toString(), currentFlowID(state)),
    actions.loadBackhaulsFetched,
  ),
  answer(
    actions.fetchRouteInfo,
    ({ loadID }, state) => loads.fetchRouteInfo$<RouteInfo>(loadID, currentFlowID(state)),
    actions.loadRouteInfoFetched,
  ),
  answer(
    actions.fetchCreditRatings,
    ({ loadID }, state) => loads.fetchCreditRatings$<CreditRatings>(loadID, currentFlowID(state)),
    actions.loadCreditRatingsFetched,
  ),
  answer(
    actions.fetchRateCheck,
    ({ loadID }, state) => loads.fetchRateCheck$<RateCheckResult | undefined>(loadID, currentFlowID(state)),
    actions.loadRateCheckFetched,
  ),
  answer(
    actions.fetchLoadFuelPrice,
    (asked, state) =>
      loads.fetchFuelPrice$<FuelPrice | undefined>(asked.state, asked.country, currentFlowID(state)),
    actions.fuelPriceFetched,
  ),
  answer(
    actions.fetchSharedLoad,
    ({ loadID }, state) => loads.getSharedLoadUrl$(loadID, currentFlowID(state)),
    actions.sharedLoadUrlFetched,
  ),
  answer(
    actions.saveLoad,
    ({ loadID, willSave }, state) => loads.setSavedLoad$(loadID, willSave, currentFlowID(state)),
    actions.saveLoadFulfilled,
  ),
  answer(
    actions.hideLoad,
    ({ loadID }, state) => loads.setHiddenLoad$(loadID, currentFlowID(state)),
    actions.hideLoadFulfilled,
  ),
  answer(
    actions.addNote,
    ({ loadID, note }, state) => loads.setLoadNote$(loadID, note, currentFlowID(state)),
    actions.addNoteFulfilled,
  ),
  answer(
    actions.callLoad,
    ({ loadID, isCalled }, state) => loads.setLoadCall$(loadID, isCalled, currentFlowID(state)),
    actions.callLoadFulfilled,
  ),
  answer(
    actions.setProgress,
    ({ loadID, progress }, state) => loads.setLoadProgress$(loadID, progress, currentFlowID(state)),
    actions.setProgressFulfilled,
  ),
  answer(
    actions.sendEmailToBroker,
    ({ loadID, comment }) => loads.sendEmailToBroker$(loadID, comment),
    actions.sendEmailToBrokerFulfilled,
  ),

  follow([loadDetailsActions.willShowLoadDetails, loadDetailsCompanySearchActions.willShowLoadDetails], () =>
    actions.setLoadInfoType(false),
  ),
  follow(loadDetailsBackhaulsActions.willShowLoadDetails, () => actions.setLoadInfoType(true)),
  // The page or the form may be gone before the answer comes.
  follow(actions.sendEmailToBrokerFulfilled, ({ response, loadID }) =>
    response.success
      ? sendLoadFeedback(loadID, generateLoadFeedbackRequest(LOAD_FEEDBACK_CATEGORY.EMAILED))
      : showSimplePrompt({ title: t(T.common.error), content: t(T.quotes.confirmationDialog.failure) }),
  ),
  follow(actions.saveLoadFulfilled, ({ response, didSave, isQuiet, outcome }) => {
    // Quiet only silences success: a quiet save that fails still shows the error below.
    if (isQuiet && response.success) return undefined;
    // didSave is the wish, so it picks between the two success texts and says nothing about a
    // failure, which has one text for saving and unsaving alike.
    const done = didSave ? toast.updateSaved : toast.updatedUnsaved;
    return displayToast(t(response.success ? done : toast.saveLoadError), outcome.time);
  }),
  follow(
    actions.sharedLoadUrlFetched,
    ({ response }) => !response.success && displayToast(t(T.general.genericErrorPage.title), Date.now()),
  ),
  follow(actions.addNoteFulfilled, ({ response, outcome }) =>
    displayToast(t(response.success ? toast.noteEdited : toast.noteLoadError), outcome.time),
  ),
  follow(
    actions.hideLoadFulfilled,
    ({ response, outcome }) =>
      !response.success && displayToast(t(T.common.load.Status_not_updated), outcome.time),
  ),
  // A hidden load is no longer among those that bring the truck back.
  follow(actions.hideLoadFulfilled, ({ response, loadID }, { loadDetails: { currentLoad } }) =>
    response.success && currentLoad && currentLoad.id !== loadID
      ? actions.fetchLoadBackhauls(currentLoad.id)
      : undefined,
  ),
];
