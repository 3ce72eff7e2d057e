/*
 * Plugs the user's reducer and effects into the store and settles what outlasts a restart or a
 * sign-out.
 */
import type { Feature } from '@/store/core/feature';
import { userEffects } from './effects';
import { initialUserState, userReducer } from './reducer';

export const user: Feature = {
  slices: { user: userReducer },
  effects: userEffects,
  persist: [{ slice: 'user', fields: ['lastMaintenanceIdVersion'] }],
  afterSignOut: {
    // Profile, roles and alerts go back to their initial state, while the version of the last seen
    // maintenance message survives.
    user: ({ lastMaintenanceIdVersion }) => ({ ...initialUserState, lastMaintenanceIdVersion }),
  },
};
