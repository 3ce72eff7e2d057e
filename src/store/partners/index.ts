/*
 * Joins the parts of this feature: each key of `slices` names a part of the store, and the effects
 * of all parts run as one list. The keys are more than labels: the funding requests read their own
 * state by `fuelAdvanceRequests` and `getPaidFasterRequests`, and `isFundingClient` reads
 * `vavoravFundingRegistration`, so a renamed key has to be renamed there, too.
 */
import type { Feature } from '@/store/core/feature';
import {
  contactRequestEffects,
  fuelAdvanceQuote,
  fuelCardQuote,
  getPaidFasterQuote,
  loadQuotesReducer,
  roadsideAssistQuote,
  truckingAuthorityQuote,
} from './contactRequests';
import { fuelAdvanceRequests, getPaidFasterRequests } from './fundingRequests';
import { quoteCountEffects, vavoravFundingQuotesReducer } from './knownRequests';
import { registrationEffects, vavoravFundingRegistrationReducer } from './registration';

/** What the user asks of the firms that work with us: money, a call, help on the road. */
export const partners: Feature = {
  slices: {
    getPaidFasterQuote: getPaidFasterQuote.reducer,
    fuelCardQuote: fuelCardQuote.reducer,
    roadsideAssistQuoteState: roadsideAssistQuote.reducer,
    truckingAuthorityQuoteState: truckingAuthorityQuote.reducer,
    fuelAdvanceQuote: fuelAdvanceQuote.reducer,
    loadQuotes: loadQuotesReducer,
    vavoravFundingRegistration: vavoravFundingRegistrationReducer,
    vavoravFundingQuotes: vavoravFundingQuotesReducer,
    fuelAdvanceRequests: fuelAdvanceRequests.reducer,
    getPaidFasterRequests: getPaidFasterRequests.reducer,
  },
  // Both kinds of funding requests bring the same set of effects; their actions differ by name, so
  // they do not answer for each other.
  effects: services => [
    ...contactRequestEffects(services),
    ...registrationEffects(services),
    ...fuelAdvanceRequests.effects(services),
    ...getPaidFasterRequests.effects(services),
    ...quoteCountEffects(services),
  ],
};
