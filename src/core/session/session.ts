import { isRefusal } from '@/core/api/failures';
import type { SignIn } from '@/core/api/types/signIn';
import { refreshAccessTokenRequest, updateState } from '@/core/state/actions';
import { stateStore } from '@/core/state/store';
import { set } from '@/core/storage/appStorage';
import { loadProfile } from './shopSession';
import { signOut } from './signOut';
import { watchSession } from './watchSession';

export { signOut };

/** The retailer's session: signed in from `signIn` to `signOut`, with the tokens kept fresh in between. */

export const TOKEN_REFRESH_MS = 600_000;

export type RefreshOutcome =
  | 'refreshed'
  /** The server refused the tokens or wants the retailer out. Nobody is signed in any more. */
  | 'signed out'
  /** No answer, or the server is in trouble: everything stays as it is. */
  | 'failed';

let pendingRefresh: ReturnType<typeof setTimeout> | undefined;
let runningRefresh: { isSameRetailer: () => boolean; outcome: Promise<RefreshOutcome> } | null = null;

/**
 * Keeps the sign-in on the phone and switches the app to it. False: nobody is signed in, because the phone
 * could not keep it or the server wants the retailer out.
 */
export async function signIn(record: SignIn): Promise<boolean> {
  if (record.logout_user) return false;
  const { dispatch, getState } = stateStore;
  const stored = await set(
    ['retailerId', record.retailer.id],
    ['stores', record.stores],
    ['token', record.token],
    ['refresh_token', record.refresh_token],
    ['access_token', record.access_token],
    ['access_token_updated_at', Date.now()],
    // The last sign-out has emptied the phone, while the app went on in the retailer's language.
    ['language', getState().main.language],
  );
  if (!stored) return false;
  dispatch(updateState({ stores: record.stores }));
  armRefresh();
  return true;
}

/** One refresh at a time; whoever asks meanwhile hears of the running one, unless that was for the last retailer. */
export function refreshTokens(): Promise<RefreshOutcome> {
  if (runningRefresh?.isSameRetailer()) return runningRefresh.outcome;
  const { isSameRetailer } = watchSession();
  const outcome = askForTokens().finally(() => {
    if (runningRefresh?.outcome === outcome) runningRefresh = null;
  });
  runningRefresh = { isSameRetailer, outcome };
  return outcome;
}

async function askForTokens(): Promise<RefreshOutcome> {
  const outcome = await new Promise<RefreshOutcome>((resolve) => {
    stateStore.dispatch(
      refreshAccessTokenRequest(
        {
          type: 'async',
          callback: (body) => resolve(body.data.logout_user === true ? 'signed out' : 'refreshed'),
        },
        {
          type: 'async',
          // Some servers call a refresh token that has had its day a bad request.
          callback: (failure) => resolve(isRefusal(failure, 400, 401, 403) ? 'signed out' : 'failed'),
        },
      ),
    );
  });
  if (outcome === 'signed out') await signOut();
  else armRefresh();
  return outcome;
}

/** The next start of the app refreshes anyway. */
export function dropPendingRefresh() {
  clearTimeout(pendingRefresh);
}

function armRefresh() {
  dropPendingRefresh();
  const { isSameRetailer } = watchSession();
  pendingRefresh = setTimeout(() => isSameRetailer() && refreshInBackground(), TOKEN_REFRESH_MS);
}

/** The shop's profile comes with the new tokens, so that a shop under review sees its new status. */
async function refreshInBackground() {
  if ((await refreshTokens()) === 'refreshed' && stateStore.getState().main.profile) await loadProfile();
}
