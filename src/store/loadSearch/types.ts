import type { Outcome } from '@/store/core/outcome';
import type { EquipmentType } from '@/util/domain/equipment';
import type { Load } from '@/util/domain/load';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import type { LoadSearchState } from './core/types';

export type NearbyLoadsDraft = { equipmentTypes?: EquipmentType[]; length?: number; weight?: number };

/** The loads around the user's truck, on the dashboard. */
export type NearbyLoads = {
  isLoading: boolean;
  loads: Load[];
  /** As the service ran it. */
  searchRequest?: LoadSearchRequest;
  totalCount?: number;
  /** When the service last told them, in milliseconds since 1970. */
  answeredAt?: number;
  /** What the user wants in place of his truck's own figures. */
  settings?: NearbyLoadsDraft;
  nearbyLoadsDraft?: NearbyLoadsDraft;
};

export type MainLoadSearchState = LoadSearchState & {
  nearbyLoads: NearbyLoads;
  /** The user whose criteria these are; empty before the first sign-in. */
  searchedBy: string;
  /** The saved search that was saved or chosen last. */
  lastSavedSearchID?: number;
  /** How the last wish to keep a search, or to forget it, ended; the same for its alert. */
  lastSaveChange?: Outcome;
  lastAlertChange?: Outcome;
  /** The screen that led the user to the search. */
  searchReferrer?: string;
};

declare module '@/store/core/types' {
  interface RootState {
    loadSearch: MainLoadSearchState;
  }
}
