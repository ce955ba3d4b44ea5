import type { Profile } from '@/core/api/types/account';
import { useShop } from '@/core/session/shop';
import { tries } from './tries';
import { useSaveProfile } from './useSaveProfile';

const TRIES = 3;

/** The last chosen status of each shop. Outside the hook, since a save may still be retrying from another page. */
const lastUpdates = new Map<string, Partial<Profile>>();

/** Puts the shop online or offline, also on a bad line. Returns whether that was saved. */
export function useSaveShopStatus() {
  const shop = useShop();
  const saveProfile = useSaveProfile();
  return async (update: Partial<Profile>, tellFailure: () => void) => {
    lastUpdates.set(shop, update);
    // Stop retrying once the retailer has chosen another status, or the retry would overwrite it.
    const isOutdated = () => lastUpdates.get(shop) !== update;
    const attempt = async (isSavedIn?: (found: Profile) => boolean) =>
      isOutdated() || (await saveProfile(update, isSavedIn)) !== null;
    // Repeating the update is harmless, so only the last try checks whether it was saved without an answer.
    const isSaved =
      (await tries(TRIES - 1, attempt)) ||
      (await attempt(({ isDelivering }) => isDelivering === update.isDelivering));
    if (!isSaved && !isOutdated()) tellFailure();
    return isSaved;
  };
}
