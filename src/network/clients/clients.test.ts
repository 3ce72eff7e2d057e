/*
 * Pins down the requests that the API clients send, without a network. A recording facade takes
 * the place of the real one and keeps the verb, path, data, headers and options of each call. Most
 * clients are covered by one table, in which a row makes a single call and names the parts of the
 * request that matter. The tests after it deal with methods that send several requests in a row,
 * where the order, the answers and the final result count. For these the facade is given a
 * function that supplies the answers.
 */
import { lastValueFrom, type Observable, of } from 'rxjs';
import type { ApiFacade } from '@/network/http/apiFacade';
import { ApiError, ApiResponseSuccess } from '@/network/http/types';
import { createRecordingFacade, type RecordedRequest } from '@/network/recordingFacade';
import { AppThemeMethod, USERPROFILE_FIELDS } from '@/util/domain/application';
import { EquipmentType } from '@/util/domain/equipment';
import { LoadProgress } from '@/util/domain/load';
import { CA_PROVINCES, LoadAvailabilitySortCategory, LocationType } from '@/util/domain/region';
import { createDefaultLoadSearchRequest } from '@/util/domain/searchRequest';
import type { Truck } from '@/util/domain/truck';
import { NumberCategory, PhoneVerificationMethod } from '@/util/domain/verification';
import { ViewField, WebViewPages } from '@/util/domain/view';
import { CompanyClient } from './companyClient';
import { FtpClient } from './ftpClient';
import { GeocodingClient } from './geocodingClient';
import { LatestUpdatesClient } from './latestUpdatesClient';
import { LoadFeedbackClient } from './loadFeedbackClient';
import { LoadsClient } from './loadsClient';
import { LocationsClient } from './locationsClient';
import { MyLoadsClient } from './myLoadsClient';
import { QuoteClient } from './quoteClient';
import { RateCheckClient } from './rateCheckClient';
import { RegistrationClient } from './registrationClient';
import { RouteClient } from './routeClient';
import { SettingsClient } from './settingsClient';
import { TrucksClient } from './trucksClient';
import { UserClient } from './userClient';

/**
 * Shared by the four search rows. A plain search sends the whole object, while the two searches by
 * id send only its `metadata`.
 */
const search = createDefaultLoadSearchRequest();
/**
 * Marks a body that is a partial object: fields it names are changed and the others stay. Rows
 * with a list of `op`, `path` and `value` send the other patch format and do not expect this
 * header.
 */
const merge = { 'Content-Type': 'application/merge-patch+json' };
const flow = { 'TVX-FD': 'flow' };
/**
 * A call without a flow still sends the header, with an empty value. Rows that use this constant
 * would fail if the header were left out.
 */
const noFlow = { 'TVX-FD': '' };
/**
 * Expected where a call may go out without a session, such as the message counters or a factoring
 * request made with false.
 */
const signedOut = { allowUnauthenticated: true, shouldPreventLoginRedirect: true };
/**
 * The counterpart for calls that need a session. The factoring rows show both sides, since the
 * boolean handed to the client chooses between the two sets.
 */
const signedIn = { allowUnauthenticated: false, shouldPreventLoginRedirect: false };

/**
 * Maps the name of a test to a call and the request it should produce. The call gets the facade as
 * an argument, so each row builds its own client. An expectation may leave out whole fields, for
 * instance the headers, and these are then not checked. A field that is named has to match
 * completely: `headers: {}` in the row of the onboarded carrier means that no header is sent at
 * all. Ids such as `a/b` show that a slash is escaped, here to `a%2Fb`, and cannot add a segment
 * to the path.
 */
