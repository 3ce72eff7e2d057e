import { t, T } from '@/i18n/t';
import { HomeLocationPicker } from '@/screen/loadSearch/pickers/HomeLocationPicker';
import {
  CompanySearchDropOffLocationPicker,
  CompanySearchPickupLocationPicker,
  LoadSearchDropoffLocationPicker,
  LoadSearchPickupLocationPicker,
} from '@/screen/loadSearch/pickers/SearchLocationPickers';
import type { RouteTable } from '@/navigation/navigators';
import { themedScreen, themedScreen2 } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

const { pickupLocationPicker, dropoffLocationPicker } = T.routing;

/** Wherever a picker offers the user's home. */
export const HomeLocationPickerNavigation = (): RouteTable => ({
  [NavigationRoutes.HomeLocationPicker]: themedScreen2(
    () => HomeLocationPicker,
    t(T.locationPicker.header.home),
  ),
});

export const PickupLocationPickerNavigation = (): RouteTable => ({
  [NavigationRoutes.PickupLocationPicker]: themedScreen(
    () => LoadSearchPickupLocationPicker,
    t(pickupLocationPicker),
  ),
  ...HomeLocationPickerNavigation(),
});

export const LoadSearchLocationPickersNavigation = (): RouteTable => ({
  ...PickupLocationPickerNavigation(),
  [NavigationRoutes.DropoffLocationPicker]: themedScreen2(
    () => LoadSearchDropoffLocationPicker,
    t(dropoffLocationPicker),
  ),
});

export const CompanySearchLocationPickersNavigation = (): RouteTable => ({
  [NavigationRoutes.CompanySearchPickupLocationPicker]: themedScreen(
    () => CompanySearchPickupLocationPicker,
    t(pickupLocationPicker),
  ),
  [NavigationRoutes.CompanySearchDropoffLocationPicker]: themedScreen2(
    () => CompanySearchDropOffLocationPicker,
    t(dropoffLocationPicker),
  ),
  ...HomeLocationPickerNavigation(),
});
