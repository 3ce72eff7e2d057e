/*
 * Registers an account and requests the deletion of one, each by a single `create$` call.
 */
import { BaseClient } from '@/network/http/apiFacade';

export type RegistrationRequest = {
  email: string;
  firstName: string;
  lastName: string;
  phone: string;
  password: string;
};

export class RegistrationClient extends BaseClient {
  register$(request: RegistrationRequest) {
    return this.api.create$('account/register', request);
  }

  /**
   * The body is empty, so the request itself does not name the account.
   */
  deleteAccount$() {
    return this.api.create$('account/requestDeletion', {});
  }
}
