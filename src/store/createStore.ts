/*
 * Wires the features into a running store: queue groups, reducers, effects and persistence. The
 * queue stands before the effects, so it meets each dispatched action first. Persistence comes
 * last because it reads the slices from the finished store.
 */
import { applyMiddleware, createStore, type Store } from 'redux';
import { concatMap, from, map } from 'rxjs';
import { type Connections, createServices } from '@/network/services';
import { ReduxAsyncQueue } from './core/asyncQueue';
import { createEpicMiddleware } from './core/epicMiddleware';
import type { Feature } from './core/feature';
import { createPersistor, type Persistor } from './core/persistence';
import { resetAppState } from './core/reset';
import { createRootReducer } from './core/rootReducer';
import { StorePersistor } from './core/storePersistor';
import { ofType } from './core/streams';
import type { AppAction, Epic, RootState } from './core/types';
import { features as allFeatures } from './root';

type ApplicationStore = { store: Store<RootState, AppAction>; persistor: Persistor };

/** The sign-out paused persistence; the fresh state now takes the place of what the old user left. */
const resumePersistence: Epic = action$ =>
  action$.pipe(
    ofType(resetAppState),
    concatMap(() => from(StorePersistor.flush().catch(() => undefined))),
    map(() => {
      // Resuming only after the flush keeps a write begun before the sign-out from landing on top
      // of the fresh state. A failed flush is swallowed above, since an error would end this
      // stream before it resumes.
      StorePersistor.resume();
      return { type: 'RESUME_STORE_PERSISTENCE' };
    }),
  );

export const createApplicationStore = (
  connections: Connections,
  features: readonly Feature[] = allFeatures,
): ApplicationStore => {
  const asyncQueue = new ReduxAsyncQueue();
  // The second argument of `forEach` is the `this` that the method is called with.
  for (const { queueGroups = [] } of features)
    queueGroups.forEach(asyncQueue.addBlockingQueueGroup, asyncQueue);

  const services = createServices(connections);
  const effects = createEpicMiddleware();
  const store = createStore(
    createRootReducer(features),
    applyMiddleware(asyncQueue.asyncQueueMiddleware, effects.middleware),
  );
  effects.run([...features.flatMap(feature => feature.effects?.(services) ?? []), resumePersistence]);

  const persistor = createPersistor(
    store,
    features.flatMap(({ persist = [] }) => persist),
  );
  // May follow `effects.run`, as `resumePersistence` looks the persistor up only when a sign-out
  // arrives.
  StorePersistor.connect(persistor);
  return { store, persistor };
};
