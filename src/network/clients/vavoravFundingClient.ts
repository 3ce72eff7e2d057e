import { BaseClient } from '@/network/http/apiFacade';
import type { FindRecord$ } from '@/network/http/unansweredCalls';
import type {
  FuelAdvanceQuote,
  GetPaidFasterQuote,
  VavoravFundingOption,
  VavoravFundingRegistrationSource,
} from '@/util/domain/partnerQuote';
import { type JsonPatchOperation, METADATA_ONLY } from '@/util/misc/jsonPatch';
import { path } from './path';

export type FundingQuotesRequest = { offset: number; limit: number; fields: string };
export type FundingQuotesPage<Quote> = { quotes?: Quote[]; metadata?: { totalResultCount?: number } };

/** What the partner said to the wish to be contacted. */
export type FundingLead = { date?: string; metadata?: { missingInfo?: string[] } };

// The service minds the case of its paths.
const FUEL_ADVANCE = '/fueladvance/vavoravfunding/quotes';
const GET_PAID_FASTER = '/factoring/vavoravfunding/quotes';

const needsBody = { needsBody: true };

/** Whether it may be there already, only the caller knows: an earlier one of the same words may have been found since. */
export type NewRequest = [body: { folderId: string }, isRepeat: boolean, find$: FindRecord$<unknown>];

/** A second try could ask for the money twice. */
const once = { isSentOnce: true };

/** The partner who advances money for fuel and pays invoices early. */
export class VavoravFundingClient extends BaseClient {
  fetchVavoravFundingRegistrationStatus$() {
    return this.api.post$<{ isTFIntegrated?: boolean }>('/vavoravfunding/status', {}, undefined, needsBody);
  }

  fetchVavoravFundingPreviousRegistration$() {
    return this.api.get$<{ quotes?: FundingLead[] }>('/vavoravfunding/leads', { fields: 'quotes' });
  }

  fetchVavoravFundingRegistrationOptions$() {
    return this.api.get$<{ truckingCompanyStatuses?: VavoravFundingOption[] }>(
      '/vavoravFunding/leads/truckingCompanyStatus',
    );
  }

  postVavoravFundingRegistration$(
    truckingCompanyStatus: string,
    acquisitionChannel: VavoravFundingRegistrationSource,
  ) {
    const lead = { truckingCompanyStatus, acquisitionChannel };
    return this.api.create$<FundingLead>('/vavoravfunding/leads', lead, undefined, needsBody);
  }

  fetchFuelAdvanceQuotes$(request: FundingQuotesRequest, isSilent = false) {
    return this.api.get$<FundingQuotesPage<FuelAdvanceQuote>>(FUEL_ADVANCE, request, undefined, {
      silentNetworkFailure: isSilent,
    });
  }

  fetchGetPaidFasterQuotes$(request: FundingQuotesRequest, isSilent = false) {
    return this.api.get$<FundingQuotesPage<GetPaidFasterQuote>>(GET_PAID_FASTER, request, undefined, {
      silentNetworkFailure: isSilent,
    });
  }

  countFuelAdvanceQuotes$() {
    return this.api.get$<FundingQuotesPage<never>>(FUEL_ADVANCE, METADATA_ONLY);
  }

  countGetPaidFasterQuotes$() {
    return this.api.get$<FundingQuotesPage<never>>(GET_PAID_FASTER, METADATA_ONLY);
  }

  postFuelAdvanceIntegrationQuote$(...request: NewRequest) {
    return this.postRequest$(FUEL_ADVANCE, ...request);
  }

  postGetPaidFasterIntegrationQuote$(...request: NewRequest) {
    return this.postRequest$(GET_PAID_FASTER, ...request);
  }

  patchFuelAdvanceIntegrationQuote$(patch: readonly JsonPatchOperation[], id: string, folderId: string) {
    return this.requestsFor(FUEL_ADVANCE, folderId).patch$(FUEL_ADVANCE + path`/${id}`, patch);
  }

  patchGetPaidFasterIntegrationQuote$(patch: readonly JsonPatchOperation[], id: string, folderId: string) {
    return this.requestsFor(GET_PAID_FASTER, folderId).patch$(GET_PAID_FASTER + path`/${id}`, patch);
  }

  fetchPaymentTypes$() {
    return this.api.get$<{ paymentSchedules?: VavoravFundingOption[] }>(
      '/factoring/vavoravfunding/paymentSchedules',
    );
  }

  getFundingTypes$() {
    return this.api.get$<{ fundingTypes?: VavoravFundingOption[] }>(
      '/fuelAdvance/vavoravfunding/fundingTypes',
    );
  }

  /** A request without an id: the load has none. */
  fetchGetPaidFasterQuoteById$(loadId: string) {
    return this.api.get$<Partial<GetPaidFasterQuote>>(path`loads/${loadId}/factoring/vavoravFunding/quote`);
  }

  /** A request without an id: the load has none. */
  fetchFuelAdvanceQuoteById$(loadId: string) {
    return this.api.get$<Partial<FuelAdvanceQuote>>(path`loads/${loadId}/fuelAdvance/vavoravFunding/quote`);
  }

  private postRequest$(address: string, ...[body, isRepeat, find$]: NewRequest) {
    const requests = this.requestsFor(address, body.folderId);
    if (!isRepeat) requests.forgetUnanswered();
    return requests.create$(address, body, once, undefined, find$);
  }

  /** What becomes of one says nothing about those for other folders. */
  private requestsFor(address: string, folderId: string) {
    return this.api.of(`${address} ${folderId}`);
  }
}
