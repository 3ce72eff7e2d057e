/*
 * Builds tables of US and Canadian places once, when the module loads, and answers lookups by
 * name, postal code, typed start, size or distance. The loops fill `cities` and `zips` first;
 * `bySize` is then sorted from `cities`, and `searchable` and `cells` are derived from it. That
 * order matters: a place added to the maps afterwards would be missing from the prefix search and
 * the distance search.
 */
import { codes } from 'zipcodes/lib/codes';
import { CA_PROVINCES, type Geolocation, STATES } from '../../src/util/domain/region';
import { milesBetween } from '../../src/util/location/distance';
import { canadianCities } from './canada';

export type Place = Geolocation & {
  city: string;
  state: string;
  zipCode: string;
  /** The number of its zip codes: larger cities come first. */
  size: number;
};

/**
 * Dots and apostrophes go first, so that "St. Louis" becomes "st louis" and then "saint louis",
 * the same key as the full spelling.
 */
const normalize = (name: string) =>
  name.toLowerCase().replace(/[.’']/g, '').replace(/^st /, 'saint ').replace(/^ft /, 'fort ').trim();

const keyOf = (city: string, state: string) => `${normalize(city)}|${state.toUpperCase()}`;

const cities = new Map<string, Place>();
const zips = new Map<string, Place>();

for (const { zip, latitude, longitude, city, state } of Object.values(codes)) {
  if (!STATES.includes(state)) continue;
  // This record is separate from the one in `cities` and keeps size 1, even for a zip code of a
  // large city.
  zips.set(zip, { city, state, zipCode: zip, latitude, longitude, size: 1 });
  const key = keyOf(city, state);
  const known = cities.get(key);
  // The first zip code met gives the city its coordinates and `zipCode`; later ones only raise its
  // size.
  if (known) known.size++;
  else cities.set(key, { city, state, zipCode: zip, latitude, longitude, size: 1 });
}
canadianCities.forEach(([city, state, zipCode, latitude, longitude], index) => {
  // Rank in the list stands in for a count of zip codes: the first city gets 100, the eleventh 80.
  // Reordering the list changes the sizes.
  const place = { city, state, zipCode, latitude, longitude, size: 100 - index * 2 };
  cities.set(keyOf(city, state), place);
  zips.set(zipCode, place);
});

const bySize = [...cities.values()].sort((a, b) => b.size - a.size || (a.city < b.city ? -1 : 1));
const searchable = bySize.map(place => ({ place, name: normalize(place.city) }));

export const cityOf = (city: string, state: string): Place | undefined => cities.get(keyOf(city, state));

export const zipOf = (zipCode: string): Place | undefined => zips.get(zipCode.trim().toUpperCase());

/** "Dallas, TX"; a name that no city has is a mistake of ours. */
export const placeNamed = (name: string): Place => {
  const [city = '', state = ''] = name.split(',').map(part => part.trim());
  const place = cityOf(city, state);
  if (!place) throw new Error(`No city is called "${name}"`);
  return place;
};

/** Highways are about a sixth longer than the bird's way. */
export const roadMiles = (a: Geolocation, b: Geolocation): number => Math.round(milesBetween(a, b) * 1.17);

/** A large city reaches some miles further than the hamlets around it. */
const reach = (place: Place) => Math.min(place.size, 40) / 5;

/**
 * Cells are one degree wide and rounded down, so 32.8, -96.8 falls in "32,-97".
 */
const cellOf = (latitude: number, longitude: number) => `${Math.floor(latitude)},${Math.floor(longitude)}`;

const cells = new Map<string, Place[]>();
for (const place of bySize) {
  const cell = cellOf(place.latitude, place.longitude);
  cells.set(cell, [...(cells.get(cell) ?? []), place]);
}

const around = ({ latitude, longitude }: Geolocation) =>
  [-1, 0, 1].flatMap(north =>
    [-1, 0, 1].flatMap(east => cells.get(cellOf(latitude + north, longitude + east)) ?? []),
  );

export const nearestPlace = (point: Geolocation, maximumMiles = Infinity): Place | undefined => {
  const neighbours = around(point);
  let nearest: Place | undefined;
  let miles = maximumMiles;
  // When all nine cells around the point are empty, the whole list is searched instead.
  for (const place of neighbours.length > 0 ? neighbours : bySize) {
    // A city of 40 zip codes at 10 miles counts as 2 and beats a hamlet of one at 3, which counts
    // as 2.8. `maximumMiles` is compared with this reduced distance too.
    const distance = milesBetween(place, point) - reach(place);
    if (distance < miles) [nearest, miles] = [place, distance];
  }
  return nearest;
};

export const placesStartingWith = (typed: string, limit: number): Place[] => {
  const [city = '', state = ''] = typed.split(',').map(part => part.trim());
  const start = normalize(city);
  if (!start) return [];
  return searchable
    .filter(({ place, name }) => name.startsWith(start) && place.state.startsWith(state.toUpperCase()))
    .slice(0, limit)
    .map(({ place }) => place);
};

export const zipsStartingWith = (typed: string, limit: number): Place[] => {
  const start = typed.trim().toUpperCase();
  const found: Place[] = [];
  for (const [zip, place] of zips) {
    if (zip.startsWith(start)) found.push(place);
    if (found.length === limit) break;
  }
  return found;
};

export const isCanadian = (state: string) => CA_PROVINCES.includes(state);

export const placesWithin = (leastSize: number, isInside: (place: Place) => boolean): Place[] => {
  // `bySize` descends, so the first place that is too small ends the range; -1 means that none is,
  // and all are kept.
  const end = bySize.findIndex(({ size }) => size < leastSize);
  return bySize.slice(0, end < 0 ? undefined : end).filter(isInside);
};
