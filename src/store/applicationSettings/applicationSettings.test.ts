/*
 * Runs the applicationSettings feature in a test store with canned service answers and checks the
 * state together with the requests sent. It covers the hash check for device settings, the theme
 * from the service and from storage, the prompts, and what a sign-out leaves. The answers arrive
 * synchronously, so a test waits only where storage is involved.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { of } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import { resetAppState } from '@/store/core/reset';
import { createTestStore } from '@/store/testStore';
import { AppTheme, AppThemeMethod } from '@/util/domain/application';
import { applicationSettings } from '.';
import {
  applicationSettingsShouldRefresh,
  applicationStateChanged,
  disclaimerAccepted,
  getTheme,
  setIOSLocationPromptDismissSettings,
  updateAppThemeMethod,
  updatePromptsState,
} from './actions';

const setUp = (...answers: ApiResult[]) => {
  // Answers are handed out by the order of the requests; a request beyond them fails with 500.
  const { store, requests } = createTestStore([applicationSettings], (_request, index) =>
    of(answers[index] ?? new ApiError(500)),
  );
  return { store, requests, state: () => store.getState().applicationSettings };
};

const tracking = (hash: string, interval?: number) =>
  new ApiResponseSuccess(200, { mq: { truckTracking: { hash, interval } } });

/**
 * Lists the field queries sent, which tell a hash check from a full fetch.
 */
const asked = (requests: { data?: unknown }[]) =>
  requests.map(({ data }) => (data as { fields: string }).fields);
const WHOLE = 'mq{truckTracking}';
const HASH = 'mq{truckTracking{hash}}';

// Each row starts with hash 'a' held and gives the answers to the second refresh, the queries it
// sends, and the hash and didLoadSettings left. With 'b' answered, the hash query is followed by a
// full one and 'b' is held.
test.each<[string, ApiResult[], string[], string | undefined, boolean]>([
  ['a matching hash keeps what is held', [tracking('a')], [HASH], 'a', true],
  ['another hash fetches the whole', [tracking('b'), tracking('b')], [HASH, WHOLE], 'b', true],
  ['a failed check keeps what is held', [new ApiError(500)], [HASH], 'a', true],
  ['a failed fetch drops it', [tracking('b'), new ApiError(500)], [HASH, WHOLE], undefined, false],
])('device settings: %s', (_name, answers, requested, hash, isLoaded) => {
  const { store, requests, state } = setUp(tracking('a'), ...answers);
  // Nothing is held yet, so the first refresh asks for the whole; the second can then begin with
  // the hash.
  store.dispatch(applicationSettingsShouldRefresh());
  store.dispatch(applicationSettingsShouldRefresh());
  expect(asked(requests)).toEqual([WHOLE, ...requested]);
  expect(state().mqSettings?.truckTracking?.hash).toBe(hash);
  expect(state().didLoadSettings).toBe(isLoaded);
});

// OS names neither light nor dark, so the theme stays as it was, here the initial Light; 'purple'
// is unknown and changes neither method nor theme.
test.each([
  [AppThemeMethod.OS_DARK, AppThemeMethod.OS_DARK, AppTheme.Dark],
  [AppThemeMethod.USER_LIGHT, AppThemeMethod.USER_LIGHT, AppTheme.Light],
  [AppThemeMethod.OS, AppThemeMethod.OS, AppTheme.Light],
  ['purple', AppThemeMethod.USER_LIGHT, AppTheme.Light],
])('the stored theme %s is taken over', (mainTheme, selectedThemeMethod, theme) => {
  const { store, state } = setUp(new ApiResponseSuccess(200, { mainTheme }));
  store.dispatch(getTheme());
  expect(state()).toMatchObject({ selectedThemeMethod, theme, isThemeLoaded: true });
});

test('a stored theme that this version does not know is dropped', async () => {
  const fields = { theme: 'sepia', selectedThemeMethod: 'sunset', didAcceptDisclaimer: true };
  // Written before the store is made, so that restoring finds it.
  await AsyncStorage.setItem('applicationSettings', JSON.stringify({ version: 0, fields }));
  const { store, persistor } = createTestStore([applicationSettings]);
  await persistor.restored;
  expect(store.getState().applicationSettings).toMatchObject({
    theme: AppTheme.Light,
    selectedThemeMethod: AppThemeMethod.USER_LIGHT,
    didAcceptDisclaimer: true,
  });
});

test('a theme that cannot be read leaves the present one, a chosen one is sent', () => {
  // No answers are given, so both the PATCH and the fetch fail with 500.
  const { store, requests, state } = setUp();
  store.dispatch(updateAppThemeMethod(AppThemeMethod.USER_DARK));
  store.dispatch(getTheme());
  expect(requests[0]).toMatchObject({ verb: 'PATCH', data: { mainTheme: AppThemeMethod.USER_DARK } });
  expect(state()).toMatchObject({ selectedThemeMethod: AppThemeMethod.USER_DARK, isThemeLoaded: true });
});

test('prompts change field by field, and a sign-out leaves all as it is', () => {
  const { store, state } = setUp();
  store.dispatch(disclaimerAccepted());
  store.dispatch(updatePromptsState({ afterCallPrompt: false }));
  store.dispatch(setIOSLocationPromptDismissSettings({ mostRecentLocationPrompt: 2 }));
  store.dispatch(applicationStateChanged('background'));
  const settings = state();
  expect(settings).toMatchObject({
    didAcceptDisclaimer: true,
    isApplicationActive: false,
    prompts: { afterCallPrompt: false, fuelAdvancePrompt: true },
    locationPrompt: { mostRecentLocationPrompt: 2, isPrompt3Disabled: false },
  });
  store.dispatch(resetAppState());
  // toBe asks for the very same object: the feature's afterSignOut hands the current state
  // through.
  expect(state()).toBe(settings);
});
