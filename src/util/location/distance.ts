/*
 * Computes the great-circle distance between two points given in degrees, using the haversine
 * formula; the Earth's radius in miles makes the result miles.
 */
import type { Geolocation } from '@/util/domain/region';

const EARTH_RADIUS = 3958.8;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** As the crow flies. */
export const milesBetween = (a: Geolocation, b: Geolocation): number => {
  const half =
    Math.sin(radians(b.latitude - a.latitude) / 2) ** 2 +
    Math.cos(radians(a.latitude)) *
      Math.cos(radians(b.latitude)) *
      Math.sin(radians(b.longitude - a.longitude) / 2) ** 2;
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(half));
};
