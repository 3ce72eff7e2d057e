/*
 * Prices a lane between two places. The places are read from the request or taken from a posted
 * load, and rateCheckFor turns their distance and the equipment into an average rate, a range
 * around it and the costs of the trip. The history starts from that same average and bends it by
 * season, so both answers rest on one rate. Feedback is only checked here, not kept.
 */
import { EquipmentType } from '../../src/util/domain/equipment';
import { milesBetween } from '../../src/util/location/distance';
import { marketRate } from '../data/freight';
import type { PostedLoad } from '../data/loads';
import { cityOf, type Place, roadMiles, zipOf } from '../data/places';
import { badRequest, notFound } from '../http/errors';
import { type Fields, isRecord, number, optionalText, record, text } from '../http/fields';
import { get, post, type Route } from '../http/router';
import { tollsOf } from '../travel';
import { postedLoad } from './loads';

const RATE_NOT_FOUND = 20;
const NO_MILEAGE = 111;
const POINT_ELSEWHERE = 112;
const ZIP_ELSEWHERE = 113;
const MILES_PER_GALLON = 6.5;
const DIESEL = 3.84;

const cents = (value: number) => Math.round(value * 100) / 100;

/**
 * Fuel is miles over mpg times the price: 650 miles take 100 gallons and cost 384. The range runs
 * from 14% below the average to 19% above it. The average itself goes out as marketRate gives it,
 * without rounding.
 */
const rateCheckFor = (from: Place, to: Place, equipment: string | undefined) => {
  const totalMileage = roadMiles(from, to);
  const avgRatePerMile = marketRate(equipment, totalMileage);
  return {
    avgRatePerMile,
    ratePerMileMin: cents(avgRatePerMile * 0.86),
    ratePerMileMax: cents(avgRatePerMile * 1.19),
    linehaulRevenue: cents(avgRatePerMile * totalMileage),
    totalMileage,
    tollCosts: tollsOf([from, to]),
    fuelCost: cents((totalMileage / MILES_PER_GALLON) * DIESEL),
    mpg: MILES_PER_GALLON,
    rateIncludesFuelSurcharge: true,
    /** From 0. */
    month: new Date().getMonth(),
  };
};

const placeOfAddress = (address: Fields): Place => {
  const place = cityOf(text(address, 'city'), text(address, 'state'));
  if (!place) throw notFound('The way between these places cannot be measured.', NO_MILEAGE);
  const zipCode = optionalText(address, 'zipCode');
  // A zip that zipOf does not find has no state and so fails here too. Only the states are
  // compared.
  if (zipCode && zipOf(zipCode)?.state !== place.state) {
    throw notFound('The zip code does not belong to the city.', ZIP_ELSEWHERE);
  }
  const { geolocation } = address;
  if (isRecord(geolocation)) {
    const point = { latitude: number(geolocation, 'latitude'), longitude: number(geolocation, 'longitude') };
    // Exactly 75 miles still passes. A geolocation that is not an object is skipped, not refused.
    if (milesBetween(point, place) > 75) throw notFound('The position is not in the city.', POINT_ELSEWHERE);
  }
  return place;
};

/** The past year by month, the oldest first; winters pay less. */
const historyFor = (from: Place, to: Place, equipment: string | undefined) => {
  const { avgRatePerMile } = rateCheckFor(from, to, equipment);
  const now = new Date();
  const revenues = Array.from({ length: 12 }, (_, index) => {
    // Day 0 is the last day of the month before, so the list ends with the last full month: in
    // March 2025 it runs from 31 March 2024 to 28 February 2025.
    const end = new Date(now.getFullYear(), now.getMonth() - 11 + index, 0);
    // The sine is 0 in April and October, 1 in July and -1 in January, so the factor moves between
    // 0.92 and 1.08.
    const season = 1 + 0.08 * Math.sin(((end.getMonth() - 3) / 6) * Math.PI);
    const average = cents(avgRatePerMile * season);
    return {
      avgRatePerMile: average,
      ratePerMileMin: cents(average * 0.86),
      ratePerMileMax: cents(average * 1.19),
      endDate: end.toISOString(),
    };
  });
  return { revenues };
};

/**
 * Only the first equipment counts; a load without any is priced with undefined.
 */
const equipmentOf = ({ load }: PostedLoad) => load.equipments?.[0]?.equipmentType;

const checkFeedback = (body: Fields) => {
  // False is an answer too, hence the test of the type. An expected rate of 0 also passes, as ==
  // null stops only null and undefined.
  if (typeof body.userAccurate !== 'boolean' && body.expectedRate == null)
    throw badRequest('The feedback is empty.');
};

export const rateCheck: Route[] = [
  post('/ratechecks', ({ body }) => {
    const equipment = text(body, 'equipment');
    const [from, to] = [placeOfAddress(record(body, 'from')), placeOfAddress(record(body, 'to'))];
    // Places are compared as objects, so this relies on cityOf giving the same object for the same
    // city.
    if (equipment === EquipmentType.PilotCars || from === to) {
      throw notFound('Nothing is known about this lane.', RATE_NOT_FOUND);
    }
    return rateCheckFor(from, to, equipment);
  }),
  get('/ratechecks/history', ({ query }) => {
    const request = record(query, 'request');
    const [from, to] = [
      placeOfAddress(record(request, 'origin')),
      placeOfAddress(record(request, 'destination')),
    ];
    return historyFor(from, to, optionalText(request, 'equipment'));
  }),
  post('/ratechecks/feedbacks', ({ body }) => checkFeedback(body)),
  get('/loads/:id/ratecheck', call => {
    const posted = postedLoad(call);
    return rateCheckFor(posted.from, posted.to, equipmentOf(posted));
  }),
  get('/loads/:id/ratecheck/history', call => {
    const posted = postedLoad(call);
    return historyFor(posted.from, posted.to, equipmentOf(posted));
  }),
  post('/loads/:id/ratechecks/feedbacks', call => {
    postedLoad(call);
    checkFeedback(call.body);
  }),
];
