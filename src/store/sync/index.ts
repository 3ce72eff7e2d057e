import { map } from 'rxjs';
import { loginUser } from '@/store/authentication/actions';
import { afterSignIn } from '@/store/authentication/afterSignIn';
import type { ActionOf } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { Epic, Feature } from '@/store/core/types';
import { fetchSavedSearches } from '@/store/loadSearch/stored/actions';
import {
  ErrorSignUpResponse,
  isEmailAlreadyExistsError,
  RECEIVE_REGISTRATION_RESPONSE,
  type receiveRegistrationResponse,
} from '@/store/registration/actions';
import { fetchAlertSettings, fetchUserSettings } from '@/store/settings/actions';
import { fetchUser, fetchUserAlerts } from '@/store/user/actions';
import { fetchTrucks } from '@/store/trucks/actions';
import { loadUpdateEpics } from './loadUpdates';
import { createMapResultsEpic } from './mapResults';
import { createNearbyRequestEpic } from './nearbyRequest';

const fetchUserData = afterSignIn(() => [
  fetchUserSettings(),
  fetchTrucks(),
  fetchUser(true),
  fetchUserAlerts(),
  fetchAlertSettings(),
  fetchSavedSearches(),
]);

const signInAfterRegistration: Epic = action$ =>
  action$.pipe(
    ofType<ActionOf<typeof receiveRegistrationResponse>>(RECEIVE_REGISTRATION_RESPONSE),
    map(({ registrationRequest: { email, password }, registrationResponse }) =>
      registrationResponse.success
        ? loginUser(email, password)
        : ErrorSignUpResponse(isEmailAlreadyExistsError(registrationResponse)),
    ),
  );

/** What follows in one slice from an action of another. A feature with its own wishes brings its own effects. */
export const sync: Feature = {
  effects: ({ standardApiService }) => [
    fetchUserData,
    ...loadUpdateEpics,
    signInAfterRegistration,
    createMapResultsEpic(standardApiService),
    createNearbyRequestEpic(standardApiService),
  ],
};
