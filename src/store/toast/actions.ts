export const DISPLAY_TOAST = 'DISPLAY_TOAST';

/** A toast shows once for each identifier: pass the time in milliseconds, or whatever changes with the request. */
export const displayToast = (message: string, uniqueIdentifier: number) => ({
  type: DISPLAY_TOAST,
  message,
  uniqueIdentifier,
});
