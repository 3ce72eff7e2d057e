import { requireOptionalNativeModule } from 'expo';
import type { LocationListener } from './locationListener.types';

/** Absent from builds without the native part. */
export const locationListener: LocationListener | null =
  requireOptionalNativeModule<LocationListener>('LocationListenerBridge');
