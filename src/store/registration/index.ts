import type { Feature } from '@/store/core/types';
import { registrationEffects } from './effects';
import { registrationReducer } from './reducer';

export const registration: Feature = {
  slices: { registration: registrationReducer },
  effects: registrationEffects,
};
