/*
 * Holds the state behind a location picker: the typed text, its suggestions and the rows to draw.
 * Typing updates the text and dispatches a fetch; the matches land in the store, from which
 * selectors read back those for the present text. Choosing the current or home location goes
 * through finalSelectLocation. A search for the current position may still be running, so typing
 * or opening the home picker first makes the hook forget it.
 */
import { useState } from 'react';
import { useSelectCurrentReverseLocation } from '@/component/location/useSelectCurrentReverseLocation';
import { useOnOpen } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { CurrentLocationIcon } from '@/component/ui/icon/places';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { fetchLocationMatch } from '@/store/locations/actions';
import { didMatchFail } from '@/store/locations/reducers';
import { LocationType } from '@/util/domain/region';
import { suggestionsForLocation } from '@/util/location/suggestions';
import type { LoadLocation } from '@/util/location/types';
import { displaySingleStringValueFor } from '@/util/search/locations';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import type { SelectLocation } from './BaseLocationPicker';
import { HomeListItem } from './HomeListItem';
import {
  type LocationPickerRow,
  OPTIONTYPE_CURRENT_LOCATION,
  OPTIONTYPE_CUSTOM,
  OPTIONTYPE_HOME_LOCATION,
  OPTIONTYPE_SIMPLE,
  type PlaceOption,
} from './options';

/**
 * These types came from a text for one place, so they can be put back in the input. Wider choices
 * such as ANY or a list of states start with an empty field.
 */
const typedPlaces: readonly LocationType[] = [LocationType.CITY, LocationType.GEOLOCATION, LocationType.ZIP];

const textToEdit = (location?: LoadLocation): string =>
  location && typedPlaces.includes(location.type) ? displaySingleStringValueFor(location, true) : '';

type Inputs = {
  selectedLocation?: LoadLocation;
  locationOptions: readonly PlaceOption[];
  finalSelectLocation: SelectLocation;
  /**
   * Goes into the fetch, the suggestions and the failure check alike; the three must agree, or the
   * selectors would look for a different request than the one sent.
   */
  includeStates: boolean;
};

/** The typed text with what the service suggests for it, and the rows that every picker answers the same way. */
export const useLocationPicker = ({
  selectedLocation,
  locationOptions,
  finalSelectLocation,
  includeStates,
}: Inputs) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // The initializer runs on the first render alone: a later change of selectedLocation does not
  // overwrite what the user has typed.
  const [locationText, setLocationText] = useState(() => textToEdit(selectedLocation));
  const [showSuggestions, setShowSuggestions] = useState(false);
  const homeLocation = useSelector(({ loadSearchSettings }) => loadSearchSettings.homeLocation);
  const locationSuggestions = useSelector(({ locationMatches }) =>
    suggestionsForLocation(locationMatches, locationText, includeStates),
  );

  // Asks about the present text, so a failure for an earlier text does not offer a retry for this
  // one.
  const hasFailed = useSelector(({ locationMatches }) =>
    didMatchFail(locationMatches, locationText, includeStates),
  );
  const fetchSuggestions = (text: string) => dispatch(fetchLocationMatch(text, includeStates));

  // A text taken over from the selected location has not passed through updateLocationText, so its
  // suggestions are requested here. An empty text requests nothing.
  useOnOpen(() => {
    if (locationText) fetchSuggestions(locationText);
  });

  // Gives the function that starts the search, whether it is running, and one that drops its
  // result.
  const [selectCurrent, isFindingCurrent, forgetCurrent] = useSelectCurrentReverseLocation(location =>
    finalSelectLocation(location, true),
  );
  const openHomePicker = () => {
    // A position that arrives late would close the home picker too.
    forgetCurrent();
    navigatePush(navigation, NavigationRoutes.HomeLocationPicker);
  };

  // Fills in the markers and lets finished rows through. The keys are fixed, so a list should hold
  // each marker at most once.
  const toRow = (option: PlaceOption): LocationPickerRow => {
    switch (option.type) {
      case OPTIONTYPE_CURRENT_LOCATION:
        return {
          type: OPTIONTYPE_SIMPLE,
          key: 'current-location',
          title: t(T.locationPicker.options.currentLocation),
          leftSVG: <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={CurrentLocationIcon} />,
          onPress: selectCurrent,
          isLoading: isFindingCurrent,
        };
      case OPTIONTYPE_HOME_LOCATION:
        // The row does two jobs: with a home location stored a press selects it, and without one a
        // press opens the picker to set it. Editing opens that picker in both cases.
        return {
          type: OPTIONTYPE_CUSTOM,
          key: 'home-location',
          customItem: (
            <HomeListItem
              onEdit={openHomePicker}
              onPress={() => (homeLocation ? finalSelectLocation(homeLocation, true) : openHomePicker())}
            />
          ),
        };
      // Simple and custom rows already carry their content and handlers. TypeScript narrows option
      // to these two here, so a new marker type without a case fails to compile.
      default:
        return option;
    }
  };

  // onRetry doubles as the sign of failure: it is undefined unless the fetch for the present text
  // has failed.
  return {
    locationText,
    locationSuggestions,
    onRetry: hasFailed ? () => fetchSuggestions(locationText) : undefined,
    showSuggestions,
    locationOptions: locationOptions.map(toRow),
    // Forgetting comes first: a position found after an earlier press would otherwise be selected,
    // and close the picker, while the user is typing.
    updateLocationText: (text: string) => {
      forgetCurrent();
      setShowSuggestions(true);
      setLocationText(text);
      fetchSuggestions(text);
    },
    // Empties the field but leaves the suggestions open for the next text, whereas clearLocation
    // closes them as well.
    clearText: () => setLocationText(''),
    clearLocation: () => {
      setLocationText('');
      setShowSuggestions(false);
    },
    onLocationInputFocus: () => setShowSuggestions(true),
  };
};
