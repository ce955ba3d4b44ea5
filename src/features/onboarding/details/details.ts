import type { Kyc, KycStatus, Profile } from '@/core/api/types/account';
import type { Shop } from '@/core/api/types/signIn';

/** What the retailer fills in. Texts stay as they were typed. */
export interface Details {
  shopName: string;
  ownerName: string;
  /** The kind of shop; `NO_CATEGORY` for none. */
  category: number;
  pinCode: string;
  whatsappNumber: string;
  isWhatsappNotiOpted: boolean;
  alternatePhoneNumber: string;

  businessKycType: string;
  /** Where the shop is registered. Only the check of a shop-establishment licence asks for it. */
  state: { id: string; displayName: string } | null;
  businessKycId: string;
  drugLicenseNumber: string;
  personalKycType: string;
  /** The form has no control for these two, but keeps what there is. */
  businessKycImage: string;
  otherBusinessKycText: string;

  /** Kilometres. */
  deliveryRadius: string;
  /** Rupees. */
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
/** The name of a business document, yet it is what an owner without a document has always been filed under. */
const NO_PERSONAL_TYPE = 'UDYOG_AADHAR_CERTIFICATE';

export const kycOf = (profile: Profile): Kyc => profile.kyc ?? {};
const textOf = (value: unknown) => String(value ?? '');

/** The smallest order that the marketplace suggests for the shop. */
export const movOf = (profile: Profile) => profile.movSuggested || USUAL_MOV;

/** The form as it opens: what the profile holds, and for the rest what is known since the sign-in. */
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

/** Everything at once, as the profile takes it, with the status that is asked for. */
export function profileOf(details: Details, status: AskedStatus): Partial<Profile> {
  return {
    name: details.shopName,
    storeTypeId: details.category,
    ownerName: details.ownerName,
    pinCode: details.pinCode,
    whatsappNumber: details.whatsappNumber,
    isWhatsappNotificationOpted: details.isWhatsappNotiOpted,
    alternatePhoneNumber: details.alternatePhoneNumber,
    deliveryRadii: [{ radius: Math.round(Number(details.deliveryRadius) * 1000), amount: 0 }],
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

/** Whether a profile that was looked up holds the form that was sent, with the status that was asked for or a new one. */
export function isHandedIn(found: Profile, sent: Details, asked: AskedStatus, before: Profile): boolean {
  const status = found.kyc?.status;
  if (!status || (status !== asked && status === before.kyc?.status)) return false;
  const held = { ...detailsOf(found, []), movSuggested: sent.movSuggested };
  return JSON.stringify(profileOf(held, asked)) === JSON.stringify(profileOf(sent, asked));
}

const PHARMACIES = { id: 50, displayName: 'PHARMACIES' };

/** Whether the shop may only open with a drug licence. The form then asks for it, and can't do without. */
export const needsDrugLicence = (category: number, categoryName?: string) =>
  category === PHARMACIES.id || categoryName === PHARMACIES.displayName;
