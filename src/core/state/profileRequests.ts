import { storeProfile } from '@/core/api/accountApi';
import { lookIfUnsure } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import { newestAnswer } from './newestAnswer';
import type { RequestContext } from './requests';

const look = () => storeProfile('GET');

/** An unchanged profile stays the same object, so that no screen renders again. */
export async function loadProfile(context: RequestContext): Promise<Answer<Profile>> {
  const answer = await newestAnswer(context, ({ main }) => main.profile, look);
  const held: Profile | null = context.getState().main.profile;
  const isSame = answer.ok && JSON.stringify(answer.data) === JSON.stringify(held);
  return isSame && held ? { ...answer, data: held } : answer;
}

/**
 * Updates the profile. If the answer gets lost, `isSavedIn` checks whether the profile on the server has the
 * change.
 */
export const updateProfile = (
  changes: Partial<Profile>,
  isSavedIn: ((found: Profile) => boolean) | undefined,
  context: RequestContext,
) =>
  newestAnswer(
    context,
    ({ main }) => main.profile,
    look,
    async () => {
      const written = await storeProfile('PATCH', changes);
      // After a sign-out or a switch of shop there is nothing left to check.
      return isSavedIn && context.isCurrent() ? lookIfUnsure(written, look, isSavedIn) : written;
    },
  );
