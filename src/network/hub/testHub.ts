import { filter, map, Subject } from 'rxjs';
import type { CommunicationService } from './communicationService';
import type { CommunicationTopic, HubEvents } from './topics';

/** For tests: a hub without a line. `push` plays the service, `calls` tells what the app asked for. */
export const createTestHub = () => {
  const calls: string[] = [];
  const connected$ = new Subject<void>();
  const event$ = new Subject<{ topic: string; event: object }>();
  // Shared with the test, which sets `isLost` to play a permanent loss; a start resets it.
  const line = { isLost: false };
  const hub: Partial<CommunicationService> = {
    connected$,
    recentCauseOfConnectionPermanentlyClosed: 'cut',
    on$: topic =>
      event$.pipe(
        filter(pushed => pushed.topic === topic),
        map(({ event }) => event as never),
      ),
    startListening: () => {
      line.isLost = false;
      calls.push('start');
    },
    stopListening: () => {
      calls.push('stop');
    },
    isPermanentlyDisconnected: () => line.isLost,
    updateClientStatus: async status => {
      calls.push(status);
    },
  };
  return {
    hub: hub as CommunicationService,
    calls,
    line,
    connect: () => connected$.next(),
    push: <Name extends CommunicationTopic>(topic: Name, event: HubEvents[Name]) =>
      event$.next({ topic, event }),
  };
};
