/*
 * Builds the option list for pickers that also offer states, and asks for the recent locations
 * that its last row shows. Presses on the custom rows end in the selectLocation passed in, with
 * true as the request to close. The current, home and states rows are bare markers here, to be
 * given their content and handlers by whoever draws the list.
 */
import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { fetchRecentLocations } from '@/store/locations/actions';
import { LocationType } from '@/util/domain/region';
import { convertRecentLocationToLoadLocation } from '@/util/location/convert';
import type { RecentLocation } from '@/util/location/types';
import { AnywhereChoices } from './AnywhereChoices';
import type { SelectLocation } from './BaseLocationPicker';
import {
  type LocationPickerOption,
  OPTIONTYPE_CURRENT_LOCATION,
  OPTIONTYPE_CUSTOM,
  OPTIONTYPE_HOME_LOCATION,
  OPTIONTYPE_STATES_REGIONS,
} from './options';
import { RecentSearchLocations } from './RecentSearchLocations';

/** The rows of the pickers with states, from the widest choice to the recent places. */
export const useLocationOptions = (
  selectLocation: SelectLocation,
  { hasAnywhere }: { hasAnywhere: boolean },
): LocationPickerOption[] => {
  const locations = useSelector(
    ({ recentSearchLocationsState }) => recentSearchLocationsState.recentLocations,
  );
  // Passes no types, so the request is not narrowed to single places as it is in usePlaceOptions.
  useNeeds(() => [fetchRecentLocations()], []);

  // Returns a handler rather than selecting at once, so it can be called while rendering. A wide
  // choice such as ANY_US consists of its type alone.
  const select = (type: LocationType) => () => selectLocation({ type }, true);
  const selectRecent = (recent: RecentLocation) => {
    const location = convertRecentLocationToLoadLocation(recent);
    // A recent entry that cannot be converted yields nothing, and pressing it then leaves the
    // picker as it is.
    if (location) selectLocation(location, true);
  };
  const anywhere: LocationPickerOption = {
    type: OPTIONTYPE_CUSTOM,
    key: 'anywhere',
    customItem: (
      <AnywhereChoices
        onAnywherePress={select(LocationType.ANY)}
        onCanadaPress={select(LocationType.ANY_CA)}
        onUsaPress={select(LocationType.ANY_US)}
      />
    ),
  };
  // Without hasAnywhere an empty array is spread, so the list starts at the current location and
  // has no gap.
  return [
    ...(hasAnywhere ? [anywhere] : []),
    { type: OPTIONTYPE_CURRENT_LOCATION },
    { type: OPTIONTYPE_HOME_LOCATION },
    { type: OPTIONTYPE_STATES_REGIONS },
    {
      type: OPTIONTYPE_CUSTOM,
      key: 'recent-search-locations',
      customItem: <RecentSearchLocations locations={locations} onLocationSelect={selectRecent} />,
    },
  ];
};
