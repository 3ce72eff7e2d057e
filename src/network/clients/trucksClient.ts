/*
 * Reads and writes saved trucks and their availabilities. Writes go through two facades, one for
 * each kind of record, while reads and the search use the plain `api`. A change or deletion makes
 * its own facade forget creations that got no answer, and leaves those of the other kind alone.
 */
import { BaseClient } from '@/network/http/apiFacade';
import type { Truck, TruckAvailability } from '@/util/domain/truck';
import { path } from './path';

/** The values of a saved truck count as chosen, also where "more than" leaves them empty. */
const chosen = { weightIsSet: true, lengthIsSet: true };

export class TrucksClient extends BaseClient {
  /**
   * The two names must differ, or editing a truck would also forget an unanswered availability.
   * The base constructor has set `api` before these initialisers run.
   */
  private readonly trucks = this.api.of('trucks');
  private readonly truckPosts = this.api.of('truckPosts');

  fetchTrucks$(deviceId?: string) {
    return this.api.get$<Truck[]>('/trucks', { deviceId });
  }

  fetchTruck$(truckId: string) {
    return this.api.get$<Truck>(path`/trucks/${truckId}`);
  }

  createTruck$(truck: Truck) {
    // The flags stand after the spread, so they win over fields of the same name in `truck`.
    return this.trucks.create$<Truck>('/trucks', { ...truck, createAvailability: false, ...chosen });
  }

  updateTruck$(truck: Truck & { id: string }) {
    return this.trucks.mergePatch$<Truck>(path`/trucks/${truck.id}`, { ...truck, ...chosen });
  }

  /** Fails with 409 while the truck is in use, unless the user confirmed. */
  deleteTruck$(truckId: string, override = false) {
    // A 404 comes back as a success, since the truck is gone as asked; a 409 passes through as it
    // is.
    return this.trucks.delete$(path`/trucks/${truckId}`, { override });
  }

  fetchTrucksSearch$<T = unknown>({ loadId, filters }: { loadId: string; filters: { radius?: number } }) {
    // A POST that leaves no record, hence not `create$`.
    return this.api.post$<T>('/trucks/search/loadid', { loadId, radius: filters.radius });
  }

  fetchTruckAvailabilitiesCount<T = unknown>(deviceId: string) {
    // Asks for just the fields named here; the counting is left to the caller.
    const fields = 'trucks{availabilities{status,dates,type}}';
    return this.api.get$<T>('/trucks/withavailabilities', {
      deviceId,
      convertStatesToAnywhere: true,
      fields,
    });
  }

  fetchTruckAvailabilities<T = unknown>(convertStatesToAnywhere = true, fields?: string) {
    return this.api.get$<T>('/trucks/withavailabilities', { convertStatesToAnywhere, fields });
  }

  fetchTruckAvailability(availabilityId: string, convertStatesToAnywhere = true) {
    return this.api.get$<TruckAvailability>(path`/truckavailability/${availabilityId}`, {
      convertStatesToAnywhere,
    });
  }

  createTruckAvailability(availability: TruckAvailability, convertStatesToAnywhere = true) {
    const body = { ...availability, convertStatesToAnywhere };
    return this.truckPosts.create$<TruckAvailability>(
      path`/trucks/${availability.truckId}/availability`,
      body,
    );
  }

  updateTruckAvailability(
    availabilityId: string,
    availability: TruckAvailability,
    convertStatesToAnywhere = true,
  ) {
    // The flag travels in the body for writes, but in the query for reads.
    const body = { ...availability, convertStatesToAnywhere };
    return this.truckPosts.put$<TruckAvailability>(path`/truckavailability/${availabilityId}`, body);
  }

  deleteTruckAvailability(availabilityId: string) {
    return this.truckPosts.delete$(path`/truckavailability/${availabilityId}`);
  }
}
