/*
 * Builds a store for tests around a facade that records requests, and returns these together with
 * the actions that went through.
 */
import { ignoreElements, tap } from 'rxjs';
import { createRecordingFacade, type TestAnswer } from '@/network/recordingFacade';
import type { Services } from '@/network/services';
import type { Feature } from './core/feature';
import type { AppAction } from './core/types';
import { createApplicationStore } from './createStore';

/** For tests: the real store with only these features, over a service that `answer` plays. */
export const createTestStore = (
  features: readonly Feature[],
  answer?: TestAnswer,
  others?: Partial<Services>,
) => {
  const { facade, requests } = createRecordingFacade(answer);
  const actions: AppAction[] = [];
  // Notes each action and emits nothing: without ignoreElements the epic would send every action
  // out again, endlessly.
  const recorder: Feature = {
    effects: () => [
      action$ =>
        action$.pipe(
          tap(action => actions.push(action)),
          ignoreElements(),
        ),
    ],
  };
  // The entries of others come last and replace the defaults; a service that is neither here nor
  // there is undefined, despite the cast.
  const services = {
    standardApiService: facade,
    rawApiService: facade,
    isLiveOrBeta: false,
    ...others,
  } as Services;
  const { store, persistor } = createApplicationStore(services, [recorder, ...features]);
  return { store, persistor, requests, actions };
};
