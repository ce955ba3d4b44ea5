import type { SettlementAccount } from './settlements';

export interface SetupStages {
  deliveryDetail?: boolean;
  bankDetail?: boolean;
  businessDetail?: boolean;
  productAdd?: boolean;
  customerAdd?: boolean;
}

/** How far the check of a shop has come. It is empty until the form is handed in. */
export type KycStatus = '' | 'PENDING' | 'APPROVED' | 'DENIED' | 'WAITLIST' | 'COMPLETED';

/** What proves the shop and its owner. Pictures are known by their address; a new shop has nothing yet. */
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
  /** From the form of the bank account. */
  panNumber?: string | null;
  panImage?: string | null;
  panHolderName?: string | null;
}

/** Whether the shop takes orders. */
export interface ShopStatusFields {
  setupCompleted?: boolean;
  /** It is approved and listed for customers. */
  onHomeDelivery?: boolean;
  isDelivering?: boolean;
  isDelistedStore?: boolean;
  turnOffReason?: string | null;
  isPermanentlyClose?: boolean;
  /** When an offline shop comes back, in seconds since the epoch. */
  shopTurnOnDate?: number | null;
}

export interface PaymentMode {
  code: string;
  name?: string | null;
  isEnabled?: boolean | null;
}

/** A further number under which the shop can be reached. */
export interface AdditionalNumber {
  name?: string | null;
  phoneNumber?: string | number | null;
}

/** Only the time of day counts. The server sends date-time texts, and is sent milliseconds since the epoch. */
export interface OpeningSlot {
  startTime: string | number;
  endTime: string | number;
}

/** The opening hours of one day of the week. In a change, the id -1 stands for all of them. */
export interface DayTimings {
  id: number;
  displayText: string;
  isClosed?: boolean | null;
  slots?: OpeningSlot[] | null;
}

/** The chosen shop. A new shop lacks most of this, so everything but the code may be absent. */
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
  /** "10:00:00"; an empty text is a time that was never set. */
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
  /** The owner's document, once the server has found it in order. */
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

/** Why the details don't agree with a document. */
export interface KycReason {
  /** The field of the form that the reason is about. */
  id: string;
  reason: string;
}

export interface KycCheckResult {
  isCompletelyVerified: boolean;
  errorMapping: KycReason[] | null;
}

/** What the server tells of a document that it found. */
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

/** A page of the identity service, on which the owner proves who they are. */
export interface VerificationPage {
  requestId: string;
  url: string;
}

/** A check that looks a document up tells of the document, one that compares it with the form of the result. */
export type KycAnswer = DocumentRecord & Partial<KycCheckResult>;

export interface VerificationCall {
  /** `VerificationPending` while a call is due. A request for one is answered with a flag. */
  status?: string | boolean | null;
}

export interface TrainingRequestBody {
  source: 'STORE';
  storeCode?: string | number;
  tranningIdentifier: boolean;
}

export interface TrainingRequest {
  /** True for the shop's first request. */
  status?: boolean;
}
