/*
 * Builds the lists of trailer types, specifications and sort fields that a user picks from, and
 * finds the text for a single value. Small factories turn enum values into options, and the lists
 * are put together from those. This happens once, when the module loads, so the texts in the lists
 * are the ones that t gives at that moment. The search lists also serve as lookup tables for the
 * getStringified functions, so a value that is not listed has no text there.
 */
import { T, t } from '@/i18n/t';
import { EquipmentSpecification, EquipmentType } from '@/util/domain/equipment';
import { LoadSortField } from '@/util/domain/searchRequest';
import { equipmentSpecificationName, equipmentTypeName } from '@/util/equipment/text';

/** One entry of a pick list. */
export type PickListOption<Value = string> = {
  displayValue: string;
  /**
   * What is picked, which need not be a string; the key is there for places that need one.
   */
  value: Value;
  key: string;
  /** For tests and lists. */
  id: string;
};

/**
 * All and None have no place in the factories below, which look up a code for each type. Leaving
 * them out here lets the compiler reject them.
 */
type TrailerType = Exclude<EquipmentType, EquipmentType.All | EquipmentType.None>;
type Specification = Exclude<
  EquipmentSpecification,
  EquipmentSpecification.All | EquipmentSpecification.None
>;

const { load, search, sortByKeys, any } = T.common;

/**
 * Names whose id does not follow from their capitals: the rule in idOf would give box_truck and
 * haz_mat.
 */
const irregularIds: Record<string, string> = {
  [EquipmentType.BoxTruck]: 'straight_box_truck',
  [EquipmentSpecification.HazMat]: 'hazmat',
};

/**
 * Puts an underscore before each capital except one at the very start, then lowers the case:
 * AirRide becomes air_ride and ETrack becomes e_track. The pattern matches positions and not
 * letters, so no letter is lost.
 */
const idOf = (name: string): string =>
  irregularIds[name] ?? name.replace(/(?!^)(?=[A-Z])/g, '_').toLowerCase();

/**
 * The id is the same for trailers and specifications, while value and key come from the enum that
 * is passed in.
 */
const anyOption = <Value extends string>(value: Value): PickListOption<Value> => ({
  displayValue: t(any),
  value,
  key: value,
  id: 'all',
});

/**
 * The text joins name and code, as in "Straight box truck (SB)".
 */
const trailerOption = (type: TrailerType): PickListOption<EquipmentType> => ({
  displayValue: `${equipmentTypeName(type)} (${t(load.equipmentCode[type])})`,
  value: type,
  key: type,
  id: idOf(type),
});

const trailerOptions = (types: readonly TrailerType[]) => types.map(trailerOption);

const specificationOption = (name: Specification): PickListOption<EquipmentSpecification> => ({
  displayValue: `${equipmentSpecificationName(name)} (${t(load.equipmentSpecificationCode[name])})`,
  value: name,
  key: name,
  id: idOf(name),
});

const specificationOptions = (names: readonly Specification[]) => names.map(specificationOption);

/**
 * The order in both groups is the order of the options in every list built from them. BoxTruck
 * stands next to Tanker because it is shown as "Straight box truck", which keeps the shown names
 * in alphabetical order.
 */
export const SearchEquipmentListGrouped = {
  popular: trailerOptions([
    EquipmentType.Flatbed,
    EquipmentType.Reefer,
    EquipmentType.Van,
    EquipmentType.PowerOnly,
    EquipmentType.StepDeck,
  ]),
  other: trailerOptions([
    EquipmentType.AnimalCarrier,
    EquipmentType.Auto,
    EquipmentType.BoatHauler,
    EquipmentType.CargoVan,
    EquipmentType.Container,
    EquipmentType.DoubleDrop,
    EquipmentType.DumpTruck,
    EquipmentType.HeavyHaulers,
    EquipmentType.HopperBottom,
    EquipmentType.Landoll,
    EquipmentType.LowBoy,
    EquipmentType.Maxi,
    EquipmentType.MovingVan,
    EquipmentType.RemovableGooseneck,
    EquipmentType.BoxTruck,
    EquipmentType.Tanker,
  ]),
};

