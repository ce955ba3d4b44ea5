import { useState } from 'react';

/**
 * Runs tasks that must not overlap. While one runs, another doesn't start, and its promise resolves to
 * undefined.
 */
export function useOneAtATime<Name extends string>() {
  const [running, setRunning] = useState<Name | null>(null);
  const [runAlone] = useState(() => oneAtATime<Name>(setRunning));
  return { running, runAlone };
}

function oneAtATime<Name extends string>(setRunning: (name: Name | null) => void) {
  let isRunning = false;
  return async function runAlone<T>(name: Name, task: () => Promise<T>): Promise<T | undefined> {
    if (isRunning) return undefined;
    isRunning = true;
    setRunning(name);
    try {
      return await task();
    } finally {
      isRunning = false;
      setRunning(null);
    }
  };
}
