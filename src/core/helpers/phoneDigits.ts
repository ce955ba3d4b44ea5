export const PHONE_DIGITS = 10;

/** Characters that may stand between the digits. The last ones are invisible marks that get copied along. */
const BETWEEN_DIGITS = /[\s().\u2010-\u2015-]|[\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;
const COUNTRY_CODE = /^(\+91|0*91(?=0?\d{10}$))?0*/;

/** The digits of a phone number, without +91 or a leading 0. Null if the text isn't a phone number. */
export function phoneDigits(written: string): string | null {
  const digits = written.replace(BETWEEN_DIGITS, '').replace(COUNTRY_CODE, '');
  return /^\d*$/.test(digits) ? digits : null;
}
