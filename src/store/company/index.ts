import type { Feature } from '@/store/core/types';
import { createCompanyEpic } from './effects';
import { companyReducer } from './reducer';

export const company: Feature = {
  slices: { company: companyReducer },
  effects: ({ standardApiService }) => [createCompanyEpic(standardApiService)],
};
