/*
 * Checks how equipment is read from text and codes and written back as short codes, chips and full
 * names. The cases centre on input that is empty, unknown or 'None'.
 */
import { EquipmentSpecification, EquipmentType } from '@/util/domain/equipment';
import type { LoadEquipment } from '@/util/domain/load';
import { codeStringsToEquipmentSpecifications, equipmentSpecificationsFrom } from './specifications';
import {
  equipmentToChip,
  equipmentToCode,
  mapEquipmentsToCode,
  mapEquipmentsTypeToCode,
  stringifyEquipments,
} from './text';

const { AirRide, Moving, None } = EquipmentSpecification;

// 'Wings' is no known specification and drops out; the blank after a comma does no harm.
test.each([
  ['AirRide,Moving', [AirRide, Moving]],
  ['AirRide, Wings', [AirRide]],
  ['None', [None]],
  ['', []],
])('the specifications in "%s"', (text, expected) => {
  expect(equipmentSpecificationsFrom(text)).toEqual(expected);
});

// No specification has the code 'Q', so it vanishes. `toBe` holds because both calls get the same
// array object; an equal but new array would be computed again.
test('a code is read as a specification, and the same list gives the same result', () => {
  const codes = ['A', 'Q', 'MV'];
  expect(codeStringsToEquipmentSpecifications(codes)).toEqual([AirRide, Moving]);
  expect(codeStringsToEquipmentSpecifications(codes)).toBe(codeStringsToEquipmentSpecifications(codes));
});

// The second case has six specifications. A chip has room for five, so CO gives way to the dots.
test.each<[EquipmentType, string, string, string | undefined]>([
  [EquipmentType.Flatbed, 'Tarps, Chains', 'F (T, CH)', 'F (T, CH)'],
  [
    EquipmentType.Van,
    'AirRide, BlanketWrap, BTrain, Chains, Chassis, Conestoga',
    'V (A, B, BT, CH, CS, CO)',
    'V (A, B, BT, CH, CS...)',
  ],
  [EquipmentType.Van, 'None', 'V', 'V'],
  [EquipmentType.Van, 'Wings', 'V', 'V'],
  [EquipmentType.None, '', '', undefined],
])('%s with "%s" shows %s, on a chip %s', (equipmentType, equipmentSpecifications, code, chip) => {
  const equipment: LoadEquipment = { equipmentType, equipmentSpecifications };
  expect(equipmentToCode(equipment)).toBe(code);
  expect(equipmentToChip(equipment)).toBe(chip);
});

// F comes before V since the codes are sorted. An empty list gives the dash, but a list whose only
// entry has no type gives empty text.
test('lists of equipment', () => {
  expect(mapEquipmentsTypeToCode([EquipmentType.Van, EquipmentType.Flatbed])).toBe('F, V');
  expect([mapEquipmentsToCode([]), mapEquipmentsToCode([{ equipmentType: EquipmentType.None }])]).toEqual([
    '-',
    '',
  ]);
  expect(
    stringifyEquipments([
      { equipmentType: EquipmentType.Van, equipmentSpecifications: 'AirRide, Tarps' },
      { equipmentType: EquipmentType.None, equipmentSpecifications: '' },
    ]),
  ).toEqual(['Van (AirRide, Tarps)']);
});
