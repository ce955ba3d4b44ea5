import { deleteRetailerAccount } from '@/core/api/accountApi';
import { isRefusal, mayHaveBeenDone } from '@/core/api/failures';
import { refreshTokens, signOut } from '@/core/session/session';
import { watchSession } from '@/core/session/watchSession';

/** Deletes the account and signs out, wherever in the app the retailer is by then. */
export async function deleteAccount(deletionReason: string, tellFailure: () => void) {
  const { isSameRetailer } = watchSession();
  const answer = await deleteRetailerAccount({ deletionReason });
  if (!isSameRetailer()) return;
  if (answer.ok) return signOut();
  // The tokens of a deleted account are refused, and a refresh that is refused signs out.
  const mayBeDeleted = mayHaveBeenDone(answer.failure) || isRefusal(answer.failure, 401);
  if (mayBeDeleted && (await refreshTokens()) === 'signed out') return;
  tellFailure();
}
