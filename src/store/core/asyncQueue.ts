import type { Middleware } from 'redux';
import { resetAppState } from './reset';
import type { AppAction, QueueEntry } from './types';

type HeldAction = { type: string; release: () => void };

type BlockingGroup = {
  queueActions: readonly QueueEntry[];
  allActions: ReadonlySet<string>;
  /** The request under way; absent when the group is idle. */
  lastAction?: string;
  actionsHeld: HeldAction[];
};

/**
 * Keeps requests of one group from overlapping: while one is under way, the group's other actions wait in
 * line. Whoever serves such a request answers it, failed or not, with one of its completes.
 */
export class ReduxAsyncQueue {
  private readonly queuedGroups: BlockingGroup[] = [];

  addBlockingQueueGroup(queueActions: readonly QueueEntry[]) {
    const allActions = new Set(queueActions.flatMap(({ initial, complete }) => [initial, complete]));
    this.queuedGroups.push({ queueActions, allActions, actionsHeld: [] });
  }

  asyncQueueMiddleware: Middleware = () => next => action => {
    const { type } = action as AppAction;
    if (type === resetAppState.type) this.clear();
    const group = this.queuedGroups.find(({ allActions }) => allActions.has(type));
    if (!group) return next(action);
    const { lastAction, queueActions } = group;

    if (lastAction === undefined || overtakes(group, type, lastAction)) {
      if (!isComplete(group, type)) group.lastAction = type;
      return next(action);
    }
    if (queueActions.some(({ initial, complete }) => initial === lastAction && complete === type)) {
      try {
        return next(action);
      } finally {
        releaseNext(group);
      }
    }
    hold(group, { type, release: () => next(action) });
    return action;
  };

  private clear() {
    for (const group of this.queuedGroups) {
      group.lastAction = undefined;
      group.actionsHeld = [];
    }
  }
}

const isComplete = ({ queueActions }: BlockingGroup, type: string) =>
  queueActions.some(({ complete }) => complete === type);

const overtakes = ({ queueActions }: BlockingGroup, type: string, other: string) =>
  queueActions.some(
    ({ initial, waitsOnlyFor }) => initial === type && waitsOnlyFor && !waitsOnlyFor.includes(other),
  );

const hold = (group: BlockingGroup, held: HeldAction) => {
  const { queueActions, actionsHeld } = group;
  const replaces =
    actionsHeld.at(-1)?.type === held.type &&
    queueActions.some(({ initial, overrideExisting }) => initial === held.type && overrideExisting);
  if (replaces) actionsHeld.pop();
  const place = actionsHeld.findIndex(({ type }) => overtakes(group, held.type, type));
  actionsHeld.splice(place < 0 ? actionsHeld.length : place, 0, held);
};

/** The next request goes on its way; answers that waited before it pass as well. */
const releaseNext = (group: BlockingGroup) => {
  let held: HeldAction | undefined;
  while ((held = group.actionsHeld.shift())) {
    const isRequest = !isComplete(group, held.type);
    if (isRequest) group.lastAction = held.type;
    held.release();
    if (isRequest) return;
  }
  group.lastAction = undefined;
};
