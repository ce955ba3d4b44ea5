/*
 * Checks form values and returns the localized message of the first failing check, or undefined
 * when the value passes. Small predicates treat the raw value as text or as a number, and `check`
 * chains them into one rule per field. Lists of delivery slabs and priced variants have their own
 * functions, which return errors keyed by the id of the entry. Calling `validationRules` builds
 * the whole set around one batch of messages.
 */
import type { LocalizedText } from '@/core/texts';
import { matchesWhole, validationPatterns as patterns } from './patterns';
import { validationMessages } from './validationMessages';

export interface DeliverySlab {
  id: string | number;
  /** Kilometres, as typed. */
  radius: string | number;
  /** The fee in rupees, as typed. The first slab has none, since it is the radius of free delivery. */
  amount?: string | number;
}

export interface PricedVariant {
  id: string | number;
  mrp: string | number;
  sellingPrice: string | number;
}

/**
 * Keyed by slab id. A slab without errors has no entry, and a numeric id such as 7 is stored under
 * the key '7'.
 */
export type SlabErrors = Record<string, { radius?: LocalizedText; amount?: LocalizedText }>;
export type VariantErrors = Record<string, LocalizedText>;

/** A check of a field: whether the value fails, and the message for that. The first failing check decides. */
type Check = [fails: (value: unknown) => boolean, message: LocalizedText];

/**
 * Null and undefined become '', but 0 becomes '0' and false becomes 'false', so neither of those
 * counts as empty.
 */
const textOf = (value: unknown) => String(value ?? '');
/**
 * Needed before any numeric test, because Number('') is 0 and a blank field would otherwise pass
 * as a number.
 */
const isEmpty = (value: unknown) => textOf(value) === '';
/** A number field accepts a single decimal point while typing, which is not a number yet. */
const isNoNumber = (value: unknown) => isEmpty(value) || Number.isNaN(Number(value));
const isNotSet = (value: unknown) => !value;
const isTrue = (value: unknown) => value === true;
/**
 * Zero in any spelling fails, so '0' and '0.00' are treated like a blank field.
 */
const isNoAmount = (value: unknown) => isNoNumber(value) || Number(value) === 0;
const isNotLong = (length: number) => (value: unknown) => textOf(value).length !== length;
const isNot = (pattern: string) => (value: unknown) => !matchesWhole(pattern, textOf(value));

