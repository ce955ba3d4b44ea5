import type { SOAPage } from './pages';

/** In rupees, as calculated by the server. */
type Amount = number | null;

/** The parts of an amount, except the platform fee. */
export interface SettlementParts {
  digitalPayment?: Amount;
  kirovoDiscount?: Amount;
  /** The payment gateway's charges. */
  transferFees?: Amount;
}

export interface SettlementEntry extends SettlementParts {
  platformFee?: { finalValueAndGst?: Amount } | null;
}

export interface SettlementOrder extends SettlementEntry {
  orderId: number;
  orderCreatedOn?: string | null;
  paymentMethod?: string | null;
  customerName?: string | null;
}

export interface Transfer extends SettlementEntry {
  id: number;
  createdOn?: string | null;
  orderCount?: number | null;
  settledAmount?: Amount;
  isQuickSettlement?: boolean | null;
}

/** The totals of the whole list, which every page contains. */
export interface SettlementTotals extends SettlementParts {
  platformFeeTotal?: Amount;
  orderCount?: number | null;
  count?: number | null;
}

export interface PendingSettlements
  extends SettlementTotals,
    SOAPage<SettlementOrder & { payableAmount?: Amount }> {
  pendingAmount?: Amount;
}

export interface SettledSettlements extends SettlementTotals, SOAPage<Transfer> {
  totalSettledAmount?: Amount;
}

export interface SettlementTransferDetails
  extends SettlementTotals,
    SOAPage<SettlementOrder & { paidAmount?: Amount }> {
  id: number;
  /** The bank's reference of the transfer (UTR). */
  transactionId?: string | null;
  totalSettledAmount?: Amount;
}

/** The first and the last millisecond of the period. */
export type SettlementPeriod = { startDate: number; endDate: number };

export interface ReconciledOrder {
  createdOn?: string | null;
  customer?: { displayName?: string | null; profileImage?: string | null } | null;
}

export interface ReconciledPayment {
  orderId: number;
  amountPayable?: Amount;
  discountAmount?: Amount;
  commission?: Amount;
  amountPaid?: Amount;
  /** "RECONCILED" once the money has reached the shop's account. */
  status?: string | null;
}

/** The entries of the two lists belong together by position. */
export interface ReconciledSettlement {
  reconciledId: number;
  orders?: ReconciledOrder[] | null;
  settlements?: ReconciledPayment[] | null;
  paymentReceiptPdfLink?: string | null;
}

export interface VpaDetails {
  vpa?: string;
  vpaHolderName?: string;
  status?: string;
}

/** The `account` of a profile, which receives the shop's money. */
export interface SettlementAccount {
  accountName?: string;
  accountNumber?: string | number;
  ifscCode?: string;
  proofType?: string;
  /** The photo of the proof, for any type of proof. */
  cancelledChequeUrl?: string;
  /** PENDING, WAITLIST, AUTO_VERIFICATION, APPROVED or DENIED; empty without a bank account. */
  bankAccountStatus?: string;
  autoApproved?: boolean;
  /** An empty object if there is no UPI id. */
  vpaDetails?: VpaDetails | null;
  pendingSettlementAmount?: Amount;
}
