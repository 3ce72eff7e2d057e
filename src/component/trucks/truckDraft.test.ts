/*
 * Follows one draft from empty to ready, checking at which point truckFrom yields a record.
 */
import { EquipmentType } from '@/util/domain/equipment';
import { draftOf, truckFrom, withEquipmentType } from './truckDraft';

test('a new truck is complete with name, type and both sizes; a tractor alone takes any size', () => {
  const named = { ...draftOf(), name: 'Betsy' };
  expect(truckFrom(named)).toBeUndefined();
  // A van still lacks both sizes.
  expect(truckFrom(withEquipmentType(named, EquipmentType.Van))).toBeUndefined();
  const tractor = withEquipmentType(named, EquipmentType.PowerOnly);
  // Spaces are trimmed away, leaving no name.
  expect(truckFrom({ ...tractor, name: '  ' })).toBeUndefined();
  expect(truckFrom(tractor)).toMatchObject({
    defaultLength: 54,
    defaultWeight: 49_000,
    status: 'Online',
  });
});
