import { BaseClient } from '@/network/http/apiFacade';

export class SupportClient extends BaseClient {
  /** The code that the user reads out to the service's staff. */
  requestServiceCode$() {
    return this.api.post$<{ serviceCode?: string }>('/support/servicecode', {});
  }
}
