import type { SetupStages } from '@/core/api/types/account';
import { tries } from './tries';
import { useSaveProfile } from './useSaveProfile';

const TRIES = 3;

/**
 * Marks a step of the shop's set-up as done, and returns whether the server has saved it. Without the mark the home goes on
 * asking for that step, and the shop can't be launched.
 */
export function useMarkStage() {
  const saveProfile = useSaveProfile();
  return (stage: keyof SetupStages) =>
    tries(TRIES, async () => (await saveProfile({ setupStages: { [stage]: true } })) !== null);
}
