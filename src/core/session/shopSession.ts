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

const SWITCH_TRIES = 3;

/** Where the work on a shop begins: its home, or the form that it still has to fill in. */
export type ShopRoute = 'Store' | 'UserDetails';

/** Where the work on a shop begins; or that the retailer may not have it, so that asking again is of no use. */
type ShopOutcome = ShopRoute | 'refused' | null;

const outcomeOf = (failure: Failure) => (isRefusal(failure, 403, 404) ? 'refused' : null);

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

/** Loads the chosen shop and begins the work on it anew. Null: it could not be loaded. */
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
  const { dispatch, getState } = stateStore;
  const { signOuts } = getState().main;
  const isSignedOut = () => getState().main.signOuts !== signOuts;
  const answer = await tries(SWITCH_TRIES, () => storeProfile('GET', undefined, shop.code, signal));
  if (!answer.ok) return outcomeOf(answer.failure);
  if (signal?.aborted || isSignedOut()) return null;
  const isKept = await tries(SWITCH_TRIES, () => set(['code', shop.code], ['isUserWelcomed', false]));
  if (!isKept || isSignedOut()) return null;

  const profile = answer.data;
  dispatch(shopChanged());
  dispatch(profileLoadSuccess({ data: profile }));
  updateLanguagePreference();
  identifyUser(profile.code);
  return startShopSession(profile);
}
