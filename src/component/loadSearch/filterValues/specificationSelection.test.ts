/*
 * Pins down how a tap changes the selection and how a draft is read into one.
 */
import { EquipmentSpecification } from '@/util/domain/equipment';
import { getSelectedSpecifications, toggleSpecification } from './specificationSelection';

const { All, AirRide, HazMat, Tarps } = EquipmentSpecification;

// Each row is the selection before, the tapped entry and the selection after. Taking off the last
// entry gives an empty list, not `All`.
test.each([
  [[All], HazMat, [HazMat]],
  [[HazMat], Tarps, [HazMat, Tarps]],
  [[HazMat, Tarps], HazMat, [Tarps]],
  [[Tarps], Tarps, []],
  [[], AirRide, [AirRide]],
  [[HazMat, Tarps], All, [All]],
])('%j, a tap on %s: %j', (before, tapped, after) =>
  expect(toggleSpecification(before, tapped)).toEqual(after),
);

test('shows any specification while a search asks for none', () => {
  expect(getSelectedSpecifications({})).toEqual([All]);
  expect(getSelectedSpecifications({ equipmentSpecifications: '' })).toEqual([All]);
  expect(getSelectedSpecifications({ equipmentSpecifications: 'AirRide, Tarps' })).toEqual([AirRide, Tarps]);
});
