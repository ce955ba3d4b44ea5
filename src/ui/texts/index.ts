import en from './en.json';

// Read when a text of theirs is first asked for, since most retailers need but one of them.
const gu = (): typeof import('./gu.json') => require('./gu.json');
const hi = (): typeof import('./hi.json') => require('./hi.json');
const kn = (): typeof import('./kn.json') => require('./kn.json');
const mr = (): typeof import('./mr.json') => require('./mr.json');
const te = (): typeof import('./te.json') => require('./te.json');

export type TextKey = keyof typeof en;
export type LanguageCode = 'en' | 'gu' | 'hi' | 'kn' | 'mr' | 'te';
export type LocalizedText = Record<LanguageCode, string>;

const inEveryLanguage = (key: TextKey): LocalizedText => ({
  get en() {
    return en[key];
  },
  get gu() {
    return gu()[key];
  },
  get hi() {
    return hi()[key];
  },
  get kn() {
    return kn()[key];
  },
  get mr() {
    return mr()[key];
  },
  get te() {
    return te()[key];
  },
});

/** The texts built into the app. Texts that the server sends are laid over a copy of them. */
export const stringsTable = Object.fromEntries(
  (Object.keys(en) as TextKey[]).map((key) => [key, inEveryLanguage(key)]),
) as Record<TextKey, LocalizedText>;

/** What a caller has to fill in, for the texts that hold names in braces. */
export const placeholders = {
  ADD_POPULOR_PRODUCTS_HEADING: ['productCount'],
  ADD_POPULOR_PRODUCTS_SUBHEADING: ['categoryName'],
  ADD_PRODUCT_CONFIRMATION: ['productCount'],
  ADD_PRODUCT_CONFIRMATION_SUBHEADING: ['productCount', 'categoryName'],
  CANCELLATION_TRHESOLD_BREACHED_DESC: ['rate', 'threshold'],
  CANCELLATION_TRHESOLD_NOT_BREACHED_DESC: ['rate'],
  CANCELLATION_TRHESOLD_REACHED_DESC: ['rate'],
  CURRENT_DICOUNT_OF: ['discount'],
  ERROR_MOV_EXCEED: ['movSuggestedAmount'],
  EXPIRING_IN_DAYS: ['days'],
  MIN_OFFER_PRICE_NOTE: ['price'],
  MULTIPLE_DISC_DESC: ['categoryCount'],
  OFFER_NO_USAGE: ['bufferDays'],
  OFFER_PRICE_NOTE: ['price'],
  OFFER_SHARE_MORE: ['usage', 'bufferDays'],
  OTP_SENT_TO_NOTE: ['number'],
  PLEASE_ENTER_YOUR_ID_NUMBER_STR: ['businessKycId'],
  RATING_POSITIVE_SUBHEADING: ['ratingCount'],
  RATING_RECEIVED_HEADING: ['ratingCount'],
  REFER_AND_GET_DES: ['refferalAmt'],
  REFER_AND_GET_HEADING: ['refferalAmt'],
  SELECT_OUT_OF_STOCK_PRODUCTS: ['status'],
} as const satisfies Partial<Record<TextKey, readonly string[]>>;
