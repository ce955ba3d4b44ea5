import { helpVideoId } from '../constants/helpVideoId';
import en from './en.json';

export type TextKey = keyof typeof en;
export type LanguageCode = 'en' | 'gu' | 'hi' | 'kn' | 'mr' | 'te';
export type LocalizedText = Record<LanguageCode, string>;

type Texts = Record<TextKey, string>;

/** The texts of each language, loaded when first needed. */
const files: Record<Exclude<LanguageCode, 'en'>, () => Promise<{ default: Texts }>> = {
  gu: () => import('./gu.json'),
  hi: () => import('./hi.json'),
  kn: () => import('./kn.json'),
  mr: () => import('./mr.json'),
  te: () => import('./te.json'),
};

const loaded: Partial<Record<string, Texts>> = { en };

/** Loads the texts of a language. Returns false if a browser can't fetch them without a connection. */
export async function loadTexts(language: string): Promise<boolean> {
  if (language in files) {
    try {
      loaded[language] ??= (await files[language as keyof typeof files]()).default;
    } catch {
      return false;
    }
  }
  return true;
}

/**
 * The built-in ids of help videos work only on the demo marketplace. Elsewhere the settings or the server
 * provide them.
 */
const isVideo = (key: TextKey) => key.startsWith('HELP_VIDEO_ID_');

/** The texts of a key in all languages. A language that isn't loaded gives the English text. */
class BuiltInText implements LocalizedText {
  constructor(private readonly key: TextKey) {}

  private in(language: LanguageCode): string {
    const text = (loaded[language] ?? en)[this.key];
    return isVideo(this.key) ? helpVideoId(this.key, text) : text;
  }
  get en() {
    return this.in('en');
  }
  get gu() {
    return this.in('gu');
  }
  get hi() {
    return this.in('hi');
  }
  get kn() {
    return this.in('kn');
  }
  get mr() {
    return this.in('mr');
  }
  get te() {
    return this.in('te');
  }
}

/** The app's built-in texts. Texts from the server replace them. */
export const stringsTable = {} as Record<TextKey, LocalizedText>;
// A plain loop, since this runs at every start: `Object.fromEntries` takes three times the memory.
for (const key of Object.keys(en) as TextKey[]) stringsTable[key] = new BuiltInText(key);

/** The placeholders of each text that has any. */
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
  OTP_WILL_BE_SENT_BY_YOUR_NW: ['number'],
  PAYMENT_MAY_HAVE_LEFT: ['amount', 'time'],
  PLEASE_ENTER_YOUR_ID_NUMBER_STR: ['businessKycId'],
  RATING_POSITIVE_SUBHEADING: ['ratingCount'],
  RATING_RECEIVED_HEADING: ['ratingCount'],
  REFER_AND_GET_DES: ['refferalAmt'],
  REFER_AND_GET_HEADING: ['refferalAmt'],
  RESEND_OTP_IN: ['time'],
  SELECT_OUT_OF_STOCK_PRODUCTS: ['status'],
} as const satisfies Partial<Record<TextKey, readonly string[]>>;
