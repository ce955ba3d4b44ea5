import { storeProfile } from '@/core/api/accountApi';
import { isRefusal } from '@/core/api/failures';
import type { Failure } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import type { Shop } from '@/core/api/types/signIn';
import { tries } from '@/core/hooks/tries';
import { identifyUser } from '@/core/services/supportChat';
import { profileLoadRequest, profileLoadSuccess, shopChanged, updateState } from '@/core/state/actions';
import { normalizeCoachMarks } from '@/core/state/coachMarks';
import { cartLoadActions } from '@/core/state/marketplace';
import { stateStore } from '@/core/state/store';
import { set } from '@/core/storage/appStorage';
import { introduceShop } from './introduceShop';
import { updateLanguagePreference } from './language';
import { signOut } from './signOut';
import { watchSession } from './watchSession';

const SWITCH_TRIES = 3;

/** Where the work on a shop begins: its home, or the form that it still has to fill in. */
export type ShopRoute = 'Store' | 'UserDetails';

type ShopOutcome =
  | ShopRoute
  /** The retailer may not have this shop. Asking again is of no use. */
  | 'refused'
  /** The server takes the retailer for nobody, however fresh the other tokens are. Nobody is signed in any more. */
  | 'signed out'
  /** The shop could not be loaded. */
  | null;

async function outcomeOf(failure: Failure): Promise<ShopOutcome> {
  if (isRefusal(failure, 403, 404)) return 'refused';
  if (!isRefusal(failure, 401)) return null;
  await signOut();
  return 'signed out';
}

export function routeOf(profile: Profile): ShopRoute {
  return profile.displayName && profile.kyc?.status === 'COMPLETED' ? 'Store' : 'UserDetails';
}

function isSetUp({ onHomeDelivery, setupStages }: Profile): boolean {
  const { deliveryDetail, bankDetail, businessDetail, productAdd, customerAdd } = setupStages ?? {};
  return Boolean(
    onHomeDelivery || (deliveryDetail && bankDetail && businessDetail && productAdd && customerAdd),
  );
}

/** Begins the work on a shop whose profile has just loaded, and names its first screen. */
function startShopSession(profile: Profile): ShopRoute {
  const { dispatch, getState } = stateStore;
  const coachMarks = normalizeCoachMarks(getState().main.coachMarks, isSetUp(profile));
  dispatch(updateState({ coachMarks, orderStats: null }));
  void set(['coachMarks', coachMarks]);
  introduceShop(profile);
  dispatch(cartLoadActions.loadRequest());
  return routeOf(profile);
}

/** Loads the chosen shop and begins the work on it anew. */
export function loadProfile(): Promise<ShopOutcome> {
  return new Promise((resolve) => {
    stateStore.dispatch(
      profileLoadRequest(
        {
          type: 'sync',
          callback: ({ data: profile }, commit) => {
            resolve(startShopSession(profile));
            commit();
          },
        },
        { type: 'async', callback: (failure) => resolve(outcomeOf(failure)) },
      ),
    );
  });
}

/** No shop is chosen any more, at the next start neither. */
export async function forgetShop() {
  stateStore.dispatch(updateState({ profile: null }));
  await set(['code', null], ['profile', null]);
}

/**
 * Makes another shop the chosen one and begins the work on it. Until its profile is there everything goes on
 * for the last shop, so that no change meant for one of them lands in the other. Null: the shop could not be
 * loaded or kept, or nobody waits for it any more.
 */
export async function switchShop(shop: Shop, signal?: AbortSignal): Promise<ShopOutcome> {
  const { dispatch } = stateStore;
  const { isSameRetailer } = watchSession();
  const answer = await tries(SWITCH_TRIES, () => storeProfile('GET', undefined, shop.code, signal));
  if (signal?.aborted || !isSameRetailer()) return null;
  if (!answer.ok) return outcomeOf(answer.failure);
  const isKept = await tries(SWITCH_TRIES, () => set(['code', shop.code], ['isUserWelcomed', false]));
  if (!isKept || !isSameRetailer()) return null;

  const profile = answer.data;
  dispatch(shopChanged());
  dispatch(profileLoadSuccess({ data: profile }));
  updateLanguagePreference();
  identifyUser(profile.code);
  return startShopSession(profile);
}
