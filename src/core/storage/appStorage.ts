import type { KycStatus, Profile } from '@/core/api/types/account';
import type { Strings } from '@/core/api/types/app';
import type { Shop } from '@/core/api/types/signIn';
import { keyValueStore } from './keyValueStore';
import { takingTurns } from './takingTurns';

/** The keys of stored values. Their names must not change, since phones already have data under them. */
export type StorageKey =
  | 'token'
  | 'refresh_token'
  | 'access_token'
  | 'access_token_updated_at'
  | 'retailerId'
  | 'code'
  | 'stores'
  | 'profile'
  | 'language'
  | 'strings'
  | 'coachMarks'
  | 'isUserWelcomed'
  | 'isAppInstalled'
  | 'fcmtoken'
  | 'notificationMeta'
  | 'lastUpdateCheck'
  | 'lastBankReminder'
  | 'lastStoryIncompleteCheck'
  | 'productsAddRequestId'
  | 'dailyNewsCheck'
  | 'lastOfferAlertMeta'
  | 'orderManagementPopupsCount'
  | 'BonusOrderPopupCount'
  | 'pendingOrderDismissiblePopupTime'
  | 'lastShareOfferSeen'
  | 'lastReviewSeen'
  | 'stories'
  | 'lastStoriesViewedAt'
  | 'leadId'
  | 'unconfirmedPayments'
  | 'photoBeingTaken'
  | 'heldRegistration'
  | 'latestFirstNudgeIndex';

function decode(text: string | null | undefined): unknown {
  if (!text) return text ?? null;
  try {
    return JSON.parse(text);
  } catch {
    return null; // an unreadable value counts as missing, and only that one
  }
}

async function read<T>(key: StorageKey): Promise<T | null> {
  return ((await get(key))?.[key] ?? null) as T | null;
}

async function write(key: StorageKey, value: unknown): Promise<boolean> {
  return value === undefined || value === null ? false : set([key, value]);
}

/** Stores all pairs in one write. Returns whether that worked. */
export async function set(...pairs: [StorageKey, unknown][]): Promise<boolean> {
  try {
    await keyValueStore.write(pairs.map(([key, value]) => [key, JSON.stringify(value ?? null)]));
    return true;
  } catch {
    return false;
  }
}

/** Reads the values of the keys, with null for a missing one. Returns null if the storage can't be read. */
export async function get<K extends StorageKey>(...keys: K[]): Promise<Record<K, unknown> | null> {
  try {
    const texts = await keyValueStore.read(keys);
    return Object.fromEntries(keys.map((key) => [key, decode(texts[key])])) as Record<K, unknown>;
  } catch {
    return null;
  }
}

/** A getter and a setter for one key. */
function accessors<T>(key: StorageKey) {
  return [() => read<T>(key), (value: T) => write(key, value)] as const;
}

/**
 * For a key whose value is encoded as JSON twice, except when the sign-in has stored it as a plain number.
 */
function twiceEncoded(key: StorageKey) {
  const getNumber = async (): Promise<number | null> => {
    const value = await read<unknown>(key);
    const number = typeof value === 'string' ? decode(value) : value;
    return typeof number === 'number' ? number : null;
  };
  return [getNumber, (value: number) => write(key, JSON.stringify(value))] as const;
}

const textOf = (value: unknown) => (value ? String(value) : '');

export const [getToken, setToken] = accessors<string>('token');
export const [getRefreshToken, setRefreshToken] = accessors<string>('refresh_token');
export const [getAccessToken, setAccessToken] = accessors<string>('access_token');
export const [getLastAccessTokenUpdatedAtEpoch, setLastAccessTokenUpdatedAtEpoch] =
  twiceEncoded('access_token_updated_at');
export const getRetailerId = async () => textOf(await read('retailerId'));
export const setRetailerId = (value: string | number) => write('retailerId', value);
export const getCode = async () => textOf(await read('code'));
export const setCode = (value: string | number) => write('code', value);
export const [getStores, setStores] = accessors<Shop[]>('stores');
export const [getLanguage, setLanguage] = accessors<string>('language');
export const [getStrings, setStrings] = accessors<Strings>('strings');
export const [getIsUserWelcomed, setIsUserWelcomed] = accessors<boolean>('isUserWelcomed');
export const [getIsAppInstalled, setIsAppInstalled] = accessors<boolean>('isAppInstalled');
export const [getPushToken, setPushToken] = accessors<string>('fcmtoken');
export const [getChatData, setChatData] = accessors<string>('notificationMeta');
export const [getLastUpdateCheck, setLastUpdateCheck] = accessors<string | Date>('lastUpdateCheck');
export const [getBankReminderCheck, setBankReminderCheck] = accessors<string | Date>('lastBankReminder');
export const [getStoryIncompleteCheck, setStoryIncompleteCheck] = accessors<string | Date>(
  'lastStoryIncompleteCheck',
);
export const [getOrderManagementPopupsCount, setOrderManagementPopupsCount] = accessors<{
  orderConfirmDialog: number;
  orderModifyDialog: number;
}>('orderManagementPopupsCount');
export const [getBonusOrderPopupCount, setBonusOrderPopupCount] = accessors<number>('BonusOrderPopupCount');
export const [getPendingOrderDismissiblePopupTime, setPendingOrderDismissiblePopupTime] = accessors<
  string | Date
