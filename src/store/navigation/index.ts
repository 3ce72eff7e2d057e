/*
 * Registers the navigation slice under `state.navigation`, without any effects.
 */
import type { Feature } from '@/store/core/feature';
import { navigationReducer } from './reducer';

export const navigation: Feature = { slices: { navigation: navigationReducer } };