const cases: Record<string, [(api: ApiFacade) => Observable<unknown>, Partial<RecordedRequest>]> = {
  'load search': [
    api => new LoadsClient(api, true).searchLoads$(search, true, 'flow', 'group', 'Results'),
    {
      verb: 'POST',
      path: 'loads/search',
      data: search,
      headers: { ...flow, 'TVX-Referrer': 'Results' },
      options: { silentApiFailure: true, silentNetworkFailure: true, cancelGroup: 'group' },
    },
  ],
  'load search without flow or referrer': [
    api => new LoadsClient(api, true).searchLoads$(search, false, undefined, undefined, ''),
    { verb: 'POST', path: 'loads/search', headers: noFlow },
  ],
  'stored search': [
    api => new LoadsClient(api, true).searchLoadsById$('a/b', search),
    { verb: 'POST', path: '/loads/searches/a%2Fb/search', data: search.metadata },
  ],
  'map of a stored search': [
    api => new LoadsClient(api, true).searchGeoLoadsById$('7', search, 'flow'),
    { verb: 'POST', path: '/loads/searches/7/geosearch', data: search.metadata, headers: flow },
  ],
  'load availability': [
    api =>
      new LoadsClient(api, true).fetchLoadAvailability$(
        [EquipmentType.Van, EquipmentType.Reefer],
        LoadAvailabilitySortCategory.Canada,
      ),
    {
      verb: 'POST',
      path: '/loads/availability/search',
      data: {
        metadata: { includeQueries: true },
        equipmentTypes: `${EquipmentType.Van},${EquipmentType.Reefer}`,
        statesToInclude: CA_PROVINCES,
        sortExpression: 'None',
        sortDirection: 'Descending',
      },
    },
  ],
  'load details': [
    api => new LoadsClient(api, true).fetchLoadDetails$('1', 'flow'),
    { verb: 'GET', path: '/loads/1', data: { fields: 'all', onlineOnly: true }, headers: flow },
  ],
  'route map': [
    api => new LoadsClient(api, true).fetchRouteMap$('1', true),
    { verb: 'GET', path: '/loads/1/routemap', data: { thumbnail: true, aspectRatio: 'Ratio2_1' } },
  ],
  'load progress': [
    api => new LoadsClient(api, true).setLoadProgress$('1', LoadProgress.Booked, 'flow'),
    {
      verb: 'PATCH',
      path: '/loads/1/userdata',
      data: [
        { op: 'replace', path: '/progress', value: LoadProgress.Booked },
        { op: 'replace', path: '/isSaved', value: false },
      ],
      headers: flow,
    },
  ],
  'load shown again': [
    api => new LoadsClient(api, true).setHiddenLoad$('1', undefined, false),
    {
      verb: 'PATCH',
      path: '/loads/1/userdata',
      data: [{ op: 'replace', path: '/isHidden', value: false }],
      headers: noFlow,
    },
  ],
  'recent searches': [
    api => new LoadsClient(api, true).getRecentSearches$(),
    { verb: 'GET', path: '/loads/searches?status=recent', data: { limit: 15 } },
  ],
  'recent searches cleared': [
    api => new LoadsClient(api, true).clearRecentSearches$(),
    {
      verb: 'PATCH',
      path: '/loads/searches',
      data: { PatchDocument: { Status: { Recent: false } } },
      headers: merge,
    },
  ],
  'search deleted': [
    api => new LoadsClient(api, true).deleteSearch$('7'),
    {
      verb: 'PATCH',
      path: '/loads/searches/7',
      data: { status: { saved: false, alert: false } },
      headers: merge,
    },
  ],
  'new company': [
    api => new CompanyClient(api).updateCompanyInfo$({ id: '', name: 'Kestrel' }),
    { verb: 'POST', path: '/companies', data: { id: '', name: 'Kestrel' } },
  ],
  'known company': [
    api => new CompanyClient(api).updateCompanyInfo$({ id: '4', name: 'Kestrel' }),
    { verb: 'PUT', path: '/companies/4', data: { id: '4', name: 'Kestrel' } },
  ],
  'broker lists': [
    api => new CompanyClient(api).getCompanyUserData({ isFavoriteBroker: true }, 'metadata'),
    { verb: 'GET', path: '/companies/search/userdata', data: { fields: 'metadata', isFavoriteBroker: true } },
  ],
  'carrier onboarded': [
    api => new CompanyClient(api).onboardCarrier$([{ id: '4', value: true }]),
    {
      verb: 'PATCH',
      path: '/carriers/4/feedbacks',
      data: [{ op: 'replace', path: '/onboarded', value: true }],
      headers: {},
    },
  ],
  'load feedback': [
    api =>
      new LoadFeedbackClient(api).sendLoadFeedback$('1', { op: 'replace', path: '/isGone', value: true }),
    {
      verb: 'PATCH',
      path: '/loads/1/userdata',
      data: [{ op: 'replace', path: '/isGone', value: true }],
      headers: noFlow,
    },
  ],
  'all loads unsaved': [
    api =>
      new MyLoadsClient(api).patchLoadsUserdata$({
        searchQuery: { isSaved: true },
        patchDocument: { isSaved: false },
        excludeIds: [],
      }),
    { verb: 'PATCH', path: '/loads/userdata/filter', headers: merge },
  ],
  'factoring request': [
    api => new QuoteClient(api).postFactoringQuote$({ source: 'app' }, false),
    { verb: 'POST', path: '/factoring/vavoravfunding', data: { source: 'app' }, options: signedOut },
  ],
  'factoring requests': [
    api => new QuoteClient(api).fetchFactoringQuotes$(true),
    {
      verb: 'GET',
      path: '/quotes/factoring/vavoravfunding',
      data: { fields: 'quoteResponses{metadata{missingInfo}},metadata{totalResultCount}' },
      options: signedIn,
    },
  ],
  profile: [
    api => new UserClient(api).loadProfile$(),
    {
      verb: 'GET',
      path: '/profile',
      data: { fields: USERPROFILE_FIELDS },
      options: { ...signedIn, forceRefreshToken: false },
    },
  ],
  'message counters': [
    api => new UserClient(api).alerts$(),
    { verb: 'GET', path: '/info', options: signedOut },
  ],
  'phone verification': [
    api =>
      new UserClient(api).createPhoneVerification$(
        '9',
        PhoneVerificationMethod.TextMessage,
        NumberCategory.Primary,
      ),
    {
      verb: 'POST',
      path: '/phones/9/requestVerificationCode',
      data: { channel: 'Sms', category: 'Primary' },
    },
  ],
  'user settings': [
    api => new SettingsClient(api).fetchUserSettings(true),
    {
      verb: 'GET',
      path: '/settings',
      data: { fields: 'hasCompany,hasTruck,emailIsValidated,liveLoadRefreshInterval' },
      options: { forceRefreshToken: true },
    },
  ],
  'theme choice': [
    api => new SettingsClient(api).setAppTheme$(AppThemeMethod.OS_DARK),
    {
      verb: 'PATCH',
      path: '/settings/theme',
      data: { mainTheme: AppThemeMethod.OS_DARK },
      headers: merge,
    },
  ],
  'home changed to a zip code': [
    api =>
      new SettingsClient(api).setHomeLocation$(
        { type: LocationType.ZIP, zipCode: '60601', city: 'Chicago', states: ['IL'] },
        true,
      ),
    {
      verb: 'PATCH',
      path: '/settings/loadsearch',
      data: [
        { op: 'replace', path: '/homeLocationType', value: 'ZipCode' },
        { op: 'replace', path: '/homeAddress', value: { zipCode: '60601', city: 'Chicago', state: 'IL' } },
        { op: 'replace', path: '/homeGeolocation', value: {} },
      ],
    },
  ],
  'first home at a position': [
    api =>
      new SettingsClient(api).setHomeLocation$(
        { type: LocationType.GEOLOCATION, latitude: 41, longitude: -87, city: 'Chicago', states: ['IL'] },
        false,
      ),
    {
      verb: 'POST',
      path: '/settings/loadsearch',
      data: {
        homeLocationType: 'Geolocation',
        homeGeolocation: { latitude: 41, longitude: -87, city: 'Chicago', state: 'IL', zipCode: '' },
      },
    },
  ],
  'view of my loads': [
    api => new SettingsClient(api).setUiLayout$(ViewField.List, true, WebViewPages.MyLoads),
    { verb: 'PATCH', path: '/settings/loadsearch', data: { webMyLoadsUiLayout: ViewField.List } },
  ],
  'deletion of the account': [
    api => new RegistrationClient(api).deleteAccount$(),
    { verb: 'POST', path: 'account/requestDeletion', data: {} },
  ],
  'release notes': [
    api =>
      new LatestUpdatesClient(api).fetchLatestUpdates$({ clients: 'android', environments: 'live' })({
        offset: 20,
        environments: 'dev',
      }),
    {
      verb: 'GET',
      path: '/clients/updates',
      data: { offset: 20, clients: 'android', environments: 'live' },
    },
  ],
  'new truck': [
    api => new TrucksClient(api).createTruck$({ displayName: 'Big Red', lengthIsSet: false } as Truck),
    {
      verb: 'POST',
      path: '/trucks',
      data: { displayName: 'Big Red', createAvailability: false, weightIsSet: true, lengthIsSet: true },
    },
  ],
  'truck deleted': [
    api => new TrucksClient(api).deleteTruck$('3'),
    { verb: 'DELETE', path: '/trucks/3', data: { override: false } },
  ],
  'rate history of a load': [
    api => new RateCheckClient(api).getLoadRateCheckHistory({ timeSpan: 'Day' }, '1', 'flow'),
    { verb: 'GET', path: '/loads/1/ratecheck/history', data: { timeSpan: 'Day' }, headers: flow },
  ],
  'route with tolls': [
    api =>
      new RouteClient(api).fetchRoute$({
        origin: { latitude: 40, longitude: -75 },
        destination: { latitude: 41, longitude: -80 },
        avoidTolls: false,
      }),
    {
      verb: 'GET',
      path: '/route/routePath',
      data: {
        vehTypev: 'Truck',
        stops: '-75,40;-80,41',
        hwyOnly: 'false',
        distUnits: 'Miles',
        avoidTolls: false,
        routeOpt: 'ThruAll',
        dataset: 'Current',
      },
      headers: noFlow,
      options: signedIn,
    },
  ],
  'recent locations': [
    api => new LocationsClient(api).fetchRecentLocations$(),
    { verb: 'GET', path: '/locations/recent', data: { locationTypes: 'All' } },
  ],
  'place of a position': [
    api => new GeocodingClient(api).locationFor$({ latitude: 41, longitude: -87 }),
    {
      verb: 'POST',
      path: '/locations/geocode/reverse',
      data: { location: { latitude: 41, longitude: -87 }, allowFallback: true },
    },
  ],
};

