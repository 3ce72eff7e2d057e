import { BaseClient } from '@/network/http/apiFacade';

/** Asks for a link to the user's transport-management system. */
export class TmsClient extends BaseClient {
  postTms$({ tms }: { tms: string }) {
    return this.api.create$('/feedback/contactus/loadposting/tms', { tms });
  }
}
