import { storeProfile } from '@/core/api/accountApi';
import { lookIfUnsure } from '@/core/api/failures';
import type { Profile } from '@/core/api/types/account';
import { newestAnswer } from './newestAnswer';
import type { RequestContext } from './requests';

const look = () => storeProfile('GET');

export const loadProfile = (context: RequestContext) =>
  newestAnswer(context, ({ main }) => main.profile, look);

/** With `isSavedIn`, a change whose answer got lost is looked up before it counts as failed. */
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
      // Whoever has signed out or gone to another shop meanwhile has nothing to look up there.
      return isSavedIn && context.isCurrent() ? lookIfUnsure(written, look, isSavedIn) : written;
    },
  );
