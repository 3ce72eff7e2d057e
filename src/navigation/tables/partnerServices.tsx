/*
 * Builds the partner-service tables and modal stacks with every partner route bound to the single
 * notThereYet component, so the route names and titles exist without loading any partner screen.
 * The function names and route keys are the same as in partners.tsx, so the import path decides
 * which set a navigator gets, and a route added to one must be added to the other to keep them
 * interchangeable. The table functions are meant to be spread into a larger navigator, while the
 * Stack functions each return a navigator of their own.
 */
import { t, T } from '@/i18n/t';
import {
  defaultModalNavigationOptions,
  defaultNavigationOptions,
} from '@/component/ui/navigation/headerOptions';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { notThereYet } from '@/navigation/NotThereYet';
import { themedScreen, themedScreenModal2 } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { DocumentNavigation } from './documents';

/** The More tab holds the entry screens under names of their own, so that it never shows those of a load. */
export const VavoravFundingNavigation = (fromMore = false): RouteTable => {
  // Translated once per call and reused by the entry, request-list and registration routes, so the
  // headers of one service stay alike. The text is looked up when the table is built, not when a
  // screen opens.
  const saveAtThePump = t(T.quotes.saveAtThePump.title);
  const fuelAdvance = t(T.quotes.fuelAdvance.title);
  const getPaidFaster = t(T.quotes.getPaidFaster.title);
  // Exactly one of the two sets goes in. With fromMore true the table has SaveAtThePumpMore and no
  // SaveAtThePump; with the default false it is the other way round, so a caller must navigate by
  // the name that fits its table.
  const entries: RouteTable = fromMore
    ? {
        [NavigationRoutes.SaveAtThePumpMore]: themedScreen(notThereYet, saveAtThePump),
        [NavigationRoutes.FuelAdvanceMore]: themedScreen(notThereYet, fuelAdvance),
        [NavigationRoutes.GetPaidFasterMore]: themedScreen(notThereYet, getPaidFaster),
        [NavigationRoutes.GetPaidFasterRequestsMore]: themedScreen(notThereYet, getPaidFaster),
        [NavigationRoutes.FuelAdvanceRequestsMore]: themedScreen(notThereYet, fuelAdvance),
      }
    : {
        [NavigationRoutes.SaveAtThePump]: themedScreen(notThereYet, saveAtThePump),
        [NavigationRoutes.FuelAdvance]: themedScreen(notThereYet, fuelAdvance),
        [NavigationRoutes.GetPaidFaster]: themedScreen(notThereYet, getPaidFaster),
        [NavigationRoutes.GetPaidFasterRequests]: themedScreen(notThereYet, getPaidFaster),
        [NavigationRoutes.FuelAdvanceRequests]: themedScreen(notThereYet, fuelAdvance),
      };
  // The routes after the entries keep one name in both variants, so fromMore has no effect on
  // them.
  return {
    ...entries,
    [NavigationRoutes.SaveAtThePumpRegistration]: themedScreen(notThereYet, saveAtThePump),
    [NavigationRoutes.FuelAdvanceRegistration]: themedScreen(notThereYet, fuelAdvance),
    [NavigationRoutes.GetPaidFasterRegistration]: themedScreen(notThereYet, getPaidFaster),
    [NavigationRoutes.VavoravFundingRegistrationSent]: themedScreen(
      notThereYet,
      t(T.quotes.requestSubmitted),
    ),
    [NavigationRoutes.GetPaidFasterRequestBuilder]: themedScreen(
      notThereYet,
      t(T.quotes.getPaidFaster.requestBuilder.request),
    ),
    [NavigationRoutes.FuelAdvanceRequestBuilder]: themedScreen(
      notThereYet,
      t(T.quotes.fuelAdvance.requestBuilder.request),
    ),
    [NavigationRoutes.GetPaidFasterRequestSubmitted]: themedScreen(notThereYet, t(T.quotes.requestSubmitted)),
    [NavigationRoutes.FuelAdvanceRequestSubmitted]: themedScreen(notThereYet, t(T.quotes.requestSubmitted)),
    [NavigationRoutes.VavoravFundingRequestError]: themedScreen(notThereYet, ''),
    [NavigationRoutes.GetPaidFasterPaymentScheduleSelector]: themedScreen(
      notThereYet,
      t(T.quotes.getPaidFaster.requestBuilder.request),
    ),
  };
};

/**
 * These two services have no request list or builder, only an entry and a sent screen each. Their
 * names do not vary with the place they are opened from, so there is no fromMore switch.
 */
export const RegistrationNavigation = (): RouteTable => ({
  [NavigationRoutes.RoadsideAssistance]: themedScreen(
    notThereYet,
    t(T.moreScreen.listItems.roadsideAssistance),
  ),
  [NavigationRoutes.TruckingAuthority]: themedScreen(
    notThereYet,
    t(T.moreScreen.listItems.truckingAuthority),
  ),
  [NavigationRoutes.RoadsideAssistanceRegistrationSentScreen]: themedScreen(
    notThereYet,
    t(T.quotes.requestSubmitted),
  ),
  [NavigationRoutes.TruckingAuthorityRegistrationSentScreen]: themedScreen(
    notThereYet,
    t(T.quotes.requestSubmitted),
  ),
});

/**
 * A navigator with a single route. The initial name has to be a key of the table passed with it,
 * so renaming the route means changing both.
 */
export const FuelAdvanceAmountInputStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.FuelAdvanceAmountInput]: themedScreenModal2(
        notThereYet,
        t(T.quotes.fuelAdvance.requestBuilder.amountInput.title),
      ),
    },
    { initial: NavigationRoutes.FuelAdvanceAmountInput, options: defaultModalNavigationOptions },
  );

export const FuelAdvanceFundingTypeStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.FuelAdvanceFundingType]: themedScreenModal2(
        notThereYet,
        t(T.quotes.fuelAdvance.requestBuilder.funds),
      ),
    },
    { initial: NavigationRoutes.FuelAdvanceFundingType, options: defaultModalNavigationOptions },
  );

export const FuelAdvanceLoadNumberSelectorStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.FuelAdvanceLoadNumberSelector]: themedScreenModal2(
        notThereYet,
        t(T.quotes.requestBuilderCommon.loadNumberSelector.title),
      ),
    },
    { initial: NavigationRoutes.FuelAdvanceLoadNumberSelector, options: defaultModalNavigationOptions },
  );

/**
 * Shares its title with the fuel-advance selector but has a route name of its own, so each request
 * builder can open its own selector.
 */
export const GetPaidFasterLoadNumberSelectorStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.GetPaidFasterLoadNumberSelector]: themedScreenModal2(
        notThereYet,
        t(T.quotes.requestBuilderCommon.loadNumberSelector.title),
      ),
    },
    { initial: NavigationRoutes.GetPaidFasterLoadNumberSelector, options: defaultModalNavigationOptions },
  );

/**
 * Spreading DocumentNavigation in lets document screens be pushed from the selector without
 * leaving this stack. It takes the ordinary default options, where the four single-route stacks
 * above take the modal ones.
 */
export const VavoravFundingDocumentStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.VavoravFundingDocumentSelector]: themedScreenModal2(notThereYet),
      ...DocumentNavigation(),
    },
    { initial: NavigationRoutes.VavoravFundingDocumentSelector, options: defaultNavigationOptions },
  );
