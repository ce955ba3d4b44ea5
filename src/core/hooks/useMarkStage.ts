import type { SetupStages } from '@/core/api/types/account';
import { useShop } from '@/core/session/shop';
import { profileUpdateRequest } from '@/core/state/actions';
import { useRequestWithTries } from './useRequestWithTries';

const TRIES = 3;

/**
 * Marks a step of the shop's set-up as done, and returns whether the server has saved it. Without the mark the home goes on
 * asking for that step, and the shop can't be launched.
 */
export function useMarkStage() {
  const shop = useShop();
  const request = useRequestWithTries();
  return (stage: keyof SetupStages) =>
    request(TRIES, (...outcomes) =>
      profileUpdateRequest(shop, { setupStages: { [stage]: true } }, ...outcomes),
    );
}
