import type { Feature } from '@/store/core/types';
import { createRegistrationEpic } from './effects';
import { registrationReducer } from './reducer';

export const registration: Feature = {
  slices: { registration: registrationReducer },
  effects: ({ rawApiService, authenticationStorage }) => [
    createRegistrationEpic(rawApiService, authenticationStorage),
  ],
};
