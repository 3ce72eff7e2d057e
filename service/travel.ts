/*
 * Estimates driving time, route shape, miles per state and tolls from coordinates alone. Each leg
 * is drawn as a bent line of points, each point is assigned to the state of its nearest known
 * place, and the tolls follow from the miles in tolled states. Fewer than two stops give no states
 * and a toll of 0.
 */
import type { Geolocation } from '../src/util/domain/region';
import { nearestPlace, type Place, roadMiles } from './data/places';

const MILES_AN_HOUR = 52;
const tolled = ['PA', 'OH', 'IN', 'IL', 'NY', 'NJ', 'OK', 'KS', 'FL', 'ON', 'MA', 'MD', 'DE'];

export const driveSeconds = (miles: number) => Math.round((miles / MILES_AN_HOUR) * 3600);

/** [longitude, latitude] from point to point, with a bend as roads have. */
export const roadBetween = (from: Geolocation, to: Geolocation): [number, number][] => {
  // About one step per 20 miles, held between 2 and 60: 1000 miles make 50 steps and thus 51
  // points.
  const points = Math.max(2, Math.min(60, Math.round(roadMiles(from, to) / 20)));
  return Array.from({ length: points + 1 }, (_, index) => {
    const part = index / points;
    // Both sines vanish at the start and the end, so the line still meets the two stops.
    const bend = Math.sin(part * Math.PI) * 0.05 + Math.sin(part * Math.PI * 6) * 0.01;
    const latitude = from.latitude + (to.latitude - from.latitude) * part;
    const longitude = from.longitude + (to.longitude - from.longitude) * part;
    return [
      longitude + (to.latitude - from.latitude) * bend,
      latitude - (to.longitude - from.longitude) * bend,
    ];
  });
};

/** The states on the way in their order, with the miles in each; they add up to the trip's. */
export const statesAlong = (stops: readonly Place[]) => {
  const miles = new Map<string, number>();
  stops.slice(1).forEach((to, index) => {
    const from = stops[index] ?? to;
    const points = roadBetween(from, to);
    // Dividing by the number of points, not steps, makes the shares add up to the leg.
    const share = roadMiles(from, to) / points.length;
    for (const [longitude, latitude] of points) {
      const state = nearestPlace({ latitude, longitude })?.state ?? from.state;
      miles.set(state, (miles.get(state) ?? 0) + share);
    }
  });
  return [...miles].map(([state, mileage]) => ({ state, mileage: Math.round(mileage * 10) / 10 }));
};

/**
 * With 100 miles in tolled states the sum is 100 * 0.18 = 18; the rounding is to cents.
 */
export const tollsOf = (stops: readonly Place[]) =>
  Math.round(
    statesAlong(stops)
      .filter(({ state }) => tolled.includes(state))
      .reduce((sum, { mileage }) => sum + mileage * 0.18, 0) * 100,
  ) / 100;
