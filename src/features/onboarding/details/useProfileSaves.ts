import { useRef } from 'react';
import type { Profile } from '@/core/api/types/account';
import { useSaveProfile } from '@/core/hooks/useSaveProfile';

type IsSavedIn = (found: Profile) => boolean;

/** Saves changes to the profile, for single fields and for the whole form. */
export function useProfileSaves() {
  const saveProfile = useSaveProfile();
  const underWay = useRef(Promise.resolve<unknown>(null));

  function save(changes: Partial<Profile>, isSavedIn?: IsSavedIn) {
    const saved = saveProfile(changes, isSavedIn);
    underWay.current = Promise.all([underWay.current, saved]);
    return saved;
  }

  /**
   * Waits for the running saves: each answer replaces the profile in the store, so this one has to come last.
   */
  async function saveLast(changes: Partial<Profile>, isSavedIn: IsSavedIn) {
    await underWay.current;
    return save(changes, isSavedIn);
  }

  return { save, saveLast };
}
