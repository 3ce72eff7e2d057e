/*
 * Registers the service code's reducer and effects with the store as one feature.
 */
import type { Feature } from '@/store/core/feature';
import { serviceCodeEffects } from './effects';
import { serviceCodeReducer } from './reducer';

export const serviceCode: Feature = {
  slices: { serviceCode: serviceCodeReducer },
  effects: serviceCodeEffects,
};
