import type { Feature } from '@/store/core/types';
import { createUserEpic } from './effects';
import { initialUserState, userReducer } from './reducer';

export const user: Feature = {
  slices: { user: userReducer },
  effects: ({ standardApiService }) => [createUserEpic(standardApiService)],
  persist: [{ slice: 'user', fields: ['lastMaintenanceIdVersion'] }],
  afterSignOut: {
    user: ({ lastMaintenanceIdVersion }) => ({ ...initialUserState, lastMaintenanceIdVersion }),
  },
};
