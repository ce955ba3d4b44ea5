export const PHONE_DIGITS = 10;

/** What people and phones write between the digits. The last ones are invisible marks that come along when copying. */
const BETWEEN_DIGITS = /[\s().\u2010-\u2015-]|[\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;
const COUNTRY_CODE = /^(\+91|0*91(?=0?\d{10}$))?0*/;

/** The digits of a phone number as people write it, without +91 and a leading 0. Null for what is no number. */
export function phoneDigits(written: string): string | null {
  const digits = written.replace(BETWEEN_DIGITS, '').replace(COUNTRY_CODE, '');
  return /^\d*$/.test(digits) ? digits : null;
}
