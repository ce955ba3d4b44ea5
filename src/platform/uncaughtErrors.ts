/** Hears of errors that nobody caught. The app ends, if it has to, once the listener is done. */
export type OnUncaughtError = (hear: (error: unknown) => Promise<void>) => void;

export const onUncaughtError: OnUncaughtError = (hear) => {
  const handleAsBefore = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler(async (error, isFatal) => {
    await hear(error);
    handleAsBefore(error, isFatal);
  });
};
