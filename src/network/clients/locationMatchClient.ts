/*
 * Suggests places for the text typed so far, which is sent as it stands, without trimming or a
 * minimum length.
 */
import { BaseClient } from '@/network/http/apiFacade';
import type { LocationSuggestion } from '@/util/location/types';

export class LocationMatchClient extends BaseClient {
  fetchLocationMatch$(typedText: string, includeStates: boolean) {
    return this.api.get$<{ suggestions?: LocationSuggestion[] }>('/suggestions/loc', {
      q: typedText,
      includeStates,
    });
  }
}
