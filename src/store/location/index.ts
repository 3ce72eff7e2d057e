import type { Feature } from '@/store/core/types';
import { createLocationEpic$ } from './effects';
import { locationReducer } from './reducer';

export const location: Feature = {
  slices: { location: locationReducer },
  effects: ({ standardApiService }) => [createLocationEpic$(standardApiService)],
};
