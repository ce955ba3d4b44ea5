import { storeProfile } from '@/core/api/apiClient';
import { lookIfUnsure } from '@/core/api/failures';
import type { Profile } from '@/core/api/types/account';
import { newestAnswers } from './newestAnswers';

const look = () => storeProfile('GET');
const profile = newestAnswers(look);

export const loadProfile = profile.load;

/** With `isSavedIn`, a change whose answer got lost is looked up before it counts as failed. */
export function updateProfile(changes: Partial<Profile>, isSavedIn?: (found: Profile) => boolean) {
  return profile.change(async () => {
    const written = await storeProfile('PATCH', changes);
    return isSavedIn ? lookIfUnsure(written, look, isSavedIn) : written;
  });
}
