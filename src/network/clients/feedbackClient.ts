/*
 * Sends requests and remarks to the staff, plus the load file upload, which goes to a loads
 * address.
 */
import { BaseClient } from '@/network/http/apiFacade';

export type FeedbackRequest = { topic: string; content: string; extraInfo?: string };

/** The transport makes JSON of records only. */
const asJson = { headers: { 'Content-Type': 'application/json' } };

/** Messages to the service's staff. */
export class FeedbackClient extends BaseClient {
  requestFTPIntegration$() {
    return this.api.create$('/feedback/contactus/loadposting/ftp', {});
  }

  /**
   * The body is a bare JSON string, quotes included: `abc` is sent as `"abc"`.
   */
  requestURLScrape$(url: string) {
    return this.api.create$('/feedback/contactus/loadposting/url', JSON.stringify(url), asJson);
  }

  /**
   * Sends the bare JSON word `true` or `false`, not an object.
   */
  requestBrokerFeature$(isBroker: boolean) {
    return this.api.create$('/feedback/contactus/requestBrokerFeatures', JSON.stringify(isBroker), asJson);
  }

  /** The code 2020002 marks a new upload. */
  requestCSVUpload$(body: unknown) {
    return this.api.post$<{ code?: number }>('/loads/file', body);
  }

  requestFeedback$(feedback: FeedbackRequest) {
    return this.api.create$('/feedback', feedback);
  }
}
