/*
 * Joins the reducer and the effects into one feature for the store.
 */
import type { Feature } from '@/store/core/feature';
import { pendingActionEffects } from './effects';
import { pendingActionReducer } from './reducer';

export const pendingAction: Feature = {
  slices: { pendingAction: pendingActionReducer },
  effects: pendingActionEffects,
};
