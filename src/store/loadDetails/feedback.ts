/*
 * Sends one piece of feedback about a load as a JSON patch operation and deals with the answer.
 * The request carries its `afterwards` wishes along, and the answer brings them back, so no state
 * has to remember them. The slice holds only the latest request's progress and response. Just a
 * change of progress has consequences here: a message, and on success perhaps the removal of the
 * saved mark.
 */
import { T, t } from '@/i18n/t';
import type { Services } from '@/network/services';
import { action, type ActionResponse } from '@/store/core/actions';
import { answer, follow } from '@/store/core/effects';
import { createReducer } from '@/store/core/reducer';
import { displayToast } from '@/store/toast/actions';
import type { JsonPatchOperation } from '@/util/misc/jsonPatch';
import { saveLoad } from './actions';
import { currentFlowID } from './selectors';
import type { LoadFeedbackState } from './types';

/** What the user can tell about a load, as paths of his data on it. */
export enum LOAD_FEEDBACK_CATEGORY {
  NOT_INTERESTED = '/isNotInterested',
  NO_LONGER_AVAILABLE = '/isGone',
  PAY_TOO_LOW = '/isLowPayRate',
  DETAILS_INCORRECT = '/isWrongInfo',
  CALLED = '/isCalled',
  EMAILED = '/isEmailed',
  HIDDEN = '/isHidden',
  PROGRESS = '/progress',
}

type LoadFeedbackRequest = JsonPatchOperation & { path: LOAD_FEEDBACK_CATEGORY };

/**
 * Without a value the flag is simply set: EMAILED alone gives a replace of '/isEmailed' with true.
 * Progress needs its step as the value.
 */
export const generateLoadFeedbackRequest = (
  category: LOAD_FEEDBACK_CATEGORY,
  value?: unknown,
): LoadFeedbackRequest => ({ op: 'replace', path: category, value: value || true });

/** What else a change of the progress brings, once the service has taken it. */
type Afterwards = {
  /** The user waits to hear that it is done; a failure he always hears of. */
  tellsSuccess?: boolean;
  /** A load under way is no longer one of the saved. */
  takesSavedMark?: boolean;
};

export const sendLoadFeedback = action(
  'SEND_LOAD_FEEDBACK',
  (loadID: string, loadFeedbackRequest: LoadFeedbackRequest, afterwards: Afterwards = {}) => ({
    loadID,
    loadFeedbackRequest,
    afterwards,
  }),
);

const receivedAt = () => Date.now();

/**
 * Path and value are lifted out of the patch, so whoever handles the answer need not know the
 * shape of the request.
 */
export const receiveLoadFeedbackResponse = action(
  'RECEIVE_LOAD_FEEDBACK_RESPONSE',
  (response: ActionResponse, asked: ReturnType<typeof sendLoadFeedback>) => ({
    response,
    loadID: asked.loadID,
    category: asked.loadFeedbackRequest.path,
    value: asked.loadFeedbackRequest.value,
    afterwards: asked.afterwards,
    time: receivedAt(),
  }),
);

export const loadFeedbackReducer = createReducer<LoadFeedbackState>({ isLoading: false }, on => {
  // Returning a whole new state also drops the response of the request before.
  on(sendLoadFeedback, () => ({ isLoading: true }));
  on(receiveLoadFeedbackResponse, (_, { response }) => ({ isLoading: false, response }));
});

export const loadFeedbackEffects = ({ clients: { loadFeedback } }: Services) => [
  answer(
    sendLoadFeedback,
    ({ loadID, loadFeedbackRequest }, state) =>
      loadFeedback.sendLoadFeedback$(loadID, loadFeedbackRequest, currentFlowID(state)),
    receiveLoadFeedbackResponse,
  ),
  follow(receiveLoadFeedbackResponse, ({ response, category, loadID, afterwards, time }) => {
    // Feedback of the other categories ends here without a message.
    if (category !== LOAD_FEEDBACK_CATEGORY.PROGRESS) return undefined;
    if (!response.success) return displayToast(t(T.common.load.Status_not_updated), time);
    // The save is quiet, so that its own success message does not follow the one about the status.
    // With both wishes set, two actions go out, the save first; with none, the list is empty.
    return [
      ...(afterwards.takesSavedMark ? [saveLoad(loadID, false, true)] : []),
      ...(afterwards.tellsSuccess ? [displayToast(t(T.common.load.Status_updated), time)] : []),
    ];
  }),
];
