import type { Answer } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import { profileLoadRequest } from '@/core/state/actions';
import { useAsk } from '@/core/state/ask';

/** Loads the profile into the store and returns it as an endpoint function does, for `useRequest` and `lookIfUnsure`. */
export function useLoadProfile() {
  const ask = useAsk();
  return async (): Promise<Answer<Profile>> => {
    const outcome = await ask(profileLoadRequest);
    return outcome.ok ? { ...outcome, status: 200 } : { ok: false, failure: outcome.told };
  };
}
