/*
 * Gathers the effects of load search, stored searches and alert polling into one list and adds
 * those for nearby loads. These form a chain: an answered nearby search, or newly saved settings,
 * leads to a count request, whose answer ends in fetchNearbyLoadsCount.done.
 */
import { switchMap } from 'rxjs';
import type { Services } from '@/network/services';
import { answer, follow } from '@/store/core/effects';
import type { Epic } from '@/store/core/types';
import {
  fetchNearbyLoadsCount,
  getNearbyLoads,
  loadSearchInstance,
  saveNearbyLoadsSettings,
} from './actions';
import { storedSearchEffects } from './stored/effects';
import { alertPolling } from './stored/polling';

export const loadSearchEffects = (services: Services): readonly Epic[] => {
  const { loads } = services.clients;
  return [
    ...loadSearchInstance.effects(services),
    ...storedSearchEffects(services),
    alertPolling(services),
    // The truck moves and the sliders slide: only the newest question counts.
    answer(getNearbyLoads, ({ data }) => loads.searchNearbyLoads$(data), getNearbyLoads.done, switchMap),
    follow([getNearbyLoads.done, saveNearbyLoadsSettings], (_, { loadSearch: { nearbyLoads } }) => {
      const { settings, searchRequest } = nearbyLoads;
      // The settings merely decide whether to count; the count itself is asked with searchRequest.
      // While either is absent, no action results.
      return settings && searchRequest && fetchNearbyLoadsCount(searchRequest);
    }),
    answer(
      fetchNearbyLoadsCount,
      ({ data }) => loads.fetchLoadCount$(data),
      fetchNearbyLoadsCount.done,
      switchMap,
    ),
  ];
};
