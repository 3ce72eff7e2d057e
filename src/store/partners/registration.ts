/*
 * Asks a funding partner's service about the user's registration, submits a new one, and keeps the
 * results in one slice of the store. Request actions mark the slice as loading or running, the
 * effects turn them into client calls, and the response actions bring the results back to the
 * reducer. A submission is tracked by the `key` of the screen that asks, while the date of the
 * last request is shared: both the lookup and a successful submission write it.
 */
import { exhaustMap, switchMap } from 'rxjs';
import type { FundingLead } from '@/network/clients/vavoravFundingClient';
import { ApiErrorCode } from '@/network/http/errorCodes';
import type { Services } from '@/network/services';
import { action, type ActionResponse, apiAction } from '@/store/core/actions';
import { answer, each, follow } from '@/store/core/effects';
import { outcomeOf, running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import { serverGMTRFCToLocalTZAndFormatISO } from '@/util/date/serverDates';
import {
  optionsFromService,
  TF_REGISTRATION_MISSING_PHONE_NUMBER,
  type VavoravFundingOption,
  type VavoravFundingRegistrationSource,
} from '@/util/domain/partnerQuote';
import { requestFailedPrompt } from './failurePrompt';
import {
  type VavoravFundingRegistrationState,
  VavoravFundingRegistrationStatusError as StatusError,
  VavoravFundingRegistrationSubmissionStatus as SubmissionStatus,
} from './types';

export const fetchVavoravFundingStatus = apiAction<{ isTFIntegrated?: boolean }>('VAVORAV_FUNDING_STATUS');
/** What the user can say of his business. */
export const fetchVavoravFundingRegistrationOptions = apiAction<{
  truckingCompanyStatuses?: VavoravFundingOption[];
}>('VAVORAV_FUNDING_REGISTRATION_OPTIONS');
export const fetchVavoravFundingPreviousRegistration = apiAction<{ quotes?: FundingLead[] }>(
  'VAVORAV_FUNDING_PREVIOUS_REGISTRATION',
);

/** `key` names the screen that asks. */
export const postVavoravFundingRegistration = action(
  'POST_VAVORAV_FUNDING_REGISTRATION',
  (option: string, source: VavoravFundingRegistrationSource, key: string) => ({ option, source, key }),
);
/**
 * `statusOfSubmission` is a constant declared further down; that works because this callback runs
 * only when a response arrives, after the module has loaded.
 */
const registrationPosted = action(
  'VAVORAV_FUNDING_REGISTRATION_RESPONSE',
  (response: ActionResponse<FundingLead>, { key }: { key: string }) => ({
    outcome: { ...outcomeOf(response, key), responseStatus: statusOfSubmission(response) },
    date: response.success ? response.payload.date : undefined,
  }),
);

/**
 * An accepted response can still be incomplete, and the first entry of `missingInfo` alone
 * decides. No entry means SUCCESSFUL; the phone number first gives MISSING_PHONE_NUMBER, whatever
 * follows it; anything else first gives ERROR, even if the phone number comes second.
 */
const statusOfSubmission = (response: ActionResponse<FundingLead>): SubmissionStatus => {
  if (!response.success) return SubmissionStatus.ERROR;
  const [missing] = response.payload.metadata?.missingInfo ?? [];
  if (missing === undefined) return SubmissionStatus.SUCCESSFUL;
  return missing === TF_REGISTRATION_MISSING_PHONE_NUMBER
    ? SubmissionStatus.MISSING_PHONE_NUMBER
    : SubmissionStatus.ERROR;
};

const initialState: VavoravFundingRegistrationState = {
  isLoadingStatus: false,
  status: {},
  registrationOptions: { isLoading: false },
  previousRegistrationRequest: { isLoading: false },
};

export const vavoravFundingRegistrationReducer = createReducer<VavoravFundingRegistrationState>(
  initialState,
  on => {
    on(fetchVavoravFundingStatus, state => {
      state.isLoadingStatus = true;
    });
    // A failure without the specific code keeps an earlier answer: after `true` or `false`, the
    // status stays as it was, and OTHER is set only when nothing was known. The specific code does
    // discard the earlier answer.
    on(fetchVavoravFundingStatus.done, (state, { response }) => {
      state.isLoadingStatus = false;
      const { isTFIntegrated } = state.status;
      if (response.success) state.status = { isTFIntegrated: response.payload.isTFIntegrated };
      else if (response.error.code === ApiErrorCode.UNABLE_TO_RETRIEVE_TF_INTEGRATION_STATUS)
        state.status = { error: StatusError.UNABLE_TO_RETRIEVE_STATUS };
      else state.status = isTFIntegrated === undefined ? { error: StatusError.OTHER } : { isTFIntegrated };
    });

    on(fetchVavoravFundingRegistrationOptions, ({ registrationOptions }) => {
      registrationOptions.isLoading = true;
    });
    // A failure only ends the loading, so options from an earlier answer stay available.
    on(fetchVavoravFundingRegistrationOptions.done, ({ registrationOptions }, { response }) => {
      registrationOptions.isLoading = false;
      if (response.success)
        registrationOptions.options = optionsFromService(response.payload.truckingCompanyStatuses);
    });

    on(fetchVavoravFundingPreviousRegistration, ({ previousRegistrationRequest }) => {
      previousRegistrationRequest.isLoading = true;
    });
    on(
      fetchVavoravFundingPreviousRegistration.done,
      ({ previousRegistrationRequest: last }, { response }) => {
        last.isLoading = false;
        // A failed response, absent quotes and an empty list all end up as no lead, which leaves
        // the stored date alone. Only the first quote is looked at.
        const [lead] = (response.success && response.payload.quotes) || [];
        // One that lacks something about the user has not reached the partner.
        if (!lead?.date || lead.metadata?.missingInfo?.length) return;
        // Converted before the comparison, because the stored date went through the same function
        // and the two are compared as text. If 2 May is stored and the lookup brings 1 May, 2 May
        // stays.
        const date = serverGMTRFCToLocalTZAndFormatISO(lead.date);
        // This may have been asked before the user sent a newer one.
        if (date > (last.previousRequestDate ?? '')) last.previousRequestDate = date;
      },
    );

    // There is room for one submission, so a newer one from another screen takes the place of the
    // earlier.
    on(postVavoravFundingRegistration, (state, { key }) => {
      state.submitRegistration = running(key);
    });
    // The date is stored whichever screen sent the request, but the outcome only if its submission
    // is still the current one. When `b` was sent after `a`, a success for `a` updates the date
    // and leaves `b` running.
    on(registrationPosted, (state, { outcome, date }) => {
      if (outcome.responseStatus === SubmissionStatus.SUCCESSFUL && date)
        state.previousRegistrationRequest.previousRequestDate = serverGMTRFCToLocalTZAndFormatISO(date);
      if (state.submitRegistration?.id === outcome.id) state.submitRegistration = outcome;
    });
  },
);

/**
 * With `switchMap` a repeated fetch drops the one before it, so only the latest answer counts.
 * Submissions use `exhaustMap` by `key` instead: a second tap while the first is on its way posts
 * nothing more. The failure prompt follows ERROR alone, and also when the reducer has passed over
 * that outcome; a missing phone number is left to the state.
 */
export const registrationEffects = ({ clients: { vavoravFunding: client } }: Services) => [
  answer(
    fetchVavoravFundingStatus,
    () => client.fetchVavoravFundingRegistrationStatus$(),
    fetchVavoravFundingStatus.done,
    switchMap,
  ),
  answer(
    fetchVavoravFundingRegistrationOptions,
    () => client.fetchVavoravFundingRegistrationOptions$(),
    fetchVavoravFundingRegistrationOptions.done,
    switchMap,
  ),
  answer(
    fetchVavoravFundingPreviousRegistration,
    () => client.fetchVavoravFundingPreviousRegistration$(),
    fetchVavoravFundingPreviousRegistration.done,
    switchMap,
  ),
  answer(
    postVavoravFundingRegistration,
    ({ option, source }) => client.postVavoravFundingRegistration$(option, source),
    registrationPosted,
    each('key', exhaustMap),
  ),
  follow(
    registrationPosted,
    ({ outcome }) => outcome.responseStatus === SubmissionStatus.ERROR && requestFailedPrompt(),
  ),
];
