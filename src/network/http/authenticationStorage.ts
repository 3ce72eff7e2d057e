/*
 * Keeps the refresh token, the last credentials and other texts on the device. `storeOf` sends the
 * refresh token to the secure store and other keys to the plain one, while credentials use the
 * secure store directly. All steps on the secure store share one queue. Reads, writes and
 * deletions by key report failure as a value, whereas saving or clearing credentials rejects.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { defer, map, type Observable } from 'rxjs';
import { secureStore } from '@/platform/secureStore';
import { StorageKey } from '@/util/domain/application';

type ReadResult = { success: true; data?: string } | { success: false; error: unknown };

type StoredCredentials = { success: true; username: string; password: string } | { success: false };

const CREDENTIALS_KEY = 'Credentials';

let lastSecureStep: Promise<unknown> = Promise.resolve();

/** One after the other: a token being written must not come back after the sign-out that deletes it. */
const inOrder = <T>(step: () => Promise<T>): Promise<T> => {
  // A step must not wait for another `inOrder` call, which could only start after the step itself
  // has ended. That is why the steps below use the two stores directly.
  const result = lastSecureStep.then(step);
  // The caller sees a failure through `result`; the queue continues from a promise that never
  // rejects, so one failed step does not stop those behind it.
  lastSecureStep = result.catch(() => undefined);
  return result;
};

type TextStore = {
  get: (key: string) => Promise<string | null>;
  set: (key: string, value: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
};

const plainStore: TextStore = {
  get: key => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: key => AsyncStorage.removeItem(key),
};

/** Earlier versions kept the refresh token in the plain store; it moves over when first read. */
const tokenStore: TextStore = {
  get: key =>
    inOrder(async () => {
      const stored = await secureStore.get(key);
      // An empty string counts as no token and leads on to the plain store, as null does.
      if (stored) return stored;
      const old = await plainStore.get(key);
      if (old) {
        // Written before the old copy is removed: if the secure store fails, the token is still in
        // the plain one for the next attempt.
        await secureStore.set(key, old);
        await plainStore.remove(key);
      }
      return old;
    }),
  set: (key, value) =>
    inOrder(async () => {
      // A leftover plain copy would be picked up by `get` once the secure one is gone, so each
      // write removes it too.
      await secureStore.set(key, value);
      await plainStore.remove(key);
    }),
  remove: key =>
    inOrder(async () => {
      // Both places have to be emptied, or the next `get` would move an old plain copy back into
      // the secure store.
      await Promise.all([secureStore.remove(key), plainStore.remove(key)]);
    }),
};

const storeOf = (key: string) => (key === StorageKey.RefreshToken ? tokenStore : plainStore);

/**
 * Failures turn into false and their reason is dropped, so callers have to look at the value.
 */
const succeeds = (work: Promise<unknown>) =>
  work.then(
    () => true,
    () => false,
  );

export const retrieveData = async (key: string): Promise<ReadResult> => {
  try {
    // A missing key and an empty text both give success without `data`; success alone does not
    // mean that something was found.
    return { success: true, data: (await storeOf(key).get(key)) || undefined };
  } catch (error) {
    return { success: false, error };
  }
};
export const saveData = (key: string, text: string) => succeeds(storeOf(key).set(key, text));
export const deleteData = (key: string) => succeeds(storeOf(key).remove(key));

/**
 * `defer` puts off the work until someone subscribes, and each subscription runs it anew.
 */
export const retrieveData$ = (key: string) => defer(() => retrieveData(key));
export const saveData$ = (key: string, text: string) => defer(() => saveData(key, text));
export const deleteData$ = (key: string) => defer(() => deleteData(key));

/** Whoever asks checks what comes: it may have been written by another version. */
export const retrieveObject$ = (key: string): Observable<unknown> =>
  retrieveData$(key).pipe(
    map(result => (result.success && result.data ? (JSON.parse(result.data) as unknown) : undefined)),
  );
export const saveObject$ = (key: string, value: unknown) => saveData$(key, JSON.stringify(value));

/**
 * The parsed text could be any JSON, so the shape is checked; an empty username or password makes
 * the pair count as none.
 */
const isCredentials = (value: unknown): value is { username: string; password: string } =>
  typeof value === 'object' &&
  value !== null &&
  'username' in value &&
  'password' in value &&
  [value.username, value.password].every(text => typeof text === 'string' && text !== '');

/** E-mail and password of the last password sign-in. */
export const Credentials = {
  /** False where passwords are never kept: in the browser. */
  save: async (username: string, password: string) => {
    if (!secureStore.keepsPasswords) return false;
    // Awaited, so that true means the secure store has accepted the pair.
    await inOrder(() => secureStore.set(CREDENTIALS_KEY, JSON.stringify({ username, password })));
    return true;
  },
  retrieve: async (): Promise<StoredCredentials> => {
    // Unreadable ones are as good as none: whoever waits for them has to sign in again.
    const stored = await inOrder(() => secureStore.get(CREDENTIALS_KEY))
      .then(text => (text ? (JSON.parse(text) as unknown) : undefined))
      .catch(() => undefined);
    return isCredentials(stored)
      ? { success: true, username: stored.username, password: stored.password }
      : { success: false };
  },
  clear: () => inOrder(() => secureStore.remove(CREDENTIALS_KEY)),
};

export const UserAuthenticationStorage = {
  saveToken$: (refreshToken: string) => saveData$(StorageKey.RefreshToken, refreshToken),
  retrieveToken$: () => retrieveData$(StorageKey.RefreshToken),
  clearToken$: () => deleteData$(StorageKey.RefreshToken),
  saveCredentials$: (username: string, password: string) => defer(() => Credentials.save(username, password)),
  retrieveCredentials$: () => defer(() => Credentials.retrieve()),
  clearCredentials$: () => defer(() => Credentials.clear()),
};

export type AuthenticationStorage = typeof UserAuthenticationStorage;
