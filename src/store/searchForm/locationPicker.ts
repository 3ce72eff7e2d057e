/*
 * Holds the editing rules for the origin and destination of a trip, apart from the form that shows
 * them. Each handler gets the current picker state and returns just the fields that change, or
 * undefined when the edit does not apply. Whenever an end is set or the ends are swapped,
 * hasPickedLocation is worked out again from the new pair, so it cannot drift from the locations.
 */
import { action } from '@/store/core/actions';
import { createFieldsReducer } from '@/store/core/reducer';
import { CA_PROVINCES, LocationType } from '@/util/domain/region';
import { supportsRadius } from '@/util/domain/searchRequest';
import { getLoadLocationString, valueForDestLocation, valueForOriginLocation } from '@/util/load/text';
import { DEFAULT_LOAD_SEARCH_RADIUS, type LoadLocation } from '@/util/location/types';
import { Focus, type LocationPickerState, type OriginAndDestination } from './types';

/** The user has said where to start and where to go. */
export const hasBothEnds = ({ origin, destination }: OriginAndDestination): boolean =>
  Boolean(valueForOriginLocation(origin) && valueForDestLocation(destination));

/**
 * A radius already chosen is kept; a missing one or 0 becomes the default, which turns a plain
 * Dallas into Dallas with 150 miles.
 */
const withRadius = (location?: LoadLocation): LoadLocation | undefined =>
  location && supportsRadius(location) && !location.radius
    ? { ...location, radius: DEFAULT_LOAD_SEARCH_RADIUS }
    : location;

type Edit = Partial<LocationPickerState>;

/**
 * Clearing works the same way as setting: without a place the end takes whatever the value
 * function makes of undefined. Both ends pass through withRadius, but the text changes only for
 * the end that was set.
 */
const setEnd = (
  { location }: LocationPickerState,
  { field, location: place }: { field: Focus; location?: LoadLocation },
): Edit => {
  const isOrigin = field === Focus.pickup;
  const value = isOrigin ? valueForOriginLocation(place) : valueForDestLocation(place);
  const { origin, destination } = isOrigin
    ? { ...location, origin: value }
    : { ...location, destination: value };
  const next = { origin: withRadius(origin), destination: withRadius(destination) };
  return {
    location: next,
    [isOrigin ? 'pickup' : 'dropoff']: getLoadLocationString(value),
    hasPickedLocation: hasBothEnds(next),
  };
};

/**
 * An end that is unset or has no type has nothing to carry a radius, so the edit is dropped
 * instead of creating a location that consists of a radius alone.
 */
const setEndRadius = (
  { location }: LocationPickerState,
  { focus, radius }: { focus: Focus; radius: number },
): Edit | undefined => {
  if (focus === Focus.home) return undefined;
  const end = focus === Focus.pickup ? 'origin' : 'destination';
  const place = location[end];
  return place?.type && { location: { ...location, [end]: { ...place, radius } } };
};

/** A search has to start somewhere: of the countries only Canada can be listed by its provinces. */
const asOrigin = (location?: LoadLocation): LoadLocation | undefined =>
  location?.type === LocationType.ANY_CA
    ? { ...location, type: LocationType.STATE, states: [...CA_PROVINCES] }
    : location;

/**
 * A destination of anywhere, or anywhere in the US, cannot become an origin, so nothing changes.
 * The texts trade places as they stand and are not built again from the locations.
 */
const swap = ({ location, pickup, dropoff }: LocationPickerState): Edit | undefined => {
  const { origin, destination } = location;
  if (destination?.type === LocationType.ANY || destination?.type === LocationType.ANY_US) return undefined;
  const next = { origin: asOrigin(destination), destination: origin };
  return { location: next, pickup: dropoff, dropoff: pickup, hasPickedLocation: hasBothEnds(next) };
};

/** Edits the two ends of a trip under action types of its own, for whichever form holds them. */
export const createLocationPicker = (key: string) => {
  const prefix = key.toUpperCase();
  const setLocation = action(`${prefix}_SET_LOCATION`, (field: Focus, location?: LoadLocation) => ({
    field,
    location,
  }));
  const actions = {
    setLocation,
    clearLocation: (field: Focus) => setLocation(field),
    updateLocationTextInput: action(
      `${prefix}_UPDATE_LOCATION_TEXT_INPUT`,
      (location: string, field: Focus) => ({ field, location }),
    ),
    setLocationEditFocus: action(`${prefix}_SET_LOCATION_EDIT_FOCUS`, (field: Focus) => ({ field })),
    /** Miles. */
    setRadius: action(`${prefix}_SET_RADIUS`, (focus: Focus, radius: number) => ({ focus, radius })),
    swapLocations: action(`${prefix}_SWAP_LOCATION`),
  };

  const reducer = createFieldsReducer<LocationPickerState>(on => {
    on(setLocation, setEnd);
    // Typing changes the text alone; the location stays until setLocation is dispatched.
    on(actions.updateLocationTextInput, (_, { field, location }) => ({
      [field === Focus.pickup ? 'pickup' : 'dropoff']: location,
    }));
    on(actions.setLocationEditFocus, (_, { field }) => ({ locationEditFocus: field }));
    on(actions.setRadius, setEndRadius);
    on(actions.swapLocations, swap);
  });

  return { reducer, actions };
};
