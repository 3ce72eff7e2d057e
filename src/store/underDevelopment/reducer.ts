import { action } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import type { UnderDevelopmentState } from './types';

/** Names of unfinished features; a developer switches them on in the developer screens. */
export const AppUnderDevelopmentFlag: readonly string[] = [];

type FlagUpdate = { flag: string; isEnabled: boolean };

const updateFlagStatuses = action(
  'UPDATE_UNDER_DEVELOPMENT_FLAG_STATUSES',
  (flagUpdates: readonly FlagUpdate[]) => ({ flagUpdates }),
);

export const createUnderDevelopmentReducer = (names: readonly string[]) => ({
  reducer: createReducer<UnderDevelopmentState>(
    { flags: Object.fromEntries(names.map(name => [name, false])) },
    on => {
      on(updateFlagStatuses, (state, { flagUpdates }) => {
        for (const { flag, isEnabled } of flagUpdates) state.flags[flag] = isEnabled;
      });
    },
  ),
  updateUnderDevelopmentFlagStatuses: updateFlagStatuses,
  /** Flags that came or went with a new version start off, or disappear. */
  reconcile: ({ flags = {} }: Partial<UnderDevelopmentState>): Partial<UnderDevelopmentState> => ({
    flags: Object.fromEntries(names.map(name => [name, flags[name] === true])),
  }),
});

export const {
  reducer: underDevelopmentReducer,
  updateUnderDevelopmentFlagStatuses,
  reconcile: underDevelopmentStateReconciler,
} = createUnderDevelopmentReducer(AppUnderDevelopmentFlag);
