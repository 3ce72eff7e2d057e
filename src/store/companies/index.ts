import type { Feature } from '@/store/core/types';
import { brokerReducer } from './brokersReducer';
import { companiesReducer } from './companiesReducer';
import { companiesEffects } from './effects';

export const companies: Feature = {
  slices: { brokers: brokerReducer, companies: companiesReducer },
  effects: companiesEffects,
};
