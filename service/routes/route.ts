/*
 * Turns a list of stops into a drawn path, driving directions or a table of miles by state. The
 * stops arrive as addresses in a body or as coordinates in a query, and both readers make them
 * Place objects in travel order. From there the work goes leg by leg, a leg being a stop and the
 * one after it.
 */
import { cityOf, nearestPlace, type Place, roadMiles, zipOf } from '../data/places';
import { badRequest } from '../http/errors';
import { type Fields, isRecord, optionalText, record, text } from '../http/fields';
import { get, post, Reply, type Route } from '../http/router';
import { driveSeconds, roadBetween, statesAlong, tollsOf } from '../travel';

const placeOfStop = (stop: unknown): Place => {
  const address = isRecord(stop) ? record(stop, 'address') : {};
  const zipCode = optionalText(address, 'zipCode');
  // City and state win; the zip code is tried only when cityOf finds nothing.
  const place =
    cityOf(optionalText(address, 'city') ?? '', optionalText(address, 'state') ?? '') ??
    (zipCode && zipOf(zipCode));
  if (!place) throw badRequest('A stop cannot be found on the map.');
  return place;
};

const stopsOf = (request: Fields): Place[] => {
  // directionsFor leans on this minimum: with a single stop it would have no destination.
  if (!Array.isArray(request.stops) || request.stops.length < 2)
    throw badRequest('A route has two stops or more.');
  return request.stops.map(placeOfStop);
};

const pointsOfText = (stops: string): Place[] =>
  stops.split(';').map(pair => {
    // Longitude comes first here, the other way round from how people mostly write a point.
    const [longitude, latitude] = pair.split(',').map(Number);
    const isPoint = Number.isFinite(longitude) && Number.isFinite(latitude);
    const place = isPoint && nearestPlace({ latitude: latitude ?? 0, longitude: longitude ?? 0 });
    if (!place) throw badRequest('"stops" is longitude,latitude;longitude,latitude.');
    // The town lends its name and state, but the asked point replaces its coordinates, so the path
    // runs through the point itself.
    return { ...place, latitude: latitude ?? 0, longitude: longitude ?? 0 };
  });

/**
 * slice(1) shifts the index by one, so stops[index] is the stop before "to": A, B, C give A to B
 * and B to C.
 */
const legsOf = (stops: Place[]) => stops.slice(1).map((to, index) => ({ from: stops[index] ?? to, to }));

const geometryOf = (stops: Place[]) => ({
  geometry: { coordinates: legsOf(stops).map(({ from, to }) => roadBetween(from, to)) },
});

const clock = (miles: number) => {
  // Rounding to whole minutes comes before the split, so 59.6 minutes become "1:00" and not
  // "0:60". Hours do not wrap: 1500 minutes are "25:00".
  const minutes = Math.round(driveSeconds(miles) / 60);
  return `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}`;
};

const addressOf = ({ city, state, zipCode }: Place) => ({ city, state, zipCode });

const stopStep = (place: Place, index: number, stops: Place[], miles: number) => {
  const label = index === 0 ? 'Origin' : index === stops.length - 1 ? 'Dest' : `Stop ${index}`;
  return { stop: `${label}: ${place.city}, ${place.state}`, routeMiles: miles, routeTime: clock(miles) };
};

const drivingSteps = (from: Place, to: Place) => {
  const miles = roadMiles(from, to);
  // Each part is rounded alone, so they need not add up to the leg: 10 miles give 1, 9 and 1. The
  // running total in directionsFor uses the unsplit miles.
  const [out, through, into] = [Math.round(miles * 0.08), Math.round(miles * 0.87), Math.round(miles * 0.05)];
  const toll = tollsOf([from, to]);
  return [
    { instruction: `Take the truck route out of ${from.city}`, miles: out, time: clock(out), toll: 0 },
    ...(miles > 600 ? [{ warning: 'Plan a rest: this leg is longer than one shift.' }] : []),
    { instruction: `Stay on the interstate towards ${to.city}`, miles: through, time: clock(through), toll },
    { instruction: `Exit for ${to.city}, ${to.state}`, miles: into, time: clock(into), toll: 0 },
  ];
};

const directionsFor = (stops: Place[]) => {
  let miles = 0;
  const directionSteps = stops.flatMap((place, index) => {
    const previous = stops[index - 1];
    // This must come before stopStep, which reports the miles driven up to and including this
    // stop.
    if (previous) miles += roadMiles(previous, place);
    return [...(previous ? drivingSteps(previous, place) : []), stopStep(place, index, stops, miles)];
  });
  const [origin, ...others] = stops.map(addressOf);
  return {
    rideMiles: miles,
    rideTime: clock(miles),
    tollCosts: tollsOf(stops),
    origin,
    destination: others.at(-1),
    stops: others.slice(0, -1),
    directionSteps,
  };
};

/**
 * The post for a path takes the stops from "route" in the body, or from the body itself when there
 * is no such object.
 */
export const route: Route[] = [
  get('/route/routePath', ({ query }) => geometryOf(pointsOfText(text(query, 'stops')))),
  post('/route/routePath', ({ body }) => geometryOf(stopsOf(isRecord(body.route) ? body.route : body))),
  post('/routes/direction', ({ body }) => directionsFor(stopsOf(body))),
  post('/routes/exportReport', ({ body }) => {
    // The empty string after the rows ends the last line with a line break.
    const rows = statesAlong(stopsOf(body)).map(({ state, mileage }) => `${state},${mileage}`);
    return new Reply(['State,Miles', ...rows, ''].join('\n'), { 'Content-Type': 'text/csv; charset=utf-8' });
  }),
];
