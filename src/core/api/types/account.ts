import type { SettlementAccount } from './settlements';

export interface SetupStages {
  deliveryDetail?: boolean;
  bankDetail?: boolean;
  businessDetail?: boolean;
  productAdd?: boolean;
  customerAdd?: boolean;
}

/** The status of the shop's KYC review. Empty until the form has been sent. */
export type KycStatus = '' | 'PENDING' | 'APPROVED' | 'DENIED' | 'WAITLIST' | 'COMPLETED';

/** The documents of the shop and its owner. Pictures are given by their address. A new shop has none yet. */
export interface Kyc {
  status?: KycStatus | null;
  ownerImage?: string | null;
  personalKycType?: string | null;
  personalKycImage?: string | null;
  businessKycType?: string | null;
  businessKycId?: string | null;
  businessKycImage?: string | null;
  otherBusinessKycText?: string | null;
  shopImages?: { inside?: string | null; outside?: string | null } | null;
  drugLicenseNumber?: string | null;
  drugLicenseImage?: string | null;
  isBusinessAutoKYCVerified?: boolean | null;
  /** Entered in the form of the bank account. */
  panNumber?: string | null;
  panImage?: string | null;
  panHolderName?: string | null;
}

/** The fields that decide whether the shop takes orders. */
export interface ShopStatusFields {
  setupCompleted?: boolean;
  /** Whether the shop is approved and listed for customers. */
  onHomeDelivery?: boolean;
  isDelivering?: boolean;
  isDelistedStore?: boolean;
  turnOffReason?: string | null;
  isPermanentlyClose?: boolean;
  /** When an offline shop goes online again, in seconds since 1970. */
  shopTurnOnDate?: number | null;
}

export interface PaymentMode {
  code: string;
  name?: string | null;
  isEnabled?: boolean | null;
}

/** An additional phone number of the shop. */
export interface AdditionalNumber {
  name?: string | null;
  phoneNumber?: string | number | null;
}

/** Only the time of day matters. The server sends date texts, and expects milliseconds since 1970. */
export interface OpeningSlot {
  startTime: string | number;
  endTime: string | number;
}

/** The opening hours of a weekday. In an update, the id -1 means all days. */
export interface DayTimings {
  id: number;
  displayText: string;
  isClosed?: boolean | null;
  slots?: OpeningSlot[] | null;
}

/** A shop's profile. A new shop lacks most fields, so everything but the code is optional. */
export interface Profile extends ShopStatusFields {
  code: string | number;
  displayName?: string | null;
  ownerName?: string | null;
  phoneNumber?: string | number | null;
  email?: string | null;
  whatsappNumber?: string | null;
  isWhatsappNotificationOpted?: boolean;
  whatsappNumberValidityReason?: string | null;
  alternatePhoneNumber?: string | null;
  additionalNumber?: AdditionalNumber[] | null;
  website?: string | null;
  storeType?: (ShopCategory & { description?: string | null }) | null;
  language_selected?: string | null;
  address?: string | null;
  completeAddress?: string | null;
  buildingName?: string | null;
  streetName?: string | null;
  landmark?: string | null;
  locality?: string | null;
  city?: string | null;
  pinCode?: string | null;
  country?: string | null;
  latitude?: number | string | null;
  longitude?: number | string | null;
  storeAddress?: unknown;
  setupStages?: SetupStages | null;
  isDelivering24hrs?: boolean;
  /** Such as "10:00:00". Empty if the time was never set. */
  deliveryTiming?: { startTime?: string | null; endTime?: string | null } | null;
  businessTimings?: DayTimings[] | null;
  isDeliverySupportOpted?: boolean;
  deliveryRadii?: { radius: number; amount: number }[] | null;
  /** Sent as it was typed. */
  homeDeliveryMinAmount?: number | string | null;
  movSuggested?: number | null;
  minDeliveryPenalty?: number | null;
  deliveryClass?: string | null;
  nonServiceableAreasPolygons?: unknown[] | null;
  averageDeliveryTime?: number | null;
  shopLogo?: string | null;
  shopImagePlaceholder?: string | null;
  image?: string | null;
  rating?: number | null;
  ratingsCount?: number | null;
  createdOn?: string | null;
  hasDemoTestOrder?: boolean;
  newFeedAvailable?: boolean;
  bdeLead?: unknown;
  /** The owner's document, once the server has verified it. */
  autoVerification?: { verified?: boolean; kycType?: string | null; photo?: string | null } | null;
  paymentMode?: PaymentMode[] | null;
  isFraud?: boolean;
  knownRetailer?: boolean;
  isTestStore?: boolean;
  assignedRam?: unknown;
  kyc?: Kyc | null;
  account?: SettlementAccount | null;
  [field: string]: unknown;
}

/** A difference between the form and a document. */
export interface KycReason {
  /** The name of the form's field. */
  id: string;
  reason: string;
}

export interface KycCheckResult {
  isCompletelyVerified: boolean;
  errorMapping: KycReason[] | null;
}

/** The server's record of a document that it has found. */
export interface DocumentRecord {
  /** The picture on the document. */
  photo?: string | null;
}

/** A kind of shop. */
export interface ShopCategory {
  id: number;
  displayName: string;
  image?: string | null;
}

/** A page of the identity service, where the owner verifies their identity. */
export interface VerificationPage {
  requestId: string;
  url: string;
}

/** The answer contains the document's record, or the result of comparing it with the form. */
export type KycAnswer = DocumentRecord & Partial<KycCheckResult>;

export interface VerificationCall {
  /** `VerificationPending` while a call is due. The answer to a request for a call has a boolean here. */
  status?: string | boolean | null;
}

export interface TrainingRequestBody {
  source: 'STORE';
  storeCode?: string | number;
  tranningIdentifier: boolean;
}

export interface TrainingRequest {
  /** Whether this was the shop's first request. */
  status?: boolean;
}
