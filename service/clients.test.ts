/*
 * Runs the app's own network clients against the service started in this process, to catch
 * requests that the two sides understand differently. The service is started and signed in to
 * once, and one facade with that token is handed to every group of calls. A group builds its calls
 * as observables, which are then run together, and any result without success fails the test.
 * Answers are judged by that flag alone, not by their content. The groups run one after another on
 * the same service, so what one changes stays for the next.
 */
import { lastValueFrom, type Observable } from 'rxjs';
import { AuthenticationClient } from '../src/network/clients/authenticationClient';
import { CompanyClient } from '../src/network/clients/companyClient';
import { DocumentsClient } from '../src/network/clients/documentsClient';
import { FeedbackClient } from '../src/network/clients/feedbackClient';
import { GeocodingClient } from '../src/network/clients/geocodingClient';
import { LatestUpdatesClient } from '../src/network/clients/latestUpdatesClient';
import { LoadFeedbackClient } from '../src/network/clients/loadFeedbackClient';
import { LoadsClient } from '../src/network/clients/loadsClient';
import { LocationMatchClient } from '../src/network/clients/locationMatchClient';
import { LocationsClient } from '../src/network/clients/locationsClient';
import { MyLoadsClient } from '../src/network/clients/myLoadsClient';
import { QuoteClient } from '../src/network/clients/quoteClient';
import { RateCheckClient } from '../src/network/clients/rateCheckClient';
import { RegistrationClient } from '../src/network/clients/registrationClient';
import { RouteClient } from '../src/network/clients/routeClient';
import { SettingsClient } from '../src/network/clients/settingsClient';
import { SupportClient } from '../src/network/clients/supportClient';
import { TermsAndConditionsClient } from '../src/network/clients/termsAndConditionsClient';
import { TrackingClient } from '../src/network/clients/trackingClient';
import { TrucksClient } from '../src/network/clients/trucksClient';
import { UserClient } from '../src/network/clients/userClient';
import { VerifyPhoneClient } from '../src/network/clients/verifyPhoneClient';
import { ApiFacade } from '../src/network/http/apiFacade';
import { ApiService } from '../src/network/http/apiService';
import { createDefaultDocumentFilters } from '../src/store/documents/lists';
import { AppThemeMethod } from '../src/util/domain/application';
import {
  createDefaultCustomFoldersRequest,
  FOLDER_TYPE_CUSTOM,
  FOLDER_TYPE_UNSORTED,
} from '../src/util/domain/document';
import { EquipmentType } from '../src/util/domain/equipment';
import { createDefaultMyLoadsRequest } from '../src/util/domain/lists';
import { LoadProgress } from '../src/util/domain/load';
import { LoadAvailabilitySortCategory, LocationType, RecentLocationType } from '../src/util/domain/region';
import { createDefaultLoadSearchRequest } from '../src/util/domain/searchRequest';
import { ViewField } from '../src/util/domain/view';
import { createService, type Service } from './createService';
import { demoAccount } from './data/accounts';
import { sampleLoadIds } from './data/sampleLoads';
import { signIn } from './signIn';

/**
 * Both are set in `beforeAll`, so they are still undefined while Jest collects the tests; read
 * them only inside a test or a hook.
 */
let service: Service;
let api: ApiFacade;

beforeAll(async () => {
  service = await createService();
  const { access_token } = await signIn(service.url, demoAccount);
  // The executor simply calls the factory it is given, so a request goes out with nothing wrapped
  // around it and a failure reaches the test directly. The token travels as a fixed header, so
  // signing in has to come first.
  api = new ApiFacade(
    [],
    { executeRequest$: factory => factory() },
    new ApiService(service.url, { Authorization: `Bearer ${access_token}` }),
  );
});
// Returns what `close` gives back, so that Jest waits for it if it is a promise.
afterAll(() => service.close());

const dallas = { type: LocationType.CITY, city: 'Dallas', states: ['TX'], radius: 150 };
/**
 * The defaults of the app with only the origin filled in, so the service is also tested on how the
 * app writes the fields a user left alone.
 */
const search = { ...createDefaultLoadSearchRequest(), origin: dallas };
const load = sampleLoadIds.flatRate;
/**
 * Wraps a city in the shape of a route stop: ("Dallas", "TX") becomes an address of type CITY
 * inside a stop.
 */
const stop = (city: string, state: string) => ({ address: { type: LocationType.CITY, city, state } });
const trip = { stops: [stop('Dallas', 'TX'), stop('Chicago', 'IL')] };
/**
 * Reuses the two ends of the trip, Dallas to Chicago, as a lane for a van. The `?.` is for the
 * type checker, as the list holds both stops.
 */
