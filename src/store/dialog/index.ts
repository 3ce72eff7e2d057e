import type { Feature } from '@/store/core/types';
import { dialogReducer } from './reducer';

export const dialog: Feature = { slices: { dialog: dialogReducer } };
