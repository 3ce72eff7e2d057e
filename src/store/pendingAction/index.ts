import type { Feature } from '@/store/core/types';
import { createPendingActionApiCallEpic } from './effects';
import { pendingActionReducer } from './reducer';

export const pendingAction: Feature = {
  slices: { pendingAction: pendingActionReducer },
  effects: ({ standardApiService }) => [createPendingActionApiCallEpic(standardApiService)],
};
