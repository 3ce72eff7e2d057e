import type { Feature } from '@/store/core/types';
import { navigationReducer } from './reducer';

export const navigation: Feature = { slices: { navigation: navigationReducer } };
