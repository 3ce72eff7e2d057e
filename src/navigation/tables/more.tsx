/*
 * Builds the stack behind the More screen, the broadest of the tables here. It registers the
 * account, settings, company and truck screens itself and merges in whole flows such as documents,
 * load availability, company search, profit, rate check, bids and help. Many of those flows
 * include one another, so the same route can arrive several times and the last entry given for a
 * key is the one kept. The finished table goes to the stack, which starts on More.
 */
import { defaultNavigationOptions } from '@/component/ui/navigation/headerOptions';
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { themedScreen } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { TasksNavigation } from './account';
import { BidsNavigation } from './bids';
import { CompanySearchNavigation } from './companySearch';
import { DocumentNavigation } from './documents';
import { HelpNavigation, LegalNavigation } from './help';
import { LoadAvailabilityNavigation } from './loadAvailability';
import { HomeLocationPickerNavigation } from './locationPickers';
import { RegistrationNavigation, VavoravFundingNavigation } from './partners';
import { ProfitNavigation } from './profit';
import { RateCheckNavigation } from './rateCheck';
import { AddTruckNavigation, EditTruckNavigation } from './trucks';

/**
 * The debug and under-development screens are registered below like the others, with no condition
 * around them in this table.
 */
const debugScreen = later(() => import('@/screen/shell/debug/DebugScreen'), 'DebugScreen');
const underDevelopmentScreen = later(
  () => import('@/screen/shell/debug/UnderDevelopmentScreen'),
  'UnderDevelopmentScreen',
);
const deleteAccountResultScreen = later(
  () => import('@/screen/account/deleteAccount/DeleteAccountResultScreen'),
  'DeleteAccountResultScreen',
);
/**
 * The request and its result are separate routes with separate screens, yet both show the same
 * title in the table below.
 */
const deleteAccountScreen = later(
  () => import('@/screen/account/deleteAccount/DeleteAccountScreen'),
  'DeleteAccountScreen',
);
const myTruckScreen = later(() => import('@/screen/trucks/MyTruckScreen'), 'MyTruckScreen');

const companiesListScreen = later(
  () => import('@/screen/companies/CompaniesListScreen'),
  'CompaniesListScreen',
);
const companiesScreen = later(() => import('@/screen/companies/CompaniesScreen'), 'CompaniesScreen');
const companyInfoScreen = later(() => import('@/screen/companies/CompanyInfoScreen'), 'CompanyInfoScreen');

const moreScreen = later(() => import('@/screen/account/more/MoreScreen'), 'MoreScreen');
const settingsScreen = later(() => import('@/screen/account/settings/SettingsScreen'), 'SettingsScreen');
const manageNotificationsScreen = later(
  () => import('@/screen/account/preferences/ManageNotificationsScreen'),
  'ManageNotificationsScreen',
);
const manageMPG = later(() => import('@/screen/account/preferences/ManageMPG'), 'ManageMPG');
const managePromptsScreen = later(
  () => import('@/screen/account/preferences/ManagePromptsScreen'),
  'ManagePromptsScreen',
);
const manageAppTheme = later(() => import('@/screen/account/preferences/ManageAppTheme'), 'ManageAppTheme');

/**
 * Check the spreads before adding or moving a route. DocumentNavigation, for example, comes in
 * directly, again through LoadAvailabilityNavigation and again through the load details inside
 * CompanySearchNavigation; the result is still one entry per document route. HomeLocationPicker
 * likewise comes with company search and is then set again by its own table. An entry written
 * above a spread loses to the same key inside it, while one written below wins. TrailerType comes
 * from LoadAvailabilityNavigation, so a later table carrying that key would change the screen
 * shown in the availability flow.
 */
const MoreNavigation = (): RouteTable => ({
  [NavigationRoutes.More]: themedScreen(moreScreen, t(T.moreScreen.title)),
  [NavigationRoutes.Settings]: themedScreen(settingsScreen, t(T.routing.settings)),
  ...LegalNavigation(),
  [NavigationRoutes.DeleteAccount]: themedScreen(deleteAccountScreen, t(T.deleteAccountScreen.deleteAccount)),
  [NavigationRoutes.DeleteAccountResult]: themedScreen(
    deleteAccountResultScreen,
    t(T.deleteAccountScreen.deleteAccount),
  ),
  ...TasksNavigation(),
  ...DocumentNavigation(),
  ...VavoravFundingNavigation(true),
  ...LoadAvailabilityNavigation(),
  ...CompanySearchNavigation(),
  ...ProfitNavigation(),
  ...RateCheckNavigation(),
  ...HomeLocationPickerNavigation(),
  [NavigationRoutes.Companies]: themedScreen(companiesScreen, t(T.routing.myCompanies)),
  [NavigationRoutes.CompaniesList]: themedScreen(companiesListScreen, t(T.routing.myCompanies)),
  [NavigationRoutes.CompanyInfo]: themedScreen(companyInfoScreen, t(T.companyInfoScreen.header)),
  [NavigationRoutes.MyTruck]: themedScreen(myTruckScreen, t(T.routing.myTruck)),
  [NavigationRoutes.ManageNotifications]: themedScreen(
    manageNotificationsScreen,
    t(T.notifications.preferences.title),
  ),
  [NavigationRoutes.ManageMPG]: themedScreen(manageMPG, t(T.moreScreen.listItems.manageMPG)),
  [NavigationRoutes.ManagePrompts]: themedScreen(
    managePromptsScreen,
    t(T.moreScreen.listItems.managePrompts),
  ),
  [NavigationRoutes.ManageAppTheme]: themedScreen(manageAppTheme, t(T.moreScreen.listItems.nightMode)),
  [NavigationRoutes.Debug]: themedScreen(debugScreen, t(T.routing.debug)),
  [NavigationRoutes.UnderDevelopment]: themedScreen(underDevelopmentScreen, t(T.underDevelopment.title)),
  ...HelpNavigation(),
  ...RegistrationNavigation(),
  ...BidsNavigation(),
  ...EditTruckNavigation(),
  ...AddTruckNavigation(),
});

/**
 * Each call builds the whole table again, translating the titles anew, and passes it to
 * createStackNavigator. Nothing is cached here, although the wrapped screens at module level are
 * reused.
 */
export const MoreStack = () =>
  createStackNavigator(MoreNavigation(), {
    initial: NavigationRoutes.More,
    options: defaultNavigationOptions,
  });
