import type { Persistor } from './persistence';

let persistor: Persistor | undefined;

/** The running store's persistence, for code that must not import the store itself. */
export const StorePersistor = {
  connect(current: Persistor) {
    persistor = current;
  },
  pause: () => persistor?.pause(),
  resume: () => persistor?.resume(),
  flush: async () => persistor?.flush(),
  purge: async () => persistor?.purge(),
};
