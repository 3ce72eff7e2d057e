import type { SecureStore } from './secureStore.types';

/** For tests: what the phone keeps safe, in plain sight. */
export const secrets = new Map<string, string>();

export const secureStore: SecureStore = {
  get: async key => secrets.get(key) ?? null,
  set: async (key, value) => void secrets.set(key, value),
  remove: async key => void secrets.delete(key),
  keepsPasswords: true,
};
