import type { Feature } from '@/store/core/feature';
import { authenticationEffects } from './effects';
import { authenticationReducer, initialState } from './reducer';

export const authentication: Feature = {
  slices: { authentication: authenticationReducer },
  effects: authenticationEffects,
  // Nothing is left to check after a sign-out.
  afterSignOut: { authentication: () => ({ ...initialState, isLoginChecked: true }) },
};
