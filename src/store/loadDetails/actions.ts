/*
 * Defines the actions around a single load: asking for what goes with it, and changing what the
 * user has noted on it. Most come in pairs, where the second action is built from the response and
 * the action that asked, and so carries the load's id back. That id lets the reducer file an
 * answer under the right load, however late it comes. Nothing here talks to the service; the
 * effects do.
 */
import { action, type ActionResponse } from '@/store/core/actions';
import { outcomeOf } from '@/store/core/outcome';
import type { LoadProgress, ParadeQuote } from '@/util/domain/load';
import type { RateCheckResult } from '@/util/rateCheck/types';
import type { BackhaulSearch, FuelPrice, LoadCreditRating, ParadeBid, RouteInfo, SharedLoad } from './types';

/**
 * The part of an asking action that its answer needs at the least.
 */
type ForLoad = { loadID: string };

/**
 * For actions that say nothing but which load they are about.
 */
const forLoad = (type: string) => action(type, (loadID: string) => ({ loadID }));

/**
 * The second argument is the action that asked. Only its loadID is kept, so an answer stays tied
 * to its load even if another one is open by then.
 */
const fetched = <T>(type: string) =>
  action(type, (response: ActionResponse<T>, { loadID }: ForLoad) => ({ response, loadID }));

export const setLoadInfoType = action('SET_LOAD_INFO_TYPE', (isBackhaul: boolean) => ({ isBackhaul }));

/** Takes a load that is gone off every list. */
export const removeLoad = forLoad('REMOVE_LOAD');

// --- what goes with a load ---
export const fetchLoadBackhauls = action(
  'FETCH_LOAD_BACKHAULS',
  (loadID: string, fromSearchId?: number | string) => ({ loadID, fromSearchId }),
);
export const loadBackhaulsFetched = fetched<BackhaulSearch[]>('LOAD_BACKHAULS_FETCHED');

export const fetchRouteInfo = forLoad('FETCH_ROUTE_INFO');
export const loadRouteInfoFetched = fetched<RouteInfo>('LOAD_ROUTE_INFO_FETCHED');

export const fetchCreditRatings = forLoad('FETCH_CREDIT_RATINGS');
export const loadCreditRatingsFetched = fetched<{ creditors?: LoadCreditRating[] }>(
  'LOAD_CREDIT_RATINGS_FETCHED',
);

export const fetchRateCheck = forLoad('FETCH_LOAD_RATE_CHECK');
export const loadRateCheckFetched = fetched<RateCheckResult | undefined>('LOAD_RATE_CHECK_FETCHED');

/**
 * The price is looked up by state and country; the loadID only tells where the answer belongs.
 */
export const fetchLoadFuelPrice = action(
  'FETCH_FUEL_PRICE',
  (loadID: string, state: string, country: string = '') => ({ loadID, state, country }),
);
export const fuelPriceFetched = fetched<FuelPrice | undefined>('FUEL_PRICE_FETCHED');

export const fetchSharedLoad = forLoad('FETCH_SHARE_LOAD_URL');
export const sharedLoadUrlFetched = fetched<SharedLoad>('SHARED_LOAD_URL_FETCHED');

// --- what the user does with it ---
type Saving = ForLoad & {
  /**
   * True sets the saved mark, false takes it away.
   */
  willSave: boolean;
  /** It comes with a change that has a message of its own. */
  isQuiet?: boolean;
};
/**
 * The declared result keeps this action in step with what saveLoadFulfilled reads from it.
 */
export const saveLoad = action(
  'SAVE_LOAD',
  (loadID: string, willSave: boolean, isQuiet?: boolean): Saving => ({ loadID, willSave, isQuiet }),
);
/**
 * didSave repeats what was asked for, not what happened: a failed save still has didSave true.
 * Whether it worked is told by response and outcome.
 */
export const saveLoadFulfilled = action(
  'SAVE_LOAD_FULFILLED',
  (response: ActionResponse, { loadID, willSave, isQuiet }: Saving) => ({
    response,
    loadID,
    didSave: willSave,
    isQuiet,
    outcome: outcomeOf(response, loadID),
  }),
);

export const hideLoad = forLoad('HIDE_LOAD');
/**
 * Here didHide follows the response, unlike didSave above, since the request carries no wish of
 * its own to repeat.
 */
export const hideLoadFulfilled = action(
  'HIDE_LOAD_FULFILLED',
  (response: ActionResponse, { loadID }: ForLoad) => ({
    response,
    loadID,
    didHide: response.success,
    outcome: outcomeOf(response, loadID),
  }),
);

export const addNote = action('ADD_NOTE', (loadID: string, note: string) => ({ loadID, note }));
/**
 * The note travels back with the answer so that the reducer can tell whether it is still the
 * latest text.
 */
export const addNoteFulfilled = action(
  'ADD_NOTE_FULFILLED',
  (response: ActionResponse, { loadID, note }: ForLoad & { note: string }) => ({
    response,
    loadID,
    note,
    outcome: outcomeOf(response, loadID),
  }),
);

/** What could not be saved is no longer wanted. */
export const discardNote = forLoad('DISCARD_NOTE');

export const callLoad = action('CALL_LOAD', (loadID: string, isCalled: boolean) => ({ loadID, isCalled }));
/**
 * isCalled is what was asked for, so it has to be read together with the response.
 */
export const callLoadFulfilled = action(
  'CALL_LOAD_FULFILLED',
  (response: ActionResponse, { loadID, isCalled }: ForLoad & { isCalled: boolean }) => ({
    response,
    loadID,
    isCalled,
  }),
);

/** Also takes the saved mark away. The screens send feedback instead, which leaves that mark alone. */
export const setProgress = action('SET_PROGRESS', (loadID: string, progress: LoadProgress) => ({
  loadID,
  progress,
}));
/**
 * The outcome gives the reducer both the success and the time of the update.
 */
export const setProgressFulfilled = action(
  'SET_PROGRESS_FULFILLED',
  (response: ActionResponse, { loadID, progress }: ForLoad & { progress: LoadProgress }) => ({
    response,
    loadID,
    progress,
    outcome: outcomeOf(response, loadID),
  }),
);

export const sendEmailToBroker = action('SEND_EMAIL_TO_BROKER', (loadID: string, comment: string) => ({
  loadID,
  comment,
}));
/**
 * The loadID is needed again afterwards, when a sent email is recorded as feedback on the same
 * load.
 */
export const sendEmailToBrokerFulfilled = fetched('SEND_EMAIL_TO_BROKER_FULFILLED');
export const clearEmailSendingState = forLoad('CLEAR_EMAIL_SENDING_STATE');

/** `previous` is the price that the user has named for this load before. */
export const bidOnParadeLoad = action(
  'BID_ON_PARADE_LOAD',
  (loadID: string, bidInfo: ParadeBid, previous?: ParadeQuote) => ({ loadID, bidInfo, previous }),
);
/**
 * The bid goes back with the answer, but `previous` serves the request alone and is left out.
 */
export const bidPlacedOnParadeLoad = action(
  'BIDED_ON_PARADE_LOAD',
  (response: ActionResponse<ParadeQuote>, { loadID, bidInfo }: ForLoad & { bidInfo: ParadeBid }) => ({
    response,
    loadID,
    bidInfo,
  }),
);
