/*
 * Runs the settings feature in a test store whose service is a list of prepared answers. Each test
 * dispatches actions and then looks at the requests that went out, at the state, or at both. The
 * answers come synchronously, so the outcome can be checked right after the dispatch. The toast
 * feature is loaded as well because a refused home shows up there.
 */
import { of } from 'rxjs';
import type { LoadSearchSettings } from '@/network/clients/settingsClient';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { ApiError, ApiResponseSuccess } from '@/network/http/types';
import { createTestStore } from '@/store/testStore';
import { toast } from '@/store/toast';
import { LocationType } from '@/util/domain/region';
import { CardView, ListView, MapView, ViewField, WebViewPages } from '@/util/domain/view';
import type { LoadLocation } from '@/util/location/types';
import { loadSearchSettings } from '.';
import { fetchSettings, getDisplayLoadCounterSetting, setLocation, setViewOption } from './actions';

type Answer = object | ApiError;

/**
 * Answers go by the index of the request: the first request gets the first answer. One beyond the
 * list gets a 200 with an empty object, which still counts as settings. An ApiError passes through
 * as the failure it is.
 */
const setUp = (...answers: Answer[]) => {
  const { store, requests } = createTestStore([loadSearchSettings, toast], (_, index) => {
    const answer = answers[index] ?? {};
    return of(answer instanceof ApiError ? answer : new ApiResponseSuccess(200, answer));
  });
  return { store, requests, state: () => store.getState().loadSearchSettings };
};

const dallas: LoadLocation = { type: LocationType.CITY, city: 'Dallas', states: ['TX'] };
const point = { latitude: 32.7, longitude: -96.8 };
const place = { city: 'Dallas', state: 'TX' };

test.each<[string, LoadSearchSettings, LoadLocation | undefined]>([
  ['a city', { homeLocationType: LocationType.CITY, homeAddress: place }, dallas],
  [
    'a zip code',
    { homeLocationType: LocationType.ZIP, homeAddress: { ...place, zipCode: '75201' } },
    { ...dallas, type: LocationType.ZIP, zipCode: '75201' },
  ],
  [
    'a position as this app writes it',
    { homeLocationType: LocationType.GEOLOCATION, homeAddress: {}, homeGeolocation: { ...point, ...place } },
    { ...dallas, ...point, type: LocationType.GEOLOCATION },
  ],
  [
    'a position with its address beside it',
    { homeLocationType: LocationType.GEOLOCATION, homeAddress: place, homeGeolocation: point },
    { ...dallas, ...point, type: LocationType.GEOLOCATION },
  ],
  ['nothing', { homeLocationType: LocationType.CITY }, undefined],
])('home may be %s', (_, settings, home) => {
  const { store, state } = setUp(settings);
  store.dispatch(fetchSettings());
  expect(state().homeLocation).toEqual(home);
});

test('views that a page does not offer fall back; the company search keeps its own', () => {
  const { store, requests, state } = setUp({
    webUiLayout: ViewField.Map,
    webBrokerUiLayout: ViewField.Map,
    appUiLayout: ViewField.List,
  });
  // The reducer takes this view at once although no request goes out, which is why MapView is
  // still there after the fetch below.
  store.dispatch(setViewOption(MapView, WebViewPages.CompanySearch));
  expect(requests).toHaveLength(0);
  store.dispatch(fetchSettings());
  // The broker page has no map and the app's results have no list, so these two fall back to
  // ListView and CardView. The map is offered for finding loads and stays.
  expect(state()).toMatchObject({
    viewOption: { findLoads: MapView, brokerLoads: ListView, companySearch: MapView },
    appViewOption: CardView,
  });
});

test('a user without settings gets the ones of the phone', () => {
  // The 404 answers the fetch; the request that creates the settings is the second one and gets
  // the default empty answer.
  const { store, requests, state } = setUp(new ApiError(404));
  store.dispatch(fetchSettings());
  expect(requests[1]).toMatchObject({ verb: 'POST' });
  // These are the views and the version of the initial state. No home is set, so none is sent.
  expect(requests[1]?.data).toEqual({
    uiVersion: 3,
    webUiLayout: 'List',
    webAvailabilityUiLayout: 'Card',
    webMyLoadsUiLayout: 'Card',
    webBrokerUiLayout: 'List',
  });
  expect(state().hasSettings).toBe(true);
});

test('a home is saved over settings that the app did not know of', () => {
  const exists = new ApiError(409, ApiErrorCode.LOAD_SEARCH_SETTINGS_ALREADY_EXIST);
  const { store, requests, state } = setUp(exists, {
    homeLocationType: LocationType.CITY,
    homeAddress: place,
  });
  store.dispatch(setLocation(dallas));
  // The slice starts with hasSettings false, hence the POST. The 409 with its code makes save$
  // call again with true, which gives the PATCH.
  expect(requests.map(({ verb }) => verb)).toEqual(['POST', 'PATCH']);
  expect(state().homeLocation).toEqual(dallas);
});

test('a refused home is told to the user', () => {
  const { store, state } = setUp(new ApiError(400));
  store.dispatch(setLocation(dallas));
  // A failure brings an error in place of settings, so nothing is applied to the slice.
  expect(state().homeLocation).toBeUndefined();
  expect(store.getState().toast.messageToDisplay).toBe('Unable to save');
});

test('the service decides whether the button counts', () => {
  const { store, state } = setUp({ value: true }, new ApiError(500));
  store.dispatch(getDisplayLoadCounterSetting());
  store.dispatch(getDisplayLoadCounterSetting());
  // The second answer fails, and the value of the first one stays.
  expect(state().shouldDisplayLoadCounter).toBe(true);
});