/** The rule of each field, which returns a message if the value is invalid. Uses the texts currently in the store. */
export function validationRules() {
  const messages = validationMessages();
  // The order of the checks matters: `find` stops at the first failure, so later checks may assume
  // that the earlier ones passed.
  const check =
    (...checks: Check[]) =>
    (value: unknown): LocalizedText | undefined =>
      checks.find(([fails]) => fails(value))?.[1];
  const required = (message: { empty: LocalizedText }) => check([isEmpty, message.empty]);
  const { deliveryRadius, deliveryFee, mrp, sellingPrice, SPGreaterThanMRP } = messages;

  // A blank value gets the empty message and '12345' the length message. '12345abcde' has ten
  // characters, so it gets past both and is left to the pattern.
  const phoneNumber = check(
    [isEmpty, messages.phoneNumber.empty],
    [isNotLong(10), messages.phoneNumber.length],
    [isNot(`${patterns.number}{10}`), messages.phoneNumber.valid],
  );

  // Radii must grow from slab to slab. With radii 2, 5 and 4, the third slab exceeds the first but
  // not the second, so it gets `invalidRange`.
  function deliveryRadii(slabs: DeliverySlab[]): SlabErrors | undefined {
    const errors: SlabErrors = {};
    slabs.forEach((slab, index) => {
      // The first slab is compared as well as the previous one, because a previous radius that is
      // not a number yet is skipped. With 2, '' and 1, the third slab still fails against 2. The
      // first slab has nothing to compare with, and `every` on an empty list is true.
      const inner = index > 0 ? [slabs[0], slabs[index - 1]] : [];
      const isBeyondInner = inner.every(
        (other) => !other || isNoNumber(other.radius) || Number(slab.radius) > Number(other.radius),
      );
      const error: SlabErrors[string] = {};
      if (isNoAmount(slab.radius) || !isBeyondInner) {
        error.radius = index === 0 ? deliveryRadius.empty : deliveryRadius.invalidRange;
      }
      // A fee of 0 is reported like a blank one on every slab after the first.
      if (index > 0 && isNoAmount(slab.amount)) error.amount = deliveryFee.empty;
      if (error.radius || error.amount) errors[slab.id] = error;
    });
    // Returns undefined instead of an empty object, so a valid list gives the same result as a
    // valid single field.
    return Object.keys(errors).length > 0 ? errors : undefined;
  }

  // Both prices must be usable before they are compared. The conversion to numbers matters, since
  // as text '100' sorts before '90' and a valid pair would be reported. Equal prices pass.
  function variantError(variant: PricedVariant): LocalizedText | undefined {
    if (isNoAmount(variant.mrp)) return mrp.empty;
    if (isNoAmount(variant.sellingPrice)) return sellingPrice.empty;
    return Number(variant.mrp) < Number(variant.sellingPrice) ? SPGreaterThanMRP.valid : undefined;
  }

  function libraryVariants(variants: PricedVariant[]): VariantErrors | undefined {
    const errors: VariantErrors = {};
    for (const variant of variants) {
      const error = variantError(variant);
      if (error) errors[variant.id] = error;
    }
    return Object.keys(errors).length > 0 ? errors : undefined;
  }

  // Rules without an empty check, such as `whatsappNumber` and `gstNumber`, report a blank value
  // as a wrong length. `homeDeliveryMinAmount` accepts 0, while `mrp` and `sellingPrice` do not.
  return {
    phoneNumber,
    alternatePhoneNumber: phoneNumber,
    whatsappNumber: check(
      [isNotLong(10), messages.whatsappNumber.length],
      [isNot(`${patterns.number}{10}`), messages.whatsappNumber.valid],
    ),
    otp: check([isEmpty, messages.otp.empty], [isNotLong(4), messages.otp.length]),
    pinCode: check(
      [isEmpty, messages.pinCode.empty],
      [isNotLong(6), messages.pinCode.length],
      [isNot(`${patterns.number}{6}`), messages.pinCode.valid],
    ),
    email: check([isNot(patterns.email), messages.email.valid]),
    shopName: required(messages.shopName),
    ownerName: required(messages.ownerName),
    category: check([(value) => isEmpty(value) || Number(value) === -1, messages.category.empty]),
    legalBusinessName: required(messages.legalBusinessName),
    locality: required(messages.locality),
    state: required(messages.state),
    businessKycType: required(messages.businessKycType),
    businessKycId: required(messages.businessKycId),
    otherBusinessKycText: required(messages.otherBusinessKycText),
    businessKycImage: required(messages.businessKycImage),
    insideShopImage: required(messages.insideShopImage),
    outsideShopImage: required(messages.outsideShopImage),
    ownerImage: required(messages.ownerImage),
    isKYCVerifiedSuccessfully: check([isNotSet, messages.isKYCVerifiedSuccessfully.notVerified]),
    isBusinessAutoKYCVerified: check([isNotSet, messages.isBusinessAutoKYCVerified.notVerified]),
    isBankAutoKYCVerified: check([isNotSet, messages.isBankAutoKYCVerified.notVerified]),
    panNumber: check(
      [isEmpty, messages.panNumber.empty],
      [isNotLong(10), messages.panNumber.length],
      [isNot(patterns.panCard), messages.panNumber.valid],
    ),
    gstNumber: check(
      [isNotLong(15), messages.gstNumber.length],
      [isNot(patterns.gstNumber), messages.gstNumber.valid],
    ),
    accountName: required(messages.accountName),
    accountNumber: check(
      [isEmpty, messages.accountNumber.empty],
      [(value) => textOf(value).length < 9, messages.accountNumber.length],
    ),
    ifscCode: check([isEmpty, messages.ifscCode.empty], [isNot(patterns.ifscCode), messages.ifscCode.valid]),
    deliveryRadius: check(
      [isNoNumber, deliveryRadius.empty],
      [(value) => Number(value) < 0.5, deliveryRadius.length],
    ),
    deliveryCharges: check([(value) => !Number.parseInt(textOf(value), 10), messages.deliveryCharges.empty]),
    deliveryClass: required(messages.deliveryClass),
    homeDeliveryMinAmount: check([isNoNumber, messages.homeDeliveryMinAmount.empty]),
    deliveryRadii,
    mrp: check([isNoAmount, mrp.empty]),
    sellingPrice: check([isNoAmount, sellingPrice.empty]),
    unit: check([isNoNumber, messages.unit.empty]),
    unitOfMeasurement: required(messages.unitOfMeasurement),
    SPGreaterThanMRP: check([isTrue, SPGreaterThanMRP.valid]),
    duplicateVariant: check([isTrue, messages.duplicateVariant.valid]),
    libraryVariants,
    drugLicenseNumber: required(messages.drugLicenseNumber),
    drugLicenseImage: required(messages.drugLicenseImage),
  };
}
