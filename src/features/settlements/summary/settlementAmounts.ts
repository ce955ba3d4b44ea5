import type { SettlementEntry, SettlementParts, SettlementTotals } from '@/core/api/types/settlements';

type Amount = number | null | undefined;

/** A total and the amounts that it is made of. A missing amount is shown as 0. */
export type SettlementAmounts = Record<
  'digitalPayment' | 'kirovoDiscount' | 'gatewayFee' | 'platformFee' | 'totalAmount',
  Amount
>;

function amounts(parts: SettlementParts, platformFee: Amount, totalAmount: Amount): SettlementAmounts {
  const { digitalPayment, kirovoDiscount, transferFees } = parts;
  return { digitalPayment, kirovoDiscount, gatewayFee: transferFees, platformFee, totalAmount };
}

export const amountsOfList = (totals: SettlementTotals, total: Amount) =>
  amounts(totals, totals.platformFeeTotal, total);

export const amountsOfEntry = (entry: SettlementEntry, total: Amount) =>
  amounts(entry, entry.platformFee?.finalValueAndGst, total);
