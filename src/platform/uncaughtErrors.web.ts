import type { OnUncaughtError } from './uncaughtErrors';

export const onUncaughtError: OnUncaughtError = (listener) => {
  window.addEventListener('error', ({ error }) => void listener(error));
  window.addEventListener('unhandledrejection', ({ reason }) => void listener(reason));
};
