import { useRef } from 'react';
import type { Profile } from '@/core/api/types/account';
import { useSaveProfile } from '@/core/hooks/useSaveProfile';

type IsSavedIn = (found: Profile) => boolean;

/** The changes that the form makes to the profile, one by one and all at once. */
export function useProfileSaves() {
  const saveProfile = useSaveProfile();
  const underWay = useRef(Promise.resolve<unknown>(null));

  function save(changes: Partial<Profile>, isSavedIn?: IsSavedIn) {
    const saved = saveProfile(changes, isSavedIn);
    underWay.current = Promise.all([underWay.current, saved]);
    return saved;
  }

  /** Every answer replaces the profile, so the one that counts has to come last. */
  async function saveLast(changes: Partial<Profile>, isSavedIn: IsSavedIn) {
    await underWay.current;
    return save(changes, isSavedIn);
  }

  return { save, saveLast };
}
