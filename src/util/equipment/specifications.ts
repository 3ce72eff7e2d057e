import { lruMemoize } from 'reselect';
import { EquipmentSpecification, EquipmentSpecificationCode } from '@/util/domain/equipment';

const specificationOfName = new Map<string, EquipmentSpecification>(
  Object.values(EquipmentSpecification).map(name => [name, name]),
);
const specificationOfCode = new Map<string, EquipmentSpecification>(
  Object.values(EquipmentSpecification).map(name => [EquipmentSpecificationCode[name], name]),
);

const isKnown = (specification?: EquipmentSpecification): specification is EquipmentSpecification =>
  specification !== undefined;

/** The names in the text that a load or a search carries; unknown ones are dropped. */
export const equipmentSpecificationsFrom = (text?: string): EquipmentSpecification[] =>
  (text ?? '')
    .split(',')
    .map(name => specificationOfName.get(name.trim()))
    .filter(isKnown);

// The three below give the same result for the same list, so that views which compare by identity do not redraw.

export const equipmentSpecificationsToCodeStrings = lruMemoize(
  (specifications: readonly EquipmentSpecification[]): string[] =>
    specifications.map(specification => EquipmentSpecificationCode[specification]),
);

export const codeStringsToEquipmentSpecifications = lruMemoize(
  (codes: readonly string[]): EquipmentSpecification[] =>
    codes.map(code => specificationOfCode.get(code)).filter(isKnown),
);

export const equipmentSpecificationsToString = lruMemoize(
  (specifications: readonly EquipmentSpecification[]): string => specifications.join(', '),
);
