/*
 * Joins the reducer and the effects into one feature with its slice at `state.myLoads`.
 */
import type { Feature } from '@/store/core/feature';
import { myLoadsEffects } from './effects';
import { myLoadsReducer } from './reducer';

export const myLoads: Feature = { slices: { myLoads: myLoadsReducer }, effects: myLoadsEffects };