/**
 * Popular types come first. A type in neither group, such as MiniVan, cannot be found by the text
 * functions below.
 */
export const SearchEquipmentList: readonly PickListOption<EquipmentType>[] = [
  ...SearchEquipmentListGrouped.popular,
  ...SearchEquipmentListGrouped.other,
];

/**
 * Adds a group with the single choice of any trailer in front of the two others.
 */
export const TrailerOptions = {
  types: [anyOption<EquipmentType>(EquipmentType.All)],
  ...SearchEquipmentListGrouped,
};

/**
 * Without "as const" the array would widen to EquipmentType, which includes All and None, and
 * trailerOptions would not accept it.
 */
const smallTruckTypes = [EquipmentType.BoxTruck, EquipmentType.CargoVan, EquipmentType.MovingVan] as const;

/** What fits a small truck may also be posted for a van. */
export const SmallTrailerOptions: readonly PickListOption<EquipmentType>[] = trailerOptions([
  ...smallTruckTypes,
  EquipmentType.Van,
]);

/** The user looks for small-truck loads, but not for all kinds of them. */
export const isSelectedSmallTrailerOptions = (trailerTypes: readonly EquipmentType[]): boolean => {
  // Goes over the three small types and not over the user's choice, so duplicates and other
  // trailers do not change the number. BoxTruck with Van counts 1 of 3 and gives true; all three
  // give false, and so does Van alone.
  const chosen = smallTruckTypes.filter(type => trailerTypes.includes(type)).length;
  return chosen > 0 && chosen < smallTruckTypes.length;
};

/**
 * Has no entry for any specification, which the next list puts in front. Lookups use this one.
 */
export const SearchEquipmentSpecificationList: readonly PickListOption<EquipmentSpecification>[] =
  specificationOptions([
    EquipmentSpecification.AirRide,
    EquipmentSpecification.BlanketWrap,
    EquipmentSpecification.BTrain,
    EquipmentSpecification.Chains,
    EquipmentSpecification.Chassis,
    EquipmentSpecification.Conestoga,
    EquipmentSpecification.Curtains,
    EquipmentSpecification.Double,
    EquipmentSpecification.Extendable,
    EquipmentSpecification.ETrack,
    EquipmentSpecification.HazMat,
    EquipmentSpecification.HotShot,
    EquipmentSpecification.Insulated,
    EquipmentSpecification.Intermodal,
    EquipmentSpecification.LiftGate,
    EquipmentSpecification.LoadOut,
    EquipmentSpecification.LoadRamps,
    EquipmentSpecification.Moving,
    EquipmentSpecification.OpenTop,
    EquipmentSpecification.Oversized,
    EquipmentSpecification.PalletExchange,
    EquipmentSpecification.PlateTrailer,
    EquipmentSpecification.SideKit,
    EquipmentSpecification.Tarps,
    EquipmentSpecification.TeamDriver,
    EquipmentSpecification.TempControlled,
    EquipmentSpecification.Triple,
    EquipmentSpecification.Vented,
    EquipmentSpecification.WalkingFloor,
  ]);

export const SearchEquipmentSpecificationListWithAll: readonly PickListOption<EquipmentSpecification>[] = [
  anyOption(EquipmentSpecification.All),
  ...SearchEquipmentSpecificationList,
];

/**
 * Compares with ===, which suits the enum values looked up here; an array as value would match
 * only if it were the same object.
 */
const optionOf = <Value>(list: readonly PickListOption<Value>[], value: Value) =>
  list.find(option => option.value === value);

export const getStringifiedEquipmentType = (type: EquipmentType): string =>
  optionOf(SearchEquipmentList, type)?.displayValue ?? '';

