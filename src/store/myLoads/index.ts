import type { Feature } from '@/store/core/types';
import { myLoadsEffects } from './effects';
import { myLoadsReducer } from './reducer';

export const myLoads: Feature = { slices: { myLoads: myLoadsReducer }, effects: myLoadsEffects };
