import type { LoadSearchState } from '@/store/loadSearch/core/types';
import type { Geolocation, LocationType } from '@/util/domain/region';
import type { MapSearchBounds } from '@/util/domain/searchRequest';

/** One pin: the loads that start there. */
export type GeoLoadGroup = { geolocation: Geolocation; count: number };

/** The middle of the map when the user searches where he has moved it. */
export type GeoSearchCentre = {
  type: LocationType.GEOLOCATION;
  geolocation?: Geolocation;
  /** Miles. */
  radius?: number;
};

/** The list of found loads is that of the tapped pin. */
export type MapSearchState = LoadSearchState & {
  pins: GeoLoadGroup[];
  /** The user searched from the map. */
  isNewSearch: boolean;
  isLoadingPins: boolean;
  /** The pins are still those of an earlier search. */
  didPinsFail: boolean;
  mapArchivingFlowID?: string;
  center?: Geolocation;
  radius?: number;
  lastMapSearchID?: number;
  mapSearchBounds?: MapSearchBounds;
};

declare module '@/store/core/types' {
  interface RootState {
    mapSearch: MapSearchState;
    companyMapSearch: MapSearchState;
  }
}
