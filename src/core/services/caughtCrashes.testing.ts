import { onCaughtCrash } from './caughtCrashes';

const crashes: unknown[] = [];
onCaughtCrash((error) => crashes.push(error));

/** Returns the crashes that were caught since the last call. A test that leaves a crash unchecked fails. */
export const takeCaughtCrashes = () => crashes.splice(0);
