/*
 * Joins the two reducers, the effects and the action queue of the list instance into one feature
 * that a store can take in.
 */
import type { Feature } from '@/store/core/feature';
import { loadAvailabilityInstance } from './actions';
import { loadAvailabilityEffects } from './effects';
import { loadAvailabilityFormReducer, loadAvailabilityReducer } from './reducer';

export const loadAvailability: Feature = {
  slices: { loadAvailability: loadAvailabilityReducer, loadAvailabilityForm: loadAvailabilityFormReducer },
  effects: loadAvailabilityEffects,
  queueGroups: [loadAvailabilityInstance.actionsQueue],
};
