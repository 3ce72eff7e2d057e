/*
 * Puts both map searches into the store as one feature. Each slice must bear the key its instance
 * was created with, as the effects read their state under it.
 */
import type { Feature } from '@/store/core/feature';
import { companyMapSearchInstance, mapSearchInstance } from './actions';

export const mapSearch: Feature = {
  slices: { mapSearch: mapSearchInstance.reducer, companyMapSearch: companyMapSearchInstance.reducer },
  effects: services => [
    ...mapSearchInstance.effects(services),
    ...companyMapSearchInstance.effects(services),
  ],
};
