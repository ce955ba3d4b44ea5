import type { SOAPage } from './pages';

/** In rupees, as the server has computed it. */
type Amount = number | null;

/** What a sum of money is made of, the platform fee aside. */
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

/** Every page carries the totals of the whole list. */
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

/** The first and the last millisecond. */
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

/** The two lists pair by position. */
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

/** The `account` of a profile: where the shop's money goes. */
export interface SettlementAccount {
  accountName?: string;
  accountNumber?: string | number;
  ifscCode?: string;
  proofType?: string;
  /** The photo of the proof, of whichever type. */
  cancelledChequeUrl?: string;
  /** PENDING, WAITLIST, AUTO_VERIFICATION, APPROVED or DENIED; empty without a bank account. */
  bankAccountStatus?: string;
  autoApproved?: boolean;
  /** An empty record without a UPI id. */
  vpaDetails?: VpaDetails | null;
  pendingSettlementAmount?: Amount;
}
