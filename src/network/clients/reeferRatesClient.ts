/*
 * Fetches the reefer rates with one plain request, whose answer type the caller names.
 */
import { BaseClient } from '@/network/http/apiFacade';

export class ReeferRatesClient extends BaseClient {
  fetchReeferRates$<T = unknown>() {
    return this.api.get$<T>('/ext/reeferrates');
  }
}
