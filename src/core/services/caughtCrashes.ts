import { signal } from '@/core/helpers/signal';

const crashCaught = signal<unknown>();

/** Calls the listener for each crash that an error boundary has caught. */
export const onCaughtCrash = crashCaught.listen;
export const reportCaughtCrash = crashCaught.tell;
