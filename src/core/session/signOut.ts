import { tries } from '@/core/hooks/tries';
import { forgetUser } from '@/core/services/forgetUser';
import { logout } from '@/core/state/actions';
import { stateStore } from '@/core/state/store';
import { removeEverything } from '@/core/storage/appStorage';

const REMOVAL_TRIES = 3;

/** Ends the session: the app leads to the sign-in page, and the phone forgets the retailer. */
export async function signOut(): Promise<void> {
  stateStore.dispatch(logout());
  forgetUser();
  await tries(REMOVAL_TRIES, removeEverything);
}
