import type { Profile } from '@/core/api/types/account';
import { profileUpdateRequest } from '@/core/state/actions';
import { useDispatch } from '@/core/state/hooks';

/**
 * Changes the shop's profile. Answers it as it is now, or null when the change didn't arrive. With `isSavedIn`,
 * a change whose answer got lost is looked up before it counts as failed.
 */
export function useSaveProfile() {
  const dispatch = useDispatch();
  return (changes: Partial<Profile>, isSavedIn?: (found: Profile) => boolean): Promise<Profile | null> =>
    new Promise((done) => {
      dispatch(
        profileUpdateRequest(
          changes,
          { type: 'async', callback: ({ data }) => done(data) },
          { type: 'async', callback: () => done(null) },
          isSavedIn,
        ),
      );
    });
}
