type Listener = (error: unknown) => void;

const listeners: Listener[] = [];

/** Hears of the crashes that an error boundary has kept from ending the app. */
export function onCaughtCrash(listener: Listener) {
  listeners.push(listener);
}

export function reportCaughtCrash(error: unknown) {
  for (const listener of listeners) listener(error);
}
