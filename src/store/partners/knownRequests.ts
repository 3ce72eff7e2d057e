/*
 * Remembers whether the user has ever asked for money, and tells whether he is a client of the
 * funding partner. The flag comes from two counts, or at once from a request that was sent with
 * success. It is raised and never lowered here, so a count of zero or a failed call leaves it as
 * it is.
 */
import { concat, switchMap } from 'rxjs';
import type { FundingQuotesPage } from '@/network/clients/vavoravFundingClient';
import type { Services } from '@/network/services';
import { action, type ActionResponse } from '@/store/core/actions';
import { answer } from '@/store/core/effects';
import { createReducer } from '@/store/core/reducer';
import type { RootState } from '@/store/core/types';
import { fuelAdvanceRequests, getPaidFasterRequests } from './fundingRequests';

export const fetchQuoteCount = action('FETCH_TOTAL_VAVORAV_FUNDING_QUOTES');
const quoteCountFetched = action(
  'QUOTE_COUNT_RESPONSE',
  (response: ActionResponse<FundingQuotesPage<never>>) => ({ response }),
);

/** Whether the user has ever sent a request for money: then he gets to see them first. */
export const vavoravFundingQuotesReducer = createReducer<{ hasQuotes: boolean }>({ hasQuotes: false }, on => {
  on(quoteCountFetched, (state, { response }) => {
    if (response.success && (response.payload.metadata?.totalResultCount ?? 0) > 0) state.hasQuotes = true;
  });
  on([fuelAdvanceRequests.sent, getPaidFasterRequests.sent], (state, { outcome }) => {
    if (outcome.isSuccess) state.hasQuotes = true;
  });
});

/**
 * `concat` asks for the second count once the first has ended, and either answer alone can raise
 * the flag.
 */
export const quoteCountEffects = ({ clients: { vavoravFunding } }: Services) => [
  answer(
    fetchQuoteCount,
    () => concat(vavoravFunding.countFuelAdvanceQuotes$(), vavoravFunding.countGetPaidFasterQuotes$()),
    quoteCountFetched,
    switchMap,
  ),
];

/**
 * A status that is unknown, or holds just an error, counts as no.
 */
export const isFundingClient = ({ vavoravFundingRegistration }: RootState): boolean =>
  vavoravFundingRegistration.status.isTFIntegrated === true;

export const isClientOrHasQuotes = (state: RootState): boolean =>
  isFundingClient(state) || state.vavoravFundingQuotes.hasQuotes;
