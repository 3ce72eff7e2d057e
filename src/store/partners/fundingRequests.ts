/*
 * Sends requests for money to the partner and keeps track of them, so that a lost answer does not
 * lead to a second request. Each builder on screen holds its own steps under a key; `send` turns
 * them into an attempt, the effects look at the partner's list or post, and `sent` brings back
 * outcome and attempt together. Attempts without a clear answer stay in `unanswered`, where a
 * later press finds them again. The list of sent requests is read anew after every outcome.
 */
import { EMPTY, exhaustMap, filter, first, map, of, switchMap, timer } from 'rxjs';
import { T, t } from '@/i18n/t';
import type {
  FundingQuotesPage,
  FundingQuotesRequest,
  NewRequest,
  VavoravFundingClient,
} from '@/network/clients/vavoravFundingClient';
import { ApiResponseSuccess, type ApiResult$, isNetworkError, isServiceRefusal } from '@/network/http/types';
import { REPEAT_MS } from '@/network/http/unansweredCalls';
import type { Services } from '@/network/services';
import { action, type ActionResponse, apiAction } from '@/store/core/actions';
import { answer, each, follow, onlyIf } from '@/store/core/effects';
import { outcomeOf, running } from '@/store/core/outcome';
import { createPaginatedListReducer } from '@/store/core/paginatedList';
import { createReducer } from '@/store/core/reducer';
import type { Epic, RootState } from '@/store/core/types';
import { folderFromService } from '@/store/documents/folders';
import { displayToast } from '@/store/toast/actions';
import type { Document, DocumentFolder } from '@/util/domain/document';
import {
  DefaultVavoravFundingQuotesRequest,
  findFundingOption,
  fuelAdvanceQuoteToRequest,
  getPaidFasterQuoteToRequest,
  optionsFromService,
  VAVORAV_FUNDING_QUOTES_REQUEST_LIMIT_APPENDING,
  VAVORAV_FUNDING_QUOTES_REQUEST_LIMIT_DEFAULT,
  VAVORAV_FUNDING_QUOTES_REQUEST_OFFSET_INCREMENT,
  type VavoravFundingOption,
} from '@/util/domain/partnerQuote';
import { createPatch, type JsonPatchOperation } from '@/util/misc/jsonPatch';
import type {
  FundingAttempt,
  FundingQuote,
  FundingRequestsState,
  FundingSteps,
  OpenFundingRequest,
} from './types';

type OptionsAnswer = { fundingTypes?: VavoravFundingOption[]; paymentSchedules?: VavoravFundingOption[] };

type Kind = {
  slice: 'fuelAdvanceRequests' | 'getPaidFasterRequests';
  /** In the names of its actions. */
  name: string;
  optionStep: 'fundingType' | 'paymentSchedule';
  stepsOf: (quote: FundingQuote, options: readonly VavoravFundingOption[]) => FundingSteps;
  /** What the partner gets besides the folder, which a sent request keeps. */
  bodyOf: (steps: FundingSteps, note: string) => Record<string, unknown>;
  calls: (client: VavoravFundingClient) => {
    fetchQuotes$: (
      request: FundingQuotesRequest,
      isSilent?: boolean,
    ) => ApiResult$<FundingQuotesPage<FundingQuote>>;
    fetchQuoteOfLoad$: (loadID: string) => ApiResult$<Partial<FundingQuote>>;
    fetchOptions$: () => ApiResult$<OptionsAnswer>;
    post$: (...request: NewRequest) => ApiResult$;
    patch$: (patch: readonly JsonPatchOperation[], id: string, folderId: string) => ApiResult$;
  };
};

export const emptyRequest: OpenFundingRequest = { steps: {}, additionalNotes: '' };

const quoteFromService = (quote: FundingQuote): FundingQuote => ({
  ...quote,
  folder: quote.folder && folderFromService(quote.folder),
});

/**
 * Milliseconds between two looks at the list while an attempt is open and the line is down. A slow
 * look is not overtaken: `exhaustMap` skips the ticks until it has ended. Any answer ends the
 * looking, but only a success has the list read again.
 */
const PAUSE_BEFORE_NEXT_LOOK = 10_000;

/** They lie in the folder, so they go when another one is chosen. */
const withoutDocuments = ({ desiredAmount, fundingType, paymentSchedule }: FundingSteps): FundingSteps => ({
  desiredAmount,
  fundingType,
  paymentSchedule,
});

