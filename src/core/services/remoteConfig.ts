import { send } from '@/core/api/http';
import { OUTSIDE_SERVICES } from '@/core/config';

/**
 * Settings that the business can change without a new version of the app. The service stores each one as JSON
 * text.
 */
type Settings = Record<string, unknown>;
type LocalizedText = Record<string, string>;

export interface CancellationReason {
  id: number;
  value: string;
  displayText: LocalizedText;
  /** The address of a small picture. */
  url?: string;
}

export interface BonusOrderMeta {
  /** How many times the popup is shown. */
  noOfBonusOrderPopup?: number;
  orderCantAlterStr?: LocalizedText;
  oopsPopup?: Record<string, LocalizedText>;
  waitingPopup?: Record<string, LocalizedText>;
}

export interface FreeSmsMeta {
  freeSmsStrNew?: LocalizedText;
  freeSmsInfoStr?: LocalizedText;
}

const remoteConfigKeys = {
  referral: 'refer_earn_meta',
  bonusOrder: 'bonus_order_meta',
  freeSms: 'free_sms_meta',
  signUpBanner: 'sign_up_banner',
  cancellationReasons: 'order_cancellation_reason',
};

const MIN_FETCH_INTERVAL_MS = 180_000;
const DISCOUNT_AMOUNT = 100;

const inEveryLanguage = (text: string): LocalizedText =>
  Object.fromEntries(['en', 'gu', 'hi', 'kn', 'mr', 'te'].map((language) => [language, text]));

let settings: Settings = {};
let fetchedAt = Number.NEGATIVE_INFINITY;
let fetching: Promise<void> | null = null;

/** Updates the settings. After a failure the last ones stay. */
export function initiateRemoteConfig(): Promise<void> {
  const isFresh = Date.now() - fetchedAt < MIN_FETCH_INTERVAL_MS;
  if (!OUTSIDE_SERVICES.remoteConfig || isFresh) return Promise.resolve();
  fetching ??= fetchSettings().finally(() => {
    fetching = null;
  });
  return fetching;
}

async function fetchSettings() {
  const answer = await send<Settings | null>('GET', OUTSIDE_SERVICES.remoteConfig);
  if (!answer.ok || !answer.data) return;
  settings = answer.data;
  fetchedAt = Date.now();
}

/** The value of a setting, or undefined if it is missing, empty or unreadable. */
async function read<T extends object>(key: string): Promise<T | undefined> {
  await initiateRemoteConfig();
  try {
    const value = JSON.parse(String(settings[key]));
    return value && typeof value === 'object' && Object.keys(value).length > 0 ? value : undefined;
  } catch {
    return undefined;
  }
}

export async function getRefferalMeta(): Promise<number> {
  const referral = await read<{ discountAmount?: number }>(remoteConfigKeys.referral);
  return referral?.discountAmount ?? DISCOUNT_AMOUNT;
}

export async function getBonusOrderMeta(): Promise<BonusOrderMeta> {
  return (await read(remoteConfigKeys.bonusOrder)) ?? {};
}

export async function getCancellationReasons(): Promise<CancellationReason[]> {
  const reasons = await read(remoteConfigKeys.cancellationReasons);
  return Array.isArray(reasons) ? reasons : [];
}

export async function getFreeSmsMeta(): Promise<FreeSmsMeta> {
  const builtIn = {
    freeSmsStrNew: inEveryLanguage('100 Free SMS'),
    freeSmsInfoStr: inEveryLanguage('100 SMS will be reset every day'),
  };
  return (await read(remoteConfigKeys.freeSms)) ?? builtIn;
}

export type Banner = string | number;

export const builtInSignUpBanner: Banner = require('@/assets/onboarding/b2b_app_banner.jpg');

/** The banner above the sign-in form. */
export async function getSignUpBanner(): Promise<Banner> {
  const banner = await read<{ img?: string }>(remoteConfigKeys.signUpBanner);
  return banner?.img || builtInSignUpBanner;
}
