/*
 * A page has no native parameters, so callers must cope with null.
 */
import type { NativeParameters } from './nativeParameters.types';

export const nativeParameters: NativeParameters | null = null;
