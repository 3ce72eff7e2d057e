/*
 * Joins the settings reducer and effects into one store feature that persists just the views, with
 * knownViews to reconcile them.
 */
import type { Feature } from '@/store/core/feature';
import { loadSearchSettingsEffects } from './effects';
import { knownViews, loadSearchSettingsReducer } from './reducer';

export const loadSearchSettings: Feature = {
  slices: { loadSearchSettings: loadSearchSettingsReducer },
  effects: loadSearchSettingsEffects,
  persist: [{ slice: 'loadSearchSettings', fields: ['viewOption'], reconcile: knownViews }],
};
