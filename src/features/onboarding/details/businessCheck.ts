import type { Query } from '@/core/api/http';
import type { TextKey } from '@/core/texts';
import type { Details } from './details';

interface BusinessDocument {
  textKey: TextKey;
  /** The server's name for this check, and the query field that carries the document number. */
  action: string;
  numberField: string;
}

/** Documents that prove a business, keyed by the type in the profile. */
const businessDocuments = {
  UDYOG_AADHAR_CERTIFICATE: {
    textKey: 'UDYOG_AADHAR_CERTIFICATE',
    action: 'UDHYOGAADHAAR',
    numberField: 'uan',
  },
  SHOP_ESTABLISHMENT_GUMASTA_LICENSE: {
    textKey: 'SHOP_ESTABLISHMENT_GUMASTA_LICENSE',
    action: 'SHOPREGISTRATION',
    numberField: 'registrationNumber',
  },
  GST_CERTIFICATE: { textKey: 'GST_CERTIFICATE', action: 'GSTIN', numberField: 'gstin' },
  FSSAI_CERTIFICATE: { textKey: 'FSSAI_CERTIFICATE', action: 'FSSAI', numberField: 'fssai' },
  UDYAM_AADHAR_CERTIFICATE: {
    textKey: 'UDYAM_AADHAR_CERTIFICATE',
    action: 'UDYAMREGISTRATION',
    numberField: 'udyamNumber',
  },
  PAN_CARD: { textKey: 'PAN_CARD_DETAILS', action: 'PANCARD', numberField: 'panNumber' },
} satisfies Record<string, BusinessDocument>;

export type BusinessKycType = keyof typeof businessDocuments;

/** Undefined for a type that the app doesn't know; a profile may hold one. */
export const documentOf = (type: string): BusinessDocument | undefined =>
  businessDocuments[type as BusinessKycType];

/** A PAN card is still accepted where a shop has one on file, but can't be chosen any more. */
export const offeredDocuments = Object.keys(businessDocuments).filter((type) => type !== 'PAN_CARD');

/** Shop-establishment licences are issued by a state, so their check needs to know which. */
export const needsState = (details: Details) =>
  details.businessKycType === 'SHOP_ESTABLISHMENT_GUMASTA_LICENSE';

export function businessQuery(details: Details): Query {
  const { businessKycType, businessKycId, shopName, pinCode, state } = details;
  const document = documentOf(businessKycType);
  return {
    action: document?.action,
    isBusinessKyc: true,
    shopName,
    pinCode,
    ...(document && { [document.numberField]: businessKycId }),
    state: needsState(details) ? state?.displayName : undefined,
  };
}

/** The last check of the business document. `of` is the form as it was when the check started. */
export type BusinessCheck =
  | { kind: 'none' }
  | { kind: 'loading'; of: Details }
  | { kind: 'failed'; of: Details; message: string }
  | { kind: 'answered'; of: Details; isCompletelyVerified: boolean };

const isSameDocument = (one: Details, other: Details) =>
  one.businessKycType === other.businessKycType &&
  one.businessKycId === other.businessKycId &&
  one.state?.id === other.state?.id;

const isSameShop = (one: Details, other: Details) =>
  one.shopName === other.shopName && one.pinCode === other.pinCode;

/**
 * What the last check says about the form as it is now. After a change of the document it says nothing; after
 * a change of the shop's name or PIN code, a `verified` document is only `added`.
 */
export function standingOf(check: BusinessCheck, details: Details) {
  if (check.kind === 'none' || !isSameDocument(check.of, details)) return 'none';
  if (check.kind !== 'answered') return check.kind;
  return check.isCompletelyVerified && isSameShop(check.of, details) ? 'verified' : 'added';
}
