import type { Feature } from '@/store/core/feature';
import { statusEffects } from './effects';
import { applicationStatusReducer, initialState } from './reducer';

export const status: Feature = {
  slices: { status: applicationStatusReducer },
  effects: statusEffects,
  // A link for another account signs the present user out, and then signs in.
  afterSignOut: { status: ({ verifiedLoginEmail }) => ({ ...initialState, verifiedLoginEmail }) },
};
