import type { Query } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import type { TextKey } from '@/core/texts';
import type { Details } from './details';

/** How the owner can prove who they are. */
export type OwnerMethod = 'AADHAR_CARD' | 'DL' | 'VOTER_ID' | 'PAN_CARD' | 'VALID_DOCUMENT_IMAGE';

export interface OwnerProof {
  method: OwnerMethod;
  photo?: string | null;
}

interface MethodTexts {
  /** Shown once the owner has been verified this way. */
  done: TextKey;
  /** The name of this method in marketing events. */
  trackedAs: string;
}

export const ownerMethods: Record<OwnerMethod, MethodTexts> = {
  AADHAR_CARD: { done: 'AADHAR_CARD_SUCCESSFULLY_VERIFIED', trackedAs: 'UDYOG_AADHAR_CARD' },
  DL: { done: 'DRIVERS_DETAILS_ADDED_SUCCESSFULLY', trackedAs: 'DRIVERS_LICENSE' },
  VOTER_ID: { done: 'VOTED_ID_ADDED_SUCCESSFULLY', trackedAs: 'VOTER_ID' },
  PAN_CARD: { done: 'PAN_CARD_ADDED_SUCCESSFULLY', trackedAs: 'PAN_CARD' },
  VALID_DOCUMENT_IMAGE: { done: 'DOCUMENT_SUCCESSFULLY_ADDED', trackedAs: 'VALID_DOCUMENT_IMAGE' },
};

const METHOD_OF_TYPE: Partial<Record<string, OwnerMethod>> = {
  DRIVING_LICENCE: 'DL',
  VOTER_ID: 'VOTER_ID',
  PAN_CARD: 'PAN_CARD',
  AADHAR_CARD: 'AADHAR_CARD',
};

/** The owner's proof from an earlier visit, as the profile has it. */
export function earlierProofOf(profile: Profile): OwnerProof | null {
  const verification = profile.autoVerification;
  const method = METHOD_OF_TYPE[verification?.kycType ?? ''];
  return verification?.verified && method ? { method, photo: verification.photo } : null;
}

/** The query that looks up a document by its number. */
export function documentQuery(method: 'DL' | 'VOTER_ID' | 'PAN_CARD', number: string, birth: Date): Query {
  if (method === 'VOTER_ID') return { action: 'VERIFYVOTERID', epicNumber: number };
  if (method === 'PAN_CARD') return { action: 'VERIFYPANCARD', panNumber: number };
  // Noon, so that the date stays the same in the server's time zone.
  const dob = new Date(birth).setHours(12, 0, 0, 0);
  return { action: 'VERIFYDRIVINGLICENCE', drivingLicence: number, dob };
}

/**
 * The query that compares the document with the owner named in the form. Null when there is only a picture of
 * the document: an agent reviews that.
 */
export function ownerQuery({ method, photo }: OwnerProof, details: Details): Query | null {
  const shopOwnerName = details.ownerName;
  if (method === 'VALID_DOCUMENT_IMAGE') return null;
  if (method === 'VOTER_ID') return { action: 'VERIFYVOTERID', shopOwnerName };
  if (method === 'PAN_CARD') return { action: 'VERIFYPANCARD', shopOwnerName };
  return { action: 'VERIFYFACEMATCHES', firstImage: details.ownerImage, secondImage: photo, shopOwnerName };
}
