import type { Kyc, KycStatus, Profile } from '@/core/api/types/account';
import type { Shop } from '@/core/api/types/signIn';

/** The fields of the form. Texts stay as they were typed. */
export interface Details {
  shopName: string;
  ownerName: string;
  /** Id of the shop's category; `NO_CATEGORY` for none. */
  category: number;
  pinCode: string;
  whatsappNumber: string;
  isWhatsappNotiOpted: boolean;
  alternatePhoneNumber: string;

  businessKycType: string;
  /** The state that issued a shop-establishment licence. Only the check of that document needs it. */
  state: { id: string; displayName: string } | null;
  businessKycId: string;
  drugLicenseNumber: string;
  personalKycType: string;
  /** These two have no field in the form. They are sent back as the profile has them. */
  businessKycImage: string;
  otherBusinessKycText: string;

  /** In kilometres. */
  deliveryRadius: string;
  /** In rupees. */
  movSuggested: number;

  ownerImage: string;
  insideShopImage: string;
  outsideShopImage: string;
  drugLicenseImage: string;
  personalKycImage: string;
}

export type PictureField =
  'ownerImage' | 'insideShopImage' | 'outsideShopImage' | 'drugLicenseImage' | 'personalKycImage';

type AskedStatus = Extract<KycStatus, 'PENDING' | 'APPROVED'>;

export const NO_CATEGORY = -1;
const USUAL_MOV = 250;
const USUAL_RADIUS = '0.5';
/**
 * The type saved for an owner without a document. It is the name of a business document, but stored profiles
 * have always used it.
 */
const NO_PERSONAL_TYPE = 'UDYOG_AADHAR_CERTIFICATE';

export const kycOf = (profile: Profile): Kyc => profile.kyc ?? {};
const textOf = (value: unknown) => String(value ?? '');

/** The minimum order value that the marketplace suggests for the shop, in rupees. */
export const movOf = (profile: Profile) => profile.movSuggested || USUAL_MOV;

/** The first values of the form: from the profile, else from the shop record that came with the sign-in. */
export function detailsOf(profile: Profile, shops: Shop[]): Details {
  const kyc = kycOf(profile);
  const shop = shops.find(({ code }) => String(code) === String(profile.code));
  const freeRadius = profile.deliveryRadii?.[0]?.radius;
  const radiusBefore = Object.keys(kyc).length > 0 ? USUAL_RADIUS : '';

  return {
    shopName: profile.displayName || textOf(shop?.store_name),
    ownerName: textOf(profile.ownerName),
    category: profile.storeType?.id ?? ((shop?.store_name && Number(shop.store_type)) || NO_CATEGORY),
    pinCode: textOf(profile.pinCode),
    whatsappNumber: textOf(profile.whatsappNumber || shop?.phone_number),
    isWhatsappNotiOpted: profile.isWhatsappNotificationOpted ?? true,
    alternatePhoneNumber: textOf(profile.alternatePhoneNumber || shop?.alternatePhoneNumber),

    businessKycType: textOf(kyc.businessKycType),
    state: null,
    businessKycId: textOf(kyc.businessKycId),
    drugLicenseNumber: textOf(kyc.drugLicenseNumber),
    personalKycType: kyc.personalKycType || NO_PERSONAL_TYPE,
    businessKycImage: textOf(kyc.businessKycImage),
    otherBusinessKycText: textOf(kyc.otherBusinessKycText),

    deliveryRadius: freeRadius ? String(freeRadius / 1000) : radiusBefore,
    movSuggested: movOf(profile),

    ownerImage: textOf(kyc.ownerImage),
    insideShopImage: textOf(kyc.shopImages?.inside),
    outsideShopImage: textOf(kyc.shopImages?.outside),
    drugLicenseImage: textOf(kyc.drugLicenseImage),
    personalKycImage: textOf(kyc.personalKycImage),
  };
}

/** The one zone of free delivery that the form sets. */
export const radiiOf = ({ deliveryRadius }: Pick<Details, 'deliveryRadius'>) => [
  { radius: Math.round(Number(deliveryRadius) * 1000), amount: 0 },
];

/** The whole form as a profile update, with the KYC status to ask for. */
export function profileOf(details: Details, status: AskedStatus): Partial<Profile> {
  return {
    name: details.shopName,
    storeTypeId: details.category,
    ownerName: details.ownerName,
    pinCode: details.pinCode,
    whatsappNumber: details.whatsappNumber,
    isWhatsappNotificationOpted: details.isWhatsappNotiOpted,
    alternatePhoneNumber: details.alternatePhoneNumber,
    deliveryRadii: radiiOf(details),
    homeDeliveryMinAmount: details.movSuggested,
    kyc: {
      ownerImage: details.ownerImage,
      personalKycImage: details.personalKycImage,
      personalKycType: details.personalKycType,
      businessKycImage: details.businessKycImage,
      businessKycType: details.businessKycType,
      businessKycId: details.businessKycId,
      otherBusinessKycText: details.otherBusinessKycText,
      shopImages: { inside: details.insideShopImage, outside: details.outsideShopImage },
      drugLicenseNumber: details.drugLicenseNumber,
      drugLicenseImage: details.drugLicenseImage,
      status,
    },
  };
}

/**
 * Whether the profile on the server already holds the form that was sent: its status is the one asked for, or
 * has changed since.
 */
export function isHandedIn(found: Profile, sent: Details, asked: AskedStatus, before: Profile): boolean {
  const status = found.kyc?.status;
  if (!status || (status !== asked && status === before.kyc?.status)) return false;
  const held = { ...detailsOf(found, []), movSuggested: sent.movSuggested };
  return JSON.stringify(profileOf(held, asked)) === JSON.stringify(profileOf(sent, asked));
}

const PHARMACIES = { id: 50, displayName: 'PHARMACIES' };

/** Pharmacies can't open without a drug licence, so the form requires it. */
export const needsDrugLicence = (category: number, categoryName?: string) =>
  category === PHARMACIES.id || categoryName === PHARMACIES.displayName;
