import type { Feature } from '@/store/core/types';
import { createSettingsEpic } from './effects';
import { initialState, settingsReducer } from './reducer';

export const settings: Feature = {
  slices: { settings: settingsReducer },
  effects: ({ standardApiService }) => [createSettingsEpic(standardApiService)],
  persist: [{ slice: 'settings', fields: ['systemStatus'] }],
  afterSignOut: { settings: ({ systemStatus }) => ({ ...initialState, systemStatus }) },
};
