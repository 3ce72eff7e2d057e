/*
 * Joins the inbox's reducer and effects into one feature.
 */
import type { Feature } from '@/store/core/feature';
import { inboxEffects } from './effects';
import { inboxReducer } from './reducer';

export const inbox: Feature = { slices: { inbox: inboxReducer }, effects: inboxEffects };
