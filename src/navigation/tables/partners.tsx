/*
 * Binds the partner-service route names to their screens, which are loaded on demand. The loaders
 * at the top name the shared modules, the screens object turns each needed export into one
 * deferred component, and the functions below pair those components with translated titles. Two
 * functions return tables to spread into larger navigators; the Stack functions return separate
 * navigators for single steps of a request, such as entering an amount or choosing a document.
 * Route keys and function names match partnerServices.tsx, which puts one component behind them
 * all, so a change to the routes belongs in both places.
 */
import {
  defaultModalNavigationOptions,
  defaultNavigationOptions,
} from '@/component/ui/navigation/headerOptions';
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { themedScreen, themedScreenModal2 } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { DocumentNavigation } from './documents';

/**
 * Wrapping import() in a function delays it until a screen is wanted. Several screens share this
 * module and the module system caches it, so opening FuelAdvance, for example, also brings in the
 * code for GetPaidFaster, and the second one needs no further load.
 */
const promos = () => import('@/screen/partners/promo/VavoravFundingPromos');
/**
 * Holds the entry screens used by RegistrationNavigation, apart from the promos of the funding
 * services, so opening one set does not load the other.
 */
const contact = () => import('@/screen/partners/promo/ContactPartnerPromos');
/**
 * Covers the three funding services only; the registration screens for roadside assistance and
 * trucking authority come from the contact module.
 */
const registrations = () => import('@/screen/partners/RegistrationScreens');
const requests = () => import('@/screen/partners/RequestsScreens');
/**
 * The screens that end a flow, whether sent, submitted or failed, share this module, so both table
 * functions below draw on it.
 */
const outcomes = () => import('@/screen/partners/OutcomeScreens');
/**
 * Serves two kinds of navigator: the payment schedule selector is an ordinary route in
 * VavoravFundingNavigation, while the funding type selector sits alone in its own modal stack.
 */
const options = () => import('@/screen/partners/builder/OptionSelectors');
/**
 * One module for both load number selectors; the export name passed to later() tells them apart,
 * so it has to match the export exactly.
 */
const folders = () => import('@/screen/partners/builder/LoadNumberSelectors');

/** Once each, however many stacks take the table in. */
const screens = {
  SaveAtThePump: later(promos, 'SaveAtThePumpPromoScreen'),
  FuelAdvance: later(promos, 'FuelAdvancePromoScreen'),
  FuelAdvanceMore: later(promos, 'FuelAdvancePromoScreenMore'),
  GetPaidFaster: later(promos, 'GetPaidFasterPromoScreen'),
  GetPaidFasterMore: later(promos, 'GetPaidFasterPromoScreenMore'),
  GetPaidFasterRequests: later(requests, 'GetPaidFasterRequestsScreen'),
  FuelAdvanceRequests: later(requests, 'FuelAdvanceRequestsScreen'),
  SaveAtThePumpRegistration: later(registrations, 'SaveAtThePumpRegistrationScreen'),
  FuelAdvanceRegistration: later(registrations, 'FuelAdvanceRegistrationScreen'),
  GetPaidFasterRegistration: later(registrations, 'GetPaidFasterRegistrationScreen'),
  VavoravFundingRegistrationSent: later(outcomes, 'VavoravFundingRegistrationSentScreen'),
  GetPaidFasterRequestBuilder: later(
    () => import('@/screen/partners/builder/GetPaidFasterRequestBuilderScreen'),
    'GetPaidFasterRequestBuilderScreen',
  ),
  FuelAdvanceRequestBuilder: later(
    () => import('@/screen/partners/builder/FuelAdvanceRequestBuilderScreen'),
    'FuelAdvanceRequestBuilderScreen',
  ),
  GetPaidFasterRequestSubmitted: later(outcomes, 'GetPaidFasterRequestSubmitted'),
  FuelAdvanceRequestSubmitted: later(outcomes, 'FuelAdvanceRequestSubmitted'),
  VavoravFundingRequestError: later(outcomes, 'VavoravFundingRequestError'),
  GetPaidFasterPaymentScheduleSelector: later(options, 'GetPaidFasterPaymentScheduleSelectorScreen'),
  RoadsideAssistance: later(contact, 'RoadsideAssistanceRegistrationScreen'),
  TruckingAuthority: later(contact, 'TruckingAuthorityRegistrationScreen'),
  RoadsideAssistanceRegistrationSentScreen: later(outcomes, 'RoadsideAssistanceRegistrationSentScreen'),
  TruckingAuthorityRegistrationSentScreen: later(outcomes, 'TruckingAuthorityRegistrationSentScreen'),
  FuelAdvanceAmountInput: later(
    () => import('@/screen/partners/builder/FuelAdvanceAmountInputScreen'),
    'FuelAdvanceAmountInputScreen',
  ),
  FuelAdvanceFundingType: later(options, 'FuelAdvanceFundingType'),
  FuelAdvanceLoadNumberSelector: later(folders, 'FuelAdvanceLoadNumberSelectorScreen'),
  GetPaidFasterLoadNumberSelector: later(folders, 'GetPaidFasterLoadNumberSelectorScreen'),
  VavoravFundingDocumentSelector: later(
    () => import('@/screen/partners/builder/VavoravFundingDocumentSelector'),
    'VavoravFundingDocumentSelector',
  ),
};

