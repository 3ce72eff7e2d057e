/*
 * Keeps the settings of each user and serves them by section. settingsOf makes the defaults and
 * hands out the object that the handlers then write to, so a change is seen by the next read only
 * because both get the same object. Most sections exist from the start, while truckLocator and
 * loadSearch may be absent, and reading or patching them then fails until they are stored. The
 * general settings are not kept here but put together from the user, the trucks and the switches
 * of the world for each request.
 */
import { AppThemeMethod } from '../../src/util/domain/application';
import { LocationType } from '../../src/util/domain/region';
import { VerificationPointsTask } from '../../src/util/domain/verification';
import type { User } from '../data/accounts';
import { badRequest, notFound, ServiceError } from '../http/errors';
import { type Fields, mergePatched, optionalText, selectFields } from '../http/fields';
import { get, jsonPatch, mergePatch, post, put, type Route } from '../http/router';
import { setTaskDone } from '../verificationTasks';
import { dataOf } from '../world';
import { trucksOf } from './trucks';

const EMAIL_NOT_VERIFIED = 4;
const LOAD_SEARCH_SETTINGS_EXIST = 12;

type Settings = {
  theme: { mainTheme: string };
  routes: Fields;
  routesUi: Fields;
  rateCheck: Fields;
  /** Absent until the app first stores them. */
  truckLocator?: Fields;
  /**
   * Users with a history have this from the start, so a first post from them is already a
   * conflict.
   */
  loadSearch?: Fields;
};

const settingsOf = dataOf((user: User): Settings => ({
  theme: { mainTheme: AppThemeMethod.USER_LIGHT },
  routes: { mpg: 6.5 },
  routesUi: { iftaFuelTaxIsExpanded: false, tollsAreExpanded: true },
  rateCheck: { expansionLevel: 'CityToCity' },
  ...(user.hasHistory && {
    loadSearch: {
      homeLocationType: LocationType.CITY,
      homeAddress: { city: 'Dallas', state: 'TX', zipCode: '' },
      homeGeolocation: {},
      uiVersion: 3,
      appUiLayout: 'Card',
      webUiLayout: 'List',
      webMyLoadsUiLayout: 'Card',
      webAvailabilityUiLayout: 'Card',
      webBrokerUiLayout: 'List',
    },
  }),
}));

/**
 * One constant for all users: it goes out with the general settings, and no handler here changes
 * it.
 */
const truckTracking = { hash: 'c41f0a', intervalInSeconds: 300, distanceInMeters: 500, isEnabled: true };

/** Stored under a name in Settings: a patch of what is not there yet is a 404. */
const patchStored = (user: User, name: 'truckLocator' | 'loadSearch', changes: Fields) => {
  const settings = settingsOf(user);
  const stored = settings[name];
  if (!stored) throw notFound('These settings are not stored yet.');
  // The merged result has to be written back under its name, as the section is replaced and not
  // changed in place.
  return (settings[name] = mergePatched(stored, changes));
};

/**
 * Reading is a patch without changes, which gives an absent section the same 404 as a real patch.
 */
const stored = (user: User, name: 'truckLocator' | 'loadSearch') => patchStored(user, name, {});

export const settings: Route[] = [
  get('/settings', ({ world, user, query }) => {
    const fields = optionalText(query, 'fields');
    // Only a request that names hasCompany needs a confirmed address; without "fields" the
    // question does not arise.
    if (fields?.includes('hasCompany') && !user.isEmailVerified) {
      throw new ServiceError(403, EMAIL_NOT_VERIFIED, 'Confirm your e-mail address first.');
    }
    const all = {
      hasCompany: user.company !== undefined,
      hasTruck: trucksOf(user).length > 0,
      emailIsValidated: user.isEmailVerified,
      liveLoadRefreshInterval: world.switches.liveLoadRefreshInterval,
      isSearchAlertsActive: world.switches.isSearchAlertsActive,
      searchAlertIntervalInSeconds: world.switches.searchAlertIntervalInSeconds,
      mq: { truckTracking },
      locationservices: { status: 'NotDetermined' },
    };
    // The whole answer is built first and cut down to the asked fields afterwards.
    return selectFields(all, fields);
  }),
  get('/settings/self/byname/:name', ({ world, params }) => {
    const name = params.name ?? '';
    if (!(name in world.switches.named)) throw notFound(`There is no setting "${name}".`);
    return { value: world.switches.named[name] };
  }),

  get('/settings/theme', ({ user }) => settingsOf(user).theme),
  mergePatch('/settings/theme', ({ user, body }) => {
    // Comparing with the known values also turns away a missing theme or one that is not text.
    // Only mainTheme is kept, whatever else the body holds.
    const theme = Object.values(AppThemeMethod).find(method => method === body.mainTheme);
    if (!theme) throw badRequest('This theme is not known.');
    return (settingsOf(user).theme = { mainTheme: theme });
  }),

  get('/settings/routes', ({ user }) => settingsOf(user).routes),
  mergePatch('/settings/routes', ({ user, body }) => {
    const own = settingsOf(user);
    // It is the presence of mpg that completes the task, not its value; a patch of other route
    // settings leaves the task alone.
    if ('mpg' in body) setTaskDone(user, VerificationPointsTask.MPG);
    return (own.routes = mergePatched(own.routes, body));
  }),
  get('/settings/routes/UiSettings', ({ user }) => settingsOf(user).routesUi),
  mergePatch('/settings/routes/UiSettings', ({ user, body }) => {
    const own = settingsOf(user);
    return (own.routesUi = mergePatched(own.routesUi, body));
  }),

  get('/settings/ratecheck', ({ user }) => settingsOf(user).rateCheck),
  put('/settings/ratecheck', ({ user, body }) => (settingsOf(user).rateCheck = body)),

  get('/settings/trucklocator', ({ user }) => stored(user, 'truckLocator')),
  put('/settings/trucklocator', ({ user, body }) => (settingsOf(user).truckLocator = body)),
  mergePatch('/settings/trucklocator', ({ user, body }) => patchStored(user, 'truckLocator', body)),

  get('/settings/loadsearch', ({ user }) => stored(user, 'loadSearch')),
  post('/settings/loadsearch', ({ user, body }) => {
    const own = settingsOf(user);
    // A post only creates. Even an empty object counts as stored, so after one successful post the
    // changes have to come as patches.
    if (own.loadSearch)
      throw new ServiceError(409, LOAD_SEARCH_SETTINGS_EXIST, 'These settings exist already.');
    return (own.loadSearch = body);
  }),
  mergePatch('/settings/loadsearch', ({ user, body }) => patchStored(user, 'loadSearch', body)),
  // An address replaces the old one whole, where a merge would keep its old zip code.
  jsonPatch('/settings/loadsearch', ({ user, body }) => {
    // stored() throws before anything is written, so this patch cannot create the settings. Fields
    // that the body does not name stay as they were.
    const settings = { ...stored(user, 'loadSearch'), ...body };
    return (settingsOf(user).loadSearch = settings);
  }),
];
