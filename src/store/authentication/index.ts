import type { Feature } from '@/store/core/types';
import { createAuthenticationEpic } from './effects';
import { authenticationReducer, initialState } from './reducer';

export const authentication: Feature = {
  slices: { authentication: authenticationReducer },
  effects: services => [createAuthenticationEpic(services)],
  // Nothing is left to check after a sign-out.
  afterSignOut: { authentication: () => ({ ...initialState, isLoginChecked: true }) },
};
