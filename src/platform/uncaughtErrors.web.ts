import type { OnUncaughtError } from './uncaughtErrors';

export const onUncaughtError: OnUncaughtError = (hear) => {
  window.addEventListener('error', ({ error }) => void hear(error));
  window.addEventListener('unhandledrejection', ({ reason }) => void hear(reason));
};
