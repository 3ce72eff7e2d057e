import type { Feature } from '@/store/core/types';
import { createDisplayLoadCounterEpic, createHomeLocationEpic } from './effects';
import { loadSearchSettingsReducer } from './reducer';

export const loadSearchSettings: Feature = {
  slices: { loadSearchSettings: loadSearchSettingsReducer },
  effects: ({ standardApiService }) => [
    createHomeLocationEpic(standardApiService),
    createDisplayLoadCounterEpic(standardApiService),
  ],
  persist: [{ slice: 'loadSearchSettings', fields: ['viewOption'] }],
};
