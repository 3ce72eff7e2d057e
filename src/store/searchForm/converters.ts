/*
 * Translates between the search form and the request sent to the service. The form always has a
 * value for its ranges and choices, while the request leaves out what sets no limit. Going one way
 * drops such values, going back fills them in again, so an unrestricted form survives the round
 * trip.
 */
import { EquipmentType } from '@/util/domain/equipment';
import { LoadSize } from '@/util/domain/load';
import {
  createDefaultLoadSearchMetadata,
  createDefaultLoadSearchRequest,
  type LoadSearchRequest,
  supportsTripLength,
} from '@/util/domain/searchRequest';
import {
  MAX_LOADSEARCH_TRUCK_WEIGHT,
  MAX_PLUS_TRUCK_LENGTH,
  MIN_LOADSEARCH_TRUCK_LENGTH,
  MIN_LOADSEARCH_TRUCK_WEIGHT,
} from '@/util/domain/truck';
import { keySortByToLoadSearchSort, type KeysSortByOption } from '@/util/search/sortOptions';
import type { SearchFormFilters } from './types';

export const defaultFilters: SearchFormFilters = {
  location: {},
  trailerTypes: [EquipmentType.All],
  datesSelected: [],
  loadSize: LoadSize.None,
  mileage: [undefined, undefined],
  length: [MIN_LOADSEARCH_TRUCK_LENGTH, MAX_PLUS_TRUCK_LENGTH],
  includeLoadsWithoutLength: true,
  weight: [MIN_LOADSEARCH_TRUCK_WEIGHT, MAX_LOADSEARCH_TRUCK_WEIGHT],
  includeLoadsWithoutWeight: true,
};

/**
 * The top of a range means "no upper limit": a length of MAX_PLUS_TRUCK_LENGTH becomes undefined,
 * and any other value is sent as it is.
 */
const unlessNoLimit = (value: number, noLimit: number) => (value === noLimit ? undefined : value);

/** What the form does not know, such as the filters of the results, stays as the request has it. */
export const applyFiltersToRequest = (
  filters: SearchFormFilters,
  request: LoadSearchRequest,
): LoadSearchRequest => {
  const { trailerTypes, length, weight, loadSize, company } = filters;
  // An end not set in the form keeps the place from the request.
  const origin = filters.location.origin ?? request.origin;
  const destination = filters.location.destination ?? request.destination;
  const [minMileage, maxMileage] = filters.mileage;
  // The order matters: the request is spread first, so the form's values win. Mileage limits are
  // written only for a destination that supports trip length. Of the metadata only the sorting
  // survives; the rest returns to its defaults. Lists and places are copied, so the request does
  // not share them with the form.
  return {
    ...request,
    origin: origin && { ...origin },
    destination: { ...destination },
    ...(supportsTripLength(destination) && { minMileage, maxMileage }),
    minLength: length[0],
    length: unlessNoLimit(length[1], MAX_PLUS_TRUCK_LENGTH),
    minWeight: weight[0],
    weight: unlessNoLimit(weight[1], MAX_LOADSEARCH_TRUCK_WEIGHT),
    equipmentTypes: trailerTypes[0] === EquipmentType.All ? [] : [...trailerTypes],
    loadSize: loadSize === LoadSize.None ? undefined : loadSize,
    includeLoadsWithoutLength: filters.includeLoadsWithoutLength,
    includeLoadsWithoutWeight: filters.includeLoadsWithoutWeight,
    metadata: { ...createDefaultLoadSearchMetadata(), sortBy: request.metadata.sortBy },
    pickupDates: [...filters.datesSelected],
    company: company && { ...company },
  };
};

export const searchRequestFrom = (
  filters: SearchFormFilters,
  sortOption: KeysSortByOption,
): LoadSearchRequest => {
  const request = createDefaultLoadSearchRequest();
  const sortBy = keySortByToLoadSearchSort(sortOption);
  // The sorting has to be in the request beforehand, because applyFiltersToRequest reads it from
  // there and not from the filters.
  return applyFiltersToRequest(filters, { ...request, metadata: { ...request.metadata, sortBy } });
};

/**
 * Missing or zero limits become the ends of the range, and an empty equipment list becomes the
 * default, All. The two include flags use ?? so that a stored false stays false. Lists and places
 * are not copied here: they remain the request's own objects, so changing them in place would
 * change the request.
 */
export const loadSearchRequestToFormFilters = (request: LoadSearchRequest): SearchFormFilters => ({
  location: { origin: request.origin, destination: request.destination },
  trailerTypes: request.equipmentTypes?.length ? request.equipmentTypes : defaultFilters.trailerTypes,
  datesSelected: request.pickupDates ?? [],
  loadSize: request.loadSize || LoadSize.None,
  mileage: [request.minMileage, request.maxMileage],
  length: [request.minLength || MIN_LOADSEARCH_TRUCK_LENGTH, request.length || MAX_PLUS_TRUCK_LENGTH],
  includeLoadsWithoutLength: request.includeLoadsWithoutLength ?? true,
  weight: [request.minWeight || MIN_LOADSEARCH_TRUCK_WEIGHT, request.weight || MAX_LOADSEARCH_TRUCK_WEIGHT],
  includeLoadsWithoutWeight: request.includeLoadsWithoutWeight ?? true,
  company: request.company,
});
