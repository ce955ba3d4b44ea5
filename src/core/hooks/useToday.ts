import { useState } from 'react';
import { useRepeating } from './timers';

const SECOND_MS = 1000;

/** A time of the current day. It changes only after midnight, even if the phone has slept through it. */
export function useToday(): Date {
  const [today, setToday] = useState(() => new Date());
  useRepeating(() => {
    const now = new Date();
    setToday((last) => (last.toDateString() === now.toDateString() ? last : now));
  }, SECOND_MS);
  return today;
}
