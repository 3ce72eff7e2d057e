import type { EquipmentType } from '@/util/domain/equipment';
import type { LoadSize } from '@/util/domain/load';
import type { LoadSearchCompanyFilter, LoadSearchRequest } from '@/util/domain/searchRequest';
import type { LoadLocation } from '@/util/location/types';

export enum SearchFormTab {
  NEW_SEARCH = 0,
  RECENT_SEARCH = 1,
  SAVED_SEARCH = 2,
}

/** The end of a trip that a location belongs to. */
export enum Focus {
  pickup = 0,
  dropoff = 1,
  home = 2,
}

export type OriginAndDestination = { origin?: LoadLocation; destination?: LoadLocation };

/** The criteria of a search while the user edits them. */
export type SearchFormFilters = {
  location: OriginAndDestination;
  /** `All` at the front means any trailer. */
  trailerTypes: EquipmentType[];
  /** "YYYY-MM-DD". */
  datesSelected: string[];
  loadSize: LoadSize;
  /** Least and most miles. */
  mileage: [number | undefined, number | undefined];
  /** Feet; the greatest value on offer means no upper limit, as it does for pounds. */
  length: [number, number];
  includeLoadsWithoutLength: boolean;
  /** Pounds. */
  weight: [number, number];
  includeLoadsWithoutWeight: boolean;
  company?: LoadSearchCompanyFilter;
};

export type LocationPickerState = {
  location: OriginAndDestination;
  /** Text in the field of the origin. */
  pickup: string;
  dropoff: string;
  hasPickedLocation: boolean;
  locationEditFocus: Focus;
};

export type SearchFormState = Omit<LocationPickerState, 'location'> & {
  filters: SearchFormFilters;
  activeTab: SearchFormTab;
  /** The request that the form was filled from last. */
  filledFrom?: LoadSearchRequest;
  /** Something was changed since then. */
  isEdited: boolean;
};

declare module '@/store/core/types' {
  interface RootState {
    loadSearchForm: SearchFormState;
    companySearchForm: SearchFormState;
  }
}
