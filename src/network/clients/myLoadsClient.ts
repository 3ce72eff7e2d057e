/*
 * Reads the loads that carry the user's marks, as a list or as map groups, and changes the marks
 * of many loads in one request.
 */
import { BaseClient } from '@/network/http/apiFacade';
import type { MyLoadsRequest } from '@/util/domain/lists';
import type { Load, LoadUserData } from '@/util/domain/load';
import type { GeoSearchAnswer } from './loadAnswers';

export type MyLoadsAnswer = { loads?: Load[]; metadata?: { totalResultCount?: number } };

/**
 * `searchQuery` selects loads by their present marks and `patchDocument` holds the new ones.
 * Selecting `isSaved: true` and setting `isSaved: false` clears the saved loads except those in
 * `excludeIds`.
 */
type LoadsUserDataChange = {
  searchQuery: Partial<LoadUserData>;
  patchDocument: Partial<LoadUserData>;
  excludeIds: readonly string[];
};

/** The loads that the user saved, called about, hid or hauls. */
export class MyLoadsClient extends BaseClient {
  fetchMyLoads$(request: Partial<MyLoadsRequest>) {
    return this.api.get$<MyLoadsAnswer>('/loads/search/userdata', request);
  }

  fetchMyGeoLoads$(request: Partial<MyLoadsRequest>) {
    return this.api.get$<GeoSearchAnswer>('/loads/geosearch/userdata', request);
  }

  patchLoadsUserdata$(change: LoadsUserDataChange) {
    return this.api.mergePatch$('/loads/userdata/filter', change);
  }
}
