/*
 * Fetches release notes page by page: the caller fixes the filters once and gets back a function
 * that asks for one page.
 */
import { BaseClient } from '@/network/http/apiFacade';

export type LatestUpdate = { version: string; releaseDate?: string; title?: string; content?: string };

/** The release notes of the app. */
export class LatestUpdatesClient extends BaseClient {
  /**
   * The fixed filters are spread last, so a page object cannot replace them.
   */
  fetchLatestUpdates$(fixedQuery: { clients: string; environments: string }) {
    return (page: object) =>
      this.api.get$<{ updates?: LatestUpdate[] }>('/clients/updates', { ...page, ...fixedQuery });
  }
}
