export interface SetupStages {
  deliveryDetail?: boolean;
  bankDetail?: boolean;
  businessDetail?: boolean;
  productAdd?: boolean;
  customerAdd?: boolean;
}

/** The KYC part of the profile; the onboarding form knows its fields. */
export interface Kyc {
  status?: string;
  [field: string]: unknown;
}

/** The chosen shop. A new shop lacks most of this, so everything but the code may be absent. */
export interface Profile {
  code: string | number;
  displayName?: string;
  ownerName?: string;
  phoneNumber?: string | number;
  email?: string;
  whatsappNumber?: string;
  isWhatsappNotificationOpted?: boolean;
  whatsappNumberValidityReason?: string;
  alternatePhoneNumber?: string;
  additionalNumber?: string;
  website?: string;
  storeType?: { id: number; displayName: string } | null;
  language_selected?: string;
  address?: string;
  completeAddress?: string;
  buildingName?: string;
  streetName?: string;
  landmark?: string;
  locality?: string;
  city?: string;
  pinCode?: string;
  country?: string;
  latitude?: number | string;
  longitude?: number | string;
  storeAddress?: unknown;
  setupStages?: SetupStages;
  setupCompleted?: boolean;
  onHomeDelivery?: boolean;
  isDelivering?: boolean;
  isDelivering24hrs?: boolean;
  deliveryTiming?: unknown;
  isDeliverySupportOpted?: boolean;
  deliveryRadii?: { radius: number; amount: number }[];
  homeDeliveryMinAmount?: number;
  movSuggested?: number;
  minDeliveryPenalty?: number;
  deliveryClass?: string;
  nonServiceableAreasPolygons?: unknown[];
  averageDeliveryTime?: number;
  shopLogo?: string;
  shopImagePlaceholder?: string;
  image?: string;
  rating?: number;
  ratingsCount?: number;
  createdOn?: string;
  isDelistedStore?: boolean;
  isPermanentlyClosed?: boolean;
  hasDemoTestOrder?: boolean;
  newFeedAvailable?: boolean;
  bdeLead?: unknown;
  /** The owner's document, once the server has found it in order. */
  autoVerification?: { verified?: boolean; kycType?: string; photo?: string } | null;
  paymentMode?: string;
  isFraud?: boolean;
  knownRetailer?: boolean;
  isTestStore?: boolean;
  assignedRam?: unknown;
  kyc?: Kyc | null;
  account?: { vpaDetails?: unknown; [field: string]: unknown } | null;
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
  errorMapping: KycReason[];
}

/** What the server tells of a document that it found. */
export interface DocumentRecord {
  /** The picture on the document. */
  photo?: string;
}

/** A kind of shop. */
export interface ShopCategory {
  id: number;
  displayName: string;
  image?: string;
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
