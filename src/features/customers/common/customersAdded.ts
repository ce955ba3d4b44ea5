import { useEffect, useEffectEvent } from 'react';

const listeners = new Set<() => void>();

/** Tells the lists that stand below the import, also when it has been left before its answer came. */
export function announceCustomersAdded() {
  for (const listener of listeners) listener();
}

export function useOnCustomersAdded(action: () => void) {
  const run = useEffectEvent(action);
  useEffect(() => {
    const listener = () => run();
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, []);
}
