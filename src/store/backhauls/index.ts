/*
 * Registers the backhauls slice together with the effects and action queue of its search instance.
 */
import type { Feature } from '@/store/core/feature';
import { backhaulsInstance } from './actions';
import { backhaulsReducer } from './reducer';

export const backhauls: Feature = {
  slices: { backhauls: backhaulsReducer },
  effects: backhaulsInstance.effects,
  queueGroups: [backhaulsInstance.actionsQueue],
};
