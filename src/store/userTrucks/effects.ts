/*
 * Turns truck requests into service calls and sends each result back as an action. Five streams,
 * one for each kind of request, run side by side and are merged into one. Results pass through
 * `toActionResponse` before they enter an action, and trucks to be saved or edited are first
 * converted by `truckForService`.
 */
import { map, merge, mergeMap, switchMap } from 'rxjs';
import { TrucksClient } from '@/network/clients/trucksClient';
import type { ApiFacade } from '@/network/http/apiFacade';
import { type ActionOf, toActionResponse } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { Epic } from '@/store/core/types';
import {
  type deleteTruck,
  type editTruck,
  type fetchTruck,
  type saveTruck,
  truckDeleted,
  truckEdited,
  truckFetched,
  truckSaved,
  trucksFetched,
  UserTrucksAction as Action,
} from './actions';
import { truckForService } from './truckSize';

export const createUserTrucksEpic = (standardApiService: ApiFacade): Epic => {
  // Made once for the epic, so the five streams share one client.
  const client = new TrucksClient(standardApiService);

  // Fetches use `switchMap`: a newer one drops the answer still awaited. Saves, edits and
  // deletions use `mergeMap`, since dropping one would lose its outcome; two edits run at once and
  // may be answered in either order. That is why edits and deletions build their result inside the
  // inner pipe, where the id of their own request is at hand.
  return action$ =>
    merge(
      action$.pipe(
        ofType(Action.FetchAll),
        switchMap(() => client.fetchTrucks$()),
        map(result => trucksFetched(toActionResponse(result))),
      ),
      action$.pipe(
        ofType<ActionOf<typeof fetchTruck>>(Action.Fetch),
        switchMap(({ id }) =>
          client.fetchTruck$(id).pipe(map(result => truckFetched(toActionResponse(result), id))),
        ),
      ),
      action$.pipe(
        ofType<ActionOf<typeof saveTruck>>(Action.Save),
        mergeMap(({ truck }) => client.createTruck$(truckForService(truck))),
        map(result => truckSaved(toActionResponse(result))),
      ),
      action$.pipe(
        ofType<ActionOf<typeof editTruck>>(Action.Edit),
        mergeMap(({ truck }) =>
          client
            .updateTruck$(truckForService(truck))
            .pipe(map(result => truckEdited(toActionResponse(result), truck.id))),
        ),
      ),
      action$.pipe(
        ofType<ActionOf<typeof deleteTruck>>(Action.Delete),
        mergeMap(({ id, override }) =>
          client.deleteTruck$(id, override).pipe(
            map(result => toActionResponse(result)),
            map(response =>
              truckDeleted(response.success ? { success: true, payload: { id, override } } : response, id),
            ),
          ),
        ),
      ),
    );
};
