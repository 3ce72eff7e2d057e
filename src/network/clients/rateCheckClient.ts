/*
 * Asks for rates, reads earlier checks and sends the user's feedback on them. Each of the last two
 * exists in a general form and in one for a single load, which adds the load's id to the address
 * and an archiving header.
 */
import { BaseClient } from '@/network/http/apiFacade';
import { addArchivingHeader } from '@/network/http/requestConfig';
import { path } from './path';

/** Market rates of a lane or a load, and what the user thinks of them. */
export class RateCheckClient extends BaseClient {
  fetchRateCheck$<T = unknown>(request: object) {
    return this.api.post$<T>('/ratechecks', request);
  }

  postRateCheckFeedback$(feedback: object) {
    return this.api.create$('/ratechecks/feedbacks', feedback);
  }

  /**
   * The feedback comes before the load id, unlike in `LoadsClient`, where the id is first.
   */
  postLoadRateCheckFeedback$(feedback: object, loadId: string, archivingFlowID?: string) {
    const config = addArchivingHeader(archivingFlowID);
    return this.api.create$(path`/loads/${loadId}/ratechecks/feedbacks`, feedback, config);
  }

  getRateCheckHistory<T = unknown>(query: object) {
    return this.api.get$<T>('/ratechecks/history', query);
  }

  /**
   * The query also comes first here, and the load id is encoded into the address.
   */
  getLoadRateCheckHistory<T = unknown>(query: object, loadId: string, archivingFlowID?: string) {
    const config = addArchivingHeader(archivingFlowID);
    return this.api.get$<T>(path`/loads/${loadId}/ratecheck/history`, query, config);
  }
}
