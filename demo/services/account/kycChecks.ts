import type { KycAnswer, KycCheckResult, KycReason, VerificationPage } from '@/core/api/types/account';
import { Refusal } from '../../http/refusals';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { kept } from '../../worlds/kept';
import { newToken } from '../../worlds/numbers';
import type { Shop } from '../../worlds/world';

type Query = Record<string, string>;

/** The rules of the document checks, as shown on the demo marketplace's page. */
export const KYC_RULES = [
  'A number that ends in 0 is not found.',
  'A number that ends in 9 is found, but the shop’s name and PIN code (or the owner’s name) differ from it.',
  'Every other number of at least five characters passes.',
  'A driving licence also needs a date of birth at least 18 years ago.',
  'For Aadhaar, the page that opens lets you choose how it ends.',
];

export type AadhaarOutcome = 'verified' | 'differs' | 'failed';

/** An opened Aadhaar verification, with its outcome once there is one. */
export interface Verification {
  requestId: string;
  outcome?: AadhaarOutcome;
}

interface Checks {
  /** The number of the last checked business document. */
  businessNumber?: string;
  /** The last checked document of the owner. */
  document?: { name: string; photo: string; differs: boolean };
  /** Whether the document has the owner's name from the form. */
  isOwnerChecked?: boolean;
  aadhaar?: Verification;
}

export const checksOf = kept((_: Shop): Checks => ({}));

const result = (reasons: KycReason[]): KycCheckResult => ({
  isCompletelyVerified: reasons.length === 0,
  errorMapping: reasons,
});

/** The query field with the document's number, for each check. */
const BUSINESS_NUMBERS: Record<string, string> = {
  UDHYOGAADHAAR: 'uan',
  UDYAMREGISTRATION: 'udyamNumber',
  GSTIN: 'gstin',
  FSSAI: 'fssai',
  PANCARD: 'panNumber',
  SHOPREGISTRATION: 'registrationNumber',
};
const OWNER_NUMBERS: Record<string, string> = {
  VERIFYDRIVINGLICENCE: 'drivingLicence',
  VERIFYVOTERID: 'epicNumber',
  VERIFYPANCARD: 'panNumber',
};
/** The document's type in the profile, for each check. */
const OWNER_DOCUMENTS: Record<string, string> = {
  VERIFYAADHAAR: 'AADHAR_CARD',
  VERIFYDRIVINGLICENCE: 'DRIVING_LICENCE',
  VERIFYVOTERID: 'VOTER_ID',
  VERIFYPANCARD: 'PAN_CARD',
};
const YEARS_18_MS = 18 * 365.25 * 24 * 60 * 60 * 1000;

function checkedNumber(number = ''): { differs: boolean } {
  if (number.trim().length < 5) throw new Refusal(400, 'Please enter a valid document number');
  if (number.trim().endsWith('0')) throw new Refusal(400, 'We could not find this document');
  return { differs: number.trim().endsWith('9') };
}

export function checkKyc(shop: Shop, query: Query): KycAnswer | VerificationPage {
  const action = query.action ?? '';
  const businessNumber = BUSINESS_NUMBERS[action];
  if (query.isBusinessKyc && businessNumber) return checkBusiness(shop, query, businessNumber);
  const ownerNumber = OWNER_NUMBERS[action];
  if (ownerNumber && query[ownerNumber]) {
    const dateOfBirth = Number(query.dob);
    if (action === 'VERIFYDRIVINGLICENCE' && !(dateOfBirth < Date.now() - YEARS_18_MS)) {
      throw new Refusal(400, 'The date of birth does not match this licence');
    }
    return keepDocument(shop, action, checkedNumber(query[ownerNumber]).differs);
  }
  if (action === 'FETCHURL') {
    const requestId = newToken();
    checksOf(shop).aadhaar = { requestId };
    return { requestId, url: `/web/kyc/${requestId}` };
  }
  if (action === 'VERIFYAADHAAR') {
    const { requestId, outcome } = checksOf(shop).aadhaar ?? {};
    if (!requestId || requestId !== query.requestId || !outcome || outcome === 'failed') {
      throw new Refusal(400, 'Aadhaar could not be verified');
    }
    return keepDocument(shop, action, outcome === 'differs');
  }
  // The last check of the form, which compares the document with the owner's name.
  if (action === 'VERIFYFACEMATCHES' || ownerNumber) {
    const { document } = checksOf(shop);
    if (!document) throw new Refusal(400, 'Please verify a document of the owner first');
    checksOf(shop).isOwnerChecked = !document.differs;
    return result(
      document.differs ? [{ id: 'ownerName', reason: 'The owner name is not the one on the document' }] : [],
    );
  }
  throw new Refusal(400, 'There is no such check');
}

function checkBusiness(shop: Shop, query: Query, field: string) {
  const { differs } = checkedNumber(query[field]);
  checksOf(shop).businessNumber = query[field];
  shop.profile.kyc = { ...shop.profile.kyc, isBusinessAutoKYCVerified: !differs };
  return result(
    differs
      ? [
          { id: 'shopName', reason: 'The shop name is not the one on the document' },
          { id: 'pinCode', reason: 'The PIN code is not the one on the document' },
        ]
      : [],
  );
}

function keepDocument(shop: Shop, action: string, differs: boolean) {
  const record = {
    name: shop.profile.ownerName ?? '',
    photo: pictureOf('person', '5b7db1', shop.profile.ownerName || 'Owner'),
  };
  checksOf(shop).document = { ...record, differs };
  // Remembered in the profile, so that the retailer needn't verify the document again at the next visit.
  if (!differs)
    shop.profile.autoVerification = { ...record, verified: true, kycType: OWNER_DOCUMENTS[action] };
  return record;
}
