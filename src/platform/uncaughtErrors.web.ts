/** Hands over what nobody caught. */
export const listenForUncaughtErrors = (onError: (error: unknown) => void) => {
  // Some error events carry no error object; then the message text is passed on.
  window.addEventListener('error', ({ error, message }) => onError(error ?? message));
  window.addEventListener('unhandledrejection', ({ reason }) => onError(reason));
};
