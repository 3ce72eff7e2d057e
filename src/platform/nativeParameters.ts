import { requireOptionalNativeModule } from 'expo';
import type { NativeParameters } from './nativeParameters.types';

/** Absent from builds that follow no earlier version of the app. */
export const nativeParameters: NativeParameters | null =
  requireOptionalNativeModule<NativeParameters>('NativeParameters');
