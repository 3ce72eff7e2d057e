import type { SecureStore } from './secureStore.types';

/** A browser has no safe place: what is kept ends with the tab, and passwords are never kept. */
const store = () => window.sessionStorage;

type Renewal = { key: string; old: string; value: string };

/** A duplicated tab starts with a copy. What one of the two renews is no longer good for the other. */
const copies =
  typeof window !== 'undefined' && 'BroadcastChannel' in window
    ? new BroadcastChannel('renewed-secrets')
    : undefined;
if (copies) {
  copies.onmessage = ({ data: { key, old, value } }: MessageEvent<Renewal>) => {
    if (store().getItem(key) === old) store().setItem(key, value);
  };
}

export const secureStore: SecureStore = {
  get: async key => store().getItem(key),
  set: async (key, value) => {
    const old = store().getItem(key);
    store().setItem(key, value);
    if (old) copies?.postMessage({ key, old, value } satisfies Renewal);
  },
  remove: async key => store().removeItem(key),
  keepsPasswords: false,
};