// `Object.entries` yields pairs of name and row, and `%s` prints the name as the title of the
// test.
test.each(Object.entries(cases))('%s', (_name, [call, expected]) => {
  // A facade for each row keeps the list of requests free of those of other rows.
  const { facade, requests } = createRecordingFacade();
  // The result is ignored. The requests are read on the very next line, so the call has to be
  // recorded synchronously on subscribing.
  call(facade).subscribe();
  // The list around the one expected entry also fixes the number of requests: a client that sent a
  // second one would fail here.
  expect(requests).toEqual([expect.objectContaining(expected)]);
});

// The company client turns a list of marks into one request per company and reports a single
// result for all of them.
describe('marks on several companies', () => {
  // Gives three marks, for the ids 1, 2 and 3, each switched on.
  const flags = ['1', '2', '3'].map(id => ({ id, value: true }));

  test('are all sent, and one refusal is not reported as success', async () => {
    // A refusal is an ordinary value in the stream rather than a thrown error, so nothing stops
    // the sequence by itself.
    const refusal = new ApiError(500);
    // The index counts requests from 0, so the company with id 2 is refused while 1 and 3 succeed.
    // A refusal in the middle shows both that the sequence goes on and that a later success does
    // not hide it.
    const { facade, requests } = createRecordingFacade((_request, index) =>
      of(index === 1 ? refusal : new ApiResponseSuccess(200)),
    );
    // Waits for the stream to complete and takes its last value, which is the result a caller
    // would act on.
    const outcome = await lastValueFrom(new CompanyClient(facade).favoriteBrokers$(flags, 'flow'));
    // The path of company 3 proves that the refusal of company 2 did not end the sequence, and the
    // order is that of the marks.
    expect(requests.map(({ path }) => path)).toEqual([
      '/companies/1/userdata',
      '/companies/2/userdata',
      '/companies/3/userdata',
    ]);
    // The flow has to reach every request, not just the first.
    expect(requests.every(({ headers }) => headers?.['TVX-FD'] === 'flow')).toBe(true);
    // The last answer was a success, yet the outcome must be the refusal itself, the same object
    // with its status of 500.
    expect(outcome).toBe(refusal);
  });

  // Order matters when marks are written one by one: the next request may start only after the
  // answer to the one before.
  test('wait for each other', () => {
    const { facade, requests } = createRecordingFacade();
    new CompanyClient(facade).hideBrokers$(flags).subscribe();
    // No answers were supplied, so the first mark is still open at this point and the other two
    // must not have been sent.
    expect(requests).toHaveLength(1);
  });

  test('need no request when there are none', async () => {
    const { facade } = createRecordingFacade();
    // `lastValueFrom` rejects when a stream completes without a value. For an empty list the
    // client therefore has to emit a success of its own, or this line would throw instead of
    // reading `success`.
    expect((await lastValueFrom(new CompanyClient(facade).hideCarriers$([]))).success).toBe(true);
  });
});