/** The More tab holds the entry screens under names of their own, so that it never shows those of a load. */
export const VavoravFundingNavigation = (fromMore = false): RouteTable => {
  // Looked up on each call and reused by the entry, request-list and registration routes of a
  // service. They belong inside the function: at module level the text would be fixed at import,
  // whatever language was chosen afterwards.
  const saveAtThePump = t(T.quotes.saveAtThePump.title);
  const fuelAdvance = t(T.quotes.fuelAdvance.title);
  const getPaidFaster = t(T.quotes.getPaidFaster.title);
  // Only the FuelAdvance and GetPaidFaster promos have a separate component for the More tab.
  // SaveAtThePump and both request lists put the same component behind either name, so a change to
  // one of those shows in both places, and within it only the route name can tell the two apart.
  const entries: RouteTable = fromMore
    ? {
        [NavigationRoutes.SaveAtThePumpMore]: themedScreen(screens.SaveAtThePump, saveAtThePump),
        [NavigationRoutes.FuelAdvanceMore]: themedScreen(screens.FuelAdvanceMore, fuelAdvance),
        [NavigationRoutes.GetPaidFasterMore]: themedScreen(screens.GetPaidFasterMore, getPaidFaster),
        [NavigationRoutes.GetPaidFasterRequestsMore]: themedScreen(
          screens.GetPaidFasterRequests,
          getPaidFaster,
        ),
        [NavigationRoutes.FuelAdvanceRequestsMore]: themedScreen(screens.FuelAdvanceRequests, fuelAdvance),
      }
    : {
        [NavigationRoutes.SaveAtThePump]: themedScreen(screens.SaveAtThePump, saveAtThePump),
        [NavigationRoutes.FuelAdvance]: themedScreen(screens.FuelAdvance, fuelAdvance),
        [NavigationRoutes.GetPaidFaster]: themedScreen(screens.GetPaidFaster, getPaidFaster),
        [NavigationRoutes.GetPaidFasterRequests]: themedScreen(screens.GetPaidFasterRequests, getPaidFaster),
        [NavigationRoutes.FuelAdvanceRequests]: themedScreen(screens.FuelAdvanceRequests, fuelAdvance),
      };
  // Everything after the entries is present whatever fromMore is. If both variants are mounted in
  // different navigators, each therefore holds its own FuelAdvanceRequestBuilder, for example,
  // under the same name. A new route that must differ between the two places belongs in entries
  // instead.
  return {
    ...entries,
    [NavigationRoutes.SaveAtThePumpRegistration]: themedScreen(
      screens.SaveAtThePumpRegistration,
      saveAtThePump,
    ),
    [NavigationRoutes.FuelAdvanceRegistration]: themedScreen(screens.FuelAdvanceRegistration, fuelAdvance),
    [NavigationRoutes.GetPaidFasterRegistration]: themedScreen(
      screens.GetPaidFasterRegistration,
      getPaidFaster,
    ),
    [NavigationRoutes.VavoravFundingRegistrationSent]: themedScreen(
      screens.VavoravFundingRegistrationSent,
      t(T.quotes.requestSubmitted),
    ),
    [NavigationRoutes.GetPaidFasterRequestBuilder]: themedScreen(
      screens.GetPaidFasterRequestBuilder,
      t(T.quotes.getPaidFaster.requestBuilder.request),
    ),
    [NavigationRoutes.FuelAdvanceRequestBuilder]: themedScreen(
      screens.FuelAdvanceRequestBuilder,
      t(T.quotes.fuelAdvance.requestBuilder.request),
    ),
    [NavigationRoutes.GetPaidFasterRequestSubmitted]: themedScreen(
      screens.GetPaidFasterRequestSubmitted,
      t(T.quotes.requestSubmitted),
    ),
    [NavigationRoutes.FuelAdvanceRequestSubmitted]: themedScreen(
      screens.FuelAdvanceRequestSubmitted,
      t(T.quotes.requestSubmitted),
    ),
    [NavigationRoutes.VavoravFundingRequestError]: themedScreen(
      screens.VavoravFundingRequestError,
      t(T.common.error),
    ),
    [NavigationRoutes.GetPaidFasterPaymentScheduleSelector]: themedScreen(
      screens.GetPaidFasterPaymentScheduleSelector,
      t(T.quotes.getPaidFaster.requestBuilder.request),
    ),
  };
};