/**
 * All is not in the list searched here, so it gets no text, even though the list with All has one
 * for it.
 */
export const getStringifiedEquipmentSpec = (specification: EquipmentSpecification): string =>
  optionOf(SearchEquipmentSpecificationList, specification)?.displayValue ?? '';

/** The name without its code; nothing for a type that cannot be searched for. */
export const getStringifiedDisplayEquipmentList = (type: EquipmentType): string =>
  optionOf(SearchEquipmentList, type) ? equipmentTypeName(type) : '';

/** "Flatbed (Blue Pete)": a truck by its type and its own name. */
export const getStringifiedEquipmentTypeAndName = (type: EquipmentType, name?: string): string => {
  const typeName = getStringifiedDisplayEquipmentList(type);
  // Both parts are needed: a truck without a name gives no text at all, not the type alone.
  return typeName && name ? `${typeName} (${name})` : '';
};

/**
 * The key is the field as a string, so a field may appear only once in a list if keys are to stay
 * unique.
 */
const sortOption = (
  displayValue: string,
  value: LoadSortField,
  id: string,
): PickListOption<LoadSortField> => ({
  displayValue,
  value,
  key: String(value),
  id,
});

/**
 * Offers twelve fields, among them the rate per mile and the company name, which the list for
 * posts does not have.
 */
export const LoadAvailabilitySortOptions: readonly PickListOption<LoadSortField>[] = [
  sortOption(t(sortByKeys.postedAge), LoadSortField.PostedAge, 'posted_age'),
  sortOption(t(sortByKeys.pickupDate), LoadSortField.PickupDate, 'pickup_date'),
  sortOption(t(search.pickUpLocation), LoadSortField.OriginStateCity, 'pickup_location'),
  sortOption(t(search.dropOffLocation), LoadSortField.DestinationStateCity, 'destination_location'),
  sortOption(t(sortByKeys.trip), LoadSortField.TripDistance, 'trip_distance'),
  sortOption(t(sortByKeys.tripRate), LoadSortField.TripRate, 'trip_rate'),
  sortOption(t(sortByKeys.pricePerMile), LoadSortField.RatePerMile, 'rate_per_mile'),
  sortOption(t(sortByKeys.equipment), LoadSortField.Equipment, 'equipment'),
  sortOption(t(sortByKeys.size), LoadSortField.Size, 'size'),
  sortOption(t(sortByKeys.weightLb), LoadSortField.Weight, 'weight'),
  sortOption(t(sortByKeys.lengthFt), LoadSortField.Length, 'length'),
  sortOption(t(sortByKeys.company), LoadSortField.CompanyName, 'company_name'),
];

/**
 * Some ids differ from the list above for the same field: dropoff_location for
 * destination_location, trip for trip_distance and rate for trip_rate. Look an option up by its
 * field, not by an id from the other list.
 */
export const LoadPostSortOptions: readonly PickListOption<LoadSortField>[] = [
  sortOption(t(search.age), LoadSortField.PostedAge, 'posted_age'),
  sortOption(t(sortByKeys.pickupDate), LoadSortField.PickupDate, 'pickup_date'),
  sortOption(t(search.pickUpLocation), LoadSortField.OriginStateCity, 'pickup_location'),
  sortOption(t(search.dropOffLocation), LoadSortField.DestinationStateCity, 'dropoff_location'),
  sortOption(t(sortByKeys.trip), LoadSortField.TripDistance, 'trip'),
  sortOption(t(sortByKeys.tripRate), LoadSortField.TripRate, 'rate'),
  sortOption(t(sortByKeys.equipment), LoadSortField.Equipment, 'equipment'),
  sortOption(t(sortByKeys.size), LoadSortField.Size, 'size'),
  sortOption(t(sortByKeys.weightLb), LoadSortField.Weight, 'weight'),
  sortOption(t(sortByKeys.lengthFt), LoadSortField.Length, 'length'),
];
