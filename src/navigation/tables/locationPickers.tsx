/*
 * Builds the route tables for choosing a pickup, drop-off or home place. They are layered: the
 * home picker is the base, the pickup table adds to it, and the ordinary search table adds the
 * drop-off on top. Company search has its own pair of routes beside the same home picker, so both
 * flows can share a stack.
 */
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import type { RouteTable } from '@/navigation/navigators';
import { themedScreen, themedScreen2 } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

const homeLocationPicker = later(
  () => import('@/screen/loadSearch/pickers/HomeLocationPicker'),
  'HomeLocationPicker',
);
const companySearchDropOffLocationPicker = later(
  () => import('@/screen/loadSearch/pickers/SearchLocationPickers'),
  'CompanySearchDropOffLocationPicker',
);
const companySearchPickupLocationPicker = later(
  () => import('@/screen/loadSearch/pickers/SearchLocationPickers'),
  'CompanySearchPickupLocationPicker',
);
const loadSearchDropoffLocationPicker = later(
  () => import('@/screen/loadSearch/pickers/SearchLocationPickers'),
  'LoadSearchDropoffLocationPicker',
);
const loadSearchPickupLocationPicker = later(
  () => import('@/screen/loadSearch/pickers/SearchLocationPickers'),
  'LoadSearchPickupLocationPicker',
);

/**
 * Shared by both flows, so their pickers show the same titles. Only the keys are read here; the
 * translation happens when a table is built.
 */
const { pickupLocationPicker, dropoffLocationPicker } = T.routing;

/** Wherever a picker offers the user's home. */
export const HomeLocationPickerNavigation = (): RouteTable => ({
  [NavigationRoutes.HomeLocationPicker]: themedScreen2(homeLocationPicker, t(T.locationPicker.header.home)),
});

/**
 * Brings the home picker along, so a stack that spreads this table needs no entry for it.
 */
export const PickupLocationPickerNavigation = (): RouteTable => ({
  [NavigationRoutes.PickupLocationPicker]: themedScreen(
    loadSearchPickupLocationPicker,
    t(pickupLocationPicker),
  ),
  ...HomeLocationPickerNavigation(),
});

/**
 * The home picker comes in through the pickup table, which is why it is not spread here.
 */
export const LoadSearchLocationPickersNavigation = (): RouteTable => ({
  ...PickupLocationPickerNavigation(),
  [NavigationRoutes.DropoffLocationPicker]: themedScreen2(
    loadSearchDropoffLocationPicker,
    t(dropoffLocationPicker),
  ),
});

/**
 * When this is merged with the ordinary pickers, HomeLocationPicker is the one key they share, and
 * both sides fill it with the same entry.
 */
export const CompanySearchLocationPickersNavigation = (): RouteTable => ({
  [NavigationRoutes.CompanySearchPickupLocationPicker]: themedScreen(
    companySearchPickupLocationPicker,
    t(pickupLocationPicker),
  ),
  [NavigationRoutes.CompanySearchDropoffLocationPicker]: themedScreen2(
    companySearchDropOffLocationPicker,
    t(dropoffLocationPicker),
  ),
  ...HomeLocationPickerNavigation(),
});
