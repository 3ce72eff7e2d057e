/*
 * Turns the records the service keeps into searches the store can work with, and shown criteria
 * into something to save. One record becomes a request, which is wrapped with its id and status; a
 * list of them is then split into a lookup table and an ordered list of ids. Alerts sit in a table
 * of their own, keyed by the id of the search. No state is kept here between calls.
 */
import { type SearchAlertsAnswer, storedFilters, type StoredSearch } from '@/network/clients/loadAnswers';
import { serverRFCDateToYYYYMMDDAndSortChronologically } from '@/util/date/serverDates';
import { EquipmentType } from '@/util/domain/equipment';
import { LoadSize } from '@/util/domain/load';
import { LocationType } from '@/util/domain/region';
import { createDefaultLoadSearchMetadata, type LoadSearchRequest } from '@/util/domain/searchRequest';
import { ANYWHERE_LOCATION, type LoadLocation } from '@/util/location/types';
import { isSearchRequestsEquivalent } from '@/util/search/filterModel';
import type {
  LoadSearchAlerts,
  LoadSearchState,
  NormalizedPersistentSearches,
  PersistentSearch,
} from './types';

/**
 * Marks a missing id in ui and must not become a key of entities, where such records would
 * overwrite one another. It differs from 0, the id searchToSave gives to a search not yet stored.
 */
const NO_ID = -1;

/**
 * The status may be a text such as 'Recent, Saved, Alert' or a list: includes looks for a
 * substring in the one, for a whole element in the other. A missing status gives false.
 */
const hasStatus = ({ status }: Pick<StoredSearch, 'status'>, wanted: string): boolean =>
  Boolean(status?.includes(wanted));

export const isStatusSaved = (record: Pick<StoredSearch, 'status'>): boolean => hasStatus(record, 'Saved');
export const isStatusAlert = (record: Pick<StoredSearch, 'status'>): boolean => hasStatus(record, 'Alert');

/** The service stores Canadian postal codes without their blank, but searches only with it. */
const withReadableZipCode = (origin: LoadLocation): LoadLocation => {
  // ' k1A0b1 ' splits into 'k1A' and '0b1' and becomes 'k1A 0b1'. A code that already has its
  // blank does not match; area is then undefined and the origin goes back as it came.
  const [, area, unit] = /^\s*([a-z]\d[a-z])(\d[a-z]\d)\s*$/i.exec(origin.zipCode ?? '') ?? [];
  return origin.type === LocationType.ZIP && area ? { ...origin, zipCode: `${area} ${unit}` } : origin;
};

const searchableTypes: readonly string[] = Object.values(EquipmentType).filter(
  type => type !== EquipmentType.All,
);

const isSearchableType = (name: string): name is EquipmentType => searchableTypes.includes(name);

const loadSizeFrom = (text = ''): LoadSize | undefined =>
  [LoadSize.TL, LoadSize.LTL].find(size => size === text.toUpperCase());

/**
 * Equipment names are split, trimmed and checked, so 'Van, All,Spaceship' leaves just Van, while a
 * missing text stays undefined. The stored filters are spread last and win over a field of the
 * same name; one that the record lacks adds no key.
 */
export const loadSearchSettingsToRequest = (record: StoredSearch): LoadSearchRequest => ({
  id: record.id,
  origin: record.origin && withReadableZipCode(record.origin),
  destination: record.destination ?? ANYWHERE_LOCATION,
  equipmentTypes: record.equipmentTypes
    ?.split(',')
    .map(name => name.trim())
    .filter(isSearchableType),
  metadata: { ...createDefaultLoadSearchMetadata(), sortBy: record.sortBy },
  pickupDates: serverRFCDateToYYYYMMDDAndSortChronologically(record.pickupDates ?? []),
  loadSize: loadSizeFrom(record.loadSize),
  weight: record.weight,
  length: record.length,
  minWeight: record.minWeight,
  minLength: record.minLength,
  includeLoadsWithoutLength: record.includeLoadsWithoutLength,
  includeLoadsWithoutWeight: record.includeLoadsWithoutWeight,
  isFavoriteBroker: record.isFavoriteBroker,
  isOnboarded: record.isOnboarded,
  maxMileage: record.maxMileage,
  minMileage: record.minMileage,
  ...Object.fromEntries(storedFilters.flatMap(name => (name in record ? [[name, record[name]]] : []))),
});

