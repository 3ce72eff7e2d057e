import type { Outcome } from '@/store/core/outcome';
import type { InternalMessage } from '@/util/domain/message';

export type InboxState = {
  /** In the service's order. */
  messages: InternalMessage[];
  /** Brings the next page. */
  token?: string;
  hasMore: boolean;
  /** A first page has arrived: only then does an empty list mean an empty inbox. */
  didFetchMessages: boolean;
  isLoadingMessages: boolean;
  /** The last page did not come. */
  hasFailed: boolean;
  /** The message that is open, or was last. */
  currentMessage?: { id: string; isLoading: boolean; message?: InternalMessage };
  /** By message. */
  deleted?: Outcome;
  cleared?: Outcome;
};

declare module '@/store/core/types' {
  interface RootState {
    inbox: InboxState;
  }
}
