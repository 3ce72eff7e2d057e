/*
 * Sets up the paged list of the app's release notes. The shared paginated list supplies the
 * reducer, the fetch actions and the effect that loads pages; this code adds the first request,
 * the way entries are taken from an answer, and the client call.
 */
import type { LatestUpdate } from '@/network/clients/latestUpdatesClient';
import { userAgentEnvironment } from '@/network/http/networkLogger';
import { Device } from '@/platform/device';
import type { Feature } from '@/store/core/feature';
import {
  createPaginatedListReducer,
  defaultRequestConstants,
  type PaginatedListState,
  type PagingRequest,
} from '@/store/core/paginatedList';

type UpdatesRequest = PagingRequest & { fields: string };

declare module '@/store/core/types' {
  interface RootState {
    latestUpdates: PaginatedListState<LatestUpdate, UpdatesRequest>;
  }
}

/**
 * Serves both as the type's example of a full request and as the list's first one, starting at
 * offset 0.
 */
export const latestUpdatesDefaultRequest: UpdatesRequest = {
  fields: 'version, releaseDate, title, content',
  limit: defaultRequestConstants.limit.default,
  offset: 0,
};

const list = createPaginatedListReducer<LatestUpdate, UpdatesRequest, { updates?: LatestUpdate[] }>({
  reducerKey: 'latestUpdates',
  firstRequest: latestUpdatesDefaultRequest,
  // An answer without `updates` counts as an empty page.
  getEntriesFromResponse: ({ updates = [] }) => updates,
  // The version identifies an entry, so it has to be unique among the releases.
  keyOf: ({ version }) => version,
});

export const { fetchEntries, fetchMoreEntries } = list.actions;

/** What is new in the app, release by release. */
export const latestUpdates: Feature = {
  slices: { latestUpdates: list.reducer },
  // The platform and environment are fixed when the effects are built; `fetchPages` receives what
  // the client returns for them.
  effects: ({ clients }) => [
    list.fetchPages(
      clients.latestUpdates.fetchLatestUpdates$({
        // The service spells it so.
        clients: Device.isiOS ? 'iOs' : 'android',
        environments: userAgentEnvironment(),
      }),
    ),
  ],
};
