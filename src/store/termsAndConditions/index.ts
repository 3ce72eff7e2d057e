/*
 * Joins the reducer and the effects of the legal documents into one feature for the store.
 */
import type { Feature } from '@/store/core/feature';
import { termsAndConditionsEffects } from './effects';
import { termsAndConditionsReducer } from './reducer';

export const termsAndConditions: Feature = {
  slices: { termsAndConditions: termsAndConditionsReducer },
  effects: termsAndConditionsEffects,
};