const lane = { from: trip.stops[0]?.address, to: trip.stops[1]?.address, equipment: EquipmentType.Van };
const person = { firstName: 'Rosa', lastName: 'Calder', email: demoAccount.email, companyName: 'Lone Mesa' };
/**
 * One id with a yes or no, the shape that marking a favorite broker and onboarding a carrier have
 * in common.
 */
const yes = [{ id: '71005', value: true }];
const feedback = { userAccurate: true };

/**
 * Holds functions and not finished lists, because `test.each` reads this table before `beforeAll`
 * has made the facade. To cover another client call, add it to a group; its key becomes part of
 * the test's name. The calls of a group overlap, so none may count on the result of one above it.
 */
const calls: Record<string, (clients: ApiFacade) => Observable<{ success: boolean }>[]> = {
  searches: facade => {
    const client = new LoadsClient(facade, false);
    return [
      client.searchLoads$(search),
      client.searchLoadsById$(302, search),
      client.searchSimilarLoads$(search),
      client.searchGeoLoads$(search),
      client.searchGeoLoadsById$(302, search),
      client.fetchLoadCount$(search),
      client.searchNearbyLoads$({ truckId: '801', geolocation: { latitude: 32.8, longitude: -96.8 } }),
      client.fetchLoadAvailability$([EquipmentType.All], LoadAvailabilitySortCategory.Canada),
      client.getRecentSearches$(),
      client.getSavedSearches$({ offset: 0, limit: 20 }),
      client.getSearchAlerts$(),
      client.addAlertToSearch$(303),
      client.deleteSearch$(303),
      client.clearRecentSearches$(),
    ];
  },
  'one load': facade => {
    // These calls share one sample load, apart from the fuel price, which is asked by state, and
    // the Parade quote, which has a sample load of its own.
    const client = new LoadsClient(facade, false);
    return [
      client.fetchLoadDetails$(load),
      client.fetchLoadBackhauls$(load),
      client.fetchRouteInfo$(load),
      client.getStateMileage$(load),
      client.fetchRouteMap$(load, true),
      client.fetchRateCheck$(load),
      client.fetchFuelPrice$('TX', 'US'),
      client.getSharedLoadUrl$(load),
      client.sendParadeQuote$(sampleLoadIds.parade, 900),
      client.setSavedLoad$(load, true),
      client.setLoadProgress$(load, LoadProgress.Booked),
      new LoadFeedbackClient(facade).sendLoadFeedback$(load, { op: 'replace', path: '/isGone', value: true }),
      new RateCheckClient(facade).postLoadRateCheckFeedback$(feedback, load),
    ];
  },
  'own loads': facade => {
    const client = new MyLoadsClient(facade);
    // The query picks the loads that are saved and the patch takes that mark away; with no
    // excluded ids, none of the matches is spared.
    const isSaved = { isSaved: true };
    return [
      client.fetchMyLoads$({ ...createDefaultMyLoadsRequest(), progressList: [LoadProgress.Booked] }),
      client.fetchMyGeoLoads$(createDefaultMyLoadsRequest()),
      client.patchLoadsUserdata$({ searchQuery: isSaved, patchDocument: { isSaved: false }, excludeIds: [] }),
    ];
  },
  companies: facade => {
    // Company 71005 is looked up and also marked through `yes`, while 90210 is the id sent with
    // the user's own company.
    const client = new CompanyClient(facade);
    return [
      client.getCompanyInfo$(),
      client.updateCompanyInfo$({ id: '90210', name: 'Lone Mesa Hauling' }),
      client.getCompanyDetails$('71005'),
      client.getCompanyAuthorityLicensing$('71005'),
      client.getCompanyInsurance$('71005'),
      client.getCompanyCredit$('71005'),
      client.getCompanyUserData({ isFavoriteBroker: true }, 'companies', { offset: 0, limit: 20 }),
      client.favoriteBrokers$(yes),
      client.onboardCarrier$(yes),
    ];
  },
  documents: facade => {
    const client = new DocumentsClient(facade);
    // Folder f-4 serves as filter, as target of a move and as the folder to rename, while the
    // deletions name f-6 and d-2. Keep these apart: the calls overlap, and a deletion could
    // otherwise pull a record from under another call.
    const taxes = { type: FOLDER_TYPE_CUSTOM, id: 'f-4', name: 'Taxes' };
    return [
      client.fetchDocuments$({ ...createDefaultDocumentFilters(), folder: taxes }),
      client.fetchDocumentTotal$(),
      client.fetchTypes$(),
      client.fetchDocumentFile$('d-1'),
      client.setDocName$('d-1', 'Signed'),
      client.changeDocType$('d-1', 'Invoice'),
      client.changeDocFolder$('d-1', taxes),
      client.changeDocFolder$('d-1', { type: FOLDER_TYPE_UNSORTED, name: '' }),
      client.fetchFolderByLoad$('48200083'),
      client.fetchCustomFolders$(createDefaultCustomFoldersRequest()),
      client.fetchDefaultFolders$(),
      client.createCustomFolder$({ name: 'Tolls' }),
      client.changeFolderName$('f-4', 'Diesel'),
      client.getCustomFolder$('f-4'),
      client.deleteFolder$('f-6'),
      client.deleteDocument$('d-2'),
    ];
  },
  'settings and account': facade => {
    const client = new SettingsClient(facade);
    // `fetchLatestUpdates$` takes its arguments in two steps, first the filter and then the page,
    // hence the second pair of brackets. The groups below go on with the token from `beforeAll`,
    // also after `deleteAccount$` has run here.
    return [
      client.fetchRoutesSettings$(),
      client.updateRoutesSettings$({ mpg: 7 }),
      client.fetchLoadSearchSettings$(),
      client.setHomeLocation$(dallas, true),
      client.setUiLayout$(ViewField.Map, true),
      client.fetchDeviceSetting$('mq{truckTracking}'),
      client.fetchUserSettings(),
      client.setAppTheme$(AppThemeMethod.OS_DARK),
      client.getDisplayLoadCounterSetting$(),
      new UserClient(facade).loadProfile$(),
      new UserClient(facade).updateUserInfo$({ firstName: 'Rosalind' }),
      new UserClient(facade).getMaintenanceSettings$(),
      new UserClient(facade).fetchVerificationPointsTasksStatuses$(),
      new VerifyPhoneClient(facade).getPhoneVerificationStatus$(),
      new SupportClient(facade).requestServiceCode$(),
      new TermsAndConditionsClient(facade).fetchTermsOfService$(),
      new TermsAndConditionsClient(facade).fetchPrivacyPolicy$(),
      new TrackingClient(facade).trackData$({ tag: 'opened', data: {} }),
      new FeedbackClient(facade).requestFeedback$({ topic: 'App', content: 'Good' }),
      new LatestUpdatesClient(facade).fetchLatestUpdates$({ clients: 'android', environments: 'ci' })({
        limit: 20,
      }),
      new AuthenticationClient(facade).resetPasswordWithEmail$(demoAccount.email),
      new AuthenticationClient(facade).resendConfirmationEmail$(),
      new RegistrationClient(facade).deleteAccount$(),
    ];
  },
  'trucks, routes and places': facade => {
    const trucks = new TrucksClient(facade);
    const routes = new RouteClient(facade);
    const rates = new RateCheckClient(facade);
    // Points in Dallas and Chicago, the same two cities as in `trip`, for the calls that take
    // coordinates instead of addresses.
    const [origin, destination] = [{ latitude: 32.8, longitude: -96.8 }, { latitude: 41.8, longitude: -87.6 }]; // prettier-ignore
    return [
      trucks.fetchTrucks$(),
      trucks.createTruck$({ displayName: 'Red Reefer', equipmentType: EquipmentType.Reefer }),
      trucks.updateTruck$({ id: '801', displayName: 'Blue Van', equipmentType: EquipmentType.Van }),
      routes.fetchRoute$({ origin, destination }),
      routes.postRouteDirection$(trip),
      routes.postRoutePath$({ route: trip }),
      routes.getExportReport$(trip),
      routes.patchUiSettings$({ iftaFuelTaxIsExpanded: true }),
      rates.fetchRateCheck$(lane),
      rates.getRateCheckHistory({ request: { origin: lane.from, destination: lane.to, equipment: 'Van' } }),
      new LocationsClient(facade).fetchRecentLocations$([
        RecentLocationType.City,
        RecentLocationType.ZipCode,
      ]),
      new LocationMatchClient(facade).fetchLocationMatch$('Saint L', true),
      new GeocodingClient(facade).locationFor$(origin),
    ];
  },
  partners: facade => {
    const client = new QuoteClient(facade);
    // The fuel advance is the one request here that concerns a load, so it sends the person's
    // details with a `loadId` added.
    return [
      client.fetchFactoringQuotes$(false),
      client.postFactoringQuote$(person, false),
      client.postFuelAdvanceQuote$({ ...person, loadId: load }, false),
      client.fetchRoadsideAssistQuotes$(false),
      client.postTruckingAuthorityQuote$(person, false),
    ];
  },
};

// `Object.entries` gives pairs of name and function, which arrive as the two arguments of the
// test; the name also fills the %s. A group therefore fails under its own name.
test.each(Object.entries(calls))(
  'the service understands what the app sends: %s',
  async (_name, createCalls) => {
    // Subscribes to the whole group at once and takes the last value of each call. A call that
    // errors, or completes without a value, rejects and ends the test at once; only calls that do
    // answer reach the check below.
    const results = await Promise.all(createCalls(api).map(call => lastValueFrom(call)));
    // Compares the failed results with an empty list, so that a failure prints those results and
    // not just a false.
    expect(results.filter(({ success }) => !success)).toEqual([]);
  },
);
