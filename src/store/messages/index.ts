import type { Feature } from '@/store/core/feature';
import { messageEffects } from './effects';
import { communicationReducer } from './reducer';

/** The user's conversations with the posters of loads. */
export const messages: Feature = {
  slices: { communication: communicationReducer },
  effects: messageEffects,
  persist: [{ slice: 'communication', fields: ['isCommunicationsEnabled'] }],
};