/** All requests of one kind: those that were sent, those of single loads, and those that are being written. */
const createFundingRequests = ({ slice, name, optionStep, stepsOf, bodyOf, calls }: Kind) => {
  const list = createPaginatedListReducer<
    FundingQuote,
    FundingQuotesRequest,
    FundingQuotesPage<FundingQuote>
  >({
    reducerKey: `vavoravFundingQuotes_${slice}`,
    firstRequest: DefaultVavoravFundingQuotesRequest,
    getPaginatedListStateFromStoreState: state => state[slice].quotes,
    requestConstants: {
      limit: {
        default: VAVORAV_FUNDING_QUOTES_REQUEST_LIMIT_DEFAULT,
        appending: VAVORAV_FUNDING_QUOTES_REQUEST_LIMIT_APPENDING,
      },
      offsetIncrement: VAVORAV_FUNDING_QUOTES_REQUEST_OFFSET_INCREMENT,
    },
    getEntriesFromResponse: ({ quotes = [] }) => quotes,
    keyOf: ({ id }) => id,
    transformFetchedEntries: quotes => quotes.map(quoteFromService),
  });

  const fetchOptions = apiAction<OptionsAnswer>(`${name}_OPTIONS`);
  const fetchQuoteOfLoad = action(`FETCH_${name}_QUOTE_BY_ID`, (loadID: string) => ({ loadID }));
  const quoteOfLoadFetched = action(
    `${name}_QUOTE_BY_ID_FETCHED`,
    (response: ActionResponse<Partial<FundingQuote>>, { loadID }: { loadID: string }) => ({
      response,
      loadID,
    }),
  );

  /** Everything below is about the builder named `key`. Replaces whatever it held. */
  const open = action(
    `OPEN_${name}_REQUEST`,
    (key: string, { quote, folder }: { quote?: FundingQuote; folder?: DocumentFolder }) => ({
      key,
      quote,
      folder,
    }),
  );
  const update = action(`UPDATE_${name}_REQUEST`, (key: string, steps: FundingSteps) => ({ key, steps }));
  const updateNote = action(`UPDATE_${name}_NOTE`, (key: string, note: string) => ({ key, note }));
  const close = action(`CLEAR_${name}_REQUEST`, (key: string) => ({ key }));
  const send = action(`SEND_${name}_INTEGRATION_QUOTE`, (key: string) => ({ key }));
  const sent = action(
    `${name}_INTEGRATION_QUOTE_RESPONSE`,
    (response: ActionResponse, key: string, attempt: FundingAttempt) => ({
      outcome: outcomeOf(response, key),
      attempt,
    }),
  );

  // Without options each name stands for itself.
  const bodyOfQuote = (quote: FundingQuote) => bodyOf(stepsOf(quote, []), quote.specialInstructions ?? '');
  // Recognises a request by its contents, as a lost answer leaves no id to go by. The ids that
  // were listed before are ruled out, or an equal older request would pass for the new one. With
  // bodies for 500 and 750, a new entry in the same folder fits when its amount is either.
  const isSentAs = ({ folderId, listedIds, bodies }: FundingAttempt, listed: FundingQuote) =>
    listed.folder?.id === folderId &&
    !listedIds.includes(listed.id) &&
    bodies.some(body => createPatch(bodyOfQuote(listed), body).length === 0);

  /** Goes on with a request that went out unheard: the builder's own, or that of one before it. */
  const attemptOf = (key: string, { open, quotes, unanswered }: FundingRequestsState): FundingAttempt => {
    const { quote, seen = [], steps, additionalNotes } = open[key] ?? emptyRequest;
    const { id: folderId = '', loadId } = steps.folder ?? {};
    const body = bodyOf(steps, additionalNotes);
    const sentAt = Date.now();
    /** Once the user has seen it in the list, other contents are a request of their own. */
    const isMeant = (earlier: FundingAttempt) => {
      // A builder that changes a listed request has no use for the attempt of another. `isTaken`
      // marks changes, and attempts whose arrival another builder has been told already; just
      // their own key finds those again.
      if (quote || earlier.isTaken || earlier.folderId !== folderId) return false;
      const shown = seen.find(listed => isSentAs(earlier, listed));
      // It was not in the list when this builder was opened, so the user may well be trying the
      // same request again.
      if (!shown) return true;
      // It was there to be seen. Now just the same contents within `REPEAT_MS` count as a repeat:
      // 500 again goes on with the earlier one, 300 is a new request.
      return sentAt - earlier.sentAt < REPEAT_MS && createPatch(bodyOfQuote(shown), body).length === 0;
    };
    // A change goes by the id of its quote, so two builders that change the same one share an
    // attempt. A new request goes by builder and folder, such as 'a f1', so another folder in the
    // same builder has a key of its own.
    const ownKey = quote?.id ?? `${key} ${folderId}`;
    // First its own attempt, then one it may go on with, then a new one that notes which ids are
    // listed by now. `entries` can be undefined, and then the list as it was when the builder
    // opened has to do.
    const earlier = unanswered[ownKey] ??
      Object.values(unanswered).find(isMeant) ?? {
        key: ownKey,
        builder: key,
        folderId,
        loadId,
        listedIds: (quotes.entries ?? seen).map(({ id }) => id),
        bodies: [],
      };
    // Every body is kept, since the partner may have got any one of them. The attempt is copied
    // and not changed, as the state takes it over with `sent` alone.
    return { ...earlier, bodies: [...earlier.bodies, body], isTaken: Boolean(quote), sentAt };
  };

  const initialState: FundingRequestsState = {
    quotes: list.initialState,
    ofLoads: {},
    open: {},
    unanswered: {},
    options: [],
    isLoadingOptions: false,
  };

  const reducer = createReducer<FundingRequestsState>(
    initialState,
    on => {
      on(fetchOptions, state => {
        state.isLoadingOptions = true;
      });
      on(fetchOptions.done, (state, { response }) => {
        state.isLoadingOptions = false;
        if (!response.success) return;
        const { fundingTypes, paymentSchedules } = response.payload;
        const options = optionsFromService(fundingTypes ?? paymentSchedules);
        state.options = options;
        // A builder opened before the options came holds a bare name; here 'MoneyCode' gets its
        // label 'Money code'.
        for (const { steps } of Object.values(state.open))
          steps[optionStep] = findFundingOption(options, steps[optionStep]?.name);
      });
      on(fetchQuoteOfLoad, ({ ofLoads }, { loadID }) => {
        // What is known of the load stays while it is asked for again, and a failure keeps it,
        // too.
        ofLoads[loadID] = { ...ofLoads[loadID], isLoading: true, didFail: false };
      });
      on(quoteOfLoadFetched, ({ ofLoads }, { response, loadID }) => {
        if (!response.success) {
          ofLoads[loadID] = { ...ofLoads[loadID], isLoading: false, didFail: true };
          return;
        }
        const { id } = response.payload;
        // An answer without an id means that there is no request for this load; it clears the
        // quote shown before.
        const quote = id === undefined ? undefined : quoteFromService({ ...response.payload, id });
        ofLoads[loadID] = { isLoading: false, quote };
      });

      on(open, (state, { key, quote, folder }) => {
        const steps = quote ? stepsOf(quote, state.options) : {};
        // A folder that is passed in wins over that of the quote. `seen` holds the list as the
        // user knew it at this moment, which later decides whether an earlier attempt counts as
        // known to him.
        state.open[key] = {
          steps: { ...steps, folder: folder ?? steps.folder },
          additionalNotes: quote?.specialInstructions ?? '',
          quote,
          seen: state.quotes.entries,
        };
      });
      on(update, (state, { key, steps }) => {
        const request = state.open[key];
        if (!request) return;
        const { folder } = request.steps;
        // Just a change from one folder to another drops the documents: from 'f1' to 'f2' they go,
        // while the same id, or a first folder, keeps them. `steps` is laid on top, so documents
        // that come with the new folder stay.
        const isOtherFolder = folder && steps.folder && folder.id !== steps.folder.id;
        request.steps = { ...(isOtherFolder ? withoutDocuments(request.steps) : request.steps), ...steps };
      });
      on(updateNote, (state, { key, note }) => {
        const request = state.open[key];
        if (request) request.additionalNotes = note;
      });
      on(close, (state, { key }) => {
        const request = state.open[key];
        // A running request is marked and kept, since `sent` still needs it and `isBeingSent` must
        // see it. It goes when the outcome arrives.
        if (request?.sent?.isRunning) request.isLeft = true;
        else delete state.open[key];
      });
      on(send, (state, { key }) => {
        const request = state.open[key];
        if (request) request.sent = running(key);
      });
      on(sent, (state, { outcome, attempt }) => {
        const { id = '', error } = outcome;
        // The builder that began with it may lie open in another tab, and knows its request by what was sent.
        const isOfAnother = attempt.builder !== id && attempt.builder in state.open;
        // An unclear failure keeps the attempt for the next press. A refusal changes nothing here,
        // so older unclear tries stay open. A success removes the attempt, unless it began in
        // another builder that is still there: then it stays for that one, marked as taken.
        if (error ? !isServiceRefusal(error) : isOfAnother)
          state.unanswered[attempt.key] = { ...attempt, isTaken: attempt.isTaken || !error };
        else if (!error) delete state.unanswered[attempt.key];
        const request = state.open[id];
        if (!request) return;
        if (request.isLeft) {
          delete state.open[id];
          return;
        }
        request.sent = outcome;
      });
    },
    (state, sentAction) => {
      const quotes = list.reducer(state.quotes, sentAction);
      return quotes === state.quotes ? state : { ...state, quotes };
    },
  );

  const effects = ({ clients }: Services): Epic[] => {
    const { fetchQuotes$, fetchQuoteOfLoad$, fetchOptions$, post$, patch$ } = calls(clients.vavoravFunding);

    // The last body is the one wanted now; those before it may have reached the partner. A quote
    // is changed at once, and a first new request is posted at once. A later press looks for an
    // earlier one in the list, and posts just when none is there.
    const send$ = (request: OpenFundingRequest, attempt: FundingAttempt): ApiResult$ => {
      const { quote } = request;
      const { folderId, bodies } = attempt;
      const earlier = bodies.slice(0, -1);
      const body = bodies.at(-1) ?? {};

      /** Only the partner knows what he has: a builder may have been open for long, and answers get lost. */
      const change$ = (sentBefore = earlier): ApiResult$<FundingQuote | undefined> =>
        fetchQuotes$({ ...DefaultVavoravFundingQuotesRequest }).pipe(
          switchMap(result => {
            if (!result.success) return of(result);
            const { quotes = [] } = result.data;
            const listed = quotes.find(entry =>
              quote ? entry.id === quote.id : isSentAs({ ...attempt, bodies: sentBefore }, entry),
            );
            const found = listed ?? quote;
            // A success without data says that the partner was heard and has no such request,
            // which is no failure; on a later press it is the sign to post.
            const answer = new ApiResponseSuccess(200, found);
            if (!found) return of(answer);
            // An old request may lie beyond the first page.
            const isKnown = listed || earlier.length === 0;
            // When an unheard change may have altered a quote that is not on this page, its
            // present contents are unknown. Comparing with nothing then puts the whole body into
            // the patch. Otherwise just the differences go out, such as a new amount.
            const patch = createPatch(isKnown ? bodyOfQuote(found) : {}, body);
            // The wanted request has already arrived, so nothing needs to be sent. A change of a
            // quote goes out even with an empty patch.
            if (!quote && patch.length === 0) return of(answer);
            return patch$(patch, found.id, folderId).pipe(
              map(changed => (changed.success ? answer : changed)),
            );
          }),
        );
      // The flag says that other tries went before. A refusal is final. After an unclear failure
      // it looks for any of the bodies, now including the one just posted, so a post that did
      // arrive is found.
      const create$ = () =>
        post$({ folderId, ...body }, earlier.length > 0, failure =>
          isServiceRefusal(failure) ? of(failure) : change$(bodies),
        );

      if (quote) return change$();
      if (earlier.length === 0) return create$();
      return change$().pipe(switchMap(result => (result.success && !result.data ? create$() : of(result))));
    };
    // `each` keeps loads and builders apart: two loads are asked about side by side, while a new
    // question about the same load replaces the old one.
    return [
      list.fetchPages(request => fetchQuotes$(request)),
      answer(fetchOptions, fetchOptions$, fetchOptions.done, switchMap),
      answer(
        fetchQuoteOfLoad,
        ({ loadID }) => fetchQuoteOfLoad$(loadID),
        quoteOfLoadFetched,
        each('loadID', switchMap),
      ),
      answer(
        send,
        ({ key }, state) => {
          const request = state[slice].open[key];
          return request ? send$(request, attemptOf(key, state[slice])) : EMPTY;
        },
        (response, { key }, _, state) => sent(response, key, attemptOf(key, state[slice])),
        // A second tap is no second request for money.
        each('key', exhaustMap),
      ),
      follow(sent, ({ outcome, attempt: { loadId } }, state) => {
        // The builder has been left, and cannot tell.
        const isUntold = !outcome.isSuccess && !state[slice].open[outcome.id ?? ''];
        return [
          // After a failure, too: the partner may have it all the same. What was changed is shown no more as it was.
          list.actions.fetchEntries(
            outcome.isSuccess ? { ...DefaultVavoravFundingQuotesRequest } : undefined,
          ),
          ...(loadId === undefined ? [] : [fetchQuoteOfLoad(loadId)]),
          ...(isUntold ? [displayToast(t(T.quotes.confirmationDialog.failure), outcome.time)] : []),
        ];
      }),
      // What arrived unheard shows in the list as soon as there is a line again. Any answer, also a refusal, is told once.
      onlyIf(
        list.actions.fetchEntriesResponse,
        // A next page says nothing about the newest.
        ({ fetchData }) => fetchData.offset === 0,
        follow(
          list.actions.fetchEntriesResponse,
          ({ response }, state) =>
            response.success ||
            !isNetworkError(response.error) ||
            Object.keys(state[slice].unanswered).length === 0
              ? EMPTY
              : timer(PAUSE_BEFORE_NEXT_LOOK, PAUSE_BEFORE_NEXT_LOOK).pipe(
                  exhaustMap(() => fetchQuotes$({ ...DefaultVavoravFundingQuotesRequest }, true)),
                  first(result => !isNetworkError(result)),
                  filter(({ success }) => success),
                  map(() => list.actions.fetchEntries()),
                ),
          switchMap,
        ),
      ),
    ];
  };

  /** Also from a builder that was left, or lies in another tab: one more request now would be a second one. */
  const isBeingSent =
    (folder?: DocumentFolder) =>
    (state: RootState): boolean =>
      Object.values(state[slice].open).some(
        ({ steps, sent }) => sent?.isRunning && steps.folder?.id === folder?.id,
      );

  return {
    slice,
    isBeingSent,
    fetchOptions,
    fetchQuoteOfLoad,
    fetchQuotes: list.actions.fetchEntries,
    fetchMoreQuotes: list.actions.fetchMoreEntries,
    open,
    update,
    updateNote,
    close,
    send,
    sent,
    reducer,
    effects,
  };
};

