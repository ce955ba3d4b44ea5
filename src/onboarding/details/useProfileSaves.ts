import { useState } from 'react';
import { useSaveProfile } from '@/core/hooks/useSaveProfile';
import type { Profile } from '@/core/state/types';

/** The changes that the form makes to the profile, one by one and all at once. */
export function useProfileSaves() {
  const saveProfile = useSaveProfile();
  const [saves] = useState({ underWay: Promise.resolve<unknown>(null) });

  function save(changes: Partial<Profile>) {
    const saved = saveProfile(changes);
    saves.underWay = Promise.all([saves.underWay, saved]);
    return saved;
  }

  /** Every answer replaces the profile, so the one that counts has to come last. */
  async function saveLast(changes: Partial<Profile>) {
    await saves.underWay;
    return save(changes);
  }

  return { save, saveLast };
}
