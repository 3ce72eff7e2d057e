import type { ActionOf } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import type { UnderDevelopmentState } from './types';

/** Names of unfinished features; a developer switches them on in the developer screens. */
export const AppUnderDevelopmentFlag: readonly string[] = [];

const UPDATE_UNDER_DEVELOPMENT_FLAG_STATUSES = 'UPDATE_UNDER_DEVELOPMENT_FLAG_STATUSES';

type FlagUpdate = { flag: string; isEnabled: boolean };

const updateFlagStatuses = (flagUpdates: readonly FlagUpdate[]) => ({
  type: UPDATE_UNDER_DEVELOPMENT_FLAG_STATUSES,
  flagUpdates,
});

export const createUnderDevelopmentReducer = (names: readonly string[]) => ({
  reducer: createReducer<UnderDevelopmentState>(
    { flags: Object.fromEntries(names.map(name => [name, false])) },
    {
      [UPDATE_UNDER_DEVELOPMENT_FLAG_STATUSES]: (
        state,
        { flagUpdates }: ActionOf<typeof updateFlagStatuses>,
      ) => {
        for (const { flag, isEnabled } of flagUpdates) state.flags[flag] = isEnabled;
      },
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
