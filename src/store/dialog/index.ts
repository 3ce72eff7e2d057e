/*
 * Puts the dialog reducer into the store under the key `dialog`.
 */
import type { Feature } from '@/store/core/feature';
import { dialogReducer } from './reducer';

export const dialog: Feature = { slices: { dialog: dialogReducer } };
