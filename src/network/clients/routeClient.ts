/*
 * Asks the service for truck routes, directions and an export report, and reads or changes the
 * settings of the routes view. `fetchRoute$` builds its query from two positions and fills in
 * defaults, whereas the POST requests pass the caller's body on as it is.
 */
import { BaseClient } from '@/network/http/apiFacade';
import { addArchivingHeader } from '@/network/http/requestConfig';
import { authenticationToApiOptions } from '@/network/http/types';
import type { Geolocation } from '@/util/domain/region';

type RouteRequest = {
  origin: Geolocation;
  destination: Geolocation;
  vehTypev?: string;
  hwyOnly?: string | boolean;
  distUnits?: string;
  avoidTolls?: string | boolean;
  routeOpt?: string;
  dataset?: string;
};

export type RoutePathAnswer = {
  /** Legs of points, longitude first. */
  geometry?: { coordinates?: [longitude: number, latitude: number][][] };
};

/**
 * Longitude goes first, against the usual spoken order: latitude 41.9 and longitude -87.6 give
 * "-87.6,41.9".
 */
const stop = ({ latitude, longitude }: Geolocation) => `${longitude},${latitude}`;

/** Truck routes, their directions and the fuel-tax report, all worked out by the service. */
export class RouteClient extends BaseClient {
  fetchRoute$(request: RouteRequest, needsAuthentication = true, archivingFlowID?: string) {
    // Most defaults use `||`, so any falsy value falls back. `avoidTolls` needs `??`: its default
    // is "true", and with `||` an explicit false would turn into it. For `hwyOnly` a false becomes
    // the text "false", which means the same.
    const query = {
      vehTypev: request.vehTypev || 'Truck',
      stops: `${stop(request.origin)};${stop(request.destination)}`,
      hwyOnly: request.hwyOnly || 'false',
      distUnits: request.distUnits || 'Miles',
      avoidTolls: request.avoidTolls ?? 'true',
      routeOpt: request.routeOpt || 'ThruAll',
      dataset: request.dataset || 'Current',
    };
    const options = authenticationToApiOptions(needsAuthentication);
    return this.api.get$<RoutePathAnswer>(
      '/route/routePath',
      query,
      addArchivingHeader(archivingFlowID),
      options,
    );
  }

  /**
   * The flag is fixed to false here; `MileageCalculatorClient` overrides this method to let the
   * caller choose.
   */
  postRouteDirection$<T = unknown>(request: object) {
    return this.api.post$<T>('/routes/direction?isCustomRequest=false', request);
  }

  postRoutePath$(body: object) {
    return this.api.post$<RoutePathAnswer>('/route/routePath?isFollowUp=true', body);
  }

  /** Delivers CSV text. */
  getExportReport$(request: object) {
    return this.api.post$<string>('/routes/exportReport', request);
  }

  getUiSettings$<T = unknown>() {
    return this.api.get$<T>('/settings/routes/UiSettings');
  }

  /**
   * A merge patch: settings left out of the object keep their values.
   */
  patchUiSettings$<T extends object>(settings: T) {
    return this.api.mergePatch$<T>('/settings/routes/UiSettings', settings);
  }
}
