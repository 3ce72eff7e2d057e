import type { Feature } from '@/store/core/types';
import { createTermsAndConditionsEpic } from './effects';
import { termsAndConditionsReducer } from './reducer';

export const termsAndConditions: Feature = {
  slices: { termsAndConditions: termsAndConditionsReducer },
  effects: ({ rawApiService }) => [createTermsAndConditionsEpic(rawApiService)],
};
