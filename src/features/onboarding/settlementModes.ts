import type { Profile } from '@/core/api/types/account';
import type { SettlementAccount } from '@/core/api/types/settlements';
import { COLORS } from '@/ui/theme';

export type { SettlementAccount };

export const accountOf = (profile: Profile | null): SettlementAccount => profile?.account ?? {};
export const hasUpi = ({ vpaDetails }: SettlementAccount) => Object.keys(vpaDetails ?? {}).length > 0;
export const hasBank = ({ bankAccountStatus }: SettlementAccount) => Boolean(bankAccountStatus);

const IN_REVIEW = '#E57F21';
const REJECTED = '#FF4141';

/** Badge colour for each review status. Any other status has a white badge. */
export const settlementStatusColours: Partial<Record<string, string>> = {
  PENDING: IN_REVIEW,
  WAITLIST: IN_REVIEW,
  AUTO_VERIFICATION: IN_REVIEW,
  'In Review': IN_REVIEW,
  APPROVED: COLORS.GREEN,
  Active: COLORS.GREEN,
  DENIED: REJECTED,
  Rejected: REJECTED,
};

/** Keeps the first four characters and replaces each further one by an x. */
export function maskAccountNumber(accountNumber: string | number = ''): string {
  const digits = String(accountNumber);
  return digits.slice(0, 4) + 'x'.repeat(Math.max(0, digits.length - 4));
}
