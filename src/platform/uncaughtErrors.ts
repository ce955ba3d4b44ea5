/** Hears of errors that nobody caught. The app ends, if it has to, once the listener is done. */
export type OnUncaughtError = (hear: (error: unknown) => Promise<void>) => void;

export const onUncaughtError: OnUncaughtError = (hear) => {
  const handleAsBefore = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler(async (error, isFatal) => {
    // A report that fails must not keep the app from ending.
    await hear(error).catch(() => undefined);
    handleAsBefore(error, isFatal);
  });
};
