/*
 * Groups states and provinces into regions that can be picked as one option. Picking a region
 * yields its whole list of codes as the value, and the combined list puts the regions of the USA
 * before those of Canada.
 */
import type { PickListOption } from './pickLists';

/** States and provinces that truckers name together. */
export type RegionOption = PickListOption<readonly string[]>;

/**
 * The first argument names the region and the rest are its members, so R1 reads "R1 (DE, NY, PA)".
 */
const region = (code: string, ...states: string[]): RegionOption => ({
  displayValue: `${code} (${states.join(', ')})`,
  value: states,
  key: code,
  id: code,
});

/**
 * A state belongs to one region only. DC is in none.
 */
export const USARegionOptions: readonly RegionOption[] = [
  region('R0', 'CT', 'ME', 'MA', 'NH', 'NJ', 'RI', 'VT'),
  region('R1', 'DE', 'NY', 'PA'),
  region('R2', 'MD', 'NC', 'SC', 'VA', 'WV'),
  region('R3', 'AL', 'FL', 'GA', 'MS', 'TN'),
  region('R4', 'IN', 'KY', 'MI', 'OH'),
  region('R5', 'IA', 'MN', 'MT', 'ND', 'SD', 'WI'),
  region('R6', 'IL', 'KS', 'MO', 'NE'),
  region('R7', 'AR', 'LA', 'OK', 'TX'),
  region('R8', 'AZ', 'CO', 'ID', 'NV', 'NM', 'UT', 'WY'),
  region('R9', 'CA', 'OR', 'WA', 'AK'),
];

export const CanadaRegionOptions: readonly RegionOption[] = [
  region('RE', 'NB', 'NL', 'NS', 'PE'),
  region('RC', 'ON', 'QC'),
  region('RW', 'AB', 'BC', 'MB', 'SK'),
  region('RN', 'YT', 'NT', 'NU'),
];

export const UsaAndCanadaRegionOptions: readonly RegionOption[] = [
  ...USARegionOptions,
  ...CanadaRegionOptions,
];
