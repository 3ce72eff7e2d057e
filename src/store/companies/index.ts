/*
 * Registers the `brokers` and `companies` slices together, because one set of effects serves both.
 */
import type { Feature } from '@/store/core/feature';
import { brokerReducer } from './brokersReducer';
import { companiesReducer } from './companiesReducer';
import { companiesEffects } from './effects';

export const companies: Feature = {
  slices: { brokers: brokerReducer, companies: companiesReducer },
  effects: companiesEffects,
};
