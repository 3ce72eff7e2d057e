/*
 * Joins the reducer and the effects of truck alerts into one feature.
 */
import type { Feature } from '@/store/core/feature';
import { truckAlertEffects } from './effects';
import { truckAlertsReducer } from './reducer';

export const truckAlerts: Feature = {
  slices: { truckAlerts: truckAlertsReducer },
  effects: truckAlertEffects,
};
