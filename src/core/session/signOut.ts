import { tries } from '@/core/hooks/tries';
import { forgetUser } from '@/core/services/forgetUser';
import { logout } from '@/core/state/actions';
import { stateStore } from '@/core/state/store';
import { removeEverything } from '@/core/storage/appStorage';
import { discardAll } from '@/platform/files';

const REMOVAL_TRIES = 3;

/** Signs the retailer out: opens the sign-in page and removes the retailer's data from the phone. */
export async function signOut(): Promise<void> {
  stateStore.dispatch(logout());
  forgetUser();
  void discardAll();
  await tries(REMOVAL_TRIES, removeEverything);
}
