import type { Services } from '@/network/services';
import type { AnyPersistRule, Epic, QueueEntry, RootState, SliceKey, Slices } from './types';

/** What a store folder exports from its `index.ts`; `src/store/root.ts` lists the folders. */
export type Feature = {
  slices?: Slices;
  /** Called once at start with the services. */
  effects?: (services: Services) => readonly Epic[];
  persist?: readonly AnyPersistRule[];
  queueGroups?: readonly (readonly QueueEntry[])[];
  /** What a slice holds right after sign-out, where that is not its initial state. */
  afterSignOut?: { [K in SliceKey]?: (current: RootState[K]) => RootState[K] };
};
