import type { Feature } from '@/store/core/types';
import { toastReducer } from './reducer';

export const toast: Feature = { slices: { toast: toastReducer } };
