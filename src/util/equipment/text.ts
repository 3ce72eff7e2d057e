/*
 * Turns equipment into text: short codes for lists and chips, full names for sorting, translated
 * names for display. The helpers at the top treat missing, empty and 'None' values alike, and the
 * exported functions combine their results through `withBrackets`. Specifications arrive as one
 * comma-separated text, and unknown names drop out on the way to codes.
 */
import { T, t } from '@/i18n/t';
import {
  EquipmentCode,
  type EquipmentSpecification,
  EquipmentSpecificationCode,
  EquipmentType,
} from '@/util/domain/equipment';
import type { LoadEquipment } from '@/util/domain/load';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { equipmentSpecificationsFrom } from './specifications';

const MAX_CHIP_SPECIFICATIONS = 5;

const isSet = (text?: string): boolean => Boolean(text) && text !== 'None';

/**
 * Empty when there is no type or no code for it, so that `withBrackets` can leave it out.
 */
const typeCode = (type?: EquipmentType): string => (type && isSet(type) ? (EquipmentCode[type] ?? '') : '');

/**
 * The check for 'None' must come first: None is itself a known specification and would otherwise
 * be shown as a code.
 */
const specificationCodes = (text?: string): string[] =>
  isSet(text) ? equipmentSpecificationsFrom(text).map(name => EquipmentSpecificationCode[name]) : [];

/**
 * Empty parts are filtered out, so 'V' without details stays 'V', with no empty brackets or
 * trailing blank. Details without a text give just the brackets.
 */
const withBrackets = (text: string, details: string): string =>
  [text, details && `(${details})`].filter(Boolean).join(' ');

/** The name in the user's language. */
export const equipmentTypeName = (type: EquipmentType): string => {
  if (type === EquipmentType.None) return '';
  return t(type === EquipmentType.All ? T.common.any : T.common.load.equipmentType[type]);
};

export const equipmentSpecificationName = (specification: EquipmentSpecification): string =>
  t(T.common.load.equipmentSpecification[specification]);

/** Sorted by code, not by name. */
export const mapEquipmentsTypeToCode = (types?: readonly EquipmentType[]): string =>
  types?.length
    ? types
        .map(type => EquipmentCode[type])
        .sort()
        .join(', ')
    : NO_INFORMATION_SYMBOL;

/** "F (T, CH)": a flatbed with tarps and chains. */
export const equipmentToCode = ({ equipmentType, equipmentSpecifications }: LoadEquipment): string =>
  withBrackets(typeCode(equipmentType), specificationCodes(equipmentSpecifications).join(', '));

/**
 * The symbol stands only for a missing or empty list. If entries exist but none has a type, the
 * result is empty text.
 */
export const mapEquipmentsToCode = (equipments?: readonly LoadEquipment[]): string =>
  equipments?.length
    ? equipments
        .filter(({ equipmentType }) => isSet(equipmentType))
        .map(equipmentToCode)
        .join(', ')
    : NO_INFORMATION_SYMBOL;

/** As `equipmentToCode`, cut to the room of a chip. */
export const equipmentToChip = ({
  equipmentType,
  equipmentSpecifications,
}: LoadEquipment): string | undefined => {
  if (!isSet(equipmentType)) return undefined;
  const codes = specificationCodes(equipmentSpecifications);
  // Exactly five codes still fit without dots; a sixth is replaced by them.
  const more = codes.length > MAX_CHIP_SPECIFICATIONS ? '...' : '';
  return withBrackets(typeCode(equipmentType), codes.slice(0, MAX_CHIP_SPECIFICATIONS).join(', ') + more);
};

/** Full names: the sort key of results. */
export const stringifyEquipment = ({ equipmentType, equipmentSpecifications }: LoadEquipment): string => {
  // Specifications are kept as written here, so a name that the code functions would drop still
  // appears.
  const type = isSet(equipmentType) ? equipmentType : undefined;
  const specifications = isSet(equipmentSpecifications) ? equipmentSpecifications : undefined;
  return type ? withBrackets(type, specifications ?? '') : (specifications ?? '');
};

export const stringifyEquipments = (equipments: readonly LoadEquipment[]): string[] =>
  equipments.map(stringifyEquipment).filter(Boolean);

/**
 * The order is the priority: for Flatbed and Van the answer is Van, whichever the caller lists
 * first.
 */
const rateCheckPriority = [
  EquipmentType.Van,
  EquipmentType.StepDeck,
  EquipmentType.Flatbed,
  EquipmentType.Reefer,
];

export const priorityEquipmentAvailableForRateCheck = (
  types: readonly EquipmentType[],
): EquipmentType | undefined => rateCheckPriority.find(type => types.includes(type));

export const equipmentToCodeArray = (
  equipments: readonly LoadEquipment[],
): { equipmentCode: string; specCodes?: string[] }[] =>
  equipments
    .filter(({ equipmentType }) => isSet(equipmentType))
    .map(({ equipmentType, equipmentSpecifications }) => {
      // Without any known specification `specCodes` is undefined rather than an empty list.
      const codes = specificationCodes(equipmentSpecifications);
      return { equipmentCode: typeCode(equipmentType), specCodes: codes.length ? codes : undefined };
    });
