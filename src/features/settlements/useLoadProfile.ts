import type { Answer } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import { profileLoadRequest } from '@/core/state/actions';
import { useDispatch } from '@/core/state/hooks';

/** Loads the profile into the store, and answers it. A failure is the caller's to tell. */
export function useLoadProfile() {
  const dispatch = useDispatch();
  return (): Promise<Answer<Profile>> =>
    new Promise((done) => {
      dispatch(
        profileLoadRequest(
          { type: 'async', callback: ({ data }) => done({ ok: true, status: 200, data }) },
          { type: 'async', callback: (failure) => done({ ok: false, failure }) },
        ),
      );
    });
}
