/*
 * A browser has no native tracker, so callers must cope with null.
 */
import type { LocationListener } from './locationListener.types';

export const locationListener: LocationListener | null = null;
