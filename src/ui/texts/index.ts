import en from './en.json';
import gu from './gu.json';
import hi from './hi.json';
import kn from './kn.json';
import mr from './mr.json';
import te from './te.json';

export type TextKey = keyof typeof en;
export type LanguageCode = 'en' | 'gu' | 'hi' | 'kn' | 'mr' | 'te';
export type LocalizedText = Record<LanguageCode, string>;

/** The texts built into the app. Texts that the server sends are laid over a copy of them. */
export const stringsTable = Object.fromEntries(
  (Object.keys(en) as TextKey[]).map((key) => [
    key,
    { en: en[key], gu: gu[key], hi: hi[key], kn: kn[key], mr: mr[key], te: te[key] },
  ]),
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
