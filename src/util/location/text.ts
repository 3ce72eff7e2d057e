/*
 * Writes places as short labels for people. Single places become "city, state", areas become a
 * translated phrase or a list of codes, and a missing part shows as a dash. Recent places have
 * their own formatter because their address keeps the states as a list.
 */
import { T, t } from '@/i18n/t';
import { LocationType, RecentLocationType } from '@/util/domain/region';
import { isCityKind } from './convert';
import { getStatesFromBaseLocation } from './states';
import type { BaseLocation, LocationAddress, RecentLocation, ServerBaseLocation } from './types';

const MISSING = '—';
const MAX_LISTED_STATES = 4;

export const capitalizeCityName = (city?: string): string =>
  (city ?? '')
    .split(' ')
    .map(word => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

type LocationLabel = { locationName: string; cityName: string; needsTooltip: boolean };

export const stringifyLocation = (
  address: Partial<LocationAddress> | undefined,
  maxCityLength?: number,
): LocationLabel => {
  const cityName = capitalizeCityName(address?.city);
  // A limit of 0 or none means the name is never cut.
  const needsTooltip = !!maxCityLength && cityName.length > maxCityLength;
  const shownCity = needsTooltip ? `${cityName.slice(0, maxCityLength)}...` : cityName;
  return {
    locationName: `${address ? shownCity : MISSING}, ${address?.state || MISSING}`,
    cityName,
    needsTooltip,
  };
};

export const formatLocationToCityState = ({ address }: { address?: Partial<LocationAddress> }): string =>
  address ? `${address.city || MISSING}, ${address.state || MISSING}` : '';

export const textFromLocation = (
  location: BaseLocation | ServerBaseLocation | undefined,
  isPositionUnknown = false,
): string => {
  // No location stands for the device's own position, which may itself be unknown.
  if (!location) {
    return t(isPositionUnknown ? T.loadGeneric.currentLocationUnknown : T.loadGeneric.currentLocation);
  }
  if (isCityKind(location.type)) return formatLocationToCityState(location);
  switch (location.type) {
    case LocationType.GEOLOCATION:
    case LocationType.ZIP:
      return formatLocationToCityState(location);
    case LocationType.ANY:
      return t(T.loadGeneric.anywhere);
    case LocationType.ANY_CA:
      return t(T.loadGeneric.anywhereCanada);
    case LocationType.ANY_US:
      return t(T.loadGeneric.anywhereUsa);
    case LocationType.STATE: {
      const codes = getStatesFromBaseLocation(location);
      // Negative or zero up to four codes, hence the test below. Five codes list four and add
      // '+1'.
      const others = codes.length - MAX_LISTED_STATES;
      return codes.slice(0, MAX_LISTED_STATES).join(', ') + (others > 0 ? `, +${others}` : '');
    }
    default:
      return '';
  }
};

export const recentLocationFormatter = ({ type, address }: RecentLocation): string | undefined => {
  // The list must exist even for a city or zip code, though it may be empty.
  if (!type || !address?.states) return undefined;
  const { city, states, zipCode } = address;
  // The zip code goes before the city and replaces the state: '75201 Dallas', or '75201' alone
  // without a city.
  if (type === RecentLocationType.ZipCode && zipCode) return city ? `${zipCode} ${city}` : zipCode;
  return city ? `${city}, ${states[0] ?? ''}` : states.join(', ');
};
