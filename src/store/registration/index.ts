/*
 * Joins the sign-up state and its effects into one store feature.
 */
import type { Feature } from '@/store/core/feature';
import { registrationEffects } from './effects';
import { registrationReducer } from './reducer';

export const registration: Feature = {
  slices: { registration: registrationReducer },
  effects: registrationEffects,
};
