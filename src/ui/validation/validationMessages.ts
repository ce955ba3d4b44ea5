import { stateStore } from '@/core/state/store';
import { type LocalizedText, stringsTable, type TextKey } from '@/core/texts';

export type FailureKind = 'empty' | 'length' | 'valid' | 'notVerified' | 'invalidRange';

const phoneNumber = {
  empty: 'ERROR_PHONE_NUMBER_EMPTY',
  length: 'ERROR_PHONE_NUMBER_LENGTH',
  valid: 'ERROR_PHONE_NUMBER_VALID',
} as const;

const messageKeys = {
  phoneNumber,
  alternatePhoneNumber: phoneNumber,
  whatsappNumber: { length: 'ERROR_WHATSAPP_NUMBER_LENGTH', valid: 'ERROR_WHATSAPP_NUMBER_VALID' },
  otp: { empty: 'ERROR_OTP_EMPTY', length: 'ERROR_OTP_LENGTH' },
  pinCode: { empty: 'ERROR_PINCODE_EMPTY', length: 'ERROR_PINCODE_LENGTH', valid: 'ERROR_PINCODE_VALID' },
  email: { valid: 'ERROR_EMAIL_VALID' },
  shopName: { empty: 'ERROR_SHOP_NAME_EMPTY' },
  ownerName: { empty: 'ERROR_OWNER_NAME_EMPTY' },
  category: { empty: 'ERROR_CATEGORY_EMPTY' },
  legalBusinessName: { empty: 'ERROR_LEGAL_BUSINESS_NAME_EMPTY' },
  locality: { empty: 'ERROR_LOCALITY_REQUIRED' },
  state: { empty: 'ERROR_STATE_IS_REQUIRED' },
  businessKycType: { empty: 'ERROR_BUSINESS_TYPE_REQUIRED' },
  businessKycId: { empty: 'ERROR_OTHER_BUSINESS_ID_EMPTY' },
  otherBusinessKycText: { empty: 'ERROR_OTHER_BUSINESS_TEXT_EMPTY' },
  businessKycImage: { empty: 'BUSINESS_KYC_IMAGE_IS_REQUIRED' },
  insideShopImage: { empty: 'SHOP_IMAGE_IS_REQUIRED' },
  outsideShopImage: { empty: 'SHOP_IMAGE_IS_REQUIRED' },
  ownerImage: { empty: 'OWNER_IMAGE_IS_REQUIRED' },
  isKYCVerifiedSuccessfully: { notVerified: 'ERROR_VERIFY_KYC_DETAILS_FIRST' },
  isBusinessAutoKYCVerified: { notVerified: 'ERROR_VERIFY_BUSINESS_KYC_DETAILS_FIRST' },
  isBankAutoKYCVerified: { notVerified: 'ERROR_VERIFY_BANK_KYC_DETAILS_FIRST' },
  panNumber: {
    empty: 'ERROR_PAN_NUMBER_EMPTY',
    length: 'ERROR_PAN_NUMBER_LENGTH',
    valid: 'ERROR_PAN_NUMBER_VALID',
  },
  gstNumber: { length: 'ERROR_GST_NUMBER_LENGTH', valid: 'ERROR_GST_NUMBER_VALID' },
  accountName: { empty: 'ERROR_ACCOUNT_NAME_EMPTY' },
  accountNumber: { empty: 'ERROR_ACCOUNT_NUMBER_EMPTY', length: 'ERROR_ACCOUNT_NUMBER_LENGTH' },
  accountNumberConfirmation: { valid: 'ERROR_ACCOUNT_NUMBER_CONFIRMATION_VALID' },
  bankDetailsImage: { empty: 'ERROR_BANK_DETAILS_IMAGE_EMPTY' },
  ifscCode: { empty: 'ERROR_IFSC_CODE_EMPTY', valid: 'ERROR_IFSC_CODE_VALID' },
  deliveryRadius: {
    empty: 'ERROR_DELIVERY_RADIUS_EMPTY',
    length: 'ERROR_DELIVERY_RADIUS_LENGTH_STR',
    invalidRange: 'INVALID_RANGE',
  },
  deliveryFee: { empty: 'ERROR_DELIVERY_FEE_EMPTY' },
  deliveryCharges: { empty: 'ERROR_DELIVERY_CHARGES_EMPTY' },
  deliveryClass: { empty: 'ERROR_DELIVERY_CLASS_EMPTY' },
  homeDeliveryMinAmount: { empty: 'ERROR_MOV_EMPTY' },
  mrp: { empty: 'ERROR_MRP_EMPTY' },
  sellingPrice: { empty: 'ERROR_SELLING_PRICE_EMPTY' },
  unit: { empty: 'ERROR_UNIT_EMPTY' },
  unitOfMeasurement: { empty: 'ERROR_UNIT_OF_MEASUREMENT_EMPTY' },
  SPGreaterThanMRP: { valid: 'ERROR_SP_GREATER_THAN_MRP_VALID' },
  duplicateVariant: { valid: 'ERROR_DUPLICATE_VARIANT_VALID' },
  drugLicenseNumber: { empty: 'ERROR_DRUG_LICENSE_NUMBER_EMPTY' },
  drugLicenseImage: { empty: 'DRUG_LICENSE_IMAGE_IS_REQUIRED' },
} as const satisfies Record<string, Partial<Record<FailureKind, TextKey>>>;

type Messages = {
  [Field in keyof typeof messageKeys]: Record<keyof (typeof messageKeys)[Field], LocalizedText>;
};

/**
 * The message for each failure in all languages, so that a visible error changes with the language. Uses the texts of
 * the server, or the built-in text if the server has none.
 */
export function validationMessages(): Messages {
  const { Strings } = stateStore.getState().main;
  const localized = (key: TextKey) => Strings?.[key] ?? stringsTable[key];
  return Object.fromEntries(
    Object.entries(messageKeys).map(([field, keys]) => [
      field,
      Object.fromEntries(Object.entries(keys).map(([kind, key]) => [kind, localized(key)])),
    ]),
  ) as Messages;
}
