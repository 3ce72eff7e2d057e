import { EquipmentType } from '@/util/domain/equipment';
import {
  MAX_LOADSEARCH_TRUCK_WEIGHT,
  MAX_PLUS_TRUCK_LENGTH,
  MAX_PLUS_TRUCK_WEIGHT,
  type Truck,
} from '@/util/domain/truck';

type TruckAnswer = Omit<Truck, 'equipmentType'> & Partial<Truck>;

/** The service keeps "more than" as no value; in the app it is the last stop of the slider. */
export const truckFromService = (truck: TruckAnswer): Truck => ({
  ...truck,
  equipmentType: truck.equipmentType ?? EquipmentType.None,
  defaultLength: truck.defaultLength || MAX_PLUS_TRUCK_LENGTH,
  defaultWeight: truck.defaultWeight || MAX_PLUS_TRUCK_WEIGHT,
});

export const truckForService = <T extends Truck>({ defaultLength, defaultWeight, ...truck }: T) => ({
  ...truck,
  ...(defaultLength === MAX_PLUS_TRUCK_LENGTH ? {} : { defaultLength }),
  ...(defaultWeight === MAX_PLUS_TRUCK_WEIGHT ? {} : { defaultWeight }),
});

type TruckSize = Pick<Truck, 'defaultLength' | 'defaultWeight' | 'lengthIsSet' | 'weightIsSet'>;

/** The truck's values for sliders or for a load search, which has its own figure for "more than". */
export const formatDefaultLengthWeight = (truck?: TruckSize, forLoadSearch = false) => {
  const length = truck?.defaultLength || (truck?.lengthIsSet ? MAX_PLUS_TRUCK_LENGTH : 0);
  const weight = truck?.defaultWeight || (truck?.weightIsSet ? MAX_PLUS_TRUCK_WEIGHT : 0);
  return {
    defaultLength: length,
    defaultWeight: forLoadSearch && weight === MAX_PLUS_TRUCK_WEIGHT ? MAX_LOADSEARCH_TRUCK_WEIGHT : weight,
  };
};
