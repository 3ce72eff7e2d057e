/*
 * Holds the default truck filters and derives from them the complete default record of the
 * truck-locator settings, so the two agree on radius and flags.
 */
import { LoadSortCategory } from '@/util/domain/searchRequest';
import type { TruckLocatorRecord } from './types';

export const DEFAULT_RADIUS_OPTION = 100;

export const defaultTruckFilters = {
  radius: DEFAULT_RADIUS_OPTION,
  favorite: false,
  gpsVerified: false,
  onboarded: false,
  activeAuthority: false,
};

/**
 * The record has no `activeAuthority` field. It is split off here and its value fills both
 * `commonAuthority` and `contractAuthority` below.
 */
const { activeAuthority, ...filters } = defaultTruckFilters;

export const defaultTruckLocatorSettings: TruckLocatorRecord = {
  loadSortBy: LoadSortCategory.PICKUP_DATE,
  loadSortAsc: true,
  mapView: true,
  loadAlertMessage: '',
  loadWizardStep: 0,
  loadWizardCompleted: false,
  truckWizardStep: 0,
  truckWizardCompleted: false,
  ...filters,
  commonAuthority: activeAuthority,
  contractAuthority: activeAuthority,
};
