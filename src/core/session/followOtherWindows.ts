import { stateStore } from '@/core/state/store';
import { onStoredElsewhere, startAnew } from '@/platform/otherWindows';

/**
 * Restarts this browser window when another one signs in or out, or chooses another shop. All windows share
 * the stored retailer and shop, so this window would show the old shop but send its changes to the new one.
 * `token` changes only with a sign-in or a sign-out. A refresh replaces only the other two tokens, which are
 * read before each request, so it needs no restart.
 */
export function followOtherWindows(): () => void {
  return onStoredElsewhere((key, value) => {
    const shopAtWork = String(stateStore.getState().main.profile?.code);
    if (key === 'token' || (key === 'code' && value?.replaceAll('"', '') !== shopAtWork)) startAnew();
  });
}
