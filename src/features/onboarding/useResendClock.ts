import { useState } from 'react';
import { useCountdown } from '@/core/hooks/timers';

const RESEND_AFTER_MS = 60_000;

/** The time until the retailer may ask for another code, from "00:59" down to "00:00"; null when it has come. */
export function useResendClock(startsAtOnce = false) {
  const inAMinute = () => Date.now() + RESEND_AFTER_MS;
  const [end, setEnd] = useState(() => (startsAtOnce ? inAMinute() : null));
  const secondsLeft = useCountdown(end);
  const clock = secondsLeft > 0 ? `00:${String(secondsLeft - 1).padStart(2, '0')}` : null;
  return { clock, restart: () => setEnd(inAMinute()), stop: () => setEnd(null) };
}
