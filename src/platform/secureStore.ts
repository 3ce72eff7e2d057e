/*
 * Keeps secrets in the phone's secure storage. Reading, writing and removing share the same
 * options, because an entry is found only under the keychainService it was written with.
 */
import * as SecureStorage from 'expo-secure-store';
import type { SecureStore } from './secureStore.types';

const options: SecureStorage.SecureStoreOptions = {
  keychainService: 'com.trelvix.carrier.signin',
  keychainAccessible: SecureStorage.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

export const secureStore: SecureStore = {
  get: key => SecureStorage.getItemAsync(key, options),
  set: (key, value) => SecureStorage.setItemAsync(key, value, options),
  remove: key => SecureStorage.deleteItemAsync(key, options),
  keepsPasswords: true,
};
