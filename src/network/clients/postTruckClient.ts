/*
 * Counts, lists, posts, changes and withdraws the availability of the user's trucks. Reads use
 * `api` itself, while the writes share the `truckPosts` facade derived from it.
 */
import { BaseClient } from '@/network/http/apiFacade';
import type { Statuses, TruckAvailability, Types } from '@/util/domain/truck';
import { path } from './path';

export type TruckPostCounts = { realTimeCount: number; scheduledCount: number; expiredCount: number };

/**
 * `paginationToken` goes back in the `paging` of the next request.
 */
export type TruckAvailabilityPage = {
  items?: TruckAvailability[];
  paginationToken?: string;
  hasMore?: boolean;
};

/** "My truck is empty": what brokers see. */
export class PostTruckClient extends BaseClient {
  /**
   * Field initializers run after the parent's constructor, so `this.api` can be used here.
   */
  private readonly truckPosts = this.api.of('truckPosts');

  getTruckAvailabilityCount$() {
    return this.api.get$<TruckPostCounts>('/truckavailability/counts');
  }

  getTruckAvailabilities$(
    kind: { types: Types; statuses?: Statuses },
    paging: { paginationLimit: number; paginationToken?: string },
  ) {
    return this.api.get$<TruckAvailabilityPage>('/truckavailability', { ...kind, ...paging });
  }

  /** Fails with 409 while the truck is posted from another device, unless the user confirmed. */
  addTruckAvailability$(post: TruckAvailability, override = false) {
    // Both flags follow the spread, so fields of the same name in the post cannot replace them.
    const body = { ...post, convertStatesToAnywhere: true, override };
    return this.truckPosts.create$(path`/trucks/${post.truckId}/availability`, body);
  }

  /**
   * Takes the id of the availability, whereas adding one is addressed by the truck's id.
   */
  updateTruckAvailability$(id: string, update: Partial<TruckAvailability>, override = false) {
    return this.truckPosts.mergePatch$(path`/truckavailability/${id}`, { ...update, override });
  }

  deleteTruckAvailability$(id: string) {
    return this.truckPosts.delete$(path`/truckavailability/${id}`);
  }

  /**
   * The ids travel in the body of a single POST, so a long list does not lengthen the address.
   */
  bulkDeleteAvailability$(availabilityIds: readonly string[]) {
    return this.truckPosts.deleteByPost$('/truckavailability/delete', { availabilityIds });
  }
}
