import { storeProfile } from '@/core/api/apiClient';
import { lookIfUnsure } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import type { RequestContext } from './requests';

// Answers may overtake each other on the way. When the store has got another profile since the question, the
// answer may be older than that one, so the question is put again.

const isOvertaken = ({ isCurrent, getState }: RequestContext, held: Profile | null) =>
  isCurrent() && getState().main.profile !== held;

export async function loadProfile(context: RequestContext): Promise<Answer<Profile>> {
  const held = context.getState().main.profile;
  const answer = await storeProfile('GET');
  return answer.ok && isOvertaken(context, held) ? loadProfile(context) : answer;
}

/** With `isSavedIn`, a change whose answer got lost is looked up before it counts as failed. */
export async function updateProfile(
  changes: Partial<Profile>,
  isSavedIn: ((found: Profile) => boolean) | undefined,
  context: RequestContext,
): Promise<Answer<Profile>> {
  const held = context.getState().main.profile;
  const written = await storeProfile('PATCH', changes);
  const saved = isSavedIn ? await lookIfUnsure(written, () => storeProfile('GET'), isSavedIn) : written;
  if (!saved.ok || !isOvertaken(context, held)) return saved;
  const newest = await loadProfile(context);
  return newest.ok ? newest : saved;
}
