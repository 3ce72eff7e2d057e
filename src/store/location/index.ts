/*
 * Joins the location reducer and effects into one store feature, without persistence.
 */
import type { Feature } from '@/store/core/feature';
import { locationEffects } from './effects';
import { locationReducer } from './reducer';

export const location: Feature = {
  slices: { location: locationReducer },
  effects: locationEffects,
};