// Updating the contact takes two steps: the record is read to learn its id, then written under
// that id. Both the normal course and a failed read are played through.
test('the contact record is written under its own id, and not at all when it cannot be read', async () => {
  // The facade gives the same answer to both requests. Only the id in the first one matters, as
  // the path of the second is made from it.
  const known = createRecordingFacade(() => of(new ApiResponseSuccess(200, { id: '5' })));
  await lastValueFrom(new UserClient(known.facade).updateUserInfo$({ firstName: 'Ann' }));
  // Entry 0 is the read, entry 1 the write. `toMatchObject` allows further fields in the data, so
  // only the changed name is pinned down.
  expect(known.requests[1]).toMatchObject({ verb: 'PUT', path: '/contacts/5', data: { firstName: 'Ann' } });

  const failure = new ApiError(503);
  // Each request is answered with the same failure, so the read already fails and no id is known.
  const unknown = createRecordingFacade(() => of(failure));
  const outcome = await lastValueFrom(new UserClient(unknown.facade).updateUserInfo$({ firstName: 'Ann' }));
  // The caller gets the failure of the read unchanged, the same object and not a new error in its
  // place.
  expect(outcome).toBe(failure);
  // One request means that the read was sent and no write followed it.
  expect(unknown.requests).toHaveLength(1);
});

// A change is followed by a fresh read, so the caller receives the whole list of accounts and need
// not fetch it separately.
test('a changed FTP account delivers the new list', async () => {
  // Both requests get the list as their answer; the expected verbs below tell the two apart.
  const { facade, requests } = createRecordingFacade(() => of(new ApiResponseSuccess(200, [{ id: '5' }])));
  const outcome = await lastValueFrom(new FtpClient(facade).patchFtp$({ id: '5', name: 'Loads' }));
  // The PATCH must come first, or the list could still show the old name. Its body holds the name
  // alone, without the id that was passed in.
  expect(requests.map(({ verb, data }) => [verb, data])).toEqual([
    ['PATCH', { name: 'Loads' }],
    ['GET', undefined],
  ]);
  // Checking `success` first lets the type checker accept `data`. If the outcome were a failure,
  // the expression would be false and the comparison would fail.
  expect(outcome.success && outcome.data).toEqual([{ id: '5' }]);
});
