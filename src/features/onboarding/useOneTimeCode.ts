import { useRef, useState } from 'react';
import { isRefusal, mayHaveBeenDone } from '@/core/api/failures';
import * as signInApi from '@/core/api/signInApi';
import { getMinutesAndSeconds } from '@/core/helpers/dateTexts';
import { useCountdown } from '@/core/hooks/timers';

export const RESEND_AFTER_MS = 60_000;
const REFUSED = 401;

/** The code that was last sent to the retailer: what the server says to it, and when another may be asked for. */
export function useOneTimeCode(sentAt?: () => number) {
  const [end, setEnd] = useState(() => (sentAt ? sentAt() + RESEND_AFTER_MS : null));
  const secondsLeft = useCountdown(end);
  const usedUp = useRef<string>(null);

  /** Another one is on its way. */
  function renew() {
    usedUp.current = null;
    setEnd(Date.now() + RESEND_AFTER_MS);
  }

  /**
   * Signs in with the code. It works once, also when the answer gets lost: it is then refused without being
   * wrong, and only a new one helps, which can be had at once.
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
    /** The time until another may be asked for, from "00:59" down to "00:00"; null when it has come. */
    clock: secondsLeft > 0 ? getMinutesAndSeconds(secondsLeft - 1) : null,
    renew,
    check,
  };
}