/**
 * Entry screens come from the contact module and sent screens from outcomes, so the second module
 * is loaded only once a sent screen is needed. Both sent routes reuse the requestSubmitted title
 * of the funding routes, so rewording that text changes all of them.
 */
export const RegistrationNavigation = (): RouteTable => ({
  [NavigationRoutes.RoadsideAssistance]: themedScreen(
    screens.RoadsideAssistance,
    t(T.moreScreen.listItems.roadsideAssistance),
  ),
  [NavigationRoutes.TruckingAuthority]: themedScreen(
    screens.TruckingAuthority,
    t(T.moreScreen.listItems.truckingAuthority),
  ),
  [NavigationRoutes.RoadsideAssistanceRegistrationSentScreen]: themedScreen(
    screens.RoadsideAssistanceRegistrationSentScreen,
    t(T.quotes.requestSubmitted),
  ),
  [NavigationRoutes.TruckingAuthorityRegistrationSentScreen]: themedScreen(
    screens.TruckingAuthorityRegistrationSentScreen,
    t(T.quotes.requestSubmitted),
  ),
});

/**
 * The amount input is left out of VavoravFundingNavigation, so this stack has to be mounted for
 * its route to exist. The initial name must stay equal to the key in the table.
 */
export const FuelAdvanceAmountInputStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.FuelAdvanceAmountInput]: themedScreenModal2(
        screens.FuelAdvanceAmountInput,
        t(T.quotes.fuelAdvance.requestBuilder.amountInput.title),
      ),
    },
    { initial: NavigationRoutes.FuelAdvanceAmountInput, options: defaultModalNavigationOptions },
  );

/**
 * Its component shares a module with the payment schedule selector, so if that one has been opened
 * before, this needs no new load.
 */
export const FuelAdvanceFundingTypeStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.FuelAdvanceFundingType]: themedScreenModal2(
        screens.FuelAdvanceFundingType,
        t(T.quotes.fuelAdvance.requestBuilder.funds),
      ),
    },
    { initial: NavigationRoutes.FuelAdvanceFundingType, options: defaultModalNavigationOptions },
  );

/**
 * The title is common to both load number selectors, but the component and the route are not, so
 * the two stacks cannot stand in for each other.
 */
export const FuelAdvanceLoadNumberSelectorStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.FuelAdvanceLoadNumberSelector]: themedScreenModal2(
        screens.FuelAdvanceLoadNumberSelector,
        t(T.quotes.requestBuilderCommon.loadNumberSelector.title),
      ),
    },
    { initial: NavigationRoutes.FuelAdvanceLoadNumberSelector, options: defaultModalNavigationOptions },
  );

export const GetPaidFasterLoadNumberSelectorStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.GetPaidFasterLoadNumberSelector]: themedScreenModal2(
        screens.GetPaidFasterLoadNumberSelector,
        t(T.quotes.requestBuilderCommon.loadNumberSelector.title),
      ),
    },
    { initial: NavigationRoutes.GetPaidFasterLoadNumberSelector, options: defaultModalNavigationOptions },
  );

/**
 * The selector is given no title, unlike the routes of the other stacks here. DocumentNavigation
 * is spread after it, so a document route of the same name would replace the selector that the
 * stack starts on.
 */
export const VavoravFundingDocumentStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.VavoravFundingDocumentSelector]: themedScreenModal2(
        screens.VavoravFundingDocumentSelector,
      ),
      ...DocumentNavigation(),
    },
    { initial: NavigationRoutes.VavoravFundingDocumentSelector, options: defaultNavigationOptions },
  );
