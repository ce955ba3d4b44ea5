import type { IsOnline } from './connectivity';

const ANSWER_WITHIN_MS = 3000;

/** A browser knows only whether there is a network, so also check that a server can be reached. */
export const isOnline: IsOnline = async () => {
  if (!navigator.onLine) return false;
  try {
    await fetch('/', { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(ANSWER_WITHIN_MS) });
    return true;
  } catch (error) {
    return (error as Error).name === 'TimeoutError';
  }
};
