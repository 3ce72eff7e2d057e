/*
 * Registers the company search slice, with effects taken straight from the shared search instance.
 */
import type { Feature } from '@/store/core/feature';
import { companySearchInstance } from './actions';
import { companySearchReducer } from './reducer';

export const companySearch: Feature = {
  slices: { companySearch: companySearchReducer },
  effects: companySearchInstance.effects,
};
