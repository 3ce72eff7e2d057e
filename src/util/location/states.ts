/*
 * Reads state codes from typed text, lists and the texts of truck posts, and translates codes to
 * names. STATES and CA_PROVINCES decide which codes belong to which country, while STATES_HASH
 * supplies the names. A new code therefore has to be added to both.
 */
import { CA_PROVINCES, LOCATION_ALL, STATES } from '@/util/domain/region';
import type { BaseLocation, ServerBaseLocation } from './types';

/**
 * The match is exact, so a lower-case code is not recognised.
 */
export const isAmericanState = (code: string): boolean => STATES.includes(code);
export const isCanadianState = (code: string): boolean => CA_PROVINCES.includes(code);

/**
 * Removes all white space, also inside a code. Empty text gives [''], not an empty list, so
 * callers must filter.
 */
const codesIn = (text: string): string[] => text.replace(/\s/g, '').split(',');

/**
 * Unknown and empty entries fall out, but repeated codes stay.
 */
export const getAmericanStates = (text: string): string[] => codesIn(text).filter(isAmericanState).sort();
export const getCanadianStates = (text: string): string[] => codesIn(text).filter(isCanadianState).sort();

const readCodes = (
  value: string | readonly string[] | undefined,
  all: readonly string[],
): readonly string[] => {
  // Turning a list into text joins it with commas, so lists and texts share one path: ['AL', 'TX']
  // becomes 'AL,TX'.
  const text = String(value ?? '');
  // Hands out the shared list itself; getStatesFromBaseLocation spreads it into a new array before
  // sorting, which keeps the original in order.
  if (text === LOCATION_ALL) return all;
  // The filter removes the '' that splitting empty text leaves. Unlike getAmericanStates, this
  // keeps unknown codes.
  return text === 'None' ? [] : codesIn(text).filter(Boolean);
};

/** Takes lists as well as the texts of truck posts; both countries in one alphabet. */
export const getStatesFromBaseLocation = ({ states }: BaseLocation | ServerBaseLocation): string[] =>
  states
    ? [...readCodes(states.usStates, STATES), ...readCodes(states.canadaStates, CA_PROVINCES)].sort()
    : [];

type StateRow = { name: string; abbreviation: string; isProvinceInCanada?: true };

const inUsa = (abbreviation: string, name: string): StateRow => ({ name, abbreviation });
const inCanada = (abbreviation: string, name: string): StateRow => ({
  name,
  abbreviation,
  isProvinceInCanada: true,
});

/**
 * American rows come first, then Canadian ones, each group in order of its codes.
 */
export const STATES_HASH: readonly StateRow[] = [
  inUsa('AK', 'Alaska'),
  inUsa('AL', 'Alabama'),
  inUsa('AR', 'Arkansas'),
  inUsa('AZ', 'Arizona'),
  inUsa('CA', 'California'),
  inUsa('CO', 'Colorado'),
  inUsa('CT', 'Connecticut'),
  inUsa('DC', 'District of Columbia'),
  inUsa('DE', 'Delaware'),
  inUsa('FL', 'Florida'),
  inUsa('GA', 'Georgia'),
  inUsa('IA', 'Iowa'),
  inUsa('ID', 'Idaho'),
  inUsa('IL', 'Illinois'),
  inUsa('IN', 'Indiana'),
  inUsa('KS', 'Kansas'),
  inUsa('KY', 'Kentucky'),
  inUsa('LA', 'Louisiana'),
  inUsa('MA', 'Massachusetts'),
  inUsa('MD', 'Maryland'),
  inUsa('ME', 'Maine'),
  inUsa('MI', 'Michigan'),
  inUsa('MN', 'Minnesota'),
  inUsa('MO', 'Missouri'),
  inUsa('MS', 'Mississippi'),
  inUsa('MT', 'Montana'),
  inUsa('NC', 'North Carolina'),
  inUsa('ND', 'North Dakota'),
  inUsa('NE', 'Nebraska'),
  inUsa('NH', 'New Hampshire'),
  inUsa('NJ', 'New Jersey'),
  inUsa('NM', 'New Mexico'),
  inUsa('NV', 'Nevada'),
  inUsa('NY', 'New York'),
  inUsa('OH', 'Ohio'),
  inUsa('OK', 'Oklahoma'),
  inUsa('OR', 'Oregon'),
  inUsa('PA', 'Pennsylvania'),
  inUsa('RI', 'Rhode Island'),
  inUsa('SC', 'South Carolina'),
  inUsa('SD', 'South Dakota'),
  inUsa('TN', 'Tennessee'),
  inUsa('TX', 'Texas'),
  inUsa('UT', 'Utah'),
  inUsa('VA', 'Virginia'),
  inUsa('VT', 'Vermont'),
  inUsa('WA', 'Washington'),
  inUsa('WI', 'Wisconsin'),
  inUsa('WV', 'West Virginia'),
  inUsa('WY', 'Wyoming'),
  inCanada('AB', 'Alberta'),
  inCanada('BC', 'British Columbia'),
  inCanada('MB', 'Manitoba'),
  inCanada('NB', 'New Brunswick'),
  inCanada('NL', 'Newfoundland'),
  inCanada('NS', 'Nova Scotia'),
  inCanada('NT', 'Northwest Territories'),
  inCanada('NU', 'Nunavut'),
  inCanada('ON', 'Ontario'),
  inCanada('PE', 'Prince Edward Island'),
  inCanada('QC', 'Quebec'),
  inCanada('SK', 'Saskatchewan'),
  inCanada('YT', 'Yukon'),
];

/**
 * Built once when the module loads, so a lookup does not search the rows.
 */
const nameOfCode = new Map(STATES_HASH.map(({ abbreviation, name }) => [abbreviation, name]));

/**
 * Accepts either case: 'tx' gives 'Texas'. An unknown or missing code gives ''.
 */
export const stateToName = (code?: string): string => nameOfCode.get(code?.toUpperCase() ?? '') ?? '';
