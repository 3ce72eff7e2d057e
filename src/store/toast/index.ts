/*
 * Registers the toast slice as a feature; it needs no effects.
 */
import type { Feature } from '@/store/core/feature';
import { toastReducer } from './reducer';

export const toast: Feature = { slices: { toast: toastReducer } };
