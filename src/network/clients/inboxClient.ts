/*
 * Pages through the service's messages and changes their state. Updates by id and the clearing of
 * everything use separate addresses, but both send a `patchDocument`.
 */
import { BaseClient } from '@/network/http/apiFacade';
import { type InternalMessage, MessageAction } from '@/util/domain/message';
import { path } from './path';

export type InboxPage = { items?: InternalMessage[]; hasMore?: boolean; token?: string };

/** What the service itself has to say to the user. */
export class InboxClient extends BaseClient {
  /**
   * Omit `token` for the first page, then pass the one from the previous page while `hasMore` is
   * set.
   */
  fetchAllInboxMessages$(token?: string, limit = 10, deleted = false, count = false) {
    return this.api.get$<InboxPage | undefined>('/internalmessages', { deleted, limit, count, token });
  }

  fetchMessage$(id: string) {
    return this.api.get$<InternalMessage | undefined>(path`/internalmessages/${id}`);
  }

  readMessage$(id: string) {
    return this.api.mergePatch$('/internalmessages', { patchDocument: { read: true }, ids: [id] });
  }

  /**
   * One status is applied to all the given ids in one request.
   */
  updateInboxMessage$({ action, messageIds }: { action: MessageAction; messageIds: string[] }) {
    const body = { patchDocument: { status: action }, ids: messageIds };
    return this.api.mergePatch$('/internalmessages', body);
  }

  /**
   * Names no ids: the empty `excludedIds` means no message is exempted from deletion.
   */
  clearAllMessage$() {
    const body = { patchDocument: { status: MessageAction.delete }, excludedIds: [] };
    return this.api.mergePatch$('/internalmessages/filter', body);
  }
}
