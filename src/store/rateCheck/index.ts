/*
 * Joins the slices for results and form with the effects that fetch the results.
 */
import type { Feature } from '@/store/core/feature';
import { rateCheckEffects } from './effects';
import { rateCheckFormReducer } from './formReducer';
import { rateCheckReducer } from './reducer';

export const rateCheck: Feature = {
  slices: { rateCheck: rateCheckReducer, rateCheckForm: rateCheckFormReducer },
  effects: rateCheckEffects,
};
