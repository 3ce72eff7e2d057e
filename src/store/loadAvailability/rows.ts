/*
 * Turns the service's answer for one state into a flat row with three counts and two ready search
 * requests, and averages the outbound counts over such rows. The reducer uses both when an answer
 * arrives.
 */
import type { LoadAvailabilityAnswer } from '@/network/clients/loadAnswers';
import { LoadAvailabilityType, LocationType } from '@/util/domain/region';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import type { StateLoadAvailability } from './types';

type StateAvailabilities = NonNullable<LoadAvailabilityAnswer['stateAvailabilities']>[number];

/** No truck drives there, and no region has it. */
const HAWAII = 'HI';

const withoutHawaii = (query: LoadSearchRequest): LoadSearchRequest => {
  const { destination } = query;
  // Only a destination given as states has a list to filter.
  if (destination?.type !== LocationType.STATE) return query;
  return {
    ...query,
    destination: { ...destination, states: destination.states?.filter(code => code !== HAWAII) },
  };
};

const { INBOUND, OUTBOUND, INTRASTATE } = LoadAvailabilityType;

export const rowOf = ({ state, availabilities }: StateAvailabilities): StateLoadAvailability => {
  // A type that the service left out gives a count of 0 and no query.
  const of = (wanted: LoadAvailabilityType) => availabilities?.find(({ type }) => type === wanted);
  const countOf = (type: LoadAvailabilityType) => of(type)?.count ?? 0;
  const queryOf = (type: LoadAvailabilityType) => {
    const query = of(type)?.query;
    return query && { ...withoutHawaii(query), saveAsRecentSearch: false, saveLocations: false };
  };
  return {
    state,
    inbound: countOf(INBOUND),
    outbound: countOf(OUTBOUND),
    intrastate: countOf(INTRASTATE),
    outboundQuery: queryOf(OUTBOUND),
    intrastateQuery: queryOf(INTRASTATE),
  };
};

/**
 * The check for no rows avoids 0 / 0, which would be NaN. States without outbound loads still
 * count in the divisor.
 */
export const averageOutbound = (rows: readonly StateLoadAvailability[]): number =>
  rows.length === 0 ? 0 : rows.reduce((sum, { outbound }) => sum + outbound, 0) / rows.length;
