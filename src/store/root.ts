import type { Feature } from './core/types';
import { imageCache } from './imageCache';

/** Every feature of the store, one line each. For one action, the effects of an earlier feature speak first. */
export const features: readonly Feature[] = [imageCache];
