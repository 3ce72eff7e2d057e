/*
 * Keeps, for each partner service, what the user has asked for already and how his latest request
 * to be called went. A factory builds actions, reducer and effects for one service: an action goes
 * to the reducer and to the effect that calls the client, whose answer comes back as a second
 * action. The recent requests of a single load are kept apart, in a slice of their own.
 * `contactRequestEffects` joins all these effects for one set of services.
 */
import { exhaustMap, switchMap } from 'rxjs';
import type { QuoteAnswer, QuoteClient } from '@/network/clients/quoteClient';
import type { ApiResult$ } from '@/network/http/types';
import type { Services } from '@/network/services';
import { action, type ActionResponse } from '@/store/core/actions';
import { answer, each, follow } from '@/store/core/effects';
import { keepLastAnswer } from '@/store/core/lastAnswer';
import { outcomeOf, running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import type { Epic } from '@/store/core/types';
import { requestFailedPrompt } from './failurePrompt';
import type { LoadQuotesState, PartnerQuoteRequest, PartnerQuoteResponse, PartnerQuoteState } from './types';

type Calls = {
  /**
   * A service without it gets no effect for `fetchQuotes`, as with `fuelAdvanceQuote`.
   */
  fetch$?: (client: QuoteClient) => ApiResult$<PartnerQuoteResponse>;
  post$: (client: QuoteClient, request: PartnerQuoteRequest) => ApiResult$<QuoteAnswer>;
};

/** One service of a partner that the user can ask to be called about. */
const createPartnerQuoteSlice = (prefix: string, { fetch$, post$ }: Calls) => {
  const fetchQuotes = action(`${prefix}FETCH_QUOTE`);
  const quotesFetched = action(
    `${prefix}FETCH_QUOTE_FULFILLED`,
    (response: ActionResponse<PartnerQuoteResponse>) => ({ response }),
  );
  /** `key` names the screen or dialog that asks. */
  const postQuote = action(`${prefix}POST_QUOTE`, (request: PartnerQuoteRequest, key: string) => ({
    request,
    key,
  }));
  // `missingInfo` is read from a success alone, so a request that arrived may still name what the
  // partner lacks.
  const quotePosted = action(
    `${prefix}POST_QUOTE_FULFILLED`,
    (response: ActionResponse<QuoteAnswer | undefined>, { key }: { key: string }) => ({
      posted: {
        ...outcomeOf(response, key),
        missingInfo: response.success ? response.payload?.metadata?.missingInfo : undefined,
      },
    }),
  );

  const reducer = createReducer<PartnerQuoteState>({ isFetchLoading: false }, on => {
    on(fetchQuotes, state => {
      state.isFetchLoading = true;
    });
    on(quotesFetched, (state, { response }) => {
      state.isFetchLoading = false;
      state.fetched = keepLastAnswer(response, state.fetched);
    });
    // There is one `posted` for the whole service, so a request from another screen takes the
    // place of the last one.
    on(postQuote, (state, { key }) => {
      state.posted = running(key);
    });
    on(quotePosted, (state, { posted }) => {
      // If 'a' asks and then 'b', the answer to 'a' finds the id 'b' here and is dropped, so it
      // cannot end the wait of 'b'.
      if (state.posted?.id === posted.id) state.posted = posted;
    });
  });

  // `switchMap` drops the answer to an older fetch when a new one starts. A post is not cut off
  // like that: `exhaustMap` ignores a second tap of the same key until the first is answered.
  const effects = ({ clients: { quote } }: Services): Epic[] => [
    ...(fetch$ ? [answer(fetchQuotes, () => fetch$(quote), quotesFetched, switchMap)] : []),
    answer(postQuote, ({ request }) => post$(quote, request), quotePosted, each('key', exhaustMap)),
    follow(quotePosted, ({ posted }) => !posted.isSuccess && requestFailedPrompt()),
  ];
  return { fetchQuotes, postQuote, reducer, effects };
};

export type PartnerQuotes = ReturnType<typeof createPartnerQuoteSlice>;

// The token goes along, but no refusal signs the user out.
const needsAuthentication = false;

export const getPaidFasterQuote = createPartnerQuoteSlice('Factoring', {
  fetch$: client => client.fetchFactoringQuotes$(needsAuthentication),
  post$: (client, request) => client.postFactoringQuote$(request, needsAuthentication),
});
export const fuelCardQuote = createPartnerQuoteSlice('FuelCard', {
  fetch$: client => client.fetchFuelCardQuotes$(needsAuthentication),
  post$: (client, request) => client.postFuelCardQuote$(request, needsAuthentication),
});
export const roadsideAssistQuote = createPartnerQuoteSlice('RoadsideAssist', {
  fetch$: client => client.fetchRoadsideAssistQuotes$(needsAuthentication),
  post$: (client, request) => client.postRoadsideAssistQuote$(request, needsAuthentication),
});
export const truckingAuthorityQuote = createPartnerQuoteSlice('TruckingAuthority', {
  fetch$: client => client.fetchTruckingAuthorityQuotes$(needsAuthentication),
  post$: (client, request) => client.postTruckingAuthorityQuote$(request, needsAuthentication),
});
export const fuelAdvanceQuote = createPartnerQuoteSlice('FuelAdvance', {
  post$: (client, request) => client.postFuelAdvanceQuote$(request, needsAuthentication),
});

/**
 * No answer yet, or one without a count, reads as nothing submitted.
 */
export const quoteAlreadySubmitted = (quotes?: PartnerQuoteResponse): boolean =>
  (quotes?.metadata?.totalResultCount ?? 0) > 0;

export const fetchMostRecentQuoteForLoad = action('FETCH_LOAD_RECENT_QUOTES', (loadID: string) => ({
  loadID,
}));
const loadRecentQuotesFetched = action(
  'LOAD_RECENT_QUOTES_FETCHED',
  (response: ActionResponse<{ quotes?: unknown[] }>, { loadID }: { loadID: string }) => ({
    response,
    loadID,
  }),
);

/** What the user asked the partners for about one load. */
export const loadQuotesReducer = createReducer<LoadQuotesState>({ quotes: [], isLoading: false }, on => {
  // Starts from nothing, so that the requests of the load before do not show under the new one.
  on(fetchMostRecentQuoteForLoad, (_, { loadID }) => ({ loadID, quotes: [], isLoading: true }));
  on(loadRecentQuotesFetched, (state, { response, loadID }) => {
    // An answer for a load that has been left since says nothing about this one.
    if (state.loadID !== loadID) return;
    state.isLoading = false;
    // After a failure the list stays empty, though the loading is over.
    if (response.success) state.quotes = response.payload.quotes ?? [];
  });
});

const contactRequests = [
  getPaidFasterQuote,
  fuelCardQuote,
  roadsideAssistQuote,
  truckingAuthorityQuote,
  fuelAdvanceQuote,
];

export const contactRequestEffects = (services: Services): Epic[] => [
  ...contactRequests.flatMap(({ effects }) => effects(services)),
  answer(
    fetchMostRecentQuoteForLoad,
    ({ loadID }) => services.clients.quote.fetchMostRecentQuotes$(loadID),
    loadRecentQuotesFetched,
    switchMap,
  ),
];
