import { distinctUntilChanged, filter, map, mergeMap } from 'rxjs';
import type { CommunicationService } from '@/network/hub/communicationService';
import type { CommunicationTopic, HubEvents } from '@/network/hub/topics';
import type { AppAction, Epic, RootState } from '@/store/core/types';

type Condition = (state: RootState) => boolean;

/**
 * What follows from an event of the hub, for as long as `isOn`:
 * `hear(hub, CommunicationTopic.NewBids, event => bidsReceived(event), isBiddingOn)`.
 */
export const hear =
  <Name extends CommunicationTopic>(
    hub: Pick<CommunicationService, 'on$'>,
    topic: Name,
    next: (event: HubEvents[Name], state: RootState) => AppAction | readonly AppAction[],
    isOn: Condition = () => true,
  ): Epic =>
  (_, state$) =>
    hub.on$(topic).pipe(
      filter(() => isOn(state$.value)),
      mergeMap(event => {
        const actions = next(event, state$.value);
        return 'type' in actions ? [actions as AppAction] : (actions as readonly AppAction[]);
      }),
    );

/** Reads anew what the hub keeps fresh: after each connect, since events may be missing, and when it turns on. */
export const catchUp =
  (action: () => AppAction, isOn: Condition = () => true): Epic =>
  (_, state$) =>
    state$.pipe(
      map(state => (isOn(state) ? state.hub.connections : 0)),
      distinctUntilChanged(),
      filter(connections => connections > 0),
      map(action),
    );
