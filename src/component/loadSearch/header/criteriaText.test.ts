/*
 * Checks the one-line criteria summary by laying each case's criteria over a default request.
 */
import { EquipmentType } from '@/util/domain/equipment';
import { LoadSize } from '@/util/domain/load';
import { createDefaultLoadSearchRequest, type LoadSearchRequest } from '@/util/domain/searchRequest';
import { criteriaSummaryText } from './criteriaText';

const { Flatbed, Reefer, Van } = EquipmentType;

// One trailer type is spelled out, several shrink to letters, and V, F, R comes out as F, R, V. A
// missing load size leaves no empty place between commas.
test.each<[Partial<LoadSearchRequest>, string]>([
  [{}, 'Any type, Any ft, Any lbs'],
  [{ equipmentTypes: [Van], includeLoadsWithoutLength: false }, 'Van, Any ft, Any lbs, With: ft'],
  [
    {
      equipmentTypes: [Van, Flatbed, Reefer],
      loadSize: LoadSize.TL,
      length: 48,
      weight: 45_000,
      includeLoadsWithoutLength: false,
      includeLoadsWithoutWeight: false,
    },
    'F, R, V, TL, 48 ft, 45,000 lbs, With: ft, lbs',
  ],
])('%j reads "%s"', (criteria, text) =>
  expect(criteriaSummaryText({ ...createDefaultLoadSearchRequest(), ...criteria })).toBe(text),
);
