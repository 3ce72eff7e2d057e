import AsyncStorage from '@react-native-async-storage/async-storage';
import { nativeParameters } from './nativeParameters';

const KEY = 'DeviceId';
let deviceId = '';

const createId = () =>
  'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () => Math.floor(Math.random() * 16).toString(16));

/** Reads this installation's id, or makes one. Awaited before the app's modules load, since they read it at once. */
export const prepareDeviceId = async () => {
  const stored = await AsyncStorage.getItem(KEY).catch(() => null);
  deviceId = stored ?? nativeParameters?.deviceId ?? createId();
  if (!stored) await AsyncStorage.setItem(KEY, deviceId).catch(() => undefined);
};

export const getDeviceId = () => deviceId;
