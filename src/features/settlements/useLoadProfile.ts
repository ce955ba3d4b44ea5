import type { Answer } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import { profileLoadRequest, profileUpdateRequest } from '@/core/state/actions';
import { useAsk } from '@/core/state/ask';
import { useDispatch } from '@/core/state/hooks';
import { accountOf, hasUpi } from '@/features/onboarding';

/**
 * Loads the profile into the store and returns it as an endpoint function does, for `useRequest` and `lookIfUnsure`. A
 * new shop that turns out to take its money by UPI needs no bank account: that step of its set-up is marked as done.
 */
export function useLoadProfile() {
  const ask = useAsk();
  const dispatch = useDispatch();
  return async (): Promise<Answer<Profile>> => {
    const outcome = await ask(profileLoadRequest);
    if (!outcome.ok) return { ok: false, failure: outcome.told };
    const { code, setupCompleted, setupStages } = outcome.data;
    if (hasUpi(accountOf(outcome.data)) && !setupCompleted && !setupStages?.bankDetail)
      dispatch(profileUpdateRequest(String(code), { setupStages: { bankDetail: true } }));
    return { ...outcome, status: 200 };
  };
}
