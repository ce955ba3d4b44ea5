import { bankVerification, storeProfile } from '@/core/api/accountApi';
import { lookBriefly, lookIfUnsure } from '@/core/api/failures';
import { type Answer, NO_ANSWER } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import { tries } from '@/core/hooks/tries';
import { newestAnswer } from './newestAnswer';
import type { RequestContext } from './requests';

const look = () => storeProfile('GET');

/** An unchanged profile stays the same object, so that no screen renders again. */
export async function loadProfile(context: RequestContext): Promise<Answer<Profile>> {
  const answer = await newestAnswer(context, ({ main }) => main.profile, look);
  const held: Profile | null = context.getState().main.profile;
  const isSame = answer.ok && JSON.stringify(answer.data) === JSON.stringify(held);
  return isSame && held ? { ...answer, data: held } : answer;
}

/**
 * The changed fields. A form that also sends what it hasn't changed gets the profile as it is now, or it would undo what
 * another phone has changed meanwhile.
 */
export type ProfileChanges = Partial<Profile> | ((now: Profile) => Partial<Profile>);

const REPEATS = 2;

/** Whether the shop's pause is over. Closed with such a change, the shop might never open again. */
const isPauseOver = ({ isPermanentlyClose, shopTurnOnDate }: Partial<Profile>) =>
  !isPermanentlyClose && Boolean(shopTurnOnDate) && Number(shopTurnOnDate) * 1000 <= Date.now();

function isNewAccount({ account }: Partial<Profile>, before: Profile | null) {
  const { accountNumber, ifscCode } = before?.account ?? {};
  return Boolean(account) && (account?.accountNumber !== accountNumber || account?.ifscCode !== ifscCode);
}

/**
 * Updates the profile. If the answer gets lost, `isSavedIn` checks whether the profile on the server has the
 * change. The change is saved in its own shop, though the retailer may have gone to another one meanwhile.
 */
export function updateProfile(
  changes: ProfileChanges,
  isSavedIn: ((found: Profile) => boolean) | undefined,
  context: RequestContext,
) {
  const main = () => context.getState().main;
  const { signOuts, profile } = main();
  const shop: Profile['code'] | undefined = profile?.code;
  const isSameRetailer = () => main().signOuts === signOuts;
  const isInOtherShop = () => isSameRetailer() && main().profile !== null && main().profile.code !== shop;

  const lookAtShop = () => storeProfile('GET', undefined, shop);

  async function write(fields: Partial<Profile>) {
    // The phone may sleep for hours between two tries.
    const send = async () => (isPauseOver(fields) ? NO_ANSWER : storeProfile('PATCH', fields, shop));
    const written = await send();
    // After a sign-out there is nothing left to check.
    if (!isSameRetailer()) return written;
    let answer = isSavedIn ? await lookIfUnsure(written, lookAtShop, isSavedIn) : written;
    if (!isInOtherShop()) return answer;
    // The page that would repeat or tell it is gone: a shop that was closed for the holidays would stay open.
    if (!answer.ok) answer = await tries(REPEATS, async () => (isInOtherShop() ? send() : answer));
    // So is the one that would ask for the check of a new bank account: it would stay under review.
    if (answer.ok && isNewAccount(fields, profile)) void bankVerification('POST', { storeId: shop });
    return answer;
  }

  async function change() {
    if (typeof changes !== 'function') return write(changes);
    const found = await lookBriefly(lookAtShop());
    const now = found.ok ? found.data : profile;
    return now && isSameRetailer() ? write(changes(now)) : found;
  }
  return newestAnswer(context, ({ main }) => main.profile, look, change);
}
