import { action } from '@/store/core/actions';

/** How long a toast stands there, in milliseconds. */
export const TOAST_DURATION = 2000;

/** A toast shows once for each identifier: pass the time in milliseconds, or whatever changes with the request. */
export const displayToast = action('DISPLAY_TOAST', (message: string, uniqueIdentifier: number) => ({
  message,
  uniqueIdentifier,
}));