>('pendingOrderDismissiblePopupTime');
export const [getLastShareOfferSeen, setLastShareOfferSeen] = accessors<number>('lastShareOfferSeen');
export const [getLastReviewSeen, setLastReviewSeen] = accessors<string | number>('lastReviewSeen');
export const [getStories, setStories] =
  accessors<{ id: string | number; isNew?: boolean; isSeen?: boolean }[]>('stories');
export const [getLastStoriesViewedAt, setLastStoriesViewedAt] = accessors<number>('lastStoriesViewedAt');
export const [getUTMLeadId, setUTMLeadId] = accessors<string>('leadId');
export const [getLatestFirstNudgeIndex, setLatestFirstNudgeIndex] = twiceEncoded('latestFirstNudgeIndex');
/** The form's field for which a photo is being taken. */
export const getPhotoBeingTaken = () => read<string>('photoBeingTaken');
export const setPhotoBeingTaken = (field: string | null) => set(['photoBeingTaken', field]);
/** What a shop's registration form holds while the retailer is in another app. */
interface HeldRegistration<Details> {
  shop: Profile['code'];
  /** The status of the review: once the form has been handed in, what is held is out of date. */
  status: KycStatus;
  details: Details;
}
export const getHeldRegistration = <Details>() => read<HeldRegistration<Details>>('heldRegistration');
export const setHeldRegistration = (held: HeldRegistration<object> | null) => set(['heldRegistration', held]);
export const getProfile = () => read<Profile>('profile');

/**
 * Runs changes that read before they write, and the removal at a sign-out, one at a time. Otherwise a change
 * could restore a value that was just removed.
 */
const inTurn = takingTurns();

/** Stores the profile and updates the shop's entry in the stored list of shops. */
export async function setProfile(profile: Profile): Promise<boolean> {
  const stored = inTurn(() => write('profile', profile));
  const street = profile.address ?? '';
  await updateStoreDetails({
    code: profile.code,
    store_name: profile.displayName,
    address: { street_address: profile.landmark ? `${profile.landmark}, ${street}` : street },
  });
  return stored;
}

/** Updates the stored shop with the same code. A shop that isn't in the list is not added. */
export function updateStoreDetails(shop: Partial<Shop> & { code: Shop['code'] }): Promise<boolean> {
  return inTurn(async () => {
    const stores = await getStores();
    if (!stores) return false;
    const sameShop = (store: Shop) => String(store.code) === String(shop.code);
    return setStores(stores.map((store) => (sameShop(store) ? { ...store, ...shop } : store)));
  });
}

/** Merges new texts from the server into the stored ones, by key and language. */
export function addStrings(sent: Strings): Promise<boolean> {
  return inTurn(async () => {
    const stored = await getStrings();
    const entries = Object.entries(sent).map(([key, texts]) => [key, { ...stored?.[key], ...texts }]);
    return setStrings({ ...stored, ...Object.fromEntries(entries) });
  });
}

/** Request ids by shop. An id that was stored without its shop is ignored. */
async function addAllRequestIds(): Promise<Record<string, string | number>> {
  const ids = await read<Record<string, string | number>>('productsAddRequestId');
  return ids && typeof ids === 'object' ? ids : {};
}

/** The shop's last request to add all popular products. */
export function getAddAllProductsRequestId(shopCode: Shop['code']) {
  return inTurn(async () => (await addAllRequestIds())[shopCode] ?? null);
}

export function setAddAllProductsRequestId(shopCode: Shop['code'], id: string | number) {
  return inTurn(async () => write('productsAddRequestId', { ...(await addAllRequestIds()), [shopCode]: id }));
}

/** Removes the sign-in and the chosen shop. */
export async function removeAuthorization(): Promise<boolean> {
  try {
    await keyValueStore.remove(['token', 'code', 'stores', 'profile', 'language', 'isUserWelcomed']);
    return true;
  } catch {
    return false;
  }
}

/**
 * Removes everything, the tokens first. Only unconfirmed payments stay, or the retailer could pay twice after
 * the next sign-in.
 */
export function removeEverything(): Promise<boolean> {
  return inTurn(async () => {
    try {
      await keyValueStore.removeAll(['unconfirmedPayments']);
      return true;
    } catch {
      return false;
    }
  });
}