const persistentSearchFrom = (record: StoredSearch): PersistentSearch => ({
  id: record.id ?? NO_ID,
  search: loadSearchSettingsToRequest(record),
  isSaved: isStatusSaved(record),
  isAlert: isStatusAlert(record),
  modifiedOn: record.modifiedOn,
});

export const normalizePersistentSearches = (
  records: readonly StoredSearch[],
): Pick<NormalizedPersistentSearches, 'entities' | 'ui' | 'isLoading' | 'lastFetch'> => {
  const searches = records.map(persistentSearchFrom);
  // Two records with the same id leave two entries in ui but one in entities, the later. An id of
  // -1 in ui has no entity behind it, so whoever walks the list has to expect a failed lookup.
  return {
    entities: Object.fromEntries(
      searches.filter(({ id }) => id !== NO_ID).map(search => [search.id, search]),
    ),
    ui: searches.map(({ id }) => id),
    isLoading: false,
    lastFetch: 'done',
  };
};

export const normalizeLoadSearchAlerts = ({
  totalAlertCount = 0,
  alertSearches = [],
}: SearchAlertsAnswer): LoadSearchAlerts => ({
  totalCount: totalAlertCount,
  entities: Object.fromEntries(
    alertSearches.map(({ searchId, alertCount }) => [searchId, { count: alertCount, isLoading: false }]),
  ),
  isLoading: false,
  isPolling: false,
});

export const getSetAlertsCount = ({ entities }: Pick<NormalizedPersistentSearches, 'entities'>): number =>
  Object.values(entities).filter(({ isAlert }) => isAlert).length;

/** Whoever opens the results of a search has seen its new loads. */
export const withoutAlertsOf = (alerts: LoadSearchAlerts, id: number): LoadSearchAlerts => {
  const alert = alerts.entities[id];
  if (!alert) return alerts;
  const entities = { ...alerts.entities, [id]: { ...alert, count: 0 } };
  // Summed anew from the entries: with counts of 3 and 2, opening the first leaves 2. An alert
  // without a count adds 0.
  const totalCount = Object.values(entities).reduce((sum, { count = 0 }) => sum + count, 0);
  return { ...alerts, entities, totalCount };
};

/**
 * The shown results as something to save. Filters are laid over a search without the service storing that: what it
 * has stored is then another search.
 */
export const searchToSave = (
  request: LoadSearchRequest,
  stored: Pick<PersistentSearch, 'id' | 'search' | 'isSaved'> | undefined,
): PersistentSearch => {
  // Ids of 0 and -1 belong to no stored search and fail here, as do criteria that differ. The
  // result then gets id 0, which canBeStored asks for.
  const isStored = stored && stored.id > 0 && isSearchRequestsEquivalent(stored.search, request);
  return {
    id: isStored ? stored.id : 0,
    search: request,
    isSaved: Boolean(isStored && stored.isSaved),
    isAlert: false,
  };
};

/** The service stores it as soon as it is run once more for that. */
export const canBeStored = ({ id, search }: PersistentSearch): boolean =>
  id === 0 && search.saveAsRecentSearch === false;

/** The stored search that an answer belongs to. */
export const selectedSearchFrom = (
  { savedSearches, loadSearchAlerts }: LoadSearchState,
  id: number,
  search: LoadSearchRequest,
  status: { saved?: boolean; alert?: boolean } = {},
): PersistentSearch => ({
  id,
  search,
  isSaved: Boolean(status.saved) || id in savedSearches.entities,
  isAlert: Boolean(status.alert) || id in loadSearchAlerts.entities,
});
