/*
 * Builds the option list for pickers that accept one place, and requests the recent locations to
 * go with it. The current and home rows are markers that useLocationPicker turns into drawable
 * rows; the recent row arrives complete, with its own handler. A chosen recent place is converted
 * first and then passed to selectLocation.
 */
import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { fetchRecentLocations } from '@/store/locations/actions';
import { RecentLocationType } from '@/util/domain/region';
import { convertRecentLocationToLoadLocation } from '@/util/location/convert';
import type { RecentLocation } from '@/util/location/types';
import type { SelectLocation } from './BaseLocationPicker';
import {
  OPTIONTYPE_CURRENT_LOCATION,
  OPTIONTYPE_CUSTOM,
  OPTIONTYPE_HOME_LOCATION,
  type PlaceOption,
} from './options';
import { RecentSearchLocations } from './RecentSearchLocations';

/**
 * Narrows the request to places that are a single point or area, leaving out recent searches by
 * states or whole countries.
 */
const singlePlaces = [RecentLocationType.City, RecentLocationType.Geolocation, RecentLocationType.ZipCode];

/** The rows of the pickers of a single place: here, home and the recent ones. */
export const usePlaceOptions = (selectLocation: SelectLocation): PlaceOption[] => {
  // Reads the same part of the store as useLocationOptions and does not filter it, so the types
  // given to the fetch are what sets the two lists apart.
  const locations = useSelector(
    ({ recentSearchLocationsState }) => recentSearchLocationsState.recentLocations,
  );
  useNeeds(() => [fetchRecentLocations(singlePlaces)], []);

  const selectRecent = (recent: RecentLocation) => {
    const location = convertRecentLocationToLoadLocation(recent);
    // An entry without a convertible location is ignored, and the picker stays open.
    if (location) selectLocation(location, true);
  };
  return [
    { type: OPTIONTYPE_CURRENT_LOCATION },
    { type: OPTIONTYPE_HOME_LOCATION },
    {
      type: OPTIONTYPE_CUSTOM,
      key: 'recent-search-locations',
      customItem: <RecentSearchLocations locations={locations} onLocationSelect={selectRecent} />,
    },
  ];
};
