/*
 * Plugs the feature marks into the store and persists both the marks and the day of the last
 * check, with a reconciler that drops names the configuration no longer has.
 */
import type { Feature } from '@/store/core/feature';
import { updatedFeaturesReducer, updatedFeaturesStateReconciler } from './reducer';

export const updatedFeatures: Feature = {
  slices: { updatedFeatures: updatedFeaturesReducer },
  persist: [
    {
      slice: 'updatedFeatures',
      fields: ['featureNames', 'lastCheckedOn'],
      reconcile: updatedFeaturesStateReconciler,
    },
  ],
};
