import type { Feature } from '@/store/core/types';
import { underDevelopmentReducer, underDevelopmentStateReconciler } from './reducer';

export const underDevelopment: Feature = {
  slices: { underDevelopment: underDevelopmentReducer },
  persist: [{ slice: 'underDevelopment', fields: ['flags'], reconcile: underDevelopmentStateReconciler }],
};
