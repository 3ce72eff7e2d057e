/*
 * Joins the lists of posts, the posting form and their effects into one feature for the store.
 */
import type { Feature } from '@/store/core/feature';
import { truckPostEffects } from './effects';
import { postTruckReducer } from './reducer';
import { truckPostingReducer } from './truckPosting';

export const truckPosts: Feature = {
  slices: { postTruck: postTruckReducer, truckPosting: truckPostingReducer },
  effects: truckPostEffects,
};
