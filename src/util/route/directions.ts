/*
 * Prepares route directions for display: a summary of the trip, one-line addresses, and a flat
 * list of rows for stops, warnings and driving steps. The rows are built in one pass that carries
 * a step number and a toll sum along, and both start again at each stop that is shown.
 */
import type { Load } from '@/util/domain/load';
import { capitalizeCityName, stringifyLocation } from '@/util/location/text';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { displayCurrencyOrDash } from '@/util/number/currency';
import { parseNumber } from '@/util/validation/parsers';
import type { DirectionStep, RouteDirections, RouteStopAddress } from './types';

export const getSummaryRoadInfo = (load?: Load, directions?: RouteDirections) => ({
  origin: stringifyLocation(load?.originLocation?.address).locationName,
  destination: stringifyLocation(load?.destinationLocation?.address).locationName,
  mileage: directions?.rideMiles ? String(directions.rideMiles) : '',
  time: (directions?.rideTime || NO_INFORMATION_SYMBOL).replace(':', 'h'),
  tollCost: displayCurrencyOrDash(directions?.tollCosts),
});

/** "100 Main St, 75201 Dallas, TX" */
export const formatRoutePlace = (address?: RouteStopAddress | null): string => {
  // Accepts a missing address too, and leaves out the street or zip code when there is none.
  const { streetAddress, zipCode, city, state } = address ?? {};
  const town = `${capitalizeCityName(city)}, ${state ?? ''}`;
  const place = zipCode ? `${zipCode} ${town}` : town;
  return streetAddress ? `${streetAddress}, ${place}` : place;
};

type Leg = { miles?: number; time?: string; toll?: number };

export type DirectionRow =
  | ({ kind: 'arrival'; place: string } & Leg)
  /** The last stop has the figures of the whole route. */
  | { kind: 'stop'; place: string; total?: Leg }
  | { kind: 'warning'; text: string }
  | ({ kind: 'driving'; number: number; instruction: string } & Leg);

/**
 * Only null and undefined rule a stop out, so a step with an empty stop text still counts as one.
 */
const isStop = ({ stop }: DirectionStep) => stop !== undefined && stop !== null;
const withoutLabel = (stop: string) => stop.replace(/^(Origin|Dest|Stop \d+): */, '');

/** Steps are numbered, and tolls summed, from one shown stop to the next. */
export const directionRows = (directions: RouteDirections, shouldShowStops: boolean): DirectionRow[] => {
  const all = directions.directionSteps ?? [];
  // The index is that of the full list, so the first and last steps stay even when stops in
  // between are hidden.
  const steps = all.filter(
    (step, index) => shouldShowStops || !isStop(step) || index === 0 || index === all.length - 1,
  );
  const total: Leg = {
    miles: directions.rideMiles,
    time: directions.rideTime,
    toll: directions.tollCosts || undefined,
  };
  // These change while the steps are walked through, so the rows must be built in order.
  let number = 0;
  let tolls = 0;
  return steps.flatMap((step, index): DirectionRow[] => {
    if (isStop(step)) {
      const { stop = '', routeMiles: miles, routeTime: time } = step;
      // Takes the toll sum before it is reset below. The place loses its label here, while the
      // stop row keeps it.
      const arrival: DirectionRow = { kind: 'arrival', place: withoutLabel(stop), miles, time, toll: tolls };
      number = 0;
      tolls = 0;
      const isLast = index === steps.length - 1;
      return [
        ...(index === 0 ? [] : [arrival]),
        { kind: 'stop', place: stop, total: isLast ? total : undefined },
      ];
    }
    if (step.warning) return [{ kind: 'warning', text: step.warning }];
    const { instruction = '', miles, time } = step;
    // Text that is no number counts as 0, and so does a negative toll. A zero is added to the sum
    // but left off the row.
    const toll = Math.max(parseNumber(step.toll) ?? 0, 0);
    number += 1;
    tolls += toll;
    return [{ kind: 'driving', number, instruction, miles, time, toll: toll || undefined }];
  });
};
