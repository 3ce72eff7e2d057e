/*
 * Gathers six slices and their effects into the feature for a load's details. Three of the slices
 * are made alike, one for each way a load can be opened, and bring their own effects.
 */
import type { Feature } from '@/store/core/feature';
import { loadFeedbackEffects, loadFeedbackReducer } from './feedback';
import { loadInfoEffects } from './infoEffects';
import { loadInfoReducer } from './infoReducer';
import { loadDetailsMapReducer, routeMapEffects } from './routeMap';
import { loadDetailsSlices } from './shownLoad';

/**
 * The slices are told apart by position alone, so this order has to match that of
 * loadDetailsSlices.
 */
const [details, backhauls, companySearch] = loadDetailsSlices;

export const loadDetails: Feature = {
  slices: {
    loadDetails: details.reducer,
    loadDetailsBackhauls: backhauls.reducer,
    loadDetailsCompanySearch: companySearch.reducer,
    loadInfo: loadInfoReducer,
    loadDetailsMap: loadDetailsMapReducer,
    loadFeedback: loadFeedbackReducer,
  },
  effects: services => [
    ...loadDetailsSlices.flatMap(slice => slice.effects(services)),
    ...loadInfoEffects(services),
    ...loadFeedbackEffects(services),
    ...routeMapEffects(services),
  ],
};
