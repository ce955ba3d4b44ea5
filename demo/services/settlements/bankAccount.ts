import type { Profile } from '@/core/api/types/account';
import { Refusal } from '../../http/refusals';
import { isRecord } from '../../worlds/world';

/** Applies the `bank` field of a profile update, which sends the account to review or resets it. */
export function changeBankAccount(profile: Profile, bank: unknown) {
  if (!isRecord(bank)) throw new Refusal(400, 'bank has to be a record');
  const account = { vpaDetails: {}, ...profile.account, autoApproved: false };
  if (bank.status !== 'RESET') {
    profile.account = { ...account, bankAccountStatus: 'PENDING' };
    return;
  }
  const keys: unknown[] = Array.isArray(bank.keys) ? bank.keys : [];
  const emptied = (record: object) =>
    Object.fromEntries(
      Object.entries(record).map(([key, value]) => [
        key,
        key !== 'status' && keys.includes(key) ? '' : value,
      ]),
    );
  profile.account = { ...emptied(account), bankAccountStatus: '' };
  if (profile.kyc) profile.kyc = emptied(profile.kyc);
}