export type FundingRequests = ReturnType<typeof createFundingRequests>;

const idOf = (document?: Document) => document?.id ?? '';

export const fuelAdvanceRequests = createFundingRequests({
  slice: 'fuelAdvanceRequests',
  name: 'FUEL_ADVANCE',
  optionStep: 'fundingType',
  stepsOf: fuelAdvanceQuoteToRequest,
  // Each field gets a value even when its step is empty, so two bodies can be compared field by
  // field. An advance does not use the note.
  bodyOf: ({ desiredAmount, fundingType, deliveryDocument, rateConfirmation }) => ({
    desiredAmount: desiredAmount ?? '0',
    fundingType: fundingType?.name ?? '',
    bolOrPodDocumentId: idOf(deliveryDocument),
    rateConfirmationDocumentId: idOf(rateConfirmation),
  }),
  calls: client => ({
    fetchQuotes$: (...request) => client.fetchFuelAdvanceQuotes$(...request),
    fetchQuoteOfLoad$: loadID => client.fetchFuelAdvanceQuoteById$(loadID),
    fetchOptions$: () => client.getFundingTypes$(),
    post$: (...request) => client.postFuelAdvanceIntegrationQuote$(...request),
    patch$: (...change) => client.patchFuelAdvanceIntegrationQuote$(...change),
  }),
});

