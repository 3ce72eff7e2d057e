import type { Feature } from '@/store/core/types';
import { companySearchInstance } from './actions';
import { companySearchReducer } from './reducer';

export const companySearch: Feature = {
  slices: { companySearch: companySearchReducer },
  effects: companySearchInstance.effects,
};
