import { onCaughtCrash } from './caughtCrashes';

const crashes: unknown[] = [];
onCaughtCrash((error) => crashes.push(error));

/** The crashes that were caught since it was last asked. A test that leaves one untaken fails. */
export const takeCaughtCrashes = () => crashes.splice(0);
