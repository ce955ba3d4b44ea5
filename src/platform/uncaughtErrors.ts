/** Calls the listener for errors that nobody caught. A fatal error ends the app after the listener has finished. */
export type OnUncaughtError = (listener: (error: unknown) => Promise<void>) => void;

export const onUncaughtError: OnUncaughtError = (listener) => {
  const handleAsBefore = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler(async (error, isFatal) => {
    // A failed report must not keep the app from ending.
    await listener(error).catch(() => undefined);
    handleAsBefore(error, isFatal);
  });
};
