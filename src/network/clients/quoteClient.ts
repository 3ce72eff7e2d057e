/*
 * Reads and sends the user's quote requests for factoring, fuel, roadside assistance and trucking
 * authority. These methods only pair an address with a body or a field list; `fetchQuotes$` and
 * `postQuote$` turn `needsAuthentication` into call options and do the sending.
 * `fetchMostRecentQuotes$` stands apart: it concerns one load and uses the default options.
 */
import { BaseClient } from '@/network/http/apiFacade';
import { authenticationToApiOptions } from '@/network/http/types';
import { path } from './path';

/**
 * Every part is optional, and what arrives depends on the field list sent: `date` is asked for
 * only with `FIELDS_WITH_DATE`.
 */
type QuotesAnswer = {
  quoteResponses?: { date?: string; metadata?: { missingInfo?: string[] } }[];
  metadata?: { totalResultCount?: number };
};

/** The answer to a request that may still lack something about the user. */
export type QuoteAnswer = { metadata?: { missingInfo?: string[] } };

/**
 * Braces select members of a nested object. This list asks for what each quote still lacks and for
 * the total; a member added to `QuotesAnswer` has to be named here too, or it is not requested.
 */
const FIELDS = 'quoteResponses{metadata{missingInfo}},metadata{totalResultCount}';
const FIELDS_WITH_DATE = 'quoteResponses{date,metadata{missingInfo}},metadata{totalResultCount}';

/** What the user asked the partner firms for. */
export class QuoteClient extends BaseClient {
  fetchFactoringQuotes$(needsAuthentication: boolean) {
    return this.fetchQuotes$('/quotes/factoring/vavoravfunding', FIELDS, needsAuthentication);
  }

  postFactoringQuote$(request: object, needsAuthentication: boolean) {
    return this.postQuote$('/factoring/vavoravfunding', request, needsAuthentication);
  }

  fetchFuelCardQuotes$(needsAuthentication: boolean) {
    return this.fetchQuotes$('/quotes/fuel/vavoravfunding', FIELDS, needsAuthentication);
  }

  postFuelCardQuote$(request: object, needsAuthentication: boolean) {
    return this.postQuote$('/quotes/fuel/vavoravfunding', request, needsAuthentication);
  }

  /**
   * The fuel advance can only be requested here; this client has no matching read.
   */
  postFuelAdvanceQuote$(request: object, needsAuthentication: boolean) {
    return this.postQuote$('/quotes/fueladvance/vavoravfunding', request, needsAuthentication);
  }

  fetchRoadsideAssistQuotes$(needsAuthentication: boolean) {
    return this.fetchQuotes$('/roadsideassistance/zevazizez/quotes', FIELDS_WITH_DATE, needsAuthentication);
  }

  postRoadsideAssistQuote$(request: object, needsAuthentication: boolean) {
    return this.postQuote$('/roadsideassistance/zevazizez/quotes', request, needsAuthentication);
  }

  fetchTruckingAuthorityQuotes$(needsAuthentication: boolean) {
    return this.fetchQuotes$('/authoritymanagement/vizeviziv/quotes', FIELDS_WITH_DATE, needsAuthentication);
  }

  postTruckingAuthorityQuote$(request: object, needsAuthentication: boolean) {
    return this.postQuote$('/authoritymanagement/vizeviziv/quotes', request, needsAuthentication);
  }

  /**
   * The caller names the type of a single quote, not of the whole answer, and the list itself may
   * be absent.
   */
  fetchMostRecentQuotes$<T = unknown>(loadId: string) {
    return this.api.get$<{ quotes?: T[] }>(path`/loads/${loadId}/quotes/mostrecent`);
  }

  /**
   * The undefined third argument is the config; the options have to stay in fourth place.
   */
  private fetchQuotes$(address: string, fields: string, needsAuthentication: boolean) {
    const options = authenticationToApiOptions(needsAuthentication);
    return this.api.get$<QuotesAnswer>(address, { fields }, undefined, options);
  }

  /**
   * Uses `create$`, as a new record is made. A success may still list `missingInfo`, so callers
   * should look at it before they treat the request as complete.
   */
  private postQuote$(address: string, request: object, needsAuthentication: boolean) {
    const options = authenticationToApiOptions(needsAuthentication);
    return this.api.create$<QuoteAnswer>(address, request, undefined, options);
  }
}
