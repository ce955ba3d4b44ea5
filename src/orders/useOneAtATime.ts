import { useState } from 'react';

/** Tasks that must not overlap: while one runs, another doesn't start and answers undefined. */
export function useOneAtATime<Name extends string>() {
  const [task] = useState({ isRunning: false });
  const [running, setRunning] = useState<Name | null>(null);

  async function runAlone<T>(name: Name, run: () => Promise<T>): Promise<T | undefined> {
    if (task.isRunning) return undefined;
    task.isRunning = true;
    setRunning(name);
    try {
      return await run();
    } finally {
      task.isRunning = false;
      setRunning(null);
    }
  }
  return { running, runAlone };
}