export const getPaidFasterRequests = createFundingRequests({
  slice: 'getPaidFasterRequests',
  name: 'GET_PAID_FASTER',
  optionStep: 'paymentSchedule',
  stepsOf: getPaidFasterQuoteToRequest,
  // `invoiceDocumentId` is undefined when the partner writes the invoice or nothing is chosen. A
  // switch to the partner's invoice so becomes a 'remove' of that field in the patch.
  bodyOf: ({ invoiceType, paymentSchedule, billOfLading, rateConfirmation }, note) => ({
    tfCreatesInvoice: invoiceType?.isVavoravFundingInvoice ?? false,
    specialInstructions: note,
    paymentSchedule: paymentSchedule?.name ?? '',
    bolDocumentId: idOf(billOfLading),
    rateConfirmationDocumentId: idOf(rateConfirmation),
    invoiceDocumentId:
      invoiceType && !invoiceType.isVavoravFundingInvoice ? idOf(invoiceType.invoiceDocument) : undefined,
  }),
  calls: client => ({
    fetchQuotes$: (...request) => client.fetchGetPaidFasterQuotes$(...request),
    fetchQuoteOfLoad$: loadID => client.fetchGetPaidFasterQuoteById$(loadID),
    fetchOptions$: () => client.fetchPaymentTypes$(),
    post$: (...request) => client.postGetPaidFasterIntegrationQuote$(...request),
    patch$: (...change) => client.patchGetPaidFasterIntegrationQuote$(...change),
  }),
});
