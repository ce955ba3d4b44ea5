import type { PaymentMode, Profile } from '@/core/api/types/account';
import type { LocalizedText, TextKey } from '@/core/texts';
import { type FormErrors, validateForm } from '@/ui/validation/validateForm';

export interface NumberRow {
  id: string;
  name: string;
  phoneNumber: string;
}

/** The editable part of the business details. */
export interface Contact {
  email: string;
  whatsappNumber: string;
  isWhatsappNotiOpted: boolean;
  additionalNumber: NumberRow[];
}

export interface BusinessErrors
  extends Pick<FormErrors, 'shopName' | 'ownerName' | 'whatsappNumber' | 'email'> {
  /** By the row's id. */
  additionalNumber?: Partial<Record<string, LocalizedText>>;
  paymentMode?: LocalizedText;
  timings?: LocalizedText;
  submit?: LocalizedText;
}

export type BusinessDetailsFields = {
  name: string;
  ownerName: string;
  latitude: number;
  longitude: number;
  completeAddress: string;
  whatsappNumber: string;
  isWhatsappNotificationOpted: boolean;
  email: string;
  deliveryTiming: { startTime: string; endTime: string };
  paymentMode: PaymentMode[];
  shopLogo: string;
  isDelivering24hrs: boolean;
  additionalNumber: { name: string; phoneNumber: string }[];
};

/** Returns a message in all languages. */
type Localize = (key: TextKey) => LocalizedText;

/** The server sends a phone number as a number or as a string. */
export const digitsOf = (phoneNumber?: string | number | null) => String(phoneNumber || '');

export function contactOf(profile: Profile): Contact {
  return {
    email: profile.email ?? '',
    whatsappNumber: digitsOf(profile.whatsappNumber),
    isWhatsappNotiOpted: profile.isWhatsappNotificationOpted ?? true,
    additionalNumber: (profile.additionalNumber ?? []).map(({ name, phoneNumber }, index) => ({
      id: `loaded-${index}`,
      name: name ?? '',
      phoneNumber: digitsOf(phoneNumber),
    })),
  };
}

/** The profile's fields with the edits of the retailer. */
export function fieldsOf(profile: Profile, edits: Partial<Contact>): BusinessDetailsFields {
  const contact = { ...contactOf(profile), ...edits };
  return {
    name: profile.displayName ?? '',
    ownerName: profile.ownerName ?? '',
    latitude: Number(profile.latitude ?? 0),
    longitude: Number(profile.longitude ?? 0),
    completeAddress: profile.completeAddress ?? '',
    whatsappNumber: contact.whatsappNumber,
    isWhatsappNotificationOpted: contact.isWhatsappNotiOpted,
    email: contact.email,
    deliveryTiming: {
      startTime: profile.deliveryTiming?.startTime || '10:00:00',
      endTime: profile.deliveryTiming?.endTime || '21:00:00',
    },
    paymentMode: profile.paymentMode ?? [],
    shopLogo: profile.shopLogo ?? '',
    isDelivering24hrs: profile.isDelivering24hrs ?? false,
    additionalNumber: contact.additionalNumber.map(({ name, phoneNumber }) => ({ name, phoneNumber })),
  };
}

/** Marks all malformed numbers. A repeated number is reported alone, and only if no row above it has an error. */
function checkNumbers(rows: NumberRow[], registered: string, localize: Localize) {
  const errors: Record<string, LocalizedText> = {};
  for (const { id, phoneNumber } of rows) {
    const malformed = validateForm<FormErrors>({}, { phoneNumber }).phoneNumber;
    const isRepeated =
      phoneNumber === registered ||
      rows.some((other) => other.id !== id && other.phoneNumber === phoneNumber);
    if (malformed) errors[id] = malformed;
    else if (isRepeated && Object.keys(errors).length === 0) {
      return { [id]: localize('PHONE_NUMBER_IS_ALREADY_ADDED') };
    }
  }
  return errors;
}

/** Returns the errors of the form; an empty record if it can be saved. */
export function checkDetails(profile: Profile, contact: Contact, localize: Localize): BusinessErrors {
  const { name, ownerName, whatsappNumber, email, paymentMode, deliveryTiming } = fieldsOf(profile, contact);
  const errors = validateForm<BusinessErrors>(
    {},
    { shopName: name, ownerName, ...(whatsappNumber && { whatsappNumber }), ...(email && { email }) },
  );
  const numbers = checkNumbers(contact.additionalNumber, digitsOf(profile.phoneNumber), localize);
  if (Object.keys(numbers).length > 0) errors.additionalNumber = numbers;
  if (!paymentMode.some(({ isEnabled }) => isEnabled))
    errors.paymentMode = localize('PLEASE_SELECT_PAYMENT_METHOD');
  if (deliveryTiming.startTime === deliveryTiming.endTime)
    errors.timings = localize('TIMINGS_CANNOT_BE_SAME');
  return errors;
}

/** The edits for a save that shows no errors: invalid fields keep their stored value. */
export const soundEdits = (edits: Partial<Contact>, errors: BusinessErrors): Partial<Contact> =>
  Object.fromEntries(Object.entries(edits).filter(([field]) => !(field in errors)));

/** Whether these edits are already saved in the profile. */
export const holdsEdits = (profile: Profile, edits: Partial<Contact>) =>
  JSON.stringify(fieldsOf(profile, edits)) === JSON.stringify(fieldsOf(profile, {}));
