import { matchesWhole, validationPatterns as patterns } from './patterns';

const DIGITS = `${patterns.number}*`;
const LETTERS_AND_DIGITS = `${patterns.alphaNumeric}*`;

/** The characters that a field accepts while typing. Fields that aren't listed accept everything. */
const keystrokeFilters: Record<string, string> = {
  phoneNumber: DIGITS,
  whatsappNumber: DIGITS,
  alternatePhoneNumber: DIGITS,
  otp: DIGITS,
  pinCode: DIGITS,
  deliveryCharges: DIGITS,
  homeDeliveryMinAmount: DIGITS,
  deliveryFee: DIGITS,
  amount: DIGITS,
  spendAmount: DIGITS,
  discountAmount: DIGITS,
  offerPrice: DIGITS,
  accountNumber: DIGITS,
  accountNumberConfirmation: DIGITS,
  year: DIGITS,
  panNumber: LETTERS_AND_DIGITS,
  ifscCode: LETTERS_AND_DIGITS,
  bdeLead: LETTERS_AND_DIGITS,
  panHolderNumber: `${patterns.alpha}*`,
  deliveryRadius: patterns.deliveryRadius,
  mrp: patterns.price,
  sellingPrice: patterns.price,
  unit: `${patterns.NonZeroNumber}*`,
};

/** Whether a field accepts the typed text. An empty text is always accepted. */
export function validateRegex(field: string, text: string | number): boolean {
  const filter = Object.hasOwn(keystrokeFilters, field) ? keystrokeFilters[field] : undefined;
  return text === '' || filter === undefined || matchesWhole(filter, String(text));
}
