import type { EquipmentType } from '@/util/domain/equipment';
import { LocationType } from '@/util/domain/region';
import { createDefaultLoadSearchRequest, type LoadSearchRequest } from '@/util/domain/searchRequest';
import type { LoadLocation } from '@/util/location/types';

/** The town itself: neither around it nor around the phone. */
const townOf = ({ city, zipCode, states }: LoadLocation): LoadLocation =>
  zipCode ? { type: LocationType.ZIP, city, zipCode, states } : { type: LocationType.CITY, city, states };

/** The loads that are posted on a lane. */
export const getRateCheckSearch = (
  equipment: EquipmentType,
  origin?: LoadLocation,
  destination?: LoadLocation,
): LoadSearchRequest =>
  origin && destination
    ? {
        ...createDefaultLoadSearchRequest(),
        origin: townOf(origin),
        destination: townOf(destination),
        equipmentTypes: [equipment],
      }
    : createDefaultLoadSearchRequest();
