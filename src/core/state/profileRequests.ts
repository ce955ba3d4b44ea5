import { storeProfile } from '@/core/api/apiClient';
import { lookIfUnsure } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';

// Answers may overtake each other on the way. One that comes in after that to a change may not hold the change
// yet, so the profile is asked for again.
let answeredChanges = 0;

export async function loadProfile(): Promise<Answer<Profile>> {
  const before = answeredChanges;
  const answer = await storeProfile('GET');
  return answer.ok && answeredChanges !== before ? loadProfile() : answer;
}

/** With `isSavedIn`, a change whose answer got lost is looked up before it counts as failed. */
export async function updateProfile(changes: Partial<Profile>, isSavedIn?: (found: Profile) => boolean) {
  const before = answeredChanges;
  const written = await storeProfile('PATCH', changes);
  const saved = isSavedIn ? await lookIfUnsure(written, () => storeProfile('GET'), isSavedIn) : written;
  if (!saved.ok) return saved;
  const isOvertaken = answeredChanges !== before;
  answeredChanges += 1;
  const newest = isOvertaken ? await loadProfile() : saved;
  return newest.ok ? newest : saved;
}
