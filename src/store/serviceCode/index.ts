import type { Feature } from '@/store/core/types';
import { createServiceCodeEpic } from './effects';
import { ServiceCodeReducer } from './reducer';

export const serviceCode: Feature = {
  slices: { serviceCode: ServiceCodeReducer },
  effects: ({ rawApiService, standardApiService }) => [
    createServiceCodeEpic(rawApiService, standardApiService),
  ],
};
