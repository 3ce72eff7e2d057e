import type { Feature } from '@/store/core/types';
import { truckEffects } from './effects';
import { userTruckReducer } from './reducer';

export const userTrucks: Feature = { slices: { userTrucks: userTruckReducer }, effects: truckEffects };
