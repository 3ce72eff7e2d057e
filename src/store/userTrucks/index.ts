/*
 * Ties the truck reducer to the `userTrucks` slice and builds its one epic from
 * `standardApiService`.
 */
import type { Feature } from '@/store/core/types';
import { createUserTrucksEpic } from './effects';
import { userTruckReducer } from './reducer';

export const userTrucks: Feature = {
  slices: { userTrucks: userTruckReducer },
  effects: ({ standardApiService }) => [createUserTrucksEpic(standardApiService)],
};
