/*
 * Joins the user's trucks and their effects into one feature for the store.
 */
import type { Feature } from '@/store/core/feature';
import { truckEffects } from './effects';
import { userTruckReducer } from './reducer';

export const userTrucks: Feature = { slices: { userTrucks: userTruckReducer }, effects: truckEffects };
