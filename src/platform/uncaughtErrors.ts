/** Hands over what nobody caught, and lets the phone's own handler do the rest. */
export const listenForUncaughtErrors = (onError: (error: unknown) => void) => {
  const next = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    onError(error);
    next(error, isFatal);
  });
};
