import { action } from '@/store/core/actions';

export const hubConnected = action('HUB_CONNECTED');

/** A screen with live data came to the front: from now on a lost connection is brought back. */
export const liveScreenShown = action('LIVE_SCREEN_SHOWN');
export const liveScreenLeft = action('LIVE_SCREEN_LEFT');
