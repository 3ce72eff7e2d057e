/*
 * Registers the routes kept by load and the single route, with their common effects.
 */
import type { Feature } from '@/store/core/feature';
import { routeEffects } from './effects';
import { PCMilerReducer, routeReducer } from './reducer';

export const route: Feature = {
  slices: { pcmiler: PCMilerReducer, routePath: routeReducer },
  effects: routeEffects,
};
