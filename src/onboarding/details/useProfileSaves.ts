import { useState } from 'react';
import { profileUpdateRequest } from '@/core/state/actions';
import { useDispatch } from '@/core/state/hooks';
import type { Profile } from '@/core/state/types';

/** Changes of the profile, whose answers the form may wait for. */
export function useProfileSaves() {
  const dispatch = useDispatch();
  const [saves] = useState({ underWay: Promise.resolve<unknown>(null) });

  /** Answers the profile as it is now, or null when the change didn't arrive. */
  function save(changes: Partial<Profile>): Promise<Profile | null> {
    const saved = new Promise<Profile | null>((done) => {
      dispatch(
        profileUpdateRequest(
          changes,
          { type: 'async', callback: ({ data }) => done(data) },
          { type: 'async', callback: () => done(null) },
        ),
      );
    });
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
