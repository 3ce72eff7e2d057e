import type { Feature } from '@/store/core/feature';
import { bidEffects, paradeBidEffects } from './effects';
import { paradeBidsReducer } from './paradeReducer';
import { bidsReducer } from './reducer';

/** What the user offers for loads, and what their posters answer. */
export const bids: Feature = {
  slices: { bids: bidsReducer, paradeBids: paradeBidsReducer },
  effects: services => [...bidEffects(services), ...paradeBidEffects(services)],
};
