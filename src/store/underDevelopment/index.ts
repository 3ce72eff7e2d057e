/*
 * Plugs the flag reducer into the store and persists its `flags`, with a reconciler that fits
 * stored flags to the current names.
 */
import type { Feature } from '@/store/core/feature';
import { underDevelopmentReducer, underDevelopmentStateReconciler } from './reducer';

export const underDevelopment: Feature = {
  slices: { underDevelopment: underDevelopmentReducer },
  persist: [{ slice: 'underDevelopment', fields: ['flags'], reconcile: underDevelopmentStateReconciler }],
};
