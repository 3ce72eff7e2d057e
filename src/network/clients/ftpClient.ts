/*
 * Manages FTP posting accounts, reading through `api` and changing through the `ftp` facade.
 * Creating and patching run through `thenFetch$`, so their subscribers receive the refreshed list.
 */
import { of, switchMap } from 'rxjs';
import { BaseClient } from '@/network/http/apiFacade';
import type { ApiResult$ } from '@/network/http/types';
import type { ContactPostingFtpStatus, FtpEncryption, FtpProtocol } from '@/util/domain/business';
import { path } from './path';

type FtpAccount = {
  id: string;
  name?: string;
  host?: string;
  port?: number;
  username?: string;
  password?: string;
  protocol?: FtpProtocol;
  encryption?: FtpEncryption;
  status?: ContactPostingFtpStatus;
};

/** The FTP accounts that loads are posted from. A change delivers the new list. */
export class FtpClient extends BaseClient {
  private readonly accounts = this.api.of('ftp');

  fetchFtps$() {
    return this.api.get$<FtpAccount[]>('/contacts/postingftp');
  }

  postFtp$(account: Omit<FtpAccount, 'id'>) {
    return this.thenFetch$(this.accounts.create$('/contacts/postingftp', account));
  }

  /**
   * `id` is split off for the address and stays out of the patch body.
   */
  patchFtp$({ id, ...changes }: Pick<FtpAccount, 'id'> & Partial<FtpAccount>) {
    return this.thenFetch$(this.accounts.mergePatch$(path`/contacts/postingftp/${id}`, changes));
  }

  /**
   * Delivers the deletion's own result; a caller wanting the list calls `fetchFtps$` afterwards.
   */
  deleteFtp$(id: string) {
    return this.accounts.delete$(path`/contacts/postingftp/${id}`);
  }

  /**
   * A failed change is passed on without fetching. A failure can also come from the fetch, after
   * the change itself succeeded.
   */
  private thenFetch$(change$: ApiResult$): ApiResult$<FtpAccount[]> {
    return change$.pipe(switchMap(result => (result.success ? this.fetchFtps$() : of(result))));
  }
}
