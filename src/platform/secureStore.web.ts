import type { SecureStore } from './secureStore.types';

/** A browser has no safe place: what is kept ends with the tab, and passwords are never kept. */
const store = () => window.sessionStorage;

export const secureStore: SecureStore = {
  get: async key => store().getItem(key),
  set: async (key, value) => store().setItem(key, value),
  remove: async key => store().removeItem(key),
  keepsPasswords: false,
};
