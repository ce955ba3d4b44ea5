import { deleteRetailerAccount } from '@/core/api/accountApi';
import { isRefusal, mayHaveBeenDone } from '@/core/api/failures';
import { refreshTokens } from '@/core/session/session';
import { signOut } from '@/core/session/signOut';
import { watchSession } from '@/core/session/watchSession';

/** Deletes the account and signs out, even if the retailer has left the page meanwhile. */
export async function deleteAccount(deletionReason: string, tellFailure: () => void) {
  const { isSameRetailer } = watchSession();
  const answer = await deleteRetailerAccount({ deletionReason });
  if (!isSameRetailer()) return;
  if (answer.ok) return signOut();
  // Without an answer, refresh the tokens: the server refuses those of a deleted account, which signs out.
  const mayBeDeleted = mayHaveBeenDone(answer.failure) || isRefusal(answer.failure, 401);
  if (mayBeDeleted && (await refreshTokens()) === 'signed out') return;
  tellFailure();
}
