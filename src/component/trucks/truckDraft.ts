import { formatDefaultLengthWeight } from '@/store/trucks/truckSize';
import { EquipmentType } from '@/util/domain/equipment';
import {
  InternalTruckStatus,
  MAX_PLUS_TRUCK_LENGTH,
  MAX_PLUS_TRUCK_WEIGHT,
  type Truck,
} from '@/util/domain/truck';

/** The truck as the user describes it; a size of 0 is not chosen yet. */
export type TruckDraft = { equipmentType?: EquipmentType; length: number; weight: number; name?: string };

export const draftOf = (truck?: Truck): TruckDraft => {
  const { defaultLength, defaultWeight } = formatDefaultLengthWeight(truck);
  return {
    equipmentType: truck?.equipmentType,
    length: defaultLength,
    weight: defaultWeight,
    name: truck?.displayName,
  };
};

/** A tractor alone pulls whatever the broker brings. */
export const withEquipmentType = (draft: TruckDraft, equipmentType: EquipmentType): TruckDraft => ({
  ...draft,
  equipmentType,
  ...(equipmentType === EquipmentType.PowerOnly && {
    length: MAX_PLUS_TRUCK_LENGTH,
    weight: MAX_PLUS_TRUCK_WEIGHT,
  }),
});

/** The record to save, as soon as nothing is missing. */
export const truckFrom = ({ equipmentType, length, weight, name }: TruckDraft): Truck | undefined => {
  const displayName = name?.trim();
  if (!equipmentType || equipmentType === EquipmentType.None || !length || !weight || !displayName) {
    return undefined;
  }
  return {
    status: InternalTruckStatus.Online,
    equipmentType,
    defaultLength: length,
    defaultWeight: weight,
    displayName,
  };
};
