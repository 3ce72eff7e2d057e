import type { Feature } from '@/store/core/feature';
import { hubEffects } from './effects';
import { hubReducer } from './reducer';

/** The line over which the service pushes events. */
export const hub: Feature = { slices: { hub: hubReducer }, effects: hubEffects };
