/*
 * Adds older direction and state mileage requests to those inherited from `RouteClient`.
 */
import { RouteClient } from './routeClient';

/** The older set of the route requests. */
export class MileageCalculatorClient extends RouteClient {
  getRoutesDirection$<T = unknown>(query: object) {
    return this.api.get$<T>('/routes/direction', query);
  }

  /**
   * With the flag left out, the address equals the parent's, so code that holds a `RouteClient`
   * gets the same request from either class.
   */
  override postRouteDirection$<T = unknown>(request: object, isCustomRequest = false) {
    return this.api.post$<T>(`/routes/direction?isCustomRequest=${isCustomRequest}`, request);
  }

  postStateMileage$<T = unknown>(body: object) {
    return this.api.post$<T>('/routes/statemileage?isFollowUp=true', body);
  }
}
