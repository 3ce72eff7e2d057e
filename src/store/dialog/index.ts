import type { Feature } from '@/store/core/types';
import { DialogReducer } from './reducer';

export const dialog: Feature = { slices: { dialog: DialogReducer } };
