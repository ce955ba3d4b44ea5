import { useRef, useState } from 'react';
import { isRefusal, mayHaveBeenDone } from '@/core/api/failures';
import * as signInApi from '@/core/api/signInApi';
import { getMinutesAndSeconds } from '@/core/helpers/dateTexts';
import { useCountdown } from '@/core/hooks/timers';

export const RESEND_AFTER_MS = 60_000;
const REFUSED = 401;

/**
 * Checks the one-time code that was sent to the retailer, and counts down to when a new code may be
 * requested.
 */
export function useOneTimeCode(sentAt?: () => number) {
  const [end, setEnd] = useState(() => (sentAt ? sentAt() + RESEND_AFTER_MS : null));
  const secondsLeft = useCountdown(end);
  const usedUp = useRef<string>(null);

  /** To be called when a new code is sent: the countdown starts again. */
  function renew() {
    usedUp.current = null;
    setEnd(Date.now() + RESEND_AFTER_MS);
  }

  /**
   * Signs in with the code. A code works only once. If the answer to that one use got lost, the server
   * refuses the code although it is correct, so a new code may be requested at once.
   */
  async function check(phone_number: string, otp: string) {
    const answer = await signInApi.signUp('POST', { phone_number, role: 'RETAILER', otp });
    const isRefused = !answer.ok && isRefusal(answer.failure, REFUSED);
    const isWrong = isRefused && otp !== usedUp.current;
    const isUsedUp = answer.ok || mayHaveBeenDone(answer.failure);
    if (isUsedUp) usedUp.current = otp;
    if (isRefused && !isWrong) setEnd(null);
    return { answer, isRefused, isWrong, isUsedUp };
  }

  return {
    /** Time until a new code may be requested, from "00:59" down to "00:00"; null once it may. */
    clock: secondsLeft > 0 ? getMinutesAndSeconds(secondsLeft - 1) : null,
    renew,
    check,
  };
}
