/*
 * Joins the reducer and the effects of the user's own company.
 */
import type { Feature } from '@/store/core/feature';
import { companyEffects } from './effects';
import { companyReducer } from './reducer';

export const company: Feature = {
  slices: { company: companyReducer },
  effects: companyEffects,
};
