import { stateStore } from '@/core/state/store';
import { onStoredElsewhere, startAnew } from '@/platform/otherWindows';

/**
 * The windows of a browser share what is stored, and with it the retailer and the chosen shop. When another window
 * changes one of them, this one would go on showing the last shop and send its changes to the new one: so it starts
 * anew. `token` changes with a sign-in or a sign-out only. A refresh of the session replaces the other two tokens,
 * which this window reads before each request, so it goes on undisturbed. So does one whose own shop was chosen.
 */
export function followOtherWindows(): () => void {
  return onStoredElsewhere((key, value) => {
    const shopAtWork = String(stateStore.getState().main.profile?.code);
    if (key === 'token' || (key === 'code' && value?.replaceAll('"', '') !== shopAtWork)) startAnew();
  });
}
