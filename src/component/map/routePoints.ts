import type { PathPoint, StopPoint } from './messages';

/** One list of points for each leg. */
export type RouteLegs = readonly (readonly PathPoint[])[];

/** Where the route starts, and where each leg ends. */
export const stopsOf = ([first = [], ...others]: RouteLegs): StopPoint[] =>
  [first[0], first.at(-1), ...others.map(leg => leg.at(-1))].flatMap((point): StopPoint[] => {
    const [long, lat] = point ?? [];
    return long === undefined || lat === undefined ? [] : [[lat, long]];
  });
