/*
 * Registers the settings slice. Of its fields only systemStatus is persisted and outlives a
 * sign-out; the others return to their initial values.
 */
import type { Feature } from '@/store/core/feature';
import { settingsEffects } from './effects';
import { initialState, settingsReducer } from './reducer';

export const settings: Feature = {
  slices: { settings: settingsReducer },
  effects: settingsEffects,
  persist: [{ slice: 'settings', fields: ['systemStatus'] }],
  afterSignOut: { settings: ({ systemStatus }) => ({ ...initialState, systemStatus }) },
};
