import { BaseClient } from '@/network/http/apiFacade';

/** Messages to the service's staff. */
export class FeedbackClient extends BaseClient {
  requestFTPIntegration$() {
    return this.api.post$('/feedback/contactus/loadposting/ftp', {});
  }

  requestURLScrape$(body: object) {
    return this.api.post$('/feedback/contactus/loadposting/url', body);
  }

  requestBrokerFeature$(body: object) {
    return this.api.post$('/feedback/contactus/requestBrokerFeatures', body);
  }

  /** The code 2020002 marks a new upload. */
  requestCSVUpload$(body: unknown) {
    return this.api.post$<{ code?: number }>('/loads/file', body);
  }

  requestFeedback$(feedback: { topic: string; content: string; extraInfo?: string }) {
    return this.api.post$('/feedback', feedback);
  }
}
